/*
 * Plays by hints up to the filled plate, taps the sweet to see it dip, plays on, and checks its
 * coat, decoration and package.
 */
using Game.MiniGames.Seasons.Sweets;

namespace Walks.Seasons;

/// <summary>A sweet of the winter kitchen. The seed chooses which of the six.</summary>
sealed class Sweets : FeastDish
{
    protected override Dishes Kind => Dishes.WinterSweet;

    protected override void Play(Child child)
    {
        // Seeds count from 1: with six sweets, seed 1 gives index 0, seed 6 gives 5, and seed 7
        // gives 0 again.
        var sweet = (Seed - 1) % SweetVariant.Count;
        child.Choose(World.Scene!.Root.GetBelow<CardList>()!, sweet);
        child.PlayAlong(until: () => World.Scene.Root.GetBelow<Plate>()!.IsFilled);
        child.Tap("Sweet");
        child.Await(() => child.Find("Sweet").Rotation != 0, "dip of the sweet that was tapped");
        child.PlayAlong();
        var seen = child.Sees(child.Find("Sweet"));
        child.Expect(seen.Contains($"sweet-{sweet}"), "it is another sweet");
        // The picture of the package is matched without the sweet's number, unlike coat and
        // decoration.
        foreach (var (start, end) in (ReadOnlySpan<(string, string)>)[("coat-", $"-{sweet}"), ("decoration-", $"-{sweet}"),
            ("package-", "-front")])
            child.Expect(seen.Any(picture => picture.StartsWith(start) && picture.EndsWith(end)), $"there is no {start[..^1]} on it");
    }
}
