/*
 * Offers the chair's three actions and passes the chosen one to chair.SetState. The states show
 * and hide the panel as they come and go, until Close shuts it.
 */
using Game.MiniGames.Garden.Massage.States;

namespace Game.MiniGames.Garden.Massage.Panels;

/// <summary>The panel to choose between warmth, massage and scent.</summary>
sealed class SelectActionChairPanel : Component
{
    /// <summary>
    /// Keep the order of MassageChairActionType: a button's index is cast to it, so index 2 gives
    /// Aroma.
    /// </summary>
    static readonly string[] pictures = ["heating", "massage", "aroma"];

    bool isClosed;

    public required SelectableItemsPanel Items { get; init; }

    public PanelMover PanelMover => Items.Mover;

    /// <summary>The buttons in the order of <see cref="MassageChairActionType"/>.</summary>
    public IReadOnlyList<SelectableIdButton> CategoryButtons => Items.SelectButtons;

    public static SelectActionChairPanel AddTo(Node canvas, Chair chair)
    {
        var items = PanelController.Build(canvas, "Action", pictures);
        items.OnSelected += action => chair.SetState((MassageChairActionType)action);
        return items.Node.Add(new SelectActionChairPanel { Items = items });
    }

    public void Show()
    {
        // Several paths lead here, so a panel that is already shown is not opened again.
        if (isClosed || PanelMover.IsShown) return;
        PanelMover.ShowPanel();
        Items.Open(preselects: false);
    }

    public void Hide() => Items.Hide();

    /// <summary>Hides the panel for good.</summary>
    public void Close()
    {
        isClosed = true;
        Hide();
    }
}
