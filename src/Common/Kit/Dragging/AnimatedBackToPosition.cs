namespace Common.Kit.Dragging;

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
