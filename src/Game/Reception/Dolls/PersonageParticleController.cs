/*
 * Starts and stops five groups of particles, all through one shared helper. Spray and bubbles can
 * only be started by their own methods; they end through the delayed stop or the stop of all
 * groups. Only one delayed stop waits at a time.
 */
namespace Game.Reception.Dolls;

/// <summary>The particles around a doll while it plays with foam, bubbles, water, soil or spray.</summary>
public sealed class PersonageParticleController : Component
{
    Routine? ending;
    /// <summary>
    /// The list that the waiting routine would stop, kept here so that a newer request can still
    /// stop it.
    /// </summary>
    Particles[] stoppedLater = [];

    public required Particles[] Foam { get; init; }
    public required Particles[] BubbleGun { get; init; }
    public required Particles[] WateringCan { get; init; }
    public required Particles[] SoilBagFill { get; init; }
    public required Particles[] Spray { get; init; }

    public void PlayFoamParticle(bool play) => Play(Foam, play);

    public void PlaySoilBagFillParticle(bool play) => Play(SoilBagFill, play);

    public void PlayWateringCanParticle(bool play) => Play(WateringCan, play);

    public void PlaySprayParticle() => Play(Spray, true);

    public void PlayBubbleGunParticle() => Play(BubbleGun, true);

    public PersonageParticleController SetSprayParticleColor(Color color)
    {
        // Replaces the whole colour list with this one colour and keeps the effect's other
        // settings.
        foreach (var effect in Spray) effect.Effect = effect.Effect with { Colors = [color] };
        return this;
    }

    /// <summary>Stops the particles after a while. Others that were still to be stopped are stopped now.</summary>
    public void SetParticlesDelayedStop(float duration, Particles[] list)
    {
        // False before the first request and after a routine that ran out, whose list is stopped
        // already.
        if (ending is { IsOver: false })
        {
            ending.Stop();
            // The halted routine no longer reaches its own stop, so without this its particles
            // would play on.
            Play(stoppedLater, false);
        }
        stoppedLater = list;
        ending = Run(StopLater());

        IEnumerator StopLater()
        {
            yield return Wait.RealSeconds(duration);
            Play(list, false);
        }
    }

    public void StopPlayAllParticles()
    {
        foreach (var list in new[] { Foam, BubbleGun, WateringCan, SoilBagFill, Spray }) Play(list, false);
    }

    static void Play(Particles[] list, bool play)
    {
        foreach (var effect in list)
            if (play) effect.Play();
            else effect.Stop();
    }
}
