namespace Game.Reception.Indicators.Behaviours;

/// <summary>Lets touches through, or keeps them, while the indicator is that near to its target.</summary>
public sealed class IndicatorBlocksRaycast : IndicatorBehaviour
{
    public float _minDistance { get; init; }
    public float _maxDistance { get; init; } = 2;
    public bool _isBlockRaycast { get; init; }

    AlphaGroup Group => field ??= Node.Require<AlphaGroup>();

    protected override void Follow()
    {
        var distance = Vector2.Distance(Place, Target);
        Group.BlocksTouches = distance > _minDistance && distance < _maxDistance ? _isBlockRaycast : !_isBlockRaycast;
    }
}
