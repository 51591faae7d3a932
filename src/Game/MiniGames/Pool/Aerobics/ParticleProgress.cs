namespace Game.MiniGames.Pool.Aerobics;

/// <summary>Moves particles back along a way as the time runs out.</summary>
sealed class ParticleProgress(Particles particles, Spline way) : IProgress
{
    readonly MoveAlongCurve traveller = particles.Node.Add(new MoveAlongCurve(way));

    public Ease Curve { get; init; } = Ease.Linear;

    public float Progress { set => traveller.position = Easing.Of(Curve)(value); }
}
