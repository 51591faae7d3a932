/*
 * Follows the guide to the finished popsicle, then checks its shape, stick and fruit by picture
 * name and the ice by its tint. The chosen form also names the sprite to look up: form 1 is pop-1
 * below Pop.
 */
using Game.MiniGames.IceCream.FrozenJuice;

namespace Walks.IceCream;

/// <summary>A popsicle of juice on a stick.</summary>
sealed class FrozenJuice() : Recipe("frozen-juice")
{
    protected override void Make(Child child)
    {
        child.PlayAlong();
        var form = child.Find("Form");
        var (pictures, taste) = (child.Sees(form), child.Chosen["fruit"]);
        child.Expect(pictures.Contains($"pop-{child.Chosen["form"]}") && pictures.Contains($"stick-{child.Chosen["stick"]}"),
            "it is not the chosen popsicle or stick");
        // No picture with the mould prefix may be left, whatever its number.
        child.Expect(!pictures.Any(picture => picture.StartsWith("mould-", StringComparison.Ordinal)), "it is still in its mould");
        var ice = child.Find("Pop").Find($"pop-{child.Chosen["form"]}")!.Require<Sprite>();
        child.Expect(pictures.Contains($"fruit-{taste}") && ice.Tint == FrozenJuiceTasteData.GetTasteWithId(taste).MainColor,
            "it is not of the chosen fruit");
    }
}
