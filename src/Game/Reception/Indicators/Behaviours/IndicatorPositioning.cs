namespace Game.Reception.Indicators.Behaviours;

/// <summary>
/// Keeps the indicator on the target while that is in the free area, and lets it glide to the area's edge as the target goes away.
/// </summary>
public sealed class IndicatorPositioning : IndicatorBehaviour, IInitializer<IndicatorBorders>, IInitializer<PositionBind>
{
    PositionBind _positionBind;
    IndicatorBorders _indicatorBorders = null!;

    public float _minDistance { get; init; }
    public float _maxDistance { get; init; } = 5;

    public void Initialize(IndicatorBorders setUp) => _indicatorBorders = setUp;

    public void Initialize(PositionBind setUp) => _positionBind = setUp;

    protected override void Follow()
    {
        var target = _indicationParams!.OnCanvas;
        var edge = _indicatorBorders.Clamp(target);
        var share = Share(Vector2.Distance(_indicationParams.ToFloor(edge), Target), _minDistance, _maxDistance);
        var side = Target.X - _indicationParams.MainCamera.Node.WorldPosition.X;
        var isOnOtherSide = (_positionBind == PositionBind.Left && side > 0) || (_positionBind == PositionBind.Right && side < 0);
        Node.WorldPosition = isOnOtherSide ? target : Vector2.Lerp(target, edge, share);
    }
}
