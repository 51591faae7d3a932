/*
 * Pours one liquid, then offers toppings: Choose waits for a confirmation, while Take goes on by
 * itself after a pick.
 */
using Game.MiniGames.Seasons.Drinks.Tools;

namespace Game.MiniGames.Seasons.Drinks.Recipes;

/// <summary>Melted chocolate with a hat of cream.</summary>
sealed class HotChocolateWithCream : Drink
{
    protected override async Task Make()
    {
        await ShowCard();
        await Pour(PourStyle.Chocolate, Full);
        await MoveX(Aside);
        await Choose(DishType.HotCream);
        await Take(DishType.HotDecoration);
        await Choose(DishType.HotTubule);
    }
}
