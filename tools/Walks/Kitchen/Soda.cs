using Game.Kit.Kitchen;
using Game.MiniGames.Kitchen.Soda;

namespace Walks.Kitchen;

/// <summary>A soda on the roof's counter.</summary>
sealed class Soda : WalkThrough
{
    const int IceCubes = 5;

    public override Scenes Floor => Scenes.ReceptionFloor_Roof;
    public override CabinetType Entry => CabinetType.CARBONATED_DRINKS;

    protected override void Play(Child child)
    {
        child.PlayAlong();
        var glass = child.Find("Glass");
        var chosen = child.Chosen;
        var taste = CarbonatedDrinksTasteData.All[chosen["taste"]];
        var drink = glass.GetBelow<Liquid>()!;
        var surface = drink.Surface.Y;
        var swimming = child.Sees(glass, sprite => sprite.WorldBounds.Min.Y < surface);
        child.Expect(surface > glass.WorldPosition.Y + 1, "there is hardly a drop in the glass");
        child.Expect(drink.Tint == taste.DrinkColor, "the drink has not the colour of its taste");
        child.Expect(glass.Find("Bubbles")?.Get<Particles>() is { IsRunning: true }, "the drink doesn't sparkle");
        child.Expect(swimming.Count(picture => picture.StartsWith("ice-cube")) == IceCubes, $"{IceCubes} ice cubes were to swim in the drink");
        child.Expect(taste.Ingredients.All(fruit => swimming.Contains(Path.GetFileName(fruit.Picture))), "the fruit of its taste are not in the drink");
        var trimmings = child.Sees(glass);
        child.Expect(trimmings.Contains($"umbrella-{chosen["umbrella"]}") && trimmings.Contains($"straw-{chosen["straw"]}"), "the umbrella or the straw is not the chosen one");
    }
}
