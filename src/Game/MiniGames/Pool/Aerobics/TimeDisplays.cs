namespace Game.MiniGames.Pool.Aerobics;

/// <summary>Shows how much of a bubble's time is left.</summary>
interface IProgress
{
    /// <summary>From 1, all of the time, to 0.</summary>
    float Progress { set; }
}

/// <summary>The picture changes its color as the time runs out.</summary>
sealed class ImageColorProgress(Renderer image) : IProgress
{
    public Ease Curve { get; init; } = Ease.Linear;

    /// <summary>Evenly spaced, from no time left to all of it.</summary>
    public Color[] Gradient { get; set; } = [Color.White];

    public float Progress
    {
        set
        {
            var place = Math.Clamp(Easing.Of(Curve)(value), 0, 1) * (Gradient.Length - 1);
            var before = (int)place;
            image.Tint = Color.Lerp(Gradient[before], Gradient[Math.Min(before + 1, Gradient.Length - 1)], place - before);
        }
    }
}

/// <summary>The particles travel back along a way as the time runs out.</summary>
sealed class ParticleProgress(Particles particles, Spline way) : IProgress
{
    readonly MoveAlongCurve traveller = particles.Node.Add(new MoveAlongCurve(way));

    public Ease Curve { get; init; } = Ease.Linear;

    public float Progress { set => traveller.position = Easing.Of(Curve)(value); }
}
