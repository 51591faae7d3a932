namespace Game.MiniGames.IceCream.Sorbet;

/// <summary>The sorbet: first a thin layer in the tray, at last a thick one between two cookies. The node is the sorbet's foot.</summary>
sealed class SorbetObject : Component
{
    const int LowCookie = 2, Mass = 3, TopCookie = 5;
    const float MinSizeInTray = 0.3f, Thickness = 1.42f;

    /// <summary>In the tray, the mashed sorbet is so much wider that it touches the glass, which is narrower at its foot.</summary>
    const float WidthInTray = 1.09f;

    public const int Cookies = 6;

    static readonly StageArt art = SorbetRecipe.Art;

    /// <summary>The middle of each cookie's upper face, from the sorbet's foot.</summary>
    static readonly Vector2 low = new(0, 0.1f), top = new(0, Thickness + 0.16f);

    /// <summary>The place of cream, fruit and a little flag, from the upper cookie's middle.</summary>
    static readonly Vector2 finery = new(0, 0.38f);

    Node mass = null!;
    Sprite body = null!, glances = null!, bits = null!, lowCookie = null!, topCookie = null!, fruit = null!;

    public int Fruit { get; private set; }

    protected override void OnPlaced()
    {
        if (mass != null) return;
        lowCookie = art.Put(Node, "cookie-low-0", low, LowCookie);
        art.Put(lowCookie.Node, "cake-shadow", -low + new Vector2(0.12f, -0.1f), LowCookie - 1);
        mass = Node.Add("Mass");
        body = art.Put(mass, "mass", order: Mass);
        bits = art.Put(mass, "mass-bits-0", order: Mass);
        glances = art.Put(mass, "mass-shine", order: Mass);
        topCookie = art.Put(Node, "cookie-top-0", top, TopCookie);
        art.Put(topCookie.Node, "finery-back", finery, TopCookie);
        fruit = Parlour.Art.Put(topCookie.Node, "fruit-0", finery + new Vector2(0, 0.4f), TopCookie);
        fruit.Node.Rotation = -10;
        art.Put(topCookie.Node, "finery-front", finery, TopCookie);
        lowCookie.Node.Active = topCookie.Node.Active = false;
        SetMashed(0);
    }

    public void SetFruit(int id)
    {
        var colors = SorbetColorData.GetColorWithId(id);
        (body.Tint, glances.Tint) = (colors.MainColor, colors.ColorOfGlances);
        Fruit = id;
        (bits.Picture, fruit.Picture) = (Picture.Load(art[$"mass-bits-{id}"]), Picture.Load(Parlour.Art[$"fruit-{id}"]));
    }

    /// <param name="share">How far the fruit is mashed, from 0 to 1. The sorbet's height grows with it.</param>
    public void SetMashed(float share)
    {
        share = Math.Clamp(share, 0, 1);
        mass.Scale = Vector2.Lerp(new(1, MinSizeInTray), new(WidthInTray, 1), share);
        bits.Tint = Color.White.WithAlpha(share);
    }

    /// <summary>Gives the sorbet the width of the cookies, while it comes out of the tray.</summary>
    public Tween LeaveTray() => mass.ScaleTo(1, 0.6f).With(Ease.InOutSine);

    /// <summary>Puts one cookie below the sorbet and one on top, with a piece of its fruit. They replace the last ones.</summary>
    public void SetCookies(int id)
    {
        Choices.Check(id, Cookies, "Cookies");
        (lowCookie.Picture, topCookie.Picture) = (Picture.Load(art[$"cookie-low-{id}"]), Picture.Load(art[$"cookie-top-{id}"]));
        lowCookie.Node.Active = topCookie.Node.Active = true;
        new Drop { HeightAdd = new(0, 0.7f), Duration = 0.3f, Ease = Ease.InQuad }.Apply(topCookie.Node).OnDone(() =>
        {
            Particles.Show(Effects.Stars, topCookie.Node.WorldPosition, order: IceCreamDepth.Effects);
            Node.DoJelly();
        });
    }

    /// <summary>Lets the sorbet wobble, as when it is lifted or put down.</summary>
    public Tween PlayInteractAnimation() => Node.DoJelly();
}
