namespace Game.Reception.Indicators;

/// <summary>
/// Gives everything that makes indicators on a floor what it needs: the camera, the canvas and the free area of the screen.
/// </summary>
public sealed class IndicationInitializer : Component
{
    public required Camera _mainCamera { get; init; }
    public required Canvas _uiCamera { get; init; }
    public required Node _leftBottomCorner { get; init; }
    public required Node _rightTopCorner { get; init; }
    public required Node _indicatorParent { get; init; }
    public required IReadOnlyList<Component> _components { get; init; }

    protected override CreateOrder Order => CreateOrder.Early;

    protected override void OnCreate()
    {
        var shared = new IndicatorSpawnParams(_mainCamera, _uiCamera, _leftBottomCorner, _rightTopCorner, _indicatorParent);
        foreach (var component in _components.OfType<IInitializer<IndicatorSpawnParams>>()) component.Initialize(shared);
    }
}
