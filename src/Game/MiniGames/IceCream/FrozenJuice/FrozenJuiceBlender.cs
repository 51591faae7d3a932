namespace Game.MiniGames.IceCream.FrozenJuice;

/// <summary>The blender of this recipe. It holds water, sugar and one kind of fruit at a time.</summary>
sealed class FrozenJuiceBlender(KitchenBlender blender) : Component
{
    const float NextIngredientSpawnDelay = 0.02f, PieceSize = 0.82f, WaterLevel = 0.62f;

    static readonly Vector2[] places = [new(-0.7f, 0.25f), new(0.65f, 0.3f), new(0, 0.5f), new(-0.55f, 0.85f), new(0.5f, 0.9f)];

    /// <summary>Small pieces of fruit that whirl while the blender works.</summary>
    static readonly ParticleEffect bits = new("effects/dot")
    {
        Rate = 16, Seconds = 2.6f, Life = (0.35f, 0.6f), Source = ParticleSource.Rectangle, Area = new(1.5f, 1.4f), Speed = (0.8f, 1.8f),
        Size = (0.16f, 0.34f), Rotation = (0, 360), Spin = (-300, 300), AlphaOverLife = [0, 1, 1, 0],
    };

    public KitchenBlender Blender => blender;

    /// <summary>The drop zone for water and sugar.</summary>
    public DragZoneObject Zone { get; private set; } = null!;

    /// <summary>The number of the chosen fruit.</summary>
    public int Taste { get; private set; }

    public Color Juice => FrozenJuiceTasteData.GetTasteWithId(Taste).MainColor;

    protected override void OnPlaced() =>
        Zone ??= DragZoneObject.AddTo(blender.Node, blender.Node.FromWorld(blender.Top) + new Vector2(0, 0.2f), 1, IceCreamDepth.Effects);

    public Task TakeWater(Spout from) => from.Pour(blender.Liquid, WaterLevel);

    /// <summary>Puts the blender into the state after the water was poured.</summary>
    public void PutWater() => blender.Liquid.Level = WaterLevel;

    /// <summary>Drops the pieces of a fruit into the water. They replace those of the last choice.</summary>
    public async Task CreateJuiceIngredients(int taste)
    {
        Taste = Choices.Check(taste, Parlour.Fruits, "Taste");
        blender.TakeOutPieces();
        foreach (var place in places)
        {
            blender.Add(Parlour.Art[$"fruit-{taste}"], PieceSize, place).Forget();
            await Delay.Seconds(NextIngredientSpawnDelay);
        }
    }

    public void ThrowBits()
    {
        var ofFruit = bits with { Pictures = [Parlour.Art[$"fruit-{Taste}"]] };
        var flying = blender.Jug.Add("Bits", new(0, 1.4f)).Add(new Particles(ofFruit, KitchenBlender.Pieces + 1));
        flying.Ended += flying.Node.Destroy;
    }
}
