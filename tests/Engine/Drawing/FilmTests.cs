using SkiaSharp;

namespace Tests.Engine.Drawing;

public sealed class FilmTests
{
    public static string Make(float secondsPerFrame, params IEnumerable<SKColor> colors)
    {
        var file = Path.Join(Walks.Player.TemporaryFolder("film"), "test.webp");
        var frames = colors.Select(color =>
        {
            var picture = new SKBitmap(32, 18);
            picture.Erase(color);
            return new SKWebpEncoderFrame(picture, TimeSpan.FromSeconds(secondsPerFrame));
        });
        using var output = File.Create(file);
        Assert.True(SKWebpEncoder.EncodeAnimated(output, [.. frames], new(SKWebpEncoderCompression.Lossless, 50)));
        return file;
    }

    [Theory]
    [InlineData(0.05f, 5, 2)]
    [InlineData(0.3f, 3, 6)]
    [InlineData(0.3f, 4, 9)]
    public void A_slow_computer_leaves_frames_out_to_keep_time(float step, int steps, int expected)
    {
        using var film = Film.Open(Make(0.1f, Enumerable.Range(0, 10).Select(i => new SKColor((byte)(i * 20), 0, 0))));
        for (var i = 0; i < steps; i++) film.Advance(step);
        using var picture = SKBitmap.FromImage(film.Picture.Pixels(1));
        Assert.Equal((expected * 20, step * steps > 0.99f), (picture.GetPixel(5, 5).Red, film.IsOver));
    }
}
