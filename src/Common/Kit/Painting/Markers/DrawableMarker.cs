namespace Common.Kit.Painting.Markers;

/// <summary>What the finger paints with: it gives each pixel of a <see cref="Drawable"/> its new colour.</summary>
public abstract class DrawableMarker
{
    /// <summary>Counted from the upper left corner of the painted picture.</summary>
    public abstract Color GetPixel(int x, int y);

    /// <summary>How much light the rim of a stroke catches, from 0 to 1, as thick wet paint does.</summary>
    public virtual float Gloss => 0;
}

/// <summary>One colour everywhere.</summary>
public sealed class Pen(float gloss = 0) : DrawableMarker
{
    public Color Color { get; set; } = Color.White;

    public override float Gloss => gloss;

    public override Color GetPixel(int x, int y) => Color;
}
