namespace Game.MiniGames.IceCream.FrozenJuice;

/// <summary>
/// A mould with a popsicle in it. Most popsicles stand on their heads until they are unpacked, so juice and stick come in at the top. The
/// node is the mould's foot.
/// </summary>
sealed class FrozenJuiceForm(int id) : Component
{
    const int Back = 1, Stick = 2, Ice = 3, Front = 7;
    const float JuiceFillDelay = 0.4f, JuiceFillSeconds = 1, Full = 0.94f, UnpackSeconds = 1, DisappearScale = 1.25f;

    /// <summary>The number of moulds and of sticks to choose from.</summary>
    public const int Kinds = 6, Sticks = 6;

    static readonly StageArt art = FrozenJuiceRecipe.Art;

    readonly List<Sprite> ice = [];
    Sprite shadow = null!, back = null!, front = null!, body = null!, blush = null!, stick = null!;
    Node pop = null!;

    public int Id => id;

    /// <summary>The juice in the mould. It is hidden when the popsicle is frozen.</summary>
    public Liquid Juice { get; private set; } = null!;

    /// <summary>The drop zone for the jug.</summary>
    public DragZoneObject BlenderDragZone { get; private set; } = null!;

    protected override void OnPlaced()
    {
        if (pop != null) return;
        Node.Add(new SortingGroup { SortingOrder = IceCreamDepth.Things + 2 });
        Node.Add(new BoxCollider(2.4f, 3.6f) { Offset = new(0, 1.8f) });
        shadow = art.Put(Node, "mould-shadow");
        back = art.Put(Node, $"mould-back-{id}", order: Back);
        pop = Node.Add("Pop", art.Point(back.Node.Name, "pop"));
        pop.Rotation = art.Number(back.Node.Name, "turn");
        Juice = Liquid.AddTo(Node, art, $"mould-back-{id}", Ice);
        var shape = art.Cut(pop, $"pop-{id}");
        foreach (var part in Juice.Node.AllBelow<Renderer>()) part.Mask = shape;
        stick = art.Put(pop, "stick-0", order: Stick);
        stick.Node.Active = false;
        ice.Add(body = art.Put(pop, $"pop-{id}", order: Ice));
        ice.Add(blush = art.Put(pop, "blush", order: Ice));
        foreach (var place in art.Points($"pop-{id}", "bits"))
        {
            var bit = Parlour.Art.Put(pop, "fruit-0", place, Ice + 1);
            (bit.Node.Rotation, bit.Node.Scale) = (place.X * 70, new(art.Number($"pop-{id}", "bit")));
            bit.Tint = Color.White.WithAlpha(0.62f);
            ice.Add(bit);
        }
        ice.Add(art.Put(pop, $"pop-shine-{id}", order: Ice + 2));
        body.Node.Add(new LargeThing());
        blush.Mask = shape;
        foreach (var part in ice) part.Node.Active = false;
        front = art.Put(Node, $"mould-front-{id}", order: Front);
        front.Node.Add(new LargeThing());
        BlenderDragZone = DragZoneObject.AddTo(Node, art.Point(back.Node.Name, "mouth") + new Vector2(0, 0.3f), 0.8f, Front + 1);
    }

    protected override void OnStart()
    {
        Node.Add<AppearAnimator>().AppearEffect();
        AudioController.PlaySound("frozen-juice-form");
    }

    /// <summary>Fills the mould. The juice rises as soon as the stream has reached the bottom.</summary>
    public async Task AnimateJuiceFill(Spout from)
    {
        Juice.Tint = from.Color;
        from.Content?.RiseTo(0, JuiceFillDelay + JuiceFillSeconds);
        from.Open(Juice, Node.WorldPosition.Y + art.Point(back.Node.Name, "wall").Y);
        await Delay.Seconds(JuiceFillDelay);
        await Juice.RiseTo(Full, JuiceFillSeconds).With(Ease.OutSine);
        from.Close();
    }

    /// <summary>Shows the popsicle, with pieces of its fruit, in place of the juice.</summary>
    public void Freeze(int taste)
    {
        var data = FrozenJuiceTasteData.GetTasteWithId(taste);
        Juice.Node.Active = false;
        foreach (var part in ice) part.Node.Active = true;
        (body.Tint, blush.Tint) = (data.MainColor, data.Blush);
        foreach (var bit in ice.Where(part => part.Node.Name == "fruit-0")) bit.Picture = Picture.Load(Parlour.Art[$"fruit-{taste}"]);
    }

    /// <summary>Pushes a stick in. It replaces the last one.</summary>
    public void SetStickData(int number)
    {
        Choices.Check(number, Sticks, "Stick");
        stick.Picture = Picture.Load(art[$"stick-{number}"]);
        stick.Node.Active = true;
        stick.Node.KillTweens();
        stick.Node.Position = default;
        stick.Node.MoveLocalTo(default, 0.3f).From(new Vector2(0, -1.2f)).With(Ease.InQuad).OnDone(() => Node.DoJelly());
    }

    /// <summary>Turns the mould over, if need be, so that the stick points down into its stand.</summary>
    /// <param name="slot">The opening of the stand, in the world.</param>
    public async Task MoveToUnpackPosition(Vector2 slot)
    {
        shadow.FadeTo(0, 0.2f);
        var standsUpright = pop.Rotation == 0;
        if (!standsUpright) Node.TurnTo(180, UnpackSeconds).With(Ease.InSine);
        await Node.MoveTo(slot + Node.WorldScale * (standsUpright ? -pop.Position : pop.Position), UnpackSeconds).With(Ease.InSine);
    }

    /// <summary>Fades the mould away, while the popsicle grows.</summary>
    public async Task AnimateIceCreamUnpackFromForm()
    {
        AudioController.PlaySound("frozen-juice-unpack");
        back.FadeTo(0, UnpackSeconds).With(Ease.InSine);
        front.FadeTo(0, UnpackSeconds).With(Ease.InSine);
        await pop.ScaleTo(DisappearScale, UnpackSeconds).With(Ease.OutSine);
    }
}
