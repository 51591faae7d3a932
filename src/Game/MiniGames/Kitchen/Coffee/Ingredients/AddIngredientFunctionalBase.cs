using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Order;

namespace Game.MiniGames.Kitchen.Coffee.Ingredients;

/// <summary>Describes how the cup takes an ingredient: where the tool goes, what fills, and what drops in.</summary>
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

/// <summary>The cup's part of adding an ingredient that is poured.</summary>
sealed class AddPourIngredientFunctional(GeneralIngredientType type, CoffeeCup cup,
    CoffeeLiquid coffeeLiquid) : AddIngredientFunctionalBase(type)
{
    const float AboveRim = 0.45f;

    /// <summary>The place of the pouring vessel's mouth, in the world.</summary>
    public Vector2 PourPoint => cup.Node.PointToWorld(cup.Rim + new Vector2(-0.2f, AboveRim));

    public CoffeeLiquid CoffeeLiquid => coffeeLiquid;
}

/// <summary>The cup's part of adding powder from a jar.</summary>
sealed class AddJarPowderFunctional(GeneralIngredientType type, CoffeeCup cup) : AddIngredientFunctionalBase(type)
{
    /// <summary>The place where the spoon tips, in the world.</summary>
    public Vector2 AddSpoonPoint => cup.Node.PointToWorld(cup.Rim + new Vector2(0, 0.35f));
}

/// <summary>The cup's part of adding honey.</summary>
sealed class AddHoneyFunctional(GeneralIngredientType type, CoffeeCup cup) : AddIngredientFunctionalBase(type)
{
    /// <summary>The place of the dipper above the cup, in the world.</summary>
    public Vector2 SpoonContainer => cup.Node.PointToWorld(cup.Rim + new Vector2(0, 0.75f));

    /// <summary>The height at which the honey lands, in the world.</summary>
    public float Surface => cup.Node.PointToWorld(new(0, cup.HeightAt(0.15f))).Y;
}
