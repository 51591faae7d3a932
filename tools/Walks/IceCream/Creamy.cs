/*
 * Follows the guide to the finished soft ice, then checks cone, swirl and topping against the
 * child's choices. The syrup's number decides two things, the tint of the cream and the topping
 * picture, and both are checked.
 */
using Game.MiniGames.IceCream.Creamy;

namespace Walks.IceCream;

/// <summary>Soft ice in a cone, with syrup.</summary>
sealed class Creamy() : Recipe("creamy")
{
    protected override void Make(Child child)
    {
        child.PlayAlong();
        var cone = child.Find("Cone").GetBelow<CreamyCone>()!;
        var pictures = child.Sees(cone.Node);
        child.Expect(pictures.Contains($"cone-{child.Chosen["cone"]}"), "it is not the chosen cone");
        // Both values must be exactly 1, so a swirl still growing or a cone still scaled fails.
        child.Expect(cone.Grown == 1 && cone.Node.WorldScale.Y == 1, "the swirl is not whole, or doesn't stand on the table");
        child.Expect(cone.Node.Find("cream-1")!.Require<Sprite>().Tint == CreamySyrupData.All[child.Chosen["syrup"]].CreamPartsColor,
            "the cream has not the colour of its syrup");
        child.Expect(pictures.Contains($"topping-{child.Chosen["syrup"]}"), "the topping is missing");
    }
}
