namespace Game.MiniGames.Workshops.Cosmetics.Ingredients;

/// <summary>Owns all ingredients. At first they stand on the bench together, then each comes when it is its turn.</summary>
sealed class CosmeticIngredientsProvider : Component
{
    const float ShowTime = 0.5f, HideTime = 0.5f, NextPunch = 0.1f, PunchSize = 0.3f;

    static readonly Spread punchTime = (0.4f, 0.6f);

    /// <summary>The place of an ingredient while it is used.</summary>
    static readonly Vector2 showInstrumentPos = StageArt.At(1408, 925);

    /// <summary>The ingredients with their places, from the back of the bench to its front.</summary>
    static readonly (Func<CosmeticIngredient> Make, Vector2 Place)[] bench =
    [
        (() => new OliveOilIngredient(), StageArt.At(110, 800)), (() => new HoneyIngredient(), StageArt.At(292, 790)),
        (() => new TalcIngredient(), StageArt.At(1610, 790)), (() => new EssenceIngredient(), StageArt.At(1790, 800)),
        (SpoonTakeableIngredient.CoconutButter, StageArt.At(170, 968)), (() => new ClayIngredient(), StageArt.At(450, 962)),
        (() => new GlitterIngredient(), StageArt.At(1440, 962)), (SpoonTakeableIngredient.MineralPowder, StageArt.At(1710, 968)),
    ];

    readonly List<CosmeticIngredient> ingredients = [];

    /// <summary>The spoon for all ingredients that are taken with one.</summary>
    public MixingTool Spoon { get; private set; } = null!;

    protected override void OnPlaced()
    {
        if (Spoon != null) return;
        foreach (var (make, place) in bench)
        {
            var ingredient = make();
            ingredients.Add(Node.Add(ingredient.Type.ToString(), place).Add(ingredient));
        }
        Spoon = MixingTool.AddSpoon(Node);
    }

    /// <summary>Brings an ingredient to the bowl's side.</summary>
    public async Task<T> ShowIngredient<T>(CosmeticIngredientType type) where T : CosmeticIngredient
    {
        var ingredient = ingredients.Find(one => one.Type == type) ?? throw new ArgumentException($"Wrong ingredient type {type}");
        AudioLauncher.PlaySound(CosmeticsSounds.InstrumentAppear);
        await ingredient.Show(showInstrumentPos, ShowTime);
        return ingredient as T ?? throw new ArgumentException($"Ingredient have to component {typeof(T).Name}");
    }

    public Task HideIngredient(CosmeticIngredient ingredient)
    {
        AudioLauncher.PlaySound(CosmeticsSounds.InstrumentAppear);
        return ingredient.Hide(HideTime).AsTask();
    }

    /// <summary>Lets the ingredients hop, one shortly after the other.</summary>
    public async Task PreviewAllIngredients()
    {
        var hops = new List<Task>(ingredients.Count);
        foreach (var ingredient in ingredients)
        {
            hops.Add(ingredient.Node.PunchScale(PunchSize, punchTime.Pick(), vibrato: 0, elasticity: 0.5f).AsTask());
            AudioController.PlaySound("tap");
            await Delay.Seconds(NextPunch);
        }
        await Task.WhenAll(hops);
    }

    public void HideAllIngredientsImmediate()
    {
        foreach (var ingredient in ingredients) ingredient.Node.Scale = default;
    }
}
