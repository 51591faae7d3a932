namespace Common.Economy.Counters;

/// <summary>What was earned flies into the counter, whose number grows with each piece that arrives.</summary>
public sealed class Accrual : AnimatedState
{
    static readonly ParticleEffect glitter = Effects.Stars with { Burst = 0, Size = (0.25f, 0.5f), Speed = (1.2f, 2.6f) };

    Particles? sparks;
    CountingJump? jump;

    /// <param name="count">The player has it already; here it is only shown.</param>
    /// <param name="from">In pixels of the screen.</param>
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
