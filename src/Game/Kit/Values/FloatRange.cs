namespace Game.Kit.Values;

/// <summary>From the least to the most.</summary>
public readonly record struct FloatRange(float Min, float Max)
{
    public float GetRandom() => Chance.Range(Min, Max);

    public float GetDistance() => MathF.Abs(Max - Min);

    /// <param name="share">From 0 to 1.</param>
    public float Lerp(float share) => float.Lerp(Min, Max, Math.Clamp(share, 0, 1));

    /// <summary>Where a value lies in it, from 0 to 1.</summary>
    public float GetDelta(float value) => Max == Min ? 1 : Math.Clamp((value - Min) / (Max - Min), 0, 1);
}
