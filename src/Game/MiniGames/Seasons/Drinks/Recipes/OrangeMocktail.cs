/*
 * Drops orange halves into the blender while the glass is away, mixes them and pours the jug into
 * the returned glass.
 */
using Game.MiniGames.Seasons.Drinks.Tools;

namespace Game.MiniGames.Seasons.Drinks.Recipes;

/// <summary>Hot orange juice out of the blender.</summary>
sealed class OrangeMocktail : Drink
{
    static readonly Color orange = Color.Hex("#FFA033");

    static readonly Vector2[] places = [new(-1.5f, 0.3f), new(-0.5f, 0.5f), new(0.5f, 0.3f), new(1.5f, 0.5f)];

    protected override async Task Make()
    {
        await HideCard();
        var blender = DrinkBlender.AddTo(Node);
        await blender.Settings.ShowElement();
        var count = 0;
        var plate = Plate.AddTo(Node, "plate-orange", "orange-half", places,
            _ => new Fruit(blender.Blender, new(count % 2 * 1.2f - 0.6f, 0.3f + 0.75f * (count++ / 2))));
        plate.Rest = 1; // the last half falls before the lid comes
        await plate.Use(blender.Above);
        var jug = await blender.Mix(orange);
        await ShowCard();
        await Pour(jug, Glass.Liquid, Full);
        blender.Settings.HideElement();
        await MoveX(Aside);
        await Take(DishType.Orange);
        await Take(DishType.Cinnamon);
    }
}
