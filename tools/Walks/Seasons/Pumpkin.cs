/*
 * Chooses a pumpkin form by seed, stops once the lantern is lit to compare it with the child's
 * recorded choices, and then plays on.
 */
using Lantern = Game.MiniGames.Seasons.Pumpkins.Pumpkin;

namespace Walks.Seasons;

/// <summary>A pumpkin that becomes a lantern. The seed chooses its form.</summary>
sealed class Pumpkin : FeastDish
{
    protected override Dishes Kind => Dishes.Pumpkins;

    protected override void Play(Child child)
    {
        // The form is the card's index and also the number in the name of the body's picture.
        var form = Seed % Lantern.Forms;
        child.Choose(World.Scene!.Root.GetBelow<CardList>()!, form);
        child.PlayAlong(until: () => World.Scene!.Root.GetBelow<Lantern>() is { IsLit: true });
        var lantern = child.Find("Pumpkin").Require<Lantern>();
        var seen = child.Sees(lantern.Node);
        child.Expect(seen.Contains($"pumpkin-{form}-body"), "it is another pumpkin");
        child.Expect(lantern.ColorId == child.Chosen["Colours"], "it has another colour");
        child.Expect(seen.Contains($"face-{child.Chosen["Faces"]}-lit"), "another face shines, or none");
        // Single throws unless exactly one sprite has this name; Watch catches that
        // InvalidOperationException and reports it as the fault.
        var candle = lantern.Node.AllBelow<Sprite>().Single(part => part.Node.Name == $"candle-{child.Chosen["Candles"]}");
        child.Expect(candle.Mask != null, "the candle is seen through the shell");
        child.PlayAlong();
    }
}
