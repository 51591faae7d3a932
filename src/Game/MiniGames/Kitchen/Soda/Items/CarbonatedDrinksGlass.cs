/*
 * Builds a glass from layers around its drink and plays what happens to it: water, bubbles, ice,
 * taste, umbrella and straw. OnCreate makes the parts, with straw, umbrella and shadow unseen
 * until they are needed. The methods that add things mostly start their animations and return at
 * once, while the two Animate methods can be awaited and are timed to run beside the machine.
 * Pieces that fall in become children of the glass, so they move with it afterwards.
 */
namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>The glass with everything in it. Its node stands at its foot.</summary>
sealed class CarbonatedDrinksGlass(int id) : Component
{
    /// <summary>The seconds in which the water rises, while the machine works.</summary>
    public const float WaterPourTime = 1.5f;

    /// <summary>
    /// The water delay equals the 0.5 seconds in which a machine button lights up, after which the
    /// nozzle opens. Started together with the machine, the level thus rises from 0.5 to 2 seconds,
    /// just while the machine works.
    /// </summary>
    const float WaterPourDelay = 0.5f, CarbonateDelay = 1;
    const float CubeMoveTime = 0.8f, CubeDropScale = 0.9f, IngredientsDropTime = 0.5f, NextIngredientDelay = 0.3f;

    static readonly StageArt art = CarbonatedDrinksScene.Art;

    readonly string name = $"glass-{id}";
    /// <summary>
    /// Places still free for ice. AddCube takes them out one by one.
    /// </summary>
    readonly List<Vector2> iceFloatPoints = [.. art.Points($"glass-{id}-front", "ice")];
    readonly List<Node> ingredients = [];
    Sprite straw = null!, umbrella = null!, shadow = null!;
    Particles dew = null!;

    public SodaDrink Drink { get; private set; } = null!;

    /// <summary>The place to which the ice bucket is brought.</summary>
    public DragZoneObject IceBucketDragZone { get; private set; } = null!;

    protected override void OnCreate()
    {
        shadow = art.Put(Node, name + "-shadow", order: SodaDepth.Glass);
        art.Put(Node, name + "-back", order: SodaDepth.Glass);
        Drink = Node.Add("Drink").Add(new SodaDrink(name));
        straw = Hidden("straw", -11);
        umbrella = Hidden("umbrella", 23);
        art.Put(Node, name + "-front", order: SodaDepth.GlassFront);
        dew = Node.Add("Dew", new(0, 1.4f)).Add(new Particles(DrinkEffects.Dew, SodaDepth.Drops) { StartsByItself = false });
        dew.Mask = art.Cut(Node, name + "-water-area");
        IceBucketDragZone = DragZoneObject.AddTo(Node, art["drag-zone"], new(0, 1.5f), SodaDepth.Drops);
        shadow.Tint = Color.Clear;
        Node.Add(new BoxCollider(1.6f, 2.6f) { Offset = new(0, 1.4f) });
        Node.Add(new TweenEffectObject(new Jelly()) { PlayOnClick = true, Sound = "glass" });
        Node.Add<AppearAnimator>().AppearEffect();
        AudioController.PlaySound("glass");
    }

    /// <summary>
    /// Picture 0 only fills the sprite until Add sets the chosen one.
    /// </summary>
    Sprite Hidden(string what, float turn)
    {
        var sprite = art.Put(Node, what + "-0", art.Point(name + "-front", what), SodaDepth.InWater);
        sprite.Node.Rotation = turn;
        sprite.Node.Active = false;
        return sprite;
    }

    public async Task AnimatePouringWater()
    {
        await Delay.Seconds(WaterPourDelay);
        await Drink.Rise(WaterPourTime);
    }

    public async Task AnimateCarbonAdd()
    {
        await Delay.Seconds(CarbonateDelay);
        Drink.Carbonate();
    }

    /// <summary>Lets an ice cube fall into the glass, to a place of its own.</summary>
    /// <param name="from">The place where the cube leaves the bucket.</param>
    public void AddCube(FloatingPiece cube, Vector2 from)
    {
        // Removing the place keeps two cubes from sharing it, so the picture needs at least as
        // many ice points as the bucket has cubes.
        var place = Chance.Pick(iceFloatPoints);
        iceFloatPoints.Remove(place);
        cube.Node.SetParent(Node);
        cube.Node.TurnBy(Chance.Range(0f, 360), CubeMoveTime);
        cube.Node.ScaleTo(CubeDropScale, CubeMoveTime);
        // The path is worked out in the world once, at the start, so the glass should stand still
        // while a cube falls.
        cube.Fall(Drink.Liquid, CubeMoveTime, from, Node.PointToWorld(place)).Forget();
        Drink.Foam();
        // Dew begins with the first cube; later cubes leave it running.
        if (!dew.IsRunning) dew.Play();
    }

    /// <summary>Replaces the pieces of the last taste: the new ones fall in one after the other.</summary>
    public void AddIngredients(IReadOnlyList<TasteIngredient> taste)
    {
        var places = art.Points(name + "-front", "ingredients");
        // Checked before the old pieces are destroyed, so a wrong count leaves the glass as it
        // was.
        if (taste.Count != places.Length) throw new ArgumentException($"Ingredients count must be equal to {places.Length}");
        foreach (var old in ingredients) old.Destroy();
        ingredients.Clear();
        // Nothing is awaited here: with three pieces, the drops begin to appear after 0, 0.3 and
        // 0.6 seconds.
        for (var i = 0; i < places.Length; i++) AddIngredient(taste[i], places[i], i * NextIngredientDelay).Forget();
    }

    async Task AddIngredient(TasteIngredient kind, Vector2 place, float delay)
    {
        // Brings the picture to the wanted width: a Size of half the picture's width gives 0.5,
        // which is then multiplied by the glass's own fruit_scale.
        var size = kind.Size / Picture.Load(kind.Picture).Size.X * art.Number(name + "-front", "fruit_scale");
        var item = FloatingPiece.AddTo(Node, kind.Picture, art.Point(name + "-front", "spawn") + new Vector2(0, Chance.Range(-0.2f, 0.2f)),
            size, SodaDepth.InWater);
        // Listed before the first await, so that a new taste can also destroy pieces that are
        // still waiting for their turn.
        ingredients.Add(item.Node);
        item.Node.Rotation = kind.Turn;
        // Zero scale hides the piece until its delay is over and it pops up at full size.
        item.Node.Scale = default;
        // A false result means that the piece must not go on to fall.
        if (!await item.Node.ScaleTo(size, 0.25f).With(Ease.OutBack).After(delay).OnStart(() => AudioController.PlaySound("pop-1"))) return;
        await item.Fall(Drink.Liquid, IngredientsDropTime, Drink.Liquid.Surface, Node.PointToWorld(place));
    }

    public void SetStraw(int id) => Add(straw, "straw-" + id);

    public void SetUmbrella(int id) => Add(umbrella, "umbrella-" + id);

    /// <summary>Adds an umbrella or a straw, which slips in from above.</summary>
    void Add(Sprite sprite, string picture)
    {
        // Each kind has a single sprite, so a second choice swaps the picture instead of adding
        // another straw or umbrella.
        sprite.Picture = Picture.Load(art[picture]);
        sprite.Node.Active = true;
        // The splash waits for the end of the drop, when the sprite reaches the drink.
        new Drop { HeightAdd = new(0, 1.4f), Duration = 0.3f, Ease = Ease.InSine }.Apply(sprite.Node).OnDone(() =>
        {
            sprite.Node.PunchRotation(8, 0.5f, vibrato: 4);
            Drink.Liquid.Splash(sprite.Node.WorldPosition.X);
        });
        AudioController.PlaySound("whoosh");
    }

    /// <summary>Lets the glass bounce as it lands on the table.</summary>
    public void PlayAnimationOfPlacing()
    {
        Node.DoJelly();
        AudioController.PlaySound("glass");
    }

    public void ShowShadow() => shadow.FadeTo(1, 0.4f);

    /// <summary>Lets the finished drink sparkle.</summary>
    public void Sparkle()
    {
        Node.Add("Sparkles", new(0, 1.8f))
            .Add(new Particles(Effects.Sparkles with { Area = new(4.6f, 3.6f), Size = (0.6f, 1.5f) }, SodaDepth.Drops));
        AudioController.PlaySound("sparkle");
    }
}
