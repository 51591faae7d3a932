/*
 * Maps a share of a tween's time to a share of its change, through a table indexed by the number
 * of the Ease value. MakeAll builds the table once from the rising curves, and Of only looks it
 * up.
 */
namespace Engine.Tweens;

/// <summary>The curves of <see cref="Ease"/>. Each "out" is its "in" turned round, and "in-out" is one half of each.</summary>
public static class Easing
{
    const float Overshoot = 1.70158f;

    /// <summary>
    /// Keeps the order of the groups in Ease, and stands before the table because static fields are
    /// initialised from top to bottom.
    /// </summary>
    static readonly Func<float, float>[] ins =
    [
        t => 1 - MathF.Cos(t * MathF.PI / 2),
        t => t * t,
        t => t * t * t,
        t => t * t * t * t,
        t => t * t * t * t * t,
        t => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
        t => 1 - MathF.Sqrt(Math.Max(0, 1 - t * t)),
        t => t * t * ((Overshoot + 1) * t - Overshoot),
        t => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / 0.3f),
        t => 1 - Bounce(1 - t),
    ];

    static readonly Func<float, float>[] all = MakeAll();

    public static Func<float, float> Of(Ease ease) => all[(int)ease];

    static Func<float, float>[] MakeAll()
    {
        var curves = new List<Func<float, float>> { t => t };
        // Three entries per curve: InOutQuad is at 1 + 3 * 1 + 2 = 6.
        foreach (var rising in ins)
        {
            curves.Add(t => t >= 1 ? 1 : t <= 0 ? 0 : rising(t));
            curves.Add(t => t >= 1 ? 1 : t <= 0 ? 0 : 1 - rising(1 - t));
            curves.Add(t => t >= 1 ? 1 : t <= 0 ? 0 : t < 0.5f ? rising(2 * t) / 2 : 1 - rising(2 - 2 * t) / 2);
        }
        return [.. curves];
    }

    /// <summary>
    /// The subtraction changes t before the last factor reads it: 0.5 gives about 0.766.
    /// </summary>
    static float Bounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t -= 1.5f / 2.75f) * t + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t -= 2.25f / 2.75f) * t + 0.9375f,
        _ => 7.5625f * (t -= 2.625f / 2.75f) * t + 0.984375f,
    };
}
