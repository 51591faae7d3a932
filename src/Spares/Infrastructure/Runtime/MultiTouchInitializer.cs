namespace Spares.Infrastructure;

/// <summary>Sets whether this scene gets more than one finger. When the scene ends, the earlier setting comes back.</summary>
public sealed class MultiTouchInitializer(bool enableMultiTouch) : Component
{
    bool before;

    protected override void OnCreate() => (before, Pointer.IsMultiTouch) = (Pointer.IsMultiTouch, enableMultiTouch);

    protected override void OnDestroy() => Pointer.IsMultiTouch = before;
}
