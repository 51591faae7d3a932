namespace Spares.Kit.Motion;

/// <summary>Plays and fades the particles on its node together with those below it.</summary>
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
