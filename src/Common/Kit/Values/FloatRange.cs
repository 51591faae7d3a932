namespace Common.Kit.Values;

/// <summary>A range of numbers, both ends included.</summary>
public readonly record struct FloatRange(float Min, float Max)
{
    public float GetRandom() => Chance.Range(Min, Max);

    public float GetDistance() => MathF.Abs(Max - Min);

    /// <param name="share">The place within the range, from 0 to 1.</param>
    public float Lerp(float share) => float.Lerp(Min, Max, Math.Clamp(share, 0, 1));

    /// <summary>The place of a value within the range, from 0 to 1.</summary>
    public float GetDelta(float value) => Max == Min ? 1 : Math.Clamp((value - Min) / (Max - Min), 0, 1);
}
