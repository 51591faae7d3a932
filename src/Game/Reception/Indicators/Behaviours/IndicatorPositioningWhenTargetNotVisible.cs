namespace Game.Reception.Indicators.Behaviours;

/// <summary>While the target is out of view, the indicator waits at the edge of a room of its own.</summary>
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
