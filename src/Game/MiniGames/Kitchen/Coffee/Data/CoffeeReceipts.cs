/*
 * Holds the bar's coffees as one fixed table and tests such a table for contradictions. The table
 * is built once, when the class is initialised, out of shared colours and cups and a few small
 * helpers that shorten its entries. Check is separate: it works on the list handed to it, together
 * with the lists of cups and toppings, and throws at the first wrong entry. Code that matches
 * ingredients to layers or finds a cup by its number relies on the rules tested there.
 */
using Game.MiniGames.Kitchen.Coffee.Ingredients;
using static Game.MiniGames.Kitchen.Coffee.Data.CoffeeCustomizeComponentType;
using static Game.MiniGames.Kitchen.Coffee.Data.CoffeeType;
using static Game.MiniGames.Kitchen.Coffee.Data.GeneralIngredientType;

namespace Game.MiniGames.Kitchen.Coffee.Data;

/// <summary>The recipes of all coffees of the bar.</summary>
static class CoffeeReceipts
{
    /// <summary>
    /// Inside this namespace the bare word Coffee means the namespace
    /// Game.MiniGames.Kitchen.Coffee, which wins over the enum member imported by "using static",
    /// so the table needs another name for the ingredient.
    /// </summary>
    const GeneralIngredientType Espresso = GeneralIngredientType.Coffee;

    /// <summary>
    /// Only the case of the first letter separates colours from ingredients: Milk is what is
    /// poured, milk is its colour.
    /// </summary>
    static readonly Color milk = Color.Hex("#FFF8EC"), foam = Color.Hex("#FFEBCB"), espresso = Color.Hex("#5E3222"),
        chocolate = Color.Hex("#54281A"), caramel = Color.Hex("#E8902E"), orange = Color.Hex("#FFA22E");

    static readonly CoffeeCupData bowl = Cup(CoffeeCupType.CappuccinoCup), mug = Cup(CoffeeCupType.DefaultCup),
        tulip = Cup(CoffeeCupType.HotChocolateCup), tall = Cup(CoffeeCupType.LongCup);

    /// <summary>
    /// Must stay below the colours and cups, because static fields are initialised in the order of
    /// the text and would still be empty here otherwise. Levels are upper edges and rise within
    /// each recipe: in CocoaWithMilk the cocoa reaches 0.13 and the milk 0.9, so the milk fills
    /// 0.77 of the height. Stains count layers from 0, so that milk recolours the cocoa.
    /// </summary>
    public static readonly IReadOnlyList<CoffeeReceiptData> All =
    [
        new(CocoaWithMilk, mug, [Cocoa, Milk], Toppings(WhippedCream, Powder),
        [
            Spoon(Cocoa, 0.13f, "#8A5236"),
            new(Milk, 0.9f, Color.Hex("#D3A27C")) { Cloud = milk, Stains = [(0, Color.Hex("#B57A55"))] },
        ]),
        new(HotChocolate, tulip, [Chocolate, Milk, Crema], Toppings(WhippedCream, Tube),
        [
            new(Chocolate, 0.45f, chocolate), new(Milk, 0.72f, Color.Hex("#A8704E")) { Cloud = milk }, new(Crema, 0.9f, foam),
        ]),
        new(Cappuccino, bowl, [Espresso, Milk, Crema], Toppings(WhippedCream, Powder),
        [
            new(Espresso, 0.5f, espresso),
            new(Milk, 0.76f, Color.Hex("#C98F62")) { Cloud = milk, Stains = [(0, Color.Hex("#7C4A30"))] },
            new(Crema, 0.93f, foam),
        ]),
        new(SakuraLatte, mug, [SakuraPowder, Milk, Espresso, SakuraFlower], Toppings(WhippedCream, Tube),
        [
            Spoon(SakuraPowder, 0.16f, "#FF8FBC"), new(Milk, 0.62f, Color.Hex("#FFDCE8")) { Cloud = milk },
            new(Espresso, 0.9f, Color.Hex("#C68D66")),
        ]),
        new(LavenderRaf, tulip, [Espresso, Crema, LavenderPowder], Toppings(WhippedCream, Other),
        [
            new(Espresso, 0.34f, Color.Hex("#8A5A44")), new(Crema, 0.72f, Color.Hex("#F3E2DA")) { Cloud = foam },
            Spoon(LavenderPowder, 0.9f, "#B9A0F2"),
        ]),
        new(BumbleCoffee, tall, [OrangeSlices, Ice, OrangeJuice, Espresso, TopOrangeSlice], Toppings(Tube, Other),
        [
            new(OrangeJuice, 0.64f, orange), new(Espresso, 0.9f, Color.Hex("#B4561C")) { Cloud = Color.Hex("#C8662A") },
        ])
        {
            // Needed because IsHot is true by default, and this coffee with ice would steam.
            IsHot = false,
        },
        new(CaramelMacchiato, tall, [Caramel, Milk, Espresso], Toppings(WhippedCream, Powder),
        [
            new(Caramel, 0.4f, caramel), new(Milk, 0.68f, milk), new(Espresso, 0.9f, Color.Hex("#9C5424")) { Cloud = Color.Hex("#D9AE82") },
        ]),
        new(CoffeeWithCandies, mug, [Espresso, Milk, Candies], Toppings(WhippedCream, Other),
        [
            new(Espresso, 0.42f, espresso), new(Milk, 0.9f, Color.Hex("#F0D2AE")) { Cloud = milk, Stains = [(0, Color.Hex("#A06A48"))] },
        ]),
        new(MatchaLatte, bowl, [MatchaTeaPowder, Honey, Milk], Toppings(WhippedCream, Other),
        [
            Spoon(MatchaTeaPowder, 0.2f, "#7DBB3F"),
            new(Milk, 0.92f, Color.Hex("#C9E39A")) { Cloud = milk, Stains = [(0, Color.Hex("#93C957"))] },
        ]),
        new(CoffeeMocca, tall, [Chocolate, Espresso, Milk], Toppings(WhippedCream, Tube),
        [
            new(Chocolate, 0.42f, chocolate), new(Espresso, 0.66f, Color.Hex("#9A6242")), new(Milk, 0.9f, milk),
        ]),
    ];

    /// <summary>
    /// First throws if no cup has the type, which makes the initialisation of this class fail.
    /// </summary>
    static CoffeeCupData Cup(CoffeeCupType type) => CoffeeCupData.All.First(cup => cup.CoffeeCupType == type);

    /// <summary>
    /// Keeps the order of the arguments as the order of the decorating steps.
    /// </summary>
    static CoffeeCustomizeComponentByType[] Toppings(params CoffeeCustomizeComponentType[] types) =>
        [.. types.Select(CoffeeCustomizeComponentData.Step)];

    /// <summary>
    /// Leaves Cloud null and Stains empty, so a powder layer stays clear and tints nothing below
    /// it.
    /// </summary>
    static CoffeeLayer Spoon(GeneralIngredientType powder, float level, string color) =>
        new(powder, level, Color.Hex(color)) { IsPowder = true };

    /// <summary>Throws an error for a wrong entry of the table, before anybody has to wait for a coffee that can't be finished.</summary>
    public static void Check(IReadOnlyList<CoffeeReceiptData> receipts)
    {
        // Cups and toppings are tested apart, so a cup may share its number with a topping.
        CheckNumbers(CoffeeCupData.All);
        CheckNumbers(CoffeeCustomizeComponentData.All);
        foreach (var receipt in receipts)
        {
            // Layers are looked up by ingredient, so a second pour of the same one would get the
            // first one's layer. Milk, Cocoa, Milk has 2 distinct entries out of 3 and throws.
            if (receipt.GeneralIngredients.Distinct().Count() < receipt.GeneralIngredients.Count)
                throw new ArgumentException($"{receipt.CoffeeType} needs an ingredient twice.");
            foreach (var layer in receipt.Layers)
                if (!receipt.GeneralIngredients.Contains(layer.Ingredient))
                    throw new ArgumentException($"{receipt.CoffeeType} has a layer of {layer.Ingredient}, which nobody adds.");
            // AddIngredientFunctionalBase.For needs a layer for whatever is poured. Other styles
            // may go without one, as the ice in BumbleCoffee does. With no layers at all, the
            // inner test is true and the error is still thrown.
            foreach (var type in receipt.GeneralIngredients)
                if (IngredientKit.All[type].Style is AddStyle.Pour or AddStyle.Kettle
                    && receipt.Layers.All(layer => layer.Ingredient != type))
                    throw new ArgumentException($"{receipt.CoffeeType} has no layer for {type}, which is poured.");
        }
    }

    /// <summary>
    /// MakingCoffeeHelper finds the button of the right cup by this number, and a duplicate could
    /// make it point at the wrong one.
    /// </summary>
    static void CheckNumbers(IReadOnlyList<CoffeeComponentData> components)
    {
        foreach (var same in components.GroupBy(component => component.ID))
            if (same.Count() > 1) throw new ArgumentException($"These have the same number {same.Key}: {string.Join(", ", same)}.");
    }
}
