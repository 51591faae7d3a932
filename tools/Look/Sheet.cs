using SkiaSharp;

namespace Look;

/// <summary>Puts pictures of one size side by side into one file.</summary>
static class Sheet
{
    static readonly SKFont names = new(SKTypeface.FromStream(Assets.Open("fonts/Nunito_700Bold.ttf")), 15);

    public static void Save(string file, int columns, IEnumerable<(SKImage Picture, string Name)> cells)
    {
        var all = cells.ToList();
        if (all.Count == 0) return;
        var (width, height) = (all[0].Picture.Width + 4, all[0].Picture.Height + 4);
        using var surface = SKSurface.Create(new SKImageInfo(columns * width, (all.Count + columns - 1) / columns * height));
        surface.Canvas.Clear(SKColors.White);
        using var ink = new SKPaint { IsAntialias = true };
        using var rim = new SKPaint { IsAntialias = true, Color = SKColors.White, IsStroke = true, StrokeWidth = 4 };
        for (var i = 0; i < all.Count; i++)
        {
            var (x, y) = (i % columns * width, i / columns * height);
            surface.Canvas.DrawImage(all[i].Picture, x, y, SKSamplingOptions.Default);
            foreach (var paint in (SKPaint[])[rim, ink]) surface.Canvas.DrawText(all[i].Name, x + 4, y + 15, SKTextAlign.Left, names, paint);
        }
        using var image = surface.Snapshot();
        using var data = image.Encode(file.EndsWith(".jpg") ? SKEncodedImageFormat.Jpeg : SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
    }

    /// <summary>
    /// Draws a whole screen half as large, so that a usual sheet can be viewed at once, but never so small that the art can't be judged.
    /// </summary>
    public static SKImage OfScreen(SKPicture picture) =>
        Draw(picture, SKRect.Create(Screen.Width, Screen.Height), Math.Max(0.5f, 640f / Screen.Width));

    public static SKImage Draw(SKPicture picture, SKRect part, float scale)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)(part.Width * scale), (int)(part.Height * scale)));
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-part.Left, -part.Top);
        surface.Canvas.DrawPicture(picture);
        return surface.Snapshot();
    }
}
