using SkiaSharp;

namespace Tests.Engine.Hosts;

public class StripCanvasTests
{
    [Theory]
    [InlineData(77)]
    [InlineData(3)]
    public void StripsJoinWithoutASeam(int height)
    {
        const int width = 90, hardlySeen = 32;
        using var strips = new StripCanvas();
        using var joined = new SKBitmap(StripCanvas.Format(width, height));
        using (var pixels = joined.PeekPixels()) strips.Draw(pixels, Draw);
        using var whole = new SKBitmap(joined.Info);
        using (var canvas = new SKCanvas(whole)) Draw(canvas);

        Assert.InRange(whole.Bytes.Zip(joined.Bytes, (one, other) => Math.Abs(one - other)).Max(), 0, hardlySeen);

        static void Draw(SKCanvas canvas)
        {
            canvas.Clear(SKColors.Black);
            canvas.RotateDegrees(20);
            canvas.ClipRect(new(10, 5, 80, 60), SKClipOperation.Intersect, antialias: true);
            using var paint = new SKPaint { Color = new(200, 90, 40, 150), IsAntialias = true };
            for (var i = 0; i < 9; i++) canvas.DrawCircle(9 * i, 7 * i, 14, paint);
        }
    }

    [Fact]
    public async Task BusyWorkersDontHoldThePictureUp()
    {
        using var strips = new StripCanvas();
        using var end = new ManualResetEventSlim();
        Task[] others = [];
        using var picture = new SKBitmap(StripCanvas.Format(90, 77));
        using var pixels = picture.PeekPixels();
        var game = new Thread(() =>
        {
            others = [.. Enumerable.Range(0, 100).Select(_ => Task.Run(end.Wait))];
            strips.Draw(pixels, canvas => canvas.Clear());
        });
        game.Start();
        var isDrawn = game.Join(20_000);
        end.Set();
        game.Join();
        await Task.WhenAll(others);

        Assert.True(isDrawn);
    }
}
