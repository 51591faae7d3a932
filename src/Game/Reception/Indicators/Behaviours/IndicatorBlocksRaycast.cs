namespace Game.Reception.Indicators.Behaviours;

/// <summary>
/// Sets whether the indicator takes touches while its distance from the target is between two limits. Elsewhere it does the opposite.
/// </summary>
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
