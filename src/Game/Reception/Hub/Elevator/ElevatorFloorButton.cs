namespace Game.Reception.Hub;

/// <summary>A floor to choose.</summary>
public sealed class ElevatorFloorButton : Component
{
    Tween? pulse;

    public required int FloorIndex { get; init; }
    public required Button Button { get; init; }

    public event Action<int>? OnClick;

    protected override void OnCreate() => Button.Clicked += Click;

    public void Click() => OnClick?.Invoke(FloorIndex);

    public void SetInteractable(bool on) => Button.Interactable = on;

    /// <summary>Calls for attention until it is hidden.</summary>
    public void Show()
    {
        pulse?.Kill();
        pulse = Node.PunchScale(0.1f, 0.5f, 5).Loop();
    }

    protected override void OnDisable() => pulse?.Kill();
}
