/*
 * Starts the podium's particles after their own delays on one shared sequence, and stops them all
 * together.
 */
namespace Game.Reception.Roof.Lights;

public sealed record DelayedParticlePlay(Particles Particle, float StartDelay);

/// <summary>The podium's lights go on one after the other.</summary>
public sealed class PodiumLightController(params IReadOnlyList<DelayedParticlePlay> delayedParticlePlays) : Component
{
    Sequence? sequence;

    public bool IsOn { get; private set; }

    public void TurnOnLights()
    {
        ResetTween();
        IsOn = true;
        foreach (var (particle, delay) in delayedParticlePlays) sequence!.Call(delay, particle.Play);
    }

    public void TurnOffLights()
    {
        ResetTween();
        IsOn = false;
        foreach (var (particle, _) in delayedParticlePlays) particle.Stop();
    }

    public void ResetTween()
    {
        // Drops the starts that are still waiting; otherwise a bulb whose delay had not passed
        // would light up after TurnOffLights.
        sequence?.Kill();
        sequence = new Sequence().InRealTime().BoundTo(Node);
    }
}
