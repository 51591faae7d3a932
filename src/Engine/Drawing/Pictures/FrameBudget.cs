using System.Diagnostics;

namespace Engine.Drawing.Pictures;

/// <summary>The time that pictures on their way to the graphics card may take from one frame. The rest comes with the next ones.</summary>
static class FrameBudget
{
    const double Milliseconds = 4;

    static double spent;

    public static bool IsLeft => spent < Milliseconds;

    public static void Renew() => spent = 0;

    /// <returns>True: it is done.</returns>
    public static bool Spend(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        spent += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        return true;
    }
}
