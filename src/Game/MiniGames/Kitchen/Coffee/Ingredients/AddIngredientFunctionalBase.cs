using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>The cup's side of adding an ingredient: where the tool goes, what fills, what drops in.</summary>
abstract class AddIngredientFunctionalBase(GeneralIngredientType canBeAddedIngredient)
{
    public event Action? OnCompleteAdd;

    public bool IsAdded { get; private set; }

    protected GeneralIngredientType IngredientType => canBeAddedIngredient;

    public bool IsCurrentIngredient(GeneralIngredientType type) => type == canBeAddedIngredient;

    public virtual void StartAdd() { }

    public virtual void FinishAdd()
    {
        IsAdded = true;
        OnCompleteAdd?.Invoke();
    }

    public static AddIngredientFunctionalBase For(GeneralIngredientType type, CoffeeCup cup, CoffeeReceiptCupPreset coffee) =>
        IngredientKit.All[type].Style switch
        {
            AddStyle.Pour or AddStyle.Kettle =>
                new AddPourIngredientFunctional(type, cup, coffee.Layers.First(layer => layer.Layer.Ingredient == type)),
            AddStyle.Jar => new AddJarPowderFunctional(type, cup),
            AddStyle.Honey => new AddHoneyFunctional(type, cup),
            _ => new DropIngredientsFunctional(type, cup, coffee),
        };
}

/// <summary>For what is poured.</summary>
sealed class AddPourIngredientFunctional(GeneralIngredientType type, CoffeeCup cup,
    CoffeeLiquid coffeeLiquid) : AddIngredientFunctionalBase(type)
{
    const float AboveRim = 0.45f;

    /// <summary>Where the vessel's mouth goes, in the world.</summary>
    public Vector2 PourPoint => cup.Node.PointToWorld(cup.Rim + new Vector2(-0.2f, AboveRim));

    public CoffeeLiquid CoffeeLiquid => coffeeLiquid;
}

/// <summary>For powder out of a jar.</summary>
sealed class AddJarPowderFunctional(GeneralIngredientType type, CoffeeCup cup) : AddIngredientFunctionalBase(type)
{
    /// <summary>Where the spoon's lip tips, in the world.</summary>
    public Vector2 AddSpoonPoint => cup.Node.PointToWorld(cup.Rim + new Vector2(0, 0.35f));
}

/// <summary>For honey.</summary>
sealed class AddHoneyFunctional(GeneralIngredientType type, CoffeeCup cup) : AddIngredientFunctionalBase(type)
{
    /// <summary>Where the dipper hangs, in the world.</summary>
    public Vector2 SpoonContainer => cup.Node.PointToWorld(cup.Rim + new Vector2(0, 0.75f));

    /// <summary>The height at which its honey lands, in the world.</summary>
    public float Surface => cup.Node.PointToWorld(new(0, cup.HeightAt(0.15f))).Y;
}
