using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// Something that can be seen. Order: sorting layer, then order in the layer, then place in the tree; later ones lie in front.
/// </summary>
public abstract class Renderer : Component, IMaskable
{
    int shownAt = -1, followedAt = -1;
    SKMatrix lastPlace;
    int? lastLook;

    public int SortingLayer { get; set; }
    public int SortingOrder { get; set; }
    public Color Tint { get; set; } = Color.White;

    /// <summary>
    /// A second tint for code that darkens a whole place: <see cref="Tint"/> belongs to the thing itself, which may change it at any time.
    /// </summary>
    public Color Veil { get; set; } = Color.White;

    /// <summary>The colour by which the art is multiplied.</summary>
    protected internal Color DrawnTint => Tint * Veil;

    public Mask? Mask { get; set; }
    public MaskMode MaskMode { get; set; }

    /// <summary>The nearest sorting group above, or null.</summary>
    internal SortingGroup? Group { get; set; }

    /// <summary>How many pixels make a unit: 100 in the world, as the art is drawn; 1 in the interface, which counts in pixels.</summary>
    protected internal virtual float PixelsPerUnit => 100;

    /// <summary>
    /// The matrix into the world from the space in which the renderer draws: its node's, unless it leaves things behind when the node
    /// moves.
    /// </summary>
    protected internal virtual Matrix3x2 ToWorld => Node.ToWorld;

    /// <summary>The area that the renderer covers, in the space in which it draws. Nothing outside of a camera's view is drawn.</summary>
    public abstract Box Bounds { get; }

    public Box WorldBounds => Bounds.Transform(ToWorld);

    /// <summary>False while workers make the first pixels of the renderer's pictures.</summary>
    /// <param name="scale">As for <see cref="Draw"/>.</param>
    internal virtual bool IsMade(float scale) => true;

    /// <summary>
    /// Draws the renderer and logs its errors. On the screen, something new is left out until its pictures are made, some frames later, so
    /// that the game never stops for it; something that only changes its picture would blink, and is drawn at once. What can't be drawn,
    /// perhaps because its file is damaged, is missing.
    /// </summary>
    /// <param name="place">The matrix from pixels of the art to the canvas.</param>
    internal void Show(SKCanvas canvas, in SKMatrix place, float scale)
    {
        canvas.SetMatrix(place);
        var saves = canvas.SaveCount;
        try
        {
            if (Painter.IsOnScreen && shownAt < Time.Frame - 1 && !IsMade(scale)) return;
            shownAt = Time.Frame;
            Draw(canvas, scale);
        }
        catch (Exception exception)
        {
            canvas.RestoreToCount(saves);
            Guard.Report(exception, $"{this}, draw");
        }
    }

    /// <summary>
    /// The real time since which the renderer has kept its place on the screen and its look. A renderer that may change by itself counts as
    /// changed in every frame.
    /// </summary>
    internal double StandsSince { get; private set; }

    /// <summary>Updates <see cref="StandsSince"/>; called in each frame in which the screen shows the renderer.</summary>
    internal void Follow(in SKMatrix place, float scale)
    {
        if (followedAt == Time.Frame) return; // an earlier camera has already called it
        var (look, moved) = (IsCut ? null : Look(scale), Motion.Between(lastPlace, place));
        if (moved > 0 && followedAt == Time.Frame - 1) Motion.Notice(moved);
        if (moved > Motion.Seen) lastPlace = place;
        if (moved > Motion.Seen || look == null || look != lastLook) StandsSince = Time.RealNow;
        (followedAt, lastLook) = (Time.Frame, look);
    }

    bool IsCut
    {
        get
        {
            if (Mask != null) return true;
            for (var group = Group; group != null; group = group.Outer)
                if (group.Mask != null) return true;
            return false;
        }
    }

    /// <summary>
    /// A number that changes whenever the renderer looks different at the same place; null if it may change without being told.
    /// </summary>
    private protected virtual int? Look(float scale) => null;

    /// <summary>
    /// Draws the renderer. One unit of the canvas is one pixel of the art, with 0, 0 on the node's place and y downwards.
    /// </summary>
    /// <param name="scale">How many pixels of the screen one pixel of the art covers.</param>
    protected internal abstract void Draw(SKCanvas canvas, float scale);
}
