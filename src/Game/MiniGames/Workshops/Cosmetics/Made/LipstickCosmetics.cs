namespace Game.MiniGames.Workshops.Cosmetics.Made;

/// <summary>A tube out of which the stick rises when the mixture has been poured in.</summary>
sealed class LipstickCosmetics() : CosmeticStuff("lipstick", ("front", 8))
{
    const float GlitterBlend = 0.3f, Mouth = 2.9f, StickLength = 2;

    static readonly Vector2 hidden = new(0, 0.72f), localStickEndPosition = new(0, 2.86f);

    Node stickFull = null!;
    Sprite stick = null!;

    /// <summary>The glitter on the stick.</summary>
    public OverlaySpriteBlender SpriteBlender { get; private set; } = null!;

    /// <summary>The tube's mouth, or the tip of the stick when that comes out of it.</summary>
    protected override Vector2 Opening => new(0, MathF.Max(Mouth, stickFull.Y + StickLength));

    /// <summary>Long enough for the stick to rise below the bowl, where it can be seen.</summary>
    protected override float StreamLength => 2.7f;

    protected override void AddContent()
    {
        stickFull = Node.Add("Stick", hidden);
        stick = art.Put(stickFull, "lipstick-stick", order: CosmeticsDepth.Cosmetic + 4);
        var shape = art.Cut(stickFull, "lipstick-stick");
        SpriteBlender = OverlaySpriteBlender.AddTo(stickFull, new(0, 1.1f), new(0.75f), CosmeticsDepth.Cosmetic + 5, shape);
        stickFull.Active = false;
    }

    public override void Fill(Color color, string? glitter, float duration)
    {
        base.Fill(color, glitter, duration);
        stickFull.Active = true;
        stick.Tint = color;
        SpriteBlender.SetOverlayTexture(glitter);
        SpriteBlender.SetMaterialBlendImmediate(GlitterBlend);
        AudioController.PlaySound("cosmetics-rise");
        stickFull.MoveLocalTo(localStickEndPosition, duration).With(Ease.Linear);
    }
}
