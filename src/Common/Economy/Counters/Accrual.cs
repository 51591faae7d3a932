namespace Common.Economy.Counters;

/// <summary>Lets earned pieces fly into the counter, whose number grows with each piece that arrives.</summary>
public sealed class Accrual : AnimatedState
{
    static readonly ParticleEffect glitter = Effects.Stars with { Burst = 0, Size = (0.25f, 0.5f), Speed = (1.2f, 2.6f) };

    Particles? sparks;
    CountingJump? jump;

    /// <param name="count">The amount to show; the player's account holds it already.</param>
    /// <param name="from">The start of the flight, in pixels of the screen.</param>
    public void Accrue(int count, Vector2 from)
    {
        View.Underway += Math.Max(0, count);
        Fly(count, from, () => IconPlace);
    }

    protected override void Arrive(int share)
    {
        View.Count(share);
        sparks ??= Icon.AddStage("Sparks").Add(new Particles(glitter));
        sparks.Emit(4);
        (jump ??= new(View.Text.Node, Icon)).Start();
    }
}
