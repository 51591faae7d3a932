using SkiaSharp;

namespace Tests.Engine.Drawing;

public class SoftLightTests
{
    [Theory]
    [InlineData(40, 33)]
    [InlineData(41, 34)]
    [InlineData(42, 35)]
    [InlineData(43, 36)]
    public void Light_fills_windows_of_any_size_up_to_their_rims(int width, int height)
    {
        using var picture = new SKBitmap(width, height);
        using var canvas = new SKCanvas(picture);
        canvas.RotateDegrees(5);
        SoftLight.Draw(canvas, on => on.DrawColor(SKColors.White), new(-99, -99, 99, 99), pixel: 4);
        Assert.All(picture.Pixels, pixel => Assert.Equal(SKColors.White, pixel));
    }
}
