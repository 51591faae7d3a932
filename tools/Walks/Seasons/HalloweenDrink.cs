/*
 * Taps the card of the fruit that the seed picks, follows the game's hints, and then checks the
 * finished glass.
 */
using Common.Kit.FreshBar;
using Game.MiniGames.Seasons.Potions;

namespace Walks.Seasons;

/// <summary>A drink made of fruits with faces. The seed chooses the fruit.</summary>
sealed class HalloweenDrink : FeastDish
{
    protected override Dishes Kind => Dishes.Juces;

    protected override void Play(Child child)
    {
        // The same index picks the card and the expected juice, so the cards must lie in the order
        // of Fruits.Of. The remainder keeps it in range.
        var fruit = Seed % Fruits.Count;
        child.Choose(World.Scene!.Root.GetBelow<CardList>()!, fruit);
        child.PlayAlong();
        var cup = World.Scene!.Root.GetBelow<Fresh>()!;
        var seen = child.Sees(cup.Node);
        child.Expect(cup.Liquid.Level > 0.8f, "the glass is not full");
        child.Expect(cup.Liquid.Tint == Fruits.JuiceOf(Fruits.Of(fruit)), "the juice has another colour than its fruit");
        child.Expect(seen.Contains($"straw-{cup.Tubule}"), "the drink lacks its straw");
        child.Expect(seen.Any(picture => picture.StartsWith("cup-face")), "the glass has no face");
    }
}
