namespace Common.Infrastructure;

/// <summary>For sounds that follow each other upwards.</summary>
public static class MusicalScale
{
    static readonly int[] steps = [0, 2, 4, 5, 7, 9, 11];

    /// <summary>Of a major scale's steps, the first of which lies a fifth below the sound as it is.</summary>
    public static float Pitch(int step) => MathF.Pow(2, (steps[step % steps.Length] - 7) / 12f + step / steps.Length);
}
