namespace Game.MiniGames.Garden.Bonsai.Tools;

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
