using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Draws a picture whose corners keep their size while the middle stretches. The nine parts share their corners, so no seam can show.</summary>
public static class SlicedDrawing
{
    static readonly ushort[] triangles = MakeTriangles();
    static readonly SKPoint[] places = new SKPoint[16];
    static readonly SKPoint[] sources = new SKPoint[16];

    /// <param name="canvas">In pixels of the art.</param>
    /// <param name="image">The picture's pixels, of any resolution.</param>
    /// <param name="size">The picture's size in pixels of the art.</param>
    /// <param name="slices">Left, top, right, bottom, in pixels of the art.</param>
    /// <param name="target">Where to draw; a target smaller than the rims shrinks them.</param>
    public static void Draw(SKCanvas canvas, SKImage image, Vector2 size, Vector4 slices, SKRect target, SKPaint paint)
    {
        var fit = RimScale(size, slices, new(target.Width, target.Height));
        float sx = image.Width / size.X, sy = image.Height / size.Y;
        Span<float> fromX = [0, slices.X * sx, image.Width - slices.Z * sx, image.Width];
        Span<float> fromY = [0, slices.Y * sy, image.Height - slices.W * sy, image.Height];
        Span<float> toX = [target.Left, target.Left + slices.X * fit, target.Right - slices.Z * fit, target.Right];
        Span<float> toY = [target.Top, target.Top + slices.Y * fit, target.Bottom - slices.W * fit, target.Bottom];
        for (var i = 0; i < 16; i++) (places[i], sources[i]) = (new(toX[i % 4], toY[i / 4]), new(fromX[i % 4], fromY[i / 4]));
        using var shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Sampling.Smooth);
        paint.Shader = shader;
        canvas.DrawVertices(SKVertexMode.Triangles, places, sources, null, SKBlendMode.Modulate, triangles, paint);
        paint.Shader = null;
    }

    /// <summary>Rims keep their size, but shrink when there is no room; without rims on two sides, they grow and shrink with these sides.</summary>
    public static float RimScale(Vector2 size, Vector4 slices, Vector2 target)
    {
        float across = slices.X + slices.Z, down = slices.Y + slices.W;
        var scale = down == 0 && across > 0 ? target.Y / size.Y : across == 0 && down > 0 ? target.X / size.X : 1;
        if (across > 0) scale = Math.Min(scale, target.X / across);
        return down > 0 ? Math.Min(scale, target.Y / down) : scale;
    }

    static ushort[] MakeTriangles()
    {
        var corners = new List<ushort>();
        for (var part = 0; part < 9; part++)
        {
            var corner = part / 3 * 4 + part % 3;
            foreach (var step in (ReadOnlySpan<int>)[0, 1, 4, 1, 5, 4]) corners.Add((ushort)(corner + step));
        }
        return [.. corners];
    }
}
