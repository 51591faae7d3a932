namespace Engine.Drawing.Painting;

/// <summary>
/// What a brush does to the pixels. <see cref="Recolor"/> paints only where something can be seen, and leaves its outline as it is.
/// </summary>
public enum BrushMode { Paint, Erase, Restore, Recolor }

/// <summary>What a stroke on a <see cref="PaintSurface"/> does.</summary>
/// <param name="Radius">The radius in units.</param>
public sealed record Brush(float Radius)
{
    public BrushMode Mode { get; init; }
    public Color Color { get; init; } = Color.White;

    /// <summary>0: a hard rim; 1: it fades from the middle on.</summary>
    public float Softness { get; init; }

    /// <summary>A picture that replaces the round shape of the brush, scaled to its radius.</summary>
    public Picture? Picture { get; init; }

    /// <summary>How far the prints of a picture or a soft brush are apart, as a share of the radius.</summary>
    public float Spacing { get; init; } = 0.25f;
}
