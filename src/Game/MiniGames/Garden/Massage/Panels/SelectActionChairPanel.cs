using Game.MiniGames.Garden.Massage.States;

namespace Game.MiniGames.Garden.Massage.Panels;

/// <summary>The panel to choose between warmth, massage and scent.</summary>
sealed class SelectActionChairPanel : Component
{
    static readonly string[] pictures = ["heating", "massage", "aroma"];

    bool isClosed;

    public required PanelMover PanelMover { get; init; }

    /// <summary>The buttons in the order of <see cref="MassageChairActionType"/>.</summary>
    public required IReadOnlyList<OneOfManyButton> CategoryButtons { get; init; }

    public static SelectActionChairPanel AddTo(Node canvas, Chair chair)
    {
        var (mover, buttons) = PanelController.Build(canvas, "Action", pictures, (slot, i) => slot.Add(new OneOfManyButton()));
        for (var i = 0; i < buttons.Length; i++)
        {
            var action = (MassageChairActionType)i;
            buttons[i].OnSucceededClick += () => chair.SetState(action);
        }
        return mover.Node.Add(new SelectActionChairPanel { PanelMover = mover, CategoryButtons = buttons });
    }

    protected override void OnCreate() => PanelMover.OnHide += () =>
    {
        foreach (var button in CategoryButtons) button.SetSelected(false);
    };

    public void Show()
    {
        if (!isClosed && !PanelMover.IsShown) PanelMover.ShowPanel();
    }

    /// <summary>Hides the panel for good.</summary>
    public void Close()
    {
        isClosed = true;
        PanelMover.HidePanel();
    }
}
