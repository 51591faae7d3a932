namespace Game.MiniGames.Pool.Aerobics;

/// <summary>A display of a bubble's remaining time.</summary>
interface IProgress
{
    /// <summary>The share of the time that is left, from 1 to 0.</summary>
    float Progress { set; }
}

/// <summary>Changes the picture's colour as the time runs out.</summary>
sealed class ImageColorProgress(Renderer image) : IProgress
{
    public Ease Curve { get; init; } = Ease.Linear;

    /// <summary>Evenly spaced colours, from no time left to all of it.</summary>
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

/// <summary>Moves particles back along a way as the time runs out.</summary>
sealed class ParticleProgress(Particles particles, Spline way) : IProgress
{
    readonly MoveAlongCurve traveller = particles.Node.Add(new MoveAlongCurve(way));

    public Ease Curve { get; init; } = Ease.Linear;

    public float Progress { set => traveller.position = Easing.Of(Curve)(value); }
}
