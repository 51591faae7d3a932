namespace Common.Kit.Dragging;

/// <summary>Puts an item back to its place when it is let go.</summary>
public class BackToPosition : Component
{
    protected DragNDrop2D Item { get; private set; } = null!;

    /// <summary>The place in the world to which the item goes back; by default where it stands when it is created.</summary>
    public Vector2? DefaultPosition { get; set; }

    protected override void OnCreate()
    {
        Item = Node.Require<DragNDrop2D>();
        DefaultPosition ??= Node.WorldPosition;
    }

    protected override void OnEnable() => Item.OnEndDrag += BackToDefaultPosition;

    protected override void OnDisable() => Item.OnEndDrag -= BackToDefaultPosition;

    public virtual void BackToDefaultPosition() => ForceSetDefaultPosition();

    public void ForceSetDefaultPosition() => Node.WorldPosition = DefaultPosition ?? Node.WorldPosition;
}

/// <summary>Lets the item glide back instead of jumping. If it is picked up on the way, it stays in the hand.</summary>
public sealed class AnimatedBackToPosition : BackToPosition
{
    Tween? tween;

    public event Action? OnTweenComplete;

    public float TweenDuration { get; init; } = 0.5f;

    protected override void OnEnable()
    {
        base.OnEnable();
        Item.OnStartDrag += Stop;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Item.OnStartDrag -= Stop;
        Stop();
    }

    public override void BackToDefaultPosition()
    {
        Stop();
        tween = Node.MoveTo(DefaultPosition ?? Node.WorldPosition, TweenDuration).OnDone(() => OnTweenComplete?.Invoke());
    }

    void Stop() => tween?.Kill();
}
