/*
 * Runs the recipe as awaited steps; the glass stays in the middle for pouring and cream, then
 * moves aside for the topping panels.
 */
using Game.MiniGames.Seasons.Drinks.Tools;

namespace Game.MiniGames.Seasons.Drinks.Recipes;

/// <summary>Warm milk, caramel that sinks into it, and cream from the siphon.</summary>
sealed class BakedMilkWithCaramel : Drink
{
    static readonly Color baked = Color.Hex("#F7E0C0"), sweet = Color.Hex("#EDBE84");

    protected override async Task Make()
    {
        await ShowCard();
        await Pour(PourStyle.Milk with { Color = baked }, 0.72f);
        await Pour(PourStyle.Caramel, Full, sweet);
        var siphon = PouringElement.AddTo(Node, PourStyle.Cream);
        // The height is a function, so it follows the surface as it is when asked.
        siphon.Onto = (Glass.Node, Glass.OnTop + 1, () => Glass.Liquid.Surface.Y + 0.8f);
        // The cream grows for 2.5 seconds without being awaited, alongside the siphon's work.
        await siphon.Use(siphon.Above(Glass.Opening + new Vector2(0, 1.4f)), () => Glass.Put(DishType.Cream, 0, 2.5f).Forget());
        await MoveX(Aside);
        await Take(DishType.Milk_Cookie);
        await Take(DishType.Milk_Decoration);
        await Take(DishType.Milk_Wafer_Tubes);
    }
}
