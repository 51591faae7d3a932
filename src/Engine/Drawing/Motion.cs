using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// How quickly things move on the screen. A doll that walks looks the same with half as many pictures a second; a ball that flies, or a
/// camera that moves, doesn't.
/// </summary>
static class Motion
{
    /// <summary>In heights of the screen a second. Dolls walk at 0.22.</summary>
    const float Quick = 0.3f;

    /// <summary>In pixels of the screen: less makes no difference.</summary>
    public const float Seen = 0.02f;

    /// <summary>What has just moved quickly may do so again.</summary>
    const double Echo = 0.5;

    /// <summary>From the middle of a thing that turns or grows to its rim, in pixels of the art.</summary>
    const float Reach = 100;

    static double lastQuick = double.NegativeInfinity;

    public static bool IsQuick => Time.RealNow - lastQuick < Echo;

    /// <summary>How far something has moved, in pixels of the screen.</summary>
    public static float Between(in SKMatrix before, in SKMatrix now) =>
        MathF.Abs(now.TransX - before.TransX) + MathF.Abs(now.TransY - before.TransY)
            + Reach * (MathF.Abs(now.ScaleX - before.ScaleX) + MathF.Abs(now.ScaleY - before.ScaleY) + MathF.Abs(now.SkewY - before.SkewY));

    /// <summary>Something that the last picture showed, too, has moved so far.</summary>
    public static void Notice(float pixels)
    {
        if (pixels > Quick * Screen.Height * Time.RealDelta) lastQuick = Time.RealNow;
    }

    public static void Reset() => lastQuick = double.NegativeInfinity;
}
