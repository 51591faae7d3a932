namespace Game.Reception.Hub;

/// <summary>The button of one floor on the elevator's panel.</summary>
public sealed class ElevatorFloorButton : Component
{
    static readonly Color dark = Color.Hex("#A99BC4");

    Tween? pulse;

    public required int FloorIndex { get; init; }
    public required Button Button { get; init; }

    public event Action<int>? OnClick;

    protected override void OnCreate() => Button.Clicked += Click;

    public void Click() => OnClick?.Invoke(FloorIndex);

    /// <summary>Darkens the button, so that the one of the present floor stands out.</summary>
    public void SetDarkImage() => Button.Node.Require<Image>().Tint = dark;

    public void SetInteractable(bool on) => Button.Interactable = on;

    /// <summary>Lets the button call for attention until it is hidden.</summary>
    public void Show()
    {
        pulse?.Kill();
        pulse = Node.PunchScale(0.1f, 0.5f, 5).Loop();
    }

    protected override void OnDisable() => pulse?.Kill();
}
