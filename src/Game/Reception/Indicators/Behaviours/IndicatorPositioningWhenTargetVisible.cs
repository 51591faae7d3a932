namespace Game.Reception.Indicators.Behaviours;

/// <summary>While the target is in view, the indicator lies on it.</summary>
public sealed class IndicatorPositioningWhenTargetVisible : IndicatorBehaviour
{
    protected override void Follow()
    {
        if (_indicationParams!.IsTargetInView) Node.WorldPosition = _indicationParams.OnCanvas;
    }
}
