using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// A shape that cuts off others; it moves, turns and grows with its node. A path cuts fastest, a picture softly by its alpha.
/// </summary>
public sealed class Mask : Component
{
    public Mask() { }

    public Mask(string picture) => Picture = Picture.Load(picture);

    /// <summary>The mask's outline in pixels of the art around the node's place, y downwards.</summary>
    public SKPath? Path { get; set; }

    public Picture? Picture { get; set; }

    /// <param name="radius">The radius in units.</param>
    public static Mask Circle(float radius)
    {
        using var shape = new SKPathBuilder();
        shape.AddCircle(0, 0, radius * 100);
        return new() { Path = shape.Detach() };
    }

    /// <param name="size">The size in units, around the node's place.</param>
    public static Mask Rectangle(Vector2 size, float cornerRadius = 0)
    {
        using var shape = new SKPathBuilder();
        var corner = size * -50;
        shape.AddRoundRect(SKRect.Create(corner.X, corner.Y, size.X * 100, size.Y * 100), cornerRadius * 100, cornerRadius * 100);
        return new() { Path = shape.Detach() };
    }

    /// <summary>False if the mask has no inside, so that nothing counts as within it.</summary>
    internal bool HasInside => IsLive && (Path != null || Picture != null);
}
