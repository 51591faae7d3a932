using SkiaSharp;

namespace Tests.Engine.Hosts;

public class MagnifierTests
{
    [Theory]
    [InlineData(90, 70, 180, 140)]
    [InlineData(90, 70, 201, 77)]
    public void An_enlarged_picture_is_whole_also_when_only_a_part_of_it_has_changed(int width, int height, int wide, int high)
    {
        const int hardlySeen = 4;
        using var before = new SKBitmap(StripCanvas.Format(width, height));
        using var now = new SKBitmap(before.Info);
        using var shown = new SKBitmap(StripCanvas.Format(wide, high));
        using var expected = new SKBitmap(shown.Info);
        Draw(before, 20);
        Draw(now, 60);
        using SKPixmap first = before.PeekPixels(), second = now.PeekPixels(), surface = shown.PeekPixels();
        var magnifier = new Magnifier();
        magnifier.Enlarge(first, null, surface, InTurn);
        magnifier.Enlarge(second, first, surface, InTurn);
        using (var pixels = expected.PeekPixels()) second.ScalePixels(pixels, new(SKFilterMode.Linear));

        Assert.InRange(expected.Bytes.Zip(shown.Bytes, (one, other) => Math.Abs(one - other)).Max(), 0, hardlySeen);
    }

    static void Draw(SKBitmap on, float x)
    {
        using var canvas = new SKCanvas(on);
        using var paint = new SKPaint { Color = new(200, 90, 40), IsAntialias = true };
        canvas.Clear(SKColors.SkyBlue);
        canvas.DrawCircle(x, 30, 8, paint);
        canvas.DrawRect(on.Width - 3, on.Height - 2, 3, 2, paint);
    }

    static void InTurn(int parts, Action<int> work)
    {
        for (var i = 0; i < parts; i++) work(i);
    }
}
