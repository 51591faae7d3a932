/*
 * Builds a glass pot, brews coffee in it and offers it as a pouring vessel. Init runs the brewing
 * in order: powder from a tin, water from a jug, stirring, then the lid, after which the pot
 * slides away. SecondPosition brings it back beside the glass, where Pourer can be used. The water
 * liquid is shared: the jug fills it, Mix tints it, and the spout has it as its content.
 */
namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>A glass pot in which coffee is brewed, and which then pours like any jug.</summary>
sealed class KettleDrink : Component
{
    const float Away = 25, Beside = 5, Brewed = 0.62f, Size = 1.18f;

    static readonly StageArt art = WinterDrinksScene.Art;

    Node pot = null!;
    Liquid water = null!;
    Sprite lid = null!;
    Node? coffee;

    public required MoveSettings Settings { get; init; }

    public PouringElement Pourer { get; private set; } = null!;

    /// <summary>
    /// Worked out from the pot's present place, so read it only when the pot stands still, as Init
    /// does after ShowElement.
    /// </summary>
    Vector2 Mouth => pot.PointToWorld(art.Point("kettle-back", "mouth"));

    public static KettleDrink AddTo(Node stage)
    {
        var settings = MoveSettings.AddTo(stage, "Kettle", new(0, -2.3f), new(-16, -2.3f));
        return settings.Node.Add(new KettleDrink { Settings = settings });
    }

    protected override void OnCreate()
    {
        Node.Scale = new(Size);
        var shadow = art.Put(Node, "kettle-shadow", order: DrinkDepth.Station);
        pot = Node.Add("Tool");
        pot.Add(new SortingGroup { SortingOrder = DrinkDepth.Tool - 1 });
        art.Put(pot, "kettle-back", order: 1);
        water = Liquid.AddTo(pot, art, "kettle-back", 2, veil: 3);
        art.Put(pot, "kettle-front", order: 8);
        lid = art.Put(pot, "kettle-lid", art.Point("kettle-back", "mouth") + new Vector2(0, 0.06f), 9);
        lid.Tint = Color.White.WithAlpha(0);
        pot.Add(new BoxCollider(4.6f, 3.4f) { Offset = new(0.3f, 0) }); // with the handle
        var mouth = pot.Add("Mouth", art.Point("kettle-back", "spout"));
        // Has no Settings, so its Use neither slides the pot in nor out; SecondPosition and Leave
        // do that.
        Pourer = pot.Add(new PouringElement(PourStyle.Kettle)
        {
            Shadow = shadow,
            Spout = mouth.Add(new Spout { Color = PourStyle.Kettle.Color, Content = water, Width = PourStyle.Kettle.Width }),
        });
    }

    /// <summary>
    /// Brews the coffee: the child adds coffee and water, they are stirred, and the pot begins to make room for the glass.
    /// </summary>
    public async Task Init()
    {
        await Settings.ShowElement();
        // The tin and the jug are added beside the kettle's node, not under it, so its scale of
        // 1.18 doesn't apply to them.
        var tin = PouringElement.AddTo(Node.Parent!, PourStyle.Coffee);
        await tin.Use(tin.Above(Mouth), ShowCoffeInKettle);
        // The liquid, level and colour must be set before Use, because the jug reads them when it
        // pours. The colour is only halfway to coffee; Mix brings the rest.
        var jug = PouringElement.AddTo(Node.Parent!, PourStyle.Water);
        (jug.Into, jug.Level, jug.Becomes) = (water, Brewed, Color.Lerp(Liquid.Water, PourStyle.Kettle.Color, 0.5f));
        await jug.Use(jug.Above(Mouth), FadeCoffee);
        await Mix();
        lid.Node.MoveBy(new(0, -0.4f), 0.3f).With(Ease.OutBounce);
        lid.Node.Position += new Vector2(0, 0.4f);
        await lid.FadeTo(1, 0.2f);
        AudioController.PlaySound("kitchen-lid");
        // Isn't awaited, so Init ends while the pot is still moving away.
        Leave();
    }

    /// <summary>Moves the pot back, beside the glass.</summary>
    public Task SecondPosition() => Settings.MoveX(Beside).AsTask();

    public Tween Leave() => Settings.MoveX(Away);

    void ShowCoffeInKettle()
    {
        var heap = KitchenEffects.Art.Put(pot, "heap", new(0, -1.16f), 4);
        (heap.Tint, heap.Mask) = (PourStyle.Coffee.Color, water.Room);
        (coffee = heap.Node).ScaleTo(1.5f, 2.5f).From(Vector2.Zero);
    }

    /// <summary>
    /// Takes 3 seconds, as long as the water runs: a Time of 4 less 1 for tipping. The remaining
    /// heap dissolves in Mix.
    /// </summary>
    void FadeCoffee() => coffee?.ScaleTo(0.4f, 3);

    Task Mix()
    {
        // Both changes run beside the stirring, and only the stirring is awaited. The heap is gone
        // after 2.3 seconds, the tint done after 3.3.
        coffee?.ScaleTo(0, 1.5f).After(0.8f);
        water.TintTo(PourStyle.Kettle.Color, 2.5f).After(0.8f);
        return Stirrer.Stir(pot, water, new(0, -0.6f), 4, 2.5f);
    }
}
