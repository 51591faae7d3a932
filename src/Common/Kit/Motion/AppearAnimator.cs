/*
 * Both effects share one tween field, so starting either kills the one that still runs instead of
 * letting two change the scale.
 */
namespace Common.Kit.Motion;

/// <summary>Lets its node appear with an effect and sparks, and shrink away.</summary>
public sealed class AppearAnimator : Component
{
    Tween? tween;
    Vector2 size;

    public TweenEffect TweenEffect { get; init; } = new Appear();
    public ParticleEffect? AppearParticle { get; init; }

    protected override void OnCreate() => size = Node.Scale;

    public Tween AppearEffect()
    {
        tween?.Kill();
        // A shrink leaves the scale too small, and Appear measures its way from the node's scale.
        Node.Scale = size;
        if (AppearParticle != null) Particles.Show(AppearParticle, Node.WorldPosition);
        return tween = TweenEffect.Apply(Node);
    }

    public Tween DisappearEffect(float time = 0.5f)
    {
        tween?.Kill();
        return tween = Node.ScaleTo(0, time).With(Ease.InBack);
    }
}
