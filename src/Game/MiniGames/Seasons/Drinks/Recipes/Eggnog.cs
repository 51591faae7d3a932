/*
 * Fills and runs the blender while the glass is away, then brings the glass back and pours from
 * the jug that Mix returns.
 */
using Game.MiniGames.Seasons.Drinks.Tools;

namespace Game.MiniGames.Seasons.Drinks.Recipes;

/// <summary>Eggs, milk and sugar out of the blender.</summary>
sealed class Eggnog : Drink
{
    static readonly Color eggnog = Color.Hex("#FFE3A0");

    protected override async Task Make()
    {
        await HideCard();
        var blender = DrinkBlender.AddTo(Node);
        var mixer = blender.Blender;
        await blender.Settings.ShowElement();
        var plate = Plate.AddTo(Node, "plate-eggs", "egg", [new(-0.8f, 0.7f), new(0.8f, 0.7f)], _ => new Egg(mixer));
        // Leaves time for the last egg before the milk comes.
        plate.Rest = Egg.Seconds;
        await plate.Use(blender.Above);
        var milk = PouringElement.AddTo(Node, PourStyle.Milk);
        (milk.Into, milk.Level) = (mixer.Liquid, 0.45f);
        await milk.Use(milk.Above(mixer.Top));
        await Sugar.AddCup(Node, mixer.Liquid).Use(blender.Above);
        var jug = await blender.Mix(eggnog);
        await ShowCard();
        await Pour(jug, Glass.Liquid, Full);
        blender.Settings.HideElement();
        await MoveX(Aside);
        await Take(DishType.Lollipop);
        await Take(DishType.Candy);
    }
}
