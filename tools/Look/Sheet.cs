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
        for (var i = 0; i < all.Count; i++)
        {
            var (x, y) = (i % columns * width, i / columns * height);
            surface.Canvas.DrawImage(all[i].Picture, x, y, SKSamplingOptions.Default);
            surface.Canvas.DrawText(all[i].Name, x + 4, y + 15, SKTextAlign.Left, names, ink);
        }
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
    }
}
