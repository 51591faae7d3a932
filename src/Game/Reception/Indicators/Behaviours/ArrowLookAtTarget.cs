namespace Game.Reception.Indicators.Behaviours;

/// <summary>Turns an arrow to the target.</summary>
public sealed class ArrowLookAtTarget : IndicatorBehaviour
{
    /// <summary>The angle that is added for arrows that aren't drawn to the right, in degrees.</summary>
    public float _angleDiff { get; init; }

    protected override void Follow()
    {
        var way = Target - Place;
        Node.Rotation = (MathF.Atan2(way.Y, way.X) * (180 / MathF.PI)).WrapAngle() + _angleDiff;
    }
}
