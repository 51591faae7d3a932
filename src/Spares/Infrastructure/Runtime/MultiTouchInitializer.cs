namespace Spares.Infrastructure;

/// <summary>Whether this scene wants to know of more than one finger. The next scene gets back what was before.</summary>
public sealed class MultiTouchInitializer(bool enableMultiTouch) : Component
{
    bool before;

    protected override void OnCreate() => (before, Pointer.IsMultiTouch) = (Pointer.IsMultiTouch, enableMultiTouch);

    protected override void OnDestroy() => Pointer.IsMultiTouch = before;
}
