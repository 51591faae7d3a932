using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Ingredients;

namespace Game.MiniGames.Kitchen.Coffee.Order;

/// <summary>The content of a cup: the layers of one recipe, the places of its toppings, and what is still to be added.</summary>
sealed class CoffeeReceiptCupPreset(CoffeeReceiptData receipt, CoffeeCup cup) : Component
{
    readonly OrderedDictionary<GeneralIngredientType, bool> added = [];
    readonly Queue<CoffeeCustomizeComponentByType> toppings = new(receipt.CustomizeComponents);
    readonly List<CoffeeLiquid> liquids = [];
    readonly List<AddIngredientFunctionalBase> functionals = [];
    readonly Dictionary<CoffeeCustomizeComponentType, CoffeeCustomComponentContainer> containers = [];
    Particles smoke = null!, clouds = null!;

    public bool IsAllGeneralIngredientAdded => added.Values.All(isIn => isIn);

    /// <summary>The next ingredient in the recipe's order.</summary>
    public GeneralIngredientType GetNextNeedGeneralIngredient => added.First(one => !one.Value).Key;

    public bool IsAllCustomComponentAdded => toppings.Count == 0;

    public CoffeeCustomizeComponentByType GetNextNeedCustomizeComponentData => toppings.Peek();

    /// <summary>The place of the present topping.</summary>
    public CoffeeCustomComponentContainer GetCurrentCustomCoffeeComponentByContainer => containers[toppings.Peek().IngredientType];

    public CoffeeLiquid GetEmptyLiquidStage => liquids.First(layer => !layer.IsPoured);

    public IReadOnlyList<CoffeeLiquid> Layers => liquids;

    protected override void OnPlaced()
    {
        if (liquids.Count > 0) return;
        foreach (var type in receipt.GeneralIngredients) added.Add(type, false);
        var count = receipt.Layers.Count;
        for (var i = 0; i < count; i++)
        {
            var layer = Node.Add("Layer")
                .Add(new CoffeeLiquid { Layer = receipt.Layers[i], Below = liquids.LastOrDefault(), All = liquids });
            layer.Init(Node, cup.Data.Picture + "-back", CoffeeDepth.Layers + 4 * (count - 1 - i));
            layer.OnStartPour += () => Cloud(layer);
            liquids.Add(layer);
        }
        functionals.AddRange(receipt.GeneralIngredients.Select(type => AddIngredientFunctionalBase.For(type, cup, this)));
        var surface = cup.HeightAt(receipt.Layers[^1].Level);
        foreach (var step in receipt.CustomizeComponents)
            containers[step.IngredientType] = CoffeeCustomComponentContainer.AddTo(Node, step.IngredientType, surface, cup.Width,
                containers.GetValueOrDefault(CoffeeCustomizeComponentType.WhippedCream));
        clouds = Node.Add("Clouds").Add(new Particles(CoffeeEffects.Clouds, CoffeeDepth.Mist) { StartsByItself = false });
        smoke = Node.Add("Steam", new(0, surface + 0.5f))
            .Add(new Particles(CoffeeEffects.Steam, CoffeeDepth.Steam) { StartsByItself = false });
    }

    /// <summary>Lets a poured layer billow in the one below it. The coffee steams as soon as no more than one layer is missing.</summary>
    void Cloud(CoffeeLiquid layer)
    {
        if (layer.Below is { } below && !layer.IsPowder)
        {
            (clouds.Mask, clouds.Tint) = (below.Liquid.Below, layer.Liquid.Tint);
            clouds.Node.WorldPosition = below.Liquid.Surface;
            clouds.Play();
        }
        if (receipt.IsHot && liquids.Count(one => one.IsPoured) == liquids.Count - 1) smoke.Play();
    }

    public void StopSteam() => smoke.Stop();

    /// <summary>
    /// Starts to add an ingredient. Returns the way in which it gets in; null if it is in already or doesn't belong here.
    /// </summary>
    public AddIngredientFunctionalBase? AddIngredient(GeneralIngredientType type)
    {
        var functional = functionals.Find(one => one.IsCurrentIngredient(type) && !one.IsAdded);
        functional?.StartAdd();
        return functional;
    }

    /// <summary>Returns the way in which an ingredient gets in, or else the first one of that kind that is still free.</summary>
    public T? TryGetFunctional<T>(GeneralIngredientType type) where T : AddIngredientFunctionalBase
    {
        var free = functionals.OfType<T>().Where(one => !one.IsAdded).ToArray();
        return Array.Find(free, one => one.IsCurrentIngredient(type)) ?? free.FirstOrDefault();
    }

    public void CompleteAddIngredient(GeneralIngredientType type) => added[type] = true;

    /// <summary>Called when the present topping is confirmed.</summary>
    public void CompleteAddIngredient() => toppings.Dequeue();

    /// <summary>Shows the finished coffee, with the first topping of each kind.</summary>
    public void FillAtOnce()
    {
        foreach (var layer in liquids) layer.FillAtOnce();
        foreach (var drop in functionals.OfType<DropIngredientsFunctional>()) drop.ShowAtOnce();
        foreach (var step in receipt.CustomizeComponents)
            containers[step.IngredientType].SetCustomComponent(step.IngredientsData[0], isQuiet: true);
    }
}
