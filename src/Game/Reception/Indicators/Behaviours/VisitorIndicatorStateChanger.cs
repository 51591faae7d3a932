namespace Game.Reception.Indicators.Behaviours;

/// <summary>Raises events when the target comes into view, and when it leaves it.</summary>
public sealed class VisitorIndicatorStateChanger : IndicatorBehaviour
{
    bool? _prevIsVisible;

    public event Action? _onTargetBecameVisible, _onTargetBecameInvisible;

    /// <summary>The size of the figure that hangs below the target.</summary>
    public required Vector2 _targetRect { get; init; }

    public override void Initialize(IndicationParams setUp)
    {
        base.Initialize(setUp);
        _prevIsVisible = null;
        Follow();
    }

    protected override void Follow()
    {
        var half = new Vector2(_targetRect.X / 2, 0);
        var isVisible = _indicationParams!.MainCamera.View.Overlaps(new(Target - half - new Vector2(0, _targetRect.Y), Target + half));
        if (isVisible == _prevIsVisible) return;
        _prevIsVisible = isVisible;
        (isVisible ? _onTargetBecameVisible : _onTargetBecameInvisible)?.Invoke();
    }
}
