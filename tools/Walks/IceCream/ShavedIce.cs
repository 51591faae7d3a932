/*
 * Follows the guide to the end, then checks the cup by its pictures: syrup 2 must show ice-2
 * beside the spoon.
 */
using Game.MiniGames.IceCream.ShavedIce;

namespace Walks.IceCream;

/// <summary>Snow with syrup in a cup.</summary>
sealed class ShavedIce() : Recipe("shaved-ice")
{
    protected override void Make(Child child)
    {
        child.PlayAlong();
        var cup = child.Find("Cup");
        var pictures = child.Sees(cup);
        child.Expect(pictures.Contains($"cup-{child.Chosen["cup"]}"), "it is not the chosen cup");
        child.Expect(pictures.Contains($"ice-{child.Chosen["syrup"]}") && pictures.Contains("spoon"),
            "the ice lacks its syrup or its spoon");
        // The ice grows by scale, so full size in both directions means a full cup.
        child.Expect(cup.GetBelow<ShavedIceCup>()!.Node.Find("ice")!.Scale == Vector2.One, "the cup is not full");
    }
}
