/*
 * Builds a cupcake from mold, cream, decoration and other items, each from its own panel, and
 * checks after each choice that the cake has taken it. At the end each layer has to be visible,
 * too.
 */
using Game.MiniGames.Seasons.Cupcake;
using Cake = Game.MiniGames.Seasons.Cupcake.Cupcake;

namespace Walks.Seasons;

/// <summary>A cupcake. The seed chooses the feast.</summary>
sealed class Cupcake : FeastDish
{
    /// <summary>
    /// Seed 1 gives Cupcake, seed 2 WinterCupcake, and seed 3 WinterCupcake with the dish Cake;
    /// seed 4 starts again.
    /// </summary>
    protected override Dishes Kind => Seed % 3 == 1 ? Dishes.Cupcake : Dishes.WinterCupcake;
    protected override DishType? Dish => Seed % 3 == 0 ? DishType.Cake : null;

    protected override void Play(Child child)
    {
        var cupcake = child.Find("Cupcake").Require<Cake>();
        if (cupcake.Cakes > 1) child.Choose(World.Scene!.Root.GetBelow<CardList>()!, child.Pick(cupcake.Cakes));
        foreach (var layer in (ReadOnlySpan<Items>)[Items.Mold, Items.Cream, Items.Decoration, Items.Other])
        {
            // The panel is named after the enum value with an s, as in Molds, so renaming a value
            // breaks the search.
            var panel = child.Find(layer + "s").Require<SelectableItemsPanel>();
            child.Await(() => panel.Mover.IsShown, $"panel for the {layer}");
            var id = child.Choose(panel);
            child.Wait(2);
            child.Expect(cupcake[layer] == id, $"it has another {layer}");
            child.Await(() => World.Scene!.Root.GetBelow<CompleteStepButton>()!.IsShown, "button that leads on");
            child.Tap("Complete");
        }
        var seen = child.Sees(cupcake.Node);
        foreach (var layer in (ReadOnlySpan<string>)["-cake-", "-mold-", "-cream-", "-decoration-", "-other-"])
            child.Expect(seen.Any(picture => picture.Contains(layer)), $"there is no {layer} on it");
    }
}
