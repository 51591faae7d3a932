namespace Game.MiniGames.Seasons.Sweets;

/// <summary>The glass bowl with the coating. Sweets are dipped between its liquid and its front.</summary>
sealed class Plate : Component
{
    /// <summary>The sorting order of dipped things.</summary>
    public const int Inside = 6;

    const int Back = 4, Fluid = 5, Veil = 3, Front = 9;
    const float Full = 0.8f, Away = -20;

    static readonly StageArt art = WinterSweetsScene.Art;

    Liquid fluid = null!;
    Sprite? pieces;

    /// <summary>The sweet that is being made.</summary>
    public SweetVariant? SweetVariant { get; set; }

    public bool IsFilled => fluid.Level > 0;

    /// <summary>The place where the sweet dips in.</summary>
    public Vector2 StopPosition => Node.WorldPosition + new Vector2(0, 3.1f);

    public static Plate AddTo(Node stage)
    {
        var node = stage.Add("Plate", new(-2.15f, -4.05f));
        node.Scale = new(1.1f);
        art.Put(node, "bowl-glass-back", order: Back);
        art.Put(node, "bowl-glass-front", order: Front);
        return node.Add(new Plate { fluid = Liquid.AddTo(node, art, "bowl-glass-back", Fluid, Veil, murkiness: 0.82f) });
    }

    /// <summary>Fills the bowl with another coating.</summary>
    public void SelectedFluid(SweetsItem coating)
    {
        if (fluid.Level == 0) (fluid.Tint, _) = (coating.Color, fluid.RiseTo(Full, 0.8f));
        else fluid.TintTo(coating.Color, 0.4f);
        AudioController.PlaySound("sfx_apply_cream");
        fluid.Ripple(0.5f, -2);
        pieces?.Node.Destroy();
        pieces = art.Put(Node, coating.Pieces, new(0, 2.35f), Fluid + Veil);
        pieces.Mask = fluid.Below;
        SweetVariant?.SetCream(coating);
    }

    /// <summary>Lets the coating splash, if there is any.</summary>
    public void Splash(float x, float strength)
    {
        if (fluid.Level > 0) fluid.Splash(x, strength);
    }

    public Tween Leave() => Node.MoveXTo(Away, 1).With(Ease.InQuad);
}
