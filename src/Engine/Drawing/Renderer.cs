using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// Something that can be seen. Order: sorting layer, then order in the layer, then place in the tree; later ones lie in front.
/// </summary>
public abstract class Renderer : Component, IMaskable
{
    int shownAt = -1;
    SKMatrix shownPlace;

    public int SortingLayer { get; set; }
    public int SortingOrder { get; set; }
    public Color Tint { get; set; } = Color.White;

    /// <summary>
    /// For whoever darkens a whole place: <see cref="Tint"/> belongs to the thing itself, which may change it at any time.
    /// </summary>
    public Color Veil { get; set; } = Color.White;

    /// <summary>With what its art is multiplied.</summary>
    protected internal Color DrawnTint => Tint * Veil;

    public Mask? Mask { get; set; }
    public MaskMode MaskMode { get; set; }

    /// <summary>The nearest one above, if there is any.</summary>
    internal SortingGroup? Group { get; set; }

    /// <summary>Art is made at 100 pixels a unit; the interface counts in pixels.</summary>
    protected internal virtual float PixelsPerUnit => 100;

    /// <summary>From the space in which it draws into the world: its node's, unless it leaves things behind when the node moves.</summary>
    protected internal virtual Matrix3x2 ToWorld => Node.ToWorld;

    /// <summary>What it covers, in the space in which it draws. Nothing outside of a camera's view is drawn.</summary>
    public abstract Box Bounds { get; }

    public Box WorldBounds => Bounds.Transform(ToWorld);

    /// <summary>False while workers make the first pixels of its pictures.</summary>
    /// <param name="scale">As for <see cref="Draw"/>.</param>
    internal virtual bool IsMade(float scale) => true;

    /// <summary>
    /// On the screen, what is new waits until it is made: it comes some frames later, and the game never stops for it. What only changes
    /// its picture would blink. What can't be drawn, perhaps because its file is damaged, is missing.
    /// </summary>
    /// <param name="place">From pixels of the art to the canvas.</param>
    internal void Show(SKCanvas canvas, in SKMatrix place, float scale)
    {
        canvas.SetMatrix(place);
        var saves = canvas.SaveCount;
        try
        {
            if (Painter.IsOnScreen && shownAt < Time.Frame - 1 && !IsMade(scale)) return;
            if (Painter.IsOnScreen) Follow(place);
            Draw(canvas, scale);
        }
        catch (Exception exception)
        {
            canvas.RestoreToCount(saves);
            Guard.Report(exception, $"{this}, draw");
        }
    }

    void Follow(in SKMatrix place)
    {
        if (shownAt == Time.Frame) return; // by an earlier camera
        if (shownAt == Time.Frame - 1) Motion.Notice(shownPlace, place);
        (shownAt, shownPlace) = (Time.Frame, place);
    }

    /// <summary>
    /// Draws itself. One unit of the canvas is one pixel of the art, with 0, 0 on the node's place and y downwards.
    /// </summary>
    /// <param name="scale">How many pixels of the screen one pixel of the art covers.</param>
    protected internal abstract void Draw(SKCanvas canvas, float scale);
}
