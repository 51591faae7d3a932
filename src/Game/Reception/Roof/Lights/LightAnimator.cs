namespace Game.Reception.Roof.Lights;

/// <summary>Moves the light of the lamp on its node, from the moment when it is fully lit until it goes out.</summary>
public abstract class LightAnimator : Component
{
    Routine? routine;
    Tween? tween;

    protected LightLamp Lamp { get; private set; } = null!;

    protected override void OnCreate()
    {
        Lamp = Node.Require<LightLamp>();
        Lamp.OnTurnedOn += Animate;
        Lamp.OnTurnedOff += StopAnimation;
    }

    protected override void OnDestroy()
    {
        Lamp.OnTurnedOn -= Animate;
        Lamp.OnTurnedOff -= StopAnimation;
    }

    public void Animate()
    {
        StopAnimation();
        routine = Run(AnimateInternal());
    }

    public void StopAnimation()
    {
        routine?.Stop();
        tween?.Kill();
    }

    protected abstract IEnumerator AnimateInternal();

    protected Tween Play(Tween next) => tween = next.BoundTo(Node);

    /// <summary>Dims the glows down to a share of their strength and back.</summary>
    protected Tween Dim(float share, float seconds, Ease ease) =>
        Play(Tween.Value(1, share, seconds, glow => Lamp.Glow = glow).With(ease).Loop(2, LoopMode.BackAndForth));
}
