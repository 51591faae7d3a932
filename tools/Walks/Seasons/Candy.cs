/*
 * Picks a base by the seed, follows the hints to the end, and checks that the finished candy shows
 * this base and has its twelve parts in known places.
 */
using Game.MiniGames.Seasons.Candy;
using ContentItem = Game.MiniGames.Seasons.Candy.ContentItem;

namespace Walks.Seasons;

/// <summary>A big candy of the winter kitchen. The seed chooses its base.</summary>
sealed class Candy : FeastDish
{
    protected override Dishes Kind => Dishes.WinterCandy;

    protected override void Play(Child child)
    {
        var cards = World.Scene!.Root.GetBelow<CardList>()!;
        // Seed 1 gives card 0, and seeds beyond the number of cards begin again.
        var card = (Seed - 1) % cards.Count;
        child.Choose(cards, card);
        child.PlayAlong();
        var candy = World.Scene!.Root.GetBelow<RandomItem>()!;
        child.Expect(child.Sees(candy.Node).Contains($"base-{card}-front"), "it is built on something else");
        child.Expect(candy.Parts.Count == 12, $"it has {candy.Parts.Count} parts");
        // A part may lie at the place of any item, but has to match it exactly.
        foreach (var part in candy.Parts)
            child.Expect(ContentItem.All.Any(item => item.SetPosition == part.Node.Position), $"{part.Node.Name} is not in its place");
    }
}
