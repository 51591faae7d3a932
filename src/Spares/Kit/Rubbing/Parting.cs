namespace Spares.Kit.Rubbing;

/// <summary>A red line that turns black where something passes. Its node needs a sprite with the line's picture.</summary>
public sealed class Parting : Component
{
    const uint Red = 0xFF0000FF, Black = 0xFF000000;
    const byte Line = 125;
    const float Enough = 0.9f;

    PaintSurface texture = null!;
    int countResultPixels, currentResultPixels;

    /// <summary>Half the side of the square that is marked around a point, in pixels.</summary>
    public int Value { get; init; } = 12;

    /// <summary>True until nearly all of the line is black.</summary>
    public bool IsActive { get; private set; } = true;

    public event Action? Finished;

    protected override void OnCreate()
    {
        var sprite = Node.Require<Sprite>();
        texture = new(sprite.Picture!);
        foreach (ref var pixel in texture.Pixels)
        {
            if (pixel >> 24 < Line) continue;
            pixel = Red;
            countResultPixels++;
        }
        texture.Changed();
        sprite.Picture = texture.Picture;
    }

    /// <summary>Blackens the line around a place of the world.</summary>
    /// <returns>True if there was some line left.</returns>
    public bool Mark(Vector2 world)
    {
        if (!IsActive) return false;
        var at = texture.ToPixel(Node.FromWorld(world));
        int x = Math.Clamp((int)at.X, 0, texture.Width - 1), y = Math.Clamp((int)at.Y, 0, texture.Height - 1);
        var before = currentResultPixels;
        var pixels = texture.Pixels;
        for (var row = Math.Max(0, y - Value); row < Math.Min(texture.Height, y + Value); row++)
            foreach (ref var pixel in pixels[
                (row * texture.Width + Math.Max(0, x - Value))..(row * texture.Width + Math.Min(texture.Width, x + Value))])
            {
                if (pixel != Red) continue;
                pixel = Black;
                currentResultPixels++;
            }
        if (currentResultPixels == before) return false;
        texture.Changed();
        if (currentResultPixels < countResultPixels * Enough) return true;
        IsActive = false;
        Finished?.Invoke();
        return true;
    }

    protected override void OnDestroy() => texture.Dispose();
}
