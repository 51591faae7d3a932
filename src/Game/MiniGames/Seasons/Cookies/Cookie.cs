namespace Game.MiniGames.Seasons.Cookies;

/// <summary>The cookie that is being made, large in the middle of the tray. Its node is at its middle.</summary>
sealed class Cookie : Component
{
    public const float Size = 1.2f;

    const float BrushRadius = 46, SoftEdge = 7, PowderRadius = 52, PowderEdge = 26;
    const float Flowing = 2.2f, Above = 7.4f;

    static readonly StageArt art = CookiesScene.Art;

    DrawingSoundPlayer? strokes;

    /// <summary>The surfaces that take the patterns; empty until the cookie is there.</summary>
    public List<DrawableObject> Surfaces { get; } = [];

    /// <summary>The surface that takes the powder.</summary>
    public PowderDrawable? Powder { get; private set; }

    public Box Area => Box.Around(Node.WorldPosition, new(9.6f, 9.4f));

    public static string NameOf(CookieVariant variant) => variant.ToString().ToLowerInvariant();

    public static Node PutDough(Node node, CookieVariant variant) => art.Put(node, NameOf(variant), order: CookieDepth.Dough).Node;

    /// <summary>
    /// Adds eyes, mouth, and lines of icing between the parts, which lie above everything that is painted or strewn on the cookie.
    /// </summary>
    public static Sprite PutFace(Node node, CookieVariant variant) => art.Put(node, NameOf(variant) + "-face", order: CookieDepth.Face);

    /// <summary>Adds the glaze, which shows only where the cookie has its icing.</summary>
    public static Sprite PutGlaze(Node node, CookieVariant variant, int glaze)
    {
        var sprite = art.Put(node, $"glaze-{glaze}", order: CookieDepth.Glaze);
        sprite.Mask = art.Cut(node, NameOf(variant) + "-icing");
        art.Put(node, NameOf(variant) + "-shine", order: CookieDepth.Shine);
        PutFace(node, variant);
        return sprite;
    }

    protected override void OnCreate() => Node.Scale = new(Size);

    /// <summary>Puts the plain cookie on the tray, and pours glaze over it.</summary>
    public async Task Init(CookieVariant variant, int glaze)
    {
        var dough = PutDough(Node, variant);
        dough.Add(new BoxCollider(11, 10.5f)); // lets a stroke also begin beside the cookie
        var icing = PutGlaze(Node, variant, glaze).Node;
        Sprite[] late = [.. new[] { "-shine", "-face" }.Select(layer => Node.Find(NameOf(variant) + layer)!.Require<Sprite>())];
        foreach (var layer in late) layer.Tint = Color.White.WithAlpha(0);
        icing.Position = new(0, Above);
        Drawable Layer(Node node, int order, float radius, float edge, Picture? parts = null) =>
            art.Put(node, NameOf(variant) + "-icing", order: order).Node
                .Add(new Drawable { HitTarget = dough, StartsEmpty = true, DrawRadius = radius, SoftEdge = edge, Parts = parts });
        var (paint, powder) = (Node.Add("Paint"), Node.Add("Powder"));
        var patterns = Layer(paint, CookieDepth.Paint, BrushRadius, SoftEdge, Picture.Load(art[NameOf(variant) + "-parts"]));
        patterns.Filling += Rejoice;
        Surfaces.Add(paint.Add(new DrawableObject(patterns)));
        Powder = powder.Add(new PowderDrawable(Layer(powder, CookieDepth.Powder, PowderRadius, PowderEdge)));
        await Pour(icing, ArtPoints.Colour(art[$"glaze-{glaze}"], "colour"));
        foreach (var layer in late) layer.FadeTo(1, 0.4f);
        Node.PunchScale(0.05f, 0.4f, 3);
        Particles.Show(Effects.Stars, Node.WorldPosition + new Vector2(0, 2));
    }

    /// <summary>Called when a part has its pattern.</summary>
    void Rejoice()
    {
        AudioController.PlaySound("cookie-pop");
        Node.PunchScale(0.03f, 0.35f, 2);
    }

    /// <summary>Moves a jug over the cookie, down which the glaze runs.</summary>
    async Task Pour(Node icing, Color color)
    {
        var jug = art.Put(Node, "jug", new(7, 5), CookieDepth.Jug).Node;
        await jug.MoveLocalTo(new(2.3f, 3), 0.5f).With(Ease.OutSine);
        jug.TurnTo(62, 0.3f);
        await Delay.Seconds(0.2f);
        var spout = jug.Add("Mouth", art.Point("jug", "spout")).Add(new Spout { Color = color, Width = 0.42f, Splashes = false });
        spout.Open(Node, CookieDepth.Stream, () => Node.WorldPosition.Y + 1.2f);
        jug.MoveLocalTo(new(1.1f, 3), Flowing / 3).With(Ease.InOutSine).Loop(3, LoopMode.BackAndForth);
        await icing.MoveLocalTo(default, Flowing).With(Ease.InOutSine);
        spout.Close();
        await Delay.Seconds(0.3f); // the last of it has fallen
        jug.TurnTo(0, 0.3f);
        jug.MoveLocalTo(new(-9, 5), 0.7f).With(Ease.InSine).OnDone(jug.Destroy);
    }

    /// <summary>Changes the sound of all further strokes.</summary>
    public void SetStrokeSound(string sound)
    {
        strokes?.Destroy();
        strokes = Node.Add(new DrawingSoundPlayer(sound));
    }
}
