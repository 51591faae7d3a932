/*
 * Scales the node up when a drag starts and back when it ends, with one tween at a time, so that a
 * quick release turns the growth round instead of competing with it.
 */
namespace Common.Kit.Dragging;

/// <summary>Enlarges an item while it is held.</summary>
public sealed class DraggedScale : Component
{
    DragNDrop2D item = null!;
    Vector2 defaultScale;
    Tween? tween;

    /// <summary>The factor by which the item grows.</summary>
    public float Growth { get; init; } = 1.2f;

    public float TweenDuration { get; init; } = 0.3f;

    /// <summary>
    /// Read once at creation; both sizes derive from it, so repeated drags don't add up: 1 grows to
    /// 1.2 each time.
    /// </summary>
    protected override void OnCreate() => (item, defaultScale) = (Node.Require<DragNDrop2D>(), Node.Scale);

    protected override void OnEnable()
    {
        item.OnStartDrag += Grow;
        item.OnEndDrag += Shrink;
    }

    protected override void OnDisable()
    {
        item.OnStartDrag -= Grow;
        item.OnEndDrag -= Shrink;
        // A running tween would overwrite the scale that is reset below.
        tween?.Kill();
        Node.Scale = defaultScale;
    }

    void Grow() => Change(defaultScale * Growth);

    void Shrink() => Change(defaultScale);

    void Change(Vector2 scale)
    {
        tween?.Kill();
        tween = Node.ScaleTo(scale, TweenDuration);
    }
}
