namespace Game.Kit.Motion;

/// <summary>Something of the interface that throws up particles when it is pressed.</summary>
public sealed class TapParticleEffect(Particles particles) : Component, IPointerDown
{
    void IPointerDown.OnPointerDown(PointerEvent e) => particles.Play();
}
