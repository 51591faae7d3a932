namespace Game.Reception.Indicators.Behaviours;

/// <summary>Keeps the indicator on the target while that is in view.</summary>
public sealed class IndicatorPositioningWhenTargetVisible : IndicatorBehaviour
{
    protected override void Follow()
    {
        if (_indicationParams!.IsTargetInView) Node.WorldPosition = _indicationParams.OnCanvas;
    }
}
