namespace Game.Reception.Indicators.Behaviours;

/// <summary>Keeps the indicator at the edge of an area of its own while the target is out of view.</summary>
public sealed class IndicatorPositioningWhenTargetNotVisible : IndicatorBehaviour
{
    public required Node _leftBottomCorner { get; init; }
    public required Node _rightTopCorner { get; init; }

    protected override void Follow()
    {
        if (!_indicationParams!.IsTargetInView)
            Node.WorldPosition = new IndicatorBorders(_leftBottomCorner, _rightTopCorner).Clamp(_indicationParams.OnCanvas);
    }
}
