/*
 * Pours strong tea to 0.34 and thins it with water to Full, which turns it to the weak colour.
 */
using Game.MiniGames.Seasons.Drinks.Tools;

namespace Game.MiniGames.Seasons.Drinks.Recipes;

/// <summary>Strong tea, hot water, and honey from the pot.</summary>
sealed class TeaWithHoneyAndCinnamon : Drink
{
    static readonly Color weak = Color.Hex("#E79A48"), golden = Color.Hex("#F0A030");

    protected override async Task Make()
    {
        await ShowCard();
        await Pour(PourStyle.Tea, 0.34f);
        await Pour(PourStyle.Water, Full, weak);
        // The honey recolours the drink over two seconds from its callback and leaves the level to
        // the pours.
        await Honey.AddTo(Node).Use(Glass.Liquid, Glass.Opening, () => Glass.Liquid.TintTo(golden, 2));
        await MoveX(Aside);
        await Take(DishType.Lemon);
        await Take(DishType.Cinnamon);
    }
}
