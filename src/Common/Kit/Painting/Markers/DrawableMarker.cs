namespace Common.Kit.Painting.Markers;

/// <summary>The colours that the finger paints with: a marker gives each pixel of a <see cref="Drawable"/> its new colour.</summary>
public abstract class DrawableMarker
{
    /// <summary>Returns the colour for a pixel, counted from the upper left corner of the painted picture.</summary>
    public abstract Color GetPixel(int x, int y);

    /// <summary>How much light the rim of a stroke catches, from 0 to 1; thick wet paint has gloss.</summary>
    public virtual float Gloss => 0;
}

/// <summary>A marker with one colour everywhere.</summary>
public sealed class Pen(float gloss = 0) : DrawableMarker
{
    public Color Color { get; set; } = Color.White;

    public override float Gloss => gloss;

    public override Color GetPixel(int x, int y) => Color;
}
