namespace Common.Infrastructure;

/// <summary>Pitches for sounds that follow each other up a major scale.</summary>
public static class MusicalScale
{
    static readonly int[] steps = [0, 2, 4, 5, 7, 9, 11];

    /// <summary>The pitch of a step of the scale. Step 0 lies a fifth below the recorded sound.</summary>
    public static float Pitch(int step) => MathF.Pow(2, (steps[step % steps.Length] - 7) / 12f + step / steps.Length);
}
