using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingScene;

namespace Game.MiniGames.Garden.Bonsai.Pot;

/// <summary>The clay pot in which the tree grows, with soil, stones, the seed, bugs, and the places to which tools are brought.</summary>
sealed class DefaultPotModel : Component
{
    public const float WateringIncome = 0.25f, FertilizeIncome = 0.25f;
    const float GroundFillDelay = 1, SeedPlantParticlePlayDelay = 1.5f;

    static readonly Vector2 emptySoil = new(0, -1.15f);
    static readonly Color wateredSoil = Color.Hex("#B98A86");
    static readonly Vector2[]
        stonePlaces = [new(-1.45f, 0.02f), new(-0.72f, 0.26f), new(-0.3f, -0.2f), new(0.55f, 0.2f), new(1.3f, -0.04f)],
        bugPlaces = [new(-1.35f, 0.05f), new(-0.6f, -0.22f), new(0.75f, 0.16f), new(1.5f, 0.02f)];

    readonly List<PotStone> stones = [];
    readonly List<PotBug> bugs = [];
    Sprite soil = null!;
    Node seed = null!, pictures = null!;
    Particles fertile = null!;

    /// <summary>The stones that are still there.</summary>
    public IReadOnlyList<PotStone> Stones => stones;

    /// <summary>The bugs that are still there.</summary>
    public IReadOnlyList<PotBug> Bugs => bugs;

    /// <summary>The share of broken stones, from 0 to 1.</summary>
    public ReactiveProperty<float> StoneClearedPercent { get; } = new(0);

    public float BugsClearedPercent => 1 - (float)bugs.Count / bugPlaces.Length;

    public bool IsAllBugsKilled => bugs.Count == 0;

    /// <summary>The places where the watering can and the shaker are held.</summary>
    public DragZoneObject WateringZone { get; private set; } = null!;
    public DragZoneObject FertilizerZone { get; private set; } = null!;

    /// <summary>Places all over the soil, which is watered and fed.</summary>
    public IEnumerable<Vector2> Soil => from x in (float[])[-1.1f, 0, 1.1f] select Node.PointToWorld(new(x, 0.1f));

    DragZoneObject soilZone = null!, seedZone = null!, wireZone = null!, scissorsZone = null!;

    public static DefaultPotModel AddTo(Node root, Vector2 place)
    {
        var pot = root.Add("Pot", place).Add<DefaultPotModel>();
        pot.Build();
        return pot;
    }

    void Build()
    {
        pictures = Node.Add("Pictures");
        Art.Put(pictures, "pot-back", order: 0);
        soil = Art.Put(pictures, "soil", emptySoil, order: 1);
        soil.Node.Scale = new(0.8f);
        Art.Put(pictures, "pot-front", order: 5);
        seed = Art.Put(pictures, "seed", new(0, 0.16f), order: 3).Node;
        seed.Scale = Vector2.Zero;
        fertile = Node.Add("Fertile", new(0, 0.1f))
            .Add(new Particles(BonsaiEffects.Fertile, order: 40) { Tint = Color.White.WithAlpha(0) });
        for (var i = 0; i < stonePlaces.Length; i++) stones.Add(PotStone.AddTo(Node, $"stone-{i % 3}", stonePlaces[i]));
        for (var i = 0; i < bugPlaces.Length; i++) bugs.Add(PotBug.AddTo(Node, $"bug-{i}", bugPlaces[i]));
        foreach (var stone in stones) stone.OnDestroyed += HandleStoneCleared;
        foreach (var bug in bugs) bug.OnKilled += killed => bugs.Remove(killed);
        soilZone = DragZoneObject.AddTo(Node, new(0, 0.5f), 1);
        seedZone = DragZoneObject.AddTo(Node, new(0, 0.15f), 0.6f);
        wireZone = DragZoneObject.AddTo(Node, new(0, 1.1f), 0.8f);
        scissorsZone = DragZoneObject.AddTo(Node, new(0, 1.4f), 0.8f);
        WateringZone = DragZoneObject.AddTo(Node, new(1.5f, 1.9f), new CircleCollider(0.9f));
        FertilizerZone = DragZoneObject.AddTo(Node, new(0.4f, 2.1f), new CircleCollider(1.3f));
    }

    /// <summary>Returns the place to which the child brings a tool that then works by itself.</summary>
    public DragZoneObject GetDragZoneForInstrument(BonsaiInstrumentType type) => type switch
    {
        BonsaiInstrumentType.SoilPack => soilZone,
        BonsaiInstrumentType.Seed => seedZone,
        BonsaiInstrumentType.ScissorsWire => scissorsZone,
        BonsaiInstrumentType.Wire => wireZone,
        _ => throw new ArgumentOutOfRangeException(nameof(type), $"Instrument {type} do not belong to Pot!"),
    };

    void HandleStoneCleared(PotStone stone)
    {
        if (stones.Remove(stone)) StoneClearedPercent.Value = 1 - (float)stones.Count / stonePlaces.Length;
    }

    public async Task FillPotWithSoil(float seconds)
    {
        await Delay.Seconds(GroundFillDelay);
        soil.Node.ScaleTo(1, seconds);
        await soil.Node.MoveLocalTo(default, seconds).With(Ease.OutSine);
    }

    public Task ShowStones(float seconds) => Task.WhenAll(stones.Select(stone => stone.Show(seconds)));

    /// <param name="percent">How wet the soil is, from 0 to 1; wet soil is darker.</param>
    public void SetSoilWatering(float percent) => soil.Tint = Color.Lerp(Color.White, wateredSoil, Math.Clamp(percent, 0, 1));

    public void SetFertilizerImpactParticleAlpha(float alpha) => fertile.Tint = fertile.Tint.WithAlpha(alpha);

    public void StopFertilizerParticle() => fertile.Stop();

    public async Task SeedAppear()
    {
        await Delay.Seconds(SeedPlantParticlePlayDelay);
        AudioController.PlaySound("bonsai-seed");
        Particles.Show(Effects.Crumbs with { Colors = BonsaiEffects.Soil.Colors }, seed.WorldPosition);
        await seed.ScaleTo(0.42f, 1).With(Ease.InOutExpo);
    }

    public async Task SeedHide() => await seed.ScaleTo(0, 1).With(Ease.OutSine);

    public void ShowAllBugs()
    {
        foreach (var bug in bugs) bug.Appear();
    }

    /// <summary>Hides the pot when the tree has moved to another one.</summary>
    public void HidePotGraphics()
    {
        pictures.Active = false;
        fertile.Node.Active = false;
    }

    /// <summary>Hides the zones of a game that ends early.</summary>
    public void HideZones()
    {
        foreach (var zone in (DragZoneObject[])[soilZone, seedZone, wireZone, scissorsZone, WateringZone, FertilizerZone])
            zone.Node.Active = false;
    }
}
