namespace Common.Kit.Painting.Markers;

/// <summary>
/// A thing that is painted, such as an egg. All its surfaces share one marker, and take paint only between <see cref="ActivateDrawing"/>
/// and <see cref="DisableDrawing"/>.
/// </summary>
public class DrawableObject(params Drawable[] drawables) : Component
{
    public int ID { get; init; }

    protected IReadOnlyList<Drawable> Drawables => drawables;

    protected override void OnCreate() => DisableDrawing();

    public virtual void ActivateDrawing() => Enable(true);

    public void DisableDrawing() => Enable(false);

    void Enable(bool enabled)
    {
        foreach (var drawable in drawables) drawable.Enabled = enabled;
    }

    public void SetDrawableMarker(DrawableMarker marker)
    {
        foreach (var drawable in drawables) drawable.DrawableMarker = marker;
    }

    /// <summary>Returns a way over what has no paint yet, see <see cref="Drawable.WayOverBare"/>.</summary>
    public Vector2[]? WayOverBare() => drawables.Select(drawable => drawable.WayOverBare()).MaxBy(way => way?.Length);

    public void Select() => Node.Active = true;

    public void Deselect() => Node.Active = false;
}
