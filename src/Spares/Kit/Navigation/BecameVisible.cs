namespace Spares.Kit.Navigation;

/// <summary>Reports when its node's picture comes into the view of a camera, and when no camera sees it any more.</summary>
public sealed class BecameVisible : Component
{
    bool isSeen;

    public event Action? OnBecameVisibleCallback, OnBecameInvisibleCallback;

    Renderer Picture => field ??= Node.Require<Renderer>();

    protected override void OnLateUpdate() => Tell(Picture.IsLive && Camera.Live.Any(Sees));

    bool Sees(Camera camera) => (camera.Layers & 1 << Node.Layer) != 0 && camera.View.Overlaps(Picture.WorldBounds);

    protected override void OnDisable() => Tell(false);

    void Tell(bool isNow)
    {
        if (isNow == isSeen) return;
        isSeen = isNow;
        (isNow ? OnBecameVisibleCallback : OnBecameInvisibleCallback)?.Invoke();
    }
}
