using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// Measures how quickly things move on the screen. A walking doll looks the same at half the frame rate; a flying ball or a moving camera
/// doesn't.
/// </summary>
static class Motion
{
    /// <summary>From this speed on, a movement needs the full frame rate; in heights of the screen a second. Dolls walk at 0.22.</summary>
    const float Quick = 0.3f;

    /// <summary>The smallest movement that can be seen, in pixels of the screen.</summary>
    public const float Seen = 0.02f;

    /// <summary>How many seconds the full frame rate is kept after a quick movement, because another one may follow.</summary>
    const double Echo = 0.5;

    /// <summary>The assumed distance from the middle of a turning or growing thing to its rim, in pixels of the art.</summary>
    const float Reach = 100;

    static double lastQuick = double.NegativeInfinity;

    public static bool IsQuick => Time.RealNow - lastQuick < Echo;

    /// <summary>How far something moved between two places, in pixels of the screen.</summary>
    public static float Between(in SKMatrix before, in SKMatrix now) =>
        new Vector2(now.TransX - before.TransX, now.TransY - before.TransY).Length()
            + Reach * (MathF.Abs(now.ScaleX - before.ScaleX) + MathF.Abs(now.ScaleY - before.ScaleY) + MathF.Abs(now.SkewY - before.SkewY));

    /// <summary>Records how far a renderer has moved since the last frame, which showed it too.</summary>
    public static void Notice(float pixels)
    {
        if (pixels > Quick * Screen.Height * Time.RealDelta) lastQuick = Time.RealNow;
    }
}
