namespace Game.MiniGames.Seasons.Cauldrons;

/// <summary>
/// The cauldron on the table. Its brew boils and takes on the colours of the candies, which swim in it. Its node is at its foot.
/// </summary>
sealed class Cauldron : Component
{
    public const int Kinds = 5;

    /// <summary>The size of a candy, in units.</summary>
    public const float CandySize = 1.7f;

    const float Size = 0.95f;

    /// <summary>How strongly a candy changes the brew's colour. Equal shares of all colours would make it brown.</summary>
    const float Strength = 0.85f;

    /// <summary>The colours of the brew before anything is in it.</summary>
    static readonly Color[] brews = [.. new[] { "#8FD14A", "#FFB0D0", "#B79CF6", "#FFC04A", "#B9E86A" }.Select(Color.Hex)];

    static readonly StageArt art = CauldronScene.Art;

    static readonly ParticleEffect bubbles =
        Effects.Bubbles with { Rate = 9, Area = new(4.6f, 0.3f), Speed = (0.7f, 1.5f), Size = (0.3f, 1), Life = (0.8f, 1.7f) };
    static readonly ParticleEffect burst =
        bubbles with { Burst = 18, Rate = 0, Loops = false, StartsFull = false, Seconds = 0.1f, Speed = (1.5f, 4), Drag = 1 };

    readonly List<Renderer> coloured = [];
    readonly List<(Candy Type, int Variant)> candies = [];
    Node body = null!;
    CauldronFace face = null!;
    PlayingSound? boiling;

    /// <summary>What the candies play when another one joins them.</summary>
    public required ToyPiano Piano { get; init; }

    public int Kind { get; private set; }

    public IReadOnlyList<(Candy Type, int Variant)> CandiesInside => candies;

    public Color Brew { get; private set; }

    /// <summary>The area of cauldron and candies in the world, with some space around them.</summary>
    public Box Area => new(Node.WorldPosition - new Vector2(4.6f, 0.8f), Node.WorldPosition + new Vector2(4.6f, 6.6f));

    Vector2 Surface => art.Point($"cauldron-{Kind}-front", "brew");

    public async Task Init(int kind)
    {
        (Kind, Brew) = (kind, brews[kind]);
        body = await Node.AddPart("Body", Build);
        AudioController.PlaySound("cauldron-lands");
        await body.MoveLocalTo(default, 0.45f).From(new Vector2(0, 8)).With(Ease.InQuad);
        Squash(0.08f);
        Particles.Show(Effects.Puff, Node.WorldPosition);
        boiling = AudioLauncher.PlaySound(new("cauldron-boil", IsLooped: true));
    }

    void Build(Node part)
    {
        part.Scale = new(Size);
        art.Put(part, "cauldron-shadow", order: CauldronDepth.Shadow);
        art.Put(part, $"cauldron-{Kind}-back", order: CauldronDepth.Back);
        var brew = art.Put(part, "brew", Surface, CauldronDepth.Brew);
        art.Put(part, $"cauldron-{Kind}-front", order: CauldronDepth.Front);
        var drip = art.Put(part, "drip", Surface, CauldronDepth.Front + 1);
        var boil = part.Add("Boil", Surface).Add(new Particles(bubbles, CauldronDepth.Bubbles));
        coloured.AddRange([brew, drip, boil]);
        foreach (var one in coloured) one.Tint = Brew;
        face = part.Add("Face", art.Point($"cauldron-{Kind}-front", "face")).Add(new CauldronFace());
    }

    /// <summary>Lets a candy fall in and change the brew.</summary>
    /// <param name="from">The place in the world from which the candy falls.</param>
    public async Task Take(Candy type, int variant, Vector2 from, float seconds)
    {
        var row = CauldronDepth.Candies + CauldronDepth.Rows * Candies.OrderOf(type);
        var candy = body.Add(type.ToString(), body.FromWorld(from));
        var group = candy.Add(new SortingGroup { SortingOrder = CauldronDepth.Flying });
        var picture = candy.Add("Picture").Add(new Sprite(Candies.PictureOf(type, variant)));
        picture.Node.Scale = new(CandySize / 2 / Size);
        face.Open(seconds + 0.2f);
        picture.Node.TurnTo(Chance.Range(-14f, 14), seconds);
        await candy.JumpTo(Surface + Candies.PlaceOf(type), 0.7f, 1, seconds);
        group.SortingOrder = row;
        candies.Add((type, variant));
        var wave = art.Put(candy, "wave", new(0, -0.72f), 1);
        if (Candies.OrderOf(type) == 0) wave.Node.Scale = new(0.5f); // a stick is thin, and may stand close to the wall
        wave.Tint = Brew;
        coloured.Add(wave);
        picture.Node.Add<FloatingItemAnimator>().StartFloatingAnimation();
        Piano.Greet(picture.Node);
        Change(Color.Lerp(Brew, Candies.JuiceOf(variant), Strength), candy.WorldPosition);
    }

    void Change(Color brew, Vector2 place)
    {
        Brew = brew;
        foreach (var one in coloured) one.TintTo(brew, 0.7f);
        AudioController.PlaySound("cauldron-gulp");
        Particles.Show(Effects.Splash with { Colors = [brew, Color.Lerp(brew, Color.White, 0.5f)] }, place);
        Particles.Show(burst with { Colors = [Color.Lerp(brew, Color.White, 0.4f)] }, body.PointToWorld(Surface));
        Squash(0.05f);
    }

    void Squash(float strength) => body.PunchScale(new Vector2(strength, -strength * 1.3f), 0.7f, 3);

    /// <summary>Lets the cauldron burp and hop for joy, because it has had enough.</summary>
    public void Thank()
    {
        face.Open(1.5f);
        AudioController.PlaySound("cauldron-burp");
        body.JumpTo(default, 0.5f, 2, 0.9f);
        Particles.Show(Effects.Hearts, body.PointToWorld(Surface + new Vector2(0, 1)));
    }

    protected override void OnDisable() => boiling?.Stop();
}
