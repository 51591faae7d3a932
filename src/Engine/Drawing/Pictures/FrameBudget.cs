using System.Diagnostics;

namespace Engine.Drawing.Pictures;

/// <summary>
/// Limits the time that pictures on their way to the graphics card may take from one frame. The rest comes with the next frames.
/// </summary>
static class FrameBudget
{
    const double Milliseconds = 4;

    static double spent;

    public static bool IsLeft => spent < Milliseconds;

    public static void Renew() => spent = 0;

    /// <summary>Runs some work and counts its time against the budget.</summary>
    public static void Spend(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        spent += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
