/*
 * Picks a cauldron by the seed and follows the hints in two stretches, so that the brew can be
 * compared between the first candy and the last. Then it checks that the cauldron and its candies
 * can be seen.
 */
using Game.MiniGames.Seasons.Cauldrons;
using Pot = Game.MiniGames.Seasons.Cauldrons.Cauldron;

namespace Walks.Seasons;

/// <summary>A cauldron, which gets the candies for which it wishes. The seed chooses the cauldron.</summary>
sealed class Cauldron : FeastDish
{
    protected override Dishes Kind => Dishes.Sweetmeats;

    protected override void Play(Child child)
    {
        var kind = Seed % Pot.Kinds;
        child.Choose(World.Scene!.Root.GetBelow<CardList>()!, kind);
        var pot = child.Find("Cauldron").Require<Pot>();
        // Stops after one candy, because the brew noted here is the one that later candies have to
        // change.
        child.PlayAlong(until: () => pot.CandiesInside.Count == 1);
        var brew = pot.Brew;
        child.PlayAlong();
        var seen = child.Sees(pot.Node);
        child.Expect(seen.Contains($"cauldron-{kind}-front"), "it is another cauldron");
        child.Expect(pot.CandiesInside.Count == GenerationRandomItem.RandomCount, $"only {pot.CandiesInside.Count} candies are in it");
        child.Expect(pot.CandiesInside.All(candy => seen.Contains($"candy-{(int)candy.Type}-{candy.Variant}")), "a candy can't be seen");
        child.Expect(pot.Brew != brew, "the brew has not changed");
    }
}
