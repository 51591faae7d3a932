namespace Engine;

/// <summary>The two clocks: game time, which is scaled and stands still in a pause, and real time.</summary>
public static class Time
{
    public const float PhysicsStep = 0.02f;
    const float LongestFrame = 0.1f;

    static float scale = 1;

    /// <summary>Game seconds since the start.</summary>
    public static double Now { get; private set; }

    /// <summary>Game seconds since the last frame.</summary>
    public static float Delta { get; private set; }

    /// <summary>Game seconds since the last physics step; less than <see cref="PhysicsStep"/>.</summary>
    public static float SincePhysicsStep { get; internal set; }

    public static double RealNow { get; private set; }
    public static float RealDelta { get; private set; }
    public static int Frame { get; private set; }

    /// <summary>How fast game time runs: 0 (standing still) to 3.</summary>
    public static float Scale { get => scale; set => scale = Math.Clamp(value, 0, 3); }

    /// <summary>A slow frame counts as a tenth of a second, so that nothing jumps after a stall.</summary>
    internal static void Advance(float seconds)
    {
        RealDelta = Math.Clamp(seconds, 0, LongestFrame);
        Delta = RealDelta * scale;
        RealNow += RealDelta;
        Now += Delta;
        Frame++;
    }
}
