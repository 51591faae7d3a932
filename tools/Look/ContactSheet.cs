using SkiaSharp;
using Svg.Skia;

namespace Look;

/// <summary>Draws many SVG files side by side, each as large as its cell allows, with its name below.</summary>
static class ContactSheet
{
    const int Margin = 8;
    const int NameHeight = 20;
    const int WidestSheet = 1600;

    static readonly SKColor light = new(0xFFF4F1F8), dark = new(0xFFDCD6E6), ink = new(0xFF4A4458);

    static readonly SKFont names = new(SKTypeface.FromStream(Assets.Open("fonts/Nunito_700Bold.ttf")), 12);

    public static int Make(string output, int cell, string[] files)
    {
        var columns = Math.Clamp((int)MathF.Ceiling(MathF.Sqrt(files.Length * 1.5f)), 1, Math.Max(1, WidestSheet / cell));
        var rows = (files.Length + columns - 1) / columns;
        using var surface = SKSurface.Create(new SKImageInfo(columns * cell, rows * (cell + NameHeight)));
        surface.Canvas.Clear(SKColors.White);
        for (var i = 0; i < files.Length; i++) Draw(surface.Canvas, files[i], i % columns * cell, i / columns * (cell + NameHeight), cell);
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(output, data.ToArray());
        return 0;
    }

    static void Draw(SKCanvas canvas, string file, int x, int y, int cell)
    {
        using var paint = new SKPaint { IsAntialias = true };
        for (var square = 0; square < 16; square++)
        {
            paint.Color = (square / 4 + square) % 2 == 0 ? light : dark;
            canvas.DrawRect(x + square % 4 * cell / 4f, y + square / 4 * cell / 4f, cell / 4f, cell / 4f, paint);
        }
        using var svg = new SKSvg();
        var size = svg.Load(file) is { } drawing ? drawing.CullRect : SKRect.Empty;
        if (svg.Picture != null && !size.IsEmpty)
        {
            var scale = (cell - 2 * Margin) / Math.Max(size.Width, size.Height);
            canvas.Save();
            canvas.ClipRect(SKRect.Create(x, y, cell, cell));
            canvas.Translate(x + cell / 2f - size.MidX * scale, y + cell / 2f - size.MidY * scale);
            canvas.Scale(scale);
            canvas.DrawPicture(svg.Picture);
            canvas.Restore();
        }
        paint.Color = ink;
        var label = $"{Path.GetFileNameWithoutExtension(file)}  {size.Width:0}x{size.Height:0}";
        canvas.DrawText(label, x + cell / 2f, y + cell + 14, SKTextAlign.Center, names, paint);
    }
}
