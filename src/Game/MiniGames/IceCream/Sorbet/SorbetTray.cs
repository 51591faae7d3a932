namespace Game.MiniGames.IceCream.Sorbet;

/// <summary>The glass dish in which fruit and honey are mashed to sorbet. The node is the dish's foot.</summary>
sealed class SorbetTray : Component
{
    const int Back = 1, Ingredients = 5, Front = 9;
    const float IngredientsMinSize = 0.5f, IngredientsMinY = 0.3f;

    static readonly StageArt art = SorbetRecipe.Art;

    static readonly IngredientSpawnData[] places =
    [
        new("", new(-1.55f, 0.7f), -16, 1.1f), new("", new(-0.72f, 0.62f), 12, 1.18f), new("", new(0.12f, 0.7f), -8, 1.14f),
        new("", new(0.98f, 0.62f), 20, 1.16f), new("", new(1.66f, 0.78f), -12, 1),
        new("", new(-1.1f, 1.32f), 24, 1), new("", new(-0.2f, 1.4f), -20, 1.06f), new("", new(0.7f, 1.34f), 10, 1.02f),
    ];

    /// <summary>Each piece that is mashed, with its height and size before.</summary>
    readonly List<(Node Piece, float Y, Vector2 Size)> mashed = [];
    readonly List<Node> honey = [];
    List<Node> fruit = [];
    Particles? splats;

    public SorbetObject Sorbet { get; private set; } = null!;

    public PointerEventsObserver Events { get; private set; } = null!;

    /// <summary>The drop zone for the honey dipper.</summary>
    public DragZoneObject HoneyDragZone { get; private set; } = null!;

    public static SorbetTray AddTo(Node parent, Vector2 at)
    {
        var node = parent.Add("Tray", at);
        node.Add(new SortingGroup { SortingOrder = IceCreamDepth.Things });
        node.Add(new BoxCollider(5.2f, 2.3f) { Offset = new(0, 0.95f) });
        return node.Add<SorbetTray>();
    }

    protected override void OnPlaced()
    {
        if (Sorbet != null) return;
        art.Put(Node, "tray-shadow");
        art.Put(Node, "tray-back", order: Back);
        Sorbet = Node.Add("Sorbet", new(0, 0.1f)).Add<SorbetObject>();
        ThrowBitsOf(0);
        art.Put(Node, "tray-front", order: Front);
        HoneyDragZone = DragZoneObject.AddTo(Node, art.Point("tray-front", "honey"), 1.1f, Front + 1);
        Events = Node.Add<PointerEventsObserver>();
    }

    public Task MoveTo(Vector2 place) => Parlour.Slide(Node, place);

    /// <summary>Drops the pieces of a fruit into the dish. They replace those of the last choice.</summary>
    public async Task CreateSorbetIngredients(int id)
    {
        Sorbet.SetFruit(id);
        ThrowBitsOf(id);
        foreach (var piece in fruit) piece.Destroy();
        fruit = [];
        fruit = await IceCreamSceneFactory.CreateIngredients(Node, Ingredients,
            [.. places.Select(place => place with { Picture = Parlour.Art[$"fruit-{id}"] })], "pop-1", "sorbet-fruit");
    }

    /// <summary>Prepares the particles of the masher: drops of juice and pieces of that fruit.</summary>
    void ThrowBitsOf(int id)
    {
        splats?.Node.Destroy();
        splats = Node.Add("Splats", new(0, 0.9f)).Add(new Particles(SorbetPusher.Splats, Ingredients + 2) { StartsByItself = false });
        splats.Tint = SorbetColorData.GetColorWithId(id).MainColor;
        var pieces = SorbetPusher.Splats with { Pictures = [Parlour.Art[$"fruit-{id}"]], Rate = 6 };
        splats.Node.Add("Pieces").Add(new Particles(pieces, Ingredients + 2) { StartsByItself = false });
    }

    public void TakeHoney(Node clot) => honey.Add(clot);

    /// <summary>Stores place and size of all pieces, from which the mashing begins.</summary>
    public void MapOriginalScalesOfIngredients()
    {
        mashed.Clear();
        foreach (var piece in fruit.Concat(honey))
        {
            piece.KillTweens();
            mashed.Add((piece, piece.Y, piece.Scale));
        }
    }

    /// <summary>Shows the progress: the pieces shrink and sink while the sorbet grows.</summary>
    public void UpdateMixPushPercent(float share)
    {
        Sorbet.SetMashed(share);
        foreach (var (piece, y, size) in mashed)
            (piece.Scale, piece.Y) = (Vector2.Lerp(size, new(IngredientsMinSize), share), float.Lerp(y, IngredientsMinY, share));
    }

    /// <summary>Removes all pieces of fruit and honey.</summary>
    public void Cleanup()
    {
        foreach (var piece in fruit.Concat(honey)) piece.Destroy();
        fruit.Clear();
        honey.Clear();
        mashed.Clear();
    }

    public void PlayPushingParticles(bool play)
    {
        if (play) splats?.Play();
        else splats?.Stop();
    }

    public async Task Hide()
    {
        AudioController.PlaySound("SFX_pop_3");
        await Node.MoveBy(new(-14, 0), 0.35f).With(Ease.InBack);
        Node.Active = false;
    }
}
