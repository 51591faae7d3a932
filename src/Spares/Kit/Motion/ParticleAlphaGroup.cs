namespace Spares.Kit.Motion;

/// <summary>Particles with others below them that play and fade together.</summary>
public sealed class ParticleAlphaGroup : Component
{
    IEnumerable<Particles> All => Node.AllBelow<Particles>();

    public void PlayParticle(bool play)
    {
        foreach (var particles in All)
            if (play) particles.Play();
            else particles.Stop();
    }

    public void SetAlpha(float alpha)
    {
        foreach (var particles in All) particles.Tint = particles.Tint.WithAlpha(alpha);
    }
}
