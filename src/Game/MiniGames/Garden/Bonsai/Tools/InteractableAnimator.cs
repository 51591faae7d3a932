using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingScene;

namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>A tool that works for as long as the child holds it at its place.</summary>
abstract class InteractableAnimator : Component
{
    protected Node Graphics => field ??= Node.Require<BonsaiInstrument>().Graphics;

    public bool IsWorking { get; private set; }

    public void EnableAnimation(bool enable)
    {
        if (enable == IsWorking) return;
        IsWorking = enable;
        Work(enable);
    }

    protected abstract void Work(bool enable);

    protected override void OnDisable() => EnableAnimation(false);
}

/// <summary>Tips over the watering can or the shaker, and lets something fall out.</summary>
sealed class PouringAnimator : InteractableAnimator
{
    const float RotateSeconds = 0.35f;

    Particles drops = null!;
    Tween? shaking;

    public required float Angle { get; init; }

    /// <summary>The place of the mouth when the tool is tipped.</summary>
    public required Vector2 Mouth { get; init; }
    public required ParticleEffect Drops { get; init; }
    public bool Shakes { get; init; }

    protected override void OnCreate() => drops = Node.Add("Drops", Mouth).Add(new Particles(Drops, order: -1) { StartsByItself = false });

    protected override void Work(bool enable)
    {
        Graphics.TurnTo(enable ? Angle : 0, RotateSeconds).With(Ease.InOutSine);
        shaking?.Kill();
        if (enable)
        {
            drops.Play();
            if (Shakes) shaking = Graphics.PunchPosition(new(0, 0.25f), 0.5f, 2).Loop();
        }
        else drops.Stop();
    }
}

/// <summary>The shovel. Its blade breaks stones, except on its way back; see <see cref="Pot.PotStone"/>.</summary>
sealed class ShovelAnimator : Component
{
    public static readonly Vector2 Blade = new(0, -0.85f);

    protected override void OnPlaced()
    {
        if (Node.Find("Blade") == null) Node.Add(new DraggableCollider(Node.Add("Blade", Blade).Add(new CircleCollider(0.32f))));
    }
}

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
