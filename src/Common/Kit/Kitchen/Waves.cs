namespace Common.Kit.Kitchen;

/// <summary>Simulates a surface as a row of small springs: a hit runs on through the neighbours and dies away.</summary>
sealed class Waves
{
    const int Count = 17;
    const float Stiffness = 90, Fading = 3.2f, Spreading = 260, Highest = 0.32f, Step = 1 / 120f;

    readonly float[] heights = new float[Count], speeds = new float[Count];
    float owed;

    /// <summary>The wave's height in units, at a share of the way from the left wall to the right one.</summary>
    public float At(float share)
    {
        var place = Math.Clamp(share, 0, 1) * (Count - 1);
        var left = Math.Min((int)place, Count - 2);
        return heights[left] + (heights[left + 1] - heights[left]) * (place - left);
    }

    /// <param name="share">The place of the hit, from 0 at the left wall to 1 at the right one.</param>
    /// <param name="speed">The speed of the hit in units a second; negative is downwards.</param>
    public void Hit(float share, float speed)
    {
        for (var i = 0; i < Count; i++)
        {
            var away = (i / (Count - 1f) - share) * 5;
            speeds[i] += speed * MathF.Exp(-away * away);
        }
    }

    /// <summary>Tilts the surface, as when the vessel is pushed sideways.</summary>
    public void Push(float speed)
    {
        for (var i = 0; i < Count; i++) speeds[i] += speed * (1 - 2 * i / (Count - 1f));
    }

    public void Advance(float seconds)
    {
        for (owed += seconds; owed >= Step; owed -= Step) Advance();
    }

    void Advance()
    {
        var mean = heights.Average();
        for (var i = 0; i < Count; i++)
        {
            var (left, right) = (heights[Math.Max(0, i - 1)], heights[Math.Min(Count - 1, i + 1)]);
            speeds[i] += (Spreading * (left + right - 2 * heights[i]) - Stiffness * heights[i] - Fading * speeds[i]) * Step;
        }
        for (var i = 0; i < Count; i++) heights[i] = Math.Clamp(heights[i] + speeds[i] * Step - mean * 0.1f, -Highest, Highest);
    }
}
