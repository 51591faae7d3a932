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

    /// <summary>Whether paint fills whole parts. What is carried to one of them must not paint those on its way.</summary>
    public bool HasParts => drawables.Any(drawable => drawable.Parts != null);

    /// <summary>Paints the part at this point of the screen, see <see cref="Drawable.FillPart"/>.</summary>
    public void FillPart(Vector2 screen)
    {
        foreach (var drawable in drawables) drawable.FillPart(screen);
    }

    /// <summary>Lets the present press paint, see <see cref="Drawable.TakeInHand"/>.</summary>
    public void TakeInHand()
    {
        foreach (var drawable in drawables) drawable.TakeInHand();
    }

    /// <summary>Returns a way over what has no paint yet, see <see cref="Drawable.WayOverBare"/>.</summary>
    public Vector2[]? WayOverBare() => drawables.Select(drawable => drawable.WayOverBare()).MaxBy(way => way?.Length);

    public void Select() => Node.Active = true;

    public void Deselect() => Node.Active = false;
}
