using Game.MiniGames.Garden.Massage.States;

namespace Game.MiniGames.Garden.Massage.Panels;

/// <summary>The panel to choose between warmth, massage and scent.</summary>
sealed class SelectActionChairPanel : Component
{
    static readonly string[] pictures = ["heating", "massage", "aroma"];

    /// <summary>The first of the three lights on the chair's arm, from the chair's foot, and the room that a finger has for each.</summary>
    static readonly Vector2 light = new(-1.05f, 1.78f), lightRoom = new(0.45f, 0.9f);

    bool isClosed;

    public required SelectableItemsPanel Items { get; init; }

    public PanelMover PanelMover => Items.Mover;

    /// <summary>The buttons in the order of <see cref="MassageChairActionType"/>.</summary>
    public IReadOnlyList<SelectableIdButton> CategoryButtons => Items.SelectButtons;

    public static SelectActionChairPanel AddTo(Node canvas, Chair chair)
    {
        var items = PanelController.Build(canvas, "Action", pictures);
        items.OnSelected += action => chair.SetState((MassageChairActionType)action);
        var panel = items.Node.Add(new SelectActionChairPanel { Items = items });
        for (var i = 0; i < pictures.Length; i++) panel.AddLight(chair.Node, i);
        return panel;
    }

    /// <summary>Makes a light on the chair's arm do the same as the button in the panel.</summary>
    void AddLight(Node chair, int action)
    {
        var node = chair.Add($"Light{action}", light + new Vector2(action * lightRoom.X, 0));
        node.Add(new BoxCollider(lightRoom.X, lightRoom.Y) { IsTrigger = true });
        node.Add<PointerClickHandler>().OnClick(_ =>
        {
            if (PanelMover.IsShown) CategoryButtons[action].ForceSelect();
        });
    }

    public void Show()
    {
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
