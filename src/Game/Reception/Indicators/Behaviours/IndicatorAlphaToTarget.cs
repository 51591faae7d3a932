namespace Game.Reception.Indicators.Behaviours;

/// <summary>Fades the indicator in with its distance from the target, so that it never covers what it points at.</summary>
public sealed class IndicatorAlphaToTarget : IndicatorBehaviour
{
    float _prevAlpha;

    public event Action? OnFullShow, OnFullHide;

    public float _minDistance { get; init; }
    public float _maxDistance { get; init; } = 5;
    public bool _ignoreY { get; init; }
    public bool _ignoreX { get; init; }

    AlphaGroup Group => field ??= Node.Require<AlphaGroup>();

    protected override void Follow()
    {
        var way = Place - Target;
        var alpha = Share(_ignoreY ? MathF.Abs(way.X) : _ignoreX ? MathF.Abs(way.Y) : way.Length(), _minDistance, _maxDistance);
        Group.Alpha = alpha;
        if (alpha == 1 && _prevAlpha != 1) OnFullShow?.Invoke();
        if (alpha == 0 && _prevAlpha != 0) OnFullHide?.Invoke();
        _prevAlpha = alpha;
    }
}
