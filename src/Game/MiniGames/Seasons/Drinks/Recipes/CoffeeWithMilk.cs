/*
 * Builds three layers by raising the level from 0.3 to 0.68 to 0.84, each measured from the
 * glass's bottom.
 */
using Game.MiniGames.Seasons.Drinks.Tools;

namespace Game.MiniGames.Seasons.Drinks.Recipes;

/// <summary>Coffee from the pot between milk and cream.</summary>
sealed class CoffeeWithMilk : Drink
{
    static readonly Color cream = Color.Hex("#F6E2C4");

    protected override async Task Make()
    {
        await HideCard();
        var kettle = KettleDrink.AddTo(Node);
        await kettle.Init();
        await ShowCard();
        await Pour(PourStyle.Milk, 0.3f);
        await kettle.SecondPosition();
        await Pour(kettle.Pourer, Glass.AddLayer(PourStyle.Kettle.Color), 0.68f);
        kettle.Leave();
        // The new layer must exist before the pour, which fills whatever Glass.Liquid returns: the
        // topmost layer.
        Glass.AddLayer(cream);
        await Pour(PourStyle.Milk with { Color = cream }, Full);
        await MoveX(Aside);
        await Take(DishType.Cream);
        await Take(DishType.CoffeeDecoration);
    }
}
