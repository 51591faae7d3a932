namespace Game.Reception.Indicators.Behaviours;

/// <summary>Something that an indicator does in each frame while it is shown.</summary>
public abstract class IndicatorBehaviour : Component, IInitializer<IndicationParams>
{
    protected IndicationParams? _indicationParams { get; private set; }

    /// <summary>The point of the floor over which the indicator lies.</summary>
    protected Vector2 Place => _indicationParams!.ToFloor(Node.WorldPosition);

    protected Vector2 Target => _indicationParams!.Target.WorldPosition;

    public virtual void Initialize(IndicationParams setUp) => _indicationParams = setUp;

    protected sealed override void OnLateUpdate()
    {
        if (_indicationParams is { Target.IsAlive: true }) Follow();
    }

    protected abstract void Follow();

    /// <summary>Converts a distance to a share: 0 up to the least distance, 1 from the greatest on.</summary>
    protected static float Share(float distance, float min, float max) => min == max ? 0 : Math.Clamp((distance - min) / (max - min), 0, 1);
}
