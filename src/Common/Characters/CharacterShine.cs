namespace Common.Characters;

/// <summary>A soft light behind a doll that the player has chosen, and a golden ring around its feet.</summary>
public sealed class CharacterShine : Component
{
    const float Strength = 0.6f;

    Sprite glow = null!, ring = null!;
    Tween? motion;

    public int SortingOrder { get; init; } = -2;

    /// <summary>The sorting order of the light, where others stand between it and the ring.</summary>
    public int? LightOrder { get; init; }

    protected override void OnPlaced()
    {
        if (glow != null) return;
        glow = Node.Add("Shine", new(0, 1.3f))
            .Add(new Sprite("floor1/master-ball-shine", LightOrder ?? SortingOrder) { Tint = Color.White.WithAlpha(0) });
        glow.Node.Scale = new(0.72f);
        ring = Node.Add("Ring").Add(new Sprite("signs/chosen", SortingOrder) { Tint = Color.White.WithAlpha(0) });
    }

    public void Show(bool show)
    {
        motion?.Kill();
        motion = glow.FadeTo(show ? Strength : 0, 0.3f);
        if (show) motion.OnDone(Pulse);
        ring.FadeTo(show ? 1 : 0, 0.3f);
    }

    void Pulse() => motion = glow.FadeTo(Strength / 2, 0.8f).BackAndForth();
}
