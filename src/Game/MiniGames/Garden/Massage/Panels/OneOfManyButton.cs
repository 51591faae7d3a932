namespace Game.MiniGames.Garden.Massage.Panels;

/// <summary>A button of a panel in which only one is chosen. A tap on the chosen one is ignored.</summary>
sealed class OneOfManyButton : Component
{
    ISelectable state = null!;

    public event Action? OnSucceededClick;

    public bool IsSelected => state.IsSelected;

    protected override void OnCreate()
    {
        state = Node.Require<SelectedIconChanger>();
        Node.Require<Button>().Clicked += Click;
    }

    void Click()
    {
        if (IsSelected) return;
        foreach (var other in Node.Parent!.AllBelow<OneOfManyButton>()) other.state.SetSelected(other == this);
        Node.PunchScale(0.12f, 0.35f, 4);
        OnSucceededClick?.Invoke();
    }

    public void SetSelected(bool value) => state.SetSelected(value);
}
