using Engine.Hosts;
using SkiaSharp;
using Walks;

namespace Look;

/// <summary>A picture of the screen, and a small copy of it to compare.</summary>
sealed record Moment(SKPicture Picture, byte[] Small)
{
    /// <summary>Takes pictures at even intervals while a game is played, but none while the screen is covered.</summary>
    public static void EachTime(float interval, HeadlessHost host, Action<Moment> taken)
    {
        var next = 0.0;
        host.Stepped += () =>
        {
            if (Time.RealNow < next || World.Scene == null || Child.IsScreenCovered) return;
            next = Time.RealNow + interval;
            taken(Take());
        };
    }

    static Moment Take()
    {
        var picture = HeadlessHost.Record();
        using var small = new SKBitmap(new SKImageInfo(64, 36, SKColorType.Rgba8888));
        using (var canvas = new SKCanvas(small))
        {
            canvas.Scale((float)small.Width / Screen.Width, (float)small.Height / Screen.Height);
            canvas.DrawPicture(picture);
        }
        return new(picture, small.Bytes);
    }
}
