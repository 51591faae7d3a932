/*
 * Runs a repeating spray while the tool is held. The base class calls Work only when the held
 * state changes, and Work starts or stops the tilt, the aiming ring and the Spray loop. Spray
 * launches a Puff every 0.6 s, and each Puff raises OnSprayInjected 0.3 s after its mist starts,
 * when a listener can read SprayPosition for the spot.
 */
using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingScene;

namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>Sprays in puffs while it is held. A ring shows where they land.</summary>
sealed class InsecticideAnimator : InteractableAnimator
{
    public const float SprayDamage = 1, SprayRadius = 0.55f;
    const float SprayAngle = 16, SprayInterval = 0.6f, ParticleWait = 0.3f, AimSeconds = 1;

    public static readonly Vector2 SprayPoint = new(-2.05f, 0.2f);

    Sprite circle = null!;
    Particles spray = null!;
    Tween? turning, growing;
    Routine? loop;

    public event Action? OnSprayInjected;

    public Vector2 SprayPosition => circle.Node.WorldPosition;

    protected override void OnCreate()
    {
        circle = Art.Put(Node, "aim", SprayPoint, order: 5);
        circle.Tint = Color.White.WithAlpha(0);
        spray = Node.Add("Mist", new(-1.25f, 0.75f)).Add(new Particles(BonsaiEffects.Mist, order: 4) { StartsByItself = false });
    }

    protected override void Work(bool enable)
    {
        // The ring's two tweens and the loop have no end of their own, so each change kills them
        // before anything new starts.
        turning?.Kill();
        growing?.Kill();
        loop?.Stop();
        circle.FadeTo(enable ? 1 : 0, AimSeconds);
        Graphics.TurnTo(enable ? SprayAngle : 0, AimSeconds).With(Ease.InOutSine);
        if (!enable) return;
        turning = circle.Node.TurnBy(360, AimSeconds).Loop(mode: LoopMode.BackAndForth);
        growing = circle.Node.ScaleTo(1.1f, AimSeconds).From(Vector2.One).BackAndForth();
        loop = Run(Spray());
    }

    IEnumerator Spray()
    {
        while (true)
        {
            // Puff runs as its own routine, so its 0.3 s wait is not added to the interval.
            Run(Puff());
            yield return Wait.Seconds(SprayInterval);
        }
    }

    /// <summary>Sprays one puff. It lands even if the child lets go meanwhile.</summary>
    IEnumerator Puff()
    {
        spray.Play();
        Graphics.PunchScale(new Vector2(-0.05f, 0.06f), 0.25f, 2);
        yield return Wait.Seconds(ParticleWait);
        OnSprayInjected?.Invoke();
    }
}
