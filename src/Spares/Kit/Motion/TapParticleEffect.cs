namespace Spares.Kit.Motion;

/// <summary>Plays particles when a thing of the interface is pressed.</summary>
public sealed class TapParticleEffect(Particles particles) : Component, IPointerDown
{
    void IPointerDown.OnPointerDown(PointerEvent e) => particles.Play();
}
