/*
 * Puts fruit in the glass first, so that the juice can lift it.
 */
using Game.MiniGames.Seasons.Drinks.Tools;

namespace Game.MiniGames.Seasons.Drinks.Recipes;

/// <summary>Fruit that swims in juice.</summary>
sealed class FruitMocktail : Drink
{
    protected override async Task Make()
    {
        await ShowCard();
        var plate = FruitsPlate.AddTo(Node, Glass);
        await plate.Use(plate.Above(Glass.Opening));
        // The floating gets the juice's own pouring time, so both keep the same pace.
        await Pour(PourStyle.Juice, Full, process: () => plate.Float(PourStyle.Juice.Time));
        await MoveX(Aside);
        await Choose(DishType.Tubule);
    }
}
