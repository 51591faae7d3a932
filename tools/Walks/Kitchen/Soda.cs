/*
 * Follows the guide to the finished soda, then checks the glass: level, colour, bubbles, ice,
 * fruit, umbrella and straw. Two lists of pictures serve this, one of the whole glass and one of
 * what reaches below the drink's surface.
 */
using Game.MiniGames.Kitchen.Soda;

namespace Walks.Kitchen;

/// <summary>A soda on the roof's counter.</summary>
sealed class Soda : WalkThrough
{
    const int IceCubes = 5;

    public override Scenes Floor => Scenes.ReceptionFloor_Roof;
    public override CabinetType Entry => CabinetType.CARBONATED_DRINKS;
    protected override bool IsAdmired => true;

    protected override void Play(Child child)
    {
        child.PlayAlong();
        var glass = child.Find("Glass");
        var chosen = child.Chosen;
        var taste = CarbonatedDrinksTasteData.All[chosen["taste"]];
        var drink = glass.GetBelow<Liquid>()!;
        var surface = drink.Surface.Y;
        var pictures = child.Sees(glass);
        // A sprite counts as swimming when its lower edge is under the surface, so ice may stick
        // out at the top.
        var swimming = child.Sees(glass, sprite => sprite.WorldBounds.Min.Y < surface);
        child.Expect(surface > glass.WorldPosition.Y + 1, "there is hardly a drop in the glass");
        child.Expect(drink.Tint == taste.DrinkColor, "the drink has not the colour of its taste");
        child.Expect(glass.Find("Bubbles")!.Require<Particles>().IsRunning, "the drink doesn't sparkle");
        child.Expect(swimming.Count(picture => picture.StartsWith("ice-cube")) == IceCubes, $"{IceCubes} ice cubes were to swim in it");
        // Ingredients name their picture by path, while the seen pictures are bare names, so only
        // the file name is compared.
        child.Expect(taste.Ingredients.All(fruit => swimming.Contains(Path.GetFileName(fruit.Picture))), "its fruit are missing");
        child.Expect(pictures.Contains($"umbrella-{chosen["umbrella"]}"), "it is not the chosen umbrella");
        child.Expect(pictures.Contains($"straw-{chosen["straw"]}"), "it is not the chosen straw");
    }
}
