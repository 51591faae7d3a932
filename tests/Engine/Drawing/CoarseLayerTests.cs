using SkiaSharp;

namespace Tests.Engine.Drawing;

public class CoarseLayerTests
{
    [Fact]
    public void Soft_things_lie_where_they_would_without_it()
    {
        const float hardlySeen = 0.05f;
        using var layer = new CoarseLayer();
        using var direct = Paint(Draw);
        using var coarse = Paint(canvas => layer.Draw(canvas, Draw));

        foreach (var (x, y) in ((int, int)[])[(20, 20), (100, 40), (80, 60), (150, 90), (60, 75), (190, 20)])
            Assert.InRange(Math.Abs(direct.GetPixel(x, y).Red - coarse.GetPixel(x, y).Red) / 255f, 0, hardlySeen);
        Assert.Equal(SKColors.Black, coarse.GetPixel(190, 20));

        static void Draw(SKCanvas canvas)
        {
            using var glow = SKShader.CreateRadialGradient(new(10, 10), 20, [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp);
            using var paint = new SKPaint { Shader = glow };
            canvas.DrawCircle(10, 10, 20, paint);
        }

        static SKBitmap Paint(Action<SKCanvas> draw)
        {
            var picture = new SKBitmap(203, 101);
            using var canvas = new SKCanvas(picture);
            canvas.Clear(SKColors.Black);
            canvas.ClipRect(new(13, 7, 170, 95));
            canvas.Translate(60, 30);
            canvas.Scale(2.5f);
            draw(canvas);
            return picture;
        }
    }
}
