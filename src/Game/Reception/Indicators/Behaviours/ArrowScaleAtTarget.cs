namespace Game.Reception.Indicators.Behaviours;

/// <summary>Lets an arrow grow with its distance from the target.</summary>
public sealed class ArrowScaleAtTarget : IndicatorBehaviour
{
    public Vector2 _minScale { get; init; }
    public Vector2 _maxScale { get; init; } = Vector2.One;
    public float _minDistance { get; init; }
    public float _maxDistance { get; init; } = 5;

    protected override void Follow() =>
        Node.Scale = Vector2.Lerp(_minScale, _maxScale, Share(Vector2.Distance(Place, Target), _minDistance, _maxDistance));
}
