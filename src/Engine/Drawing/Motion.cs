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

    /// <summary>What has just moved quickly may do so again.</summary>
    const double Echo = 0.5;

    /// <summary>From the middle of a thing that turns or grows to its rim, in pixels of the art.</summary>
    const float Reach = 100;

    static double lastQuick = double.NegativeInfinity;

    public static bool IsQuick => Time.RealNow - lastQuick < Echo;

    /// <summary>Something was there in the last picture, and is here in this one.</summary>
    public static void Notice(in SKMatrix before, in SKMatrix now)
    {
        var moved = MathF.Abs(now.TransX - before.TransX) + MathF.Abs(now.TransY - before.TransY)
            + Reach * (MathF.Abs(now.ScaleX - before.ScaleX) + MathF.Abs(now.SkewY - before.SkewY));
        if (moved > Quick * Screen.Height * Time.RealDelta) lastQuick = Time.RealNow;
    }

    public static void Reset() => lastQuick = double.NegativeInfinity;
}
