/*
 * Follows the guide to the end, then checks the plate. One cookie choice must appear in two
 * pictures: choice 1 needs both cookie-top-1 and cookie-low-1.
 */
namespace Walks.IceCream;

/// <summary>Mashed fruit and honey between two cookies.</summary>
sealed class Sorbet() : Recipe("sorbet")
{
    protected override void Make(Child child)
    {
        child.PlayAlong();
        var plate = child.Find("Plate");
        var pictures = child.Sees(plate);
        child.Expect(pictures.Contains($"cookie-top-{child.Chosen["cookie"]}")
            && pictures.Contains($"cookie-low-{child.Chosen["cookie"]}"), "they are not the chosen cookies");
        // The picture proves the fruit, the full scale the amount.
        child.Expect(pictures.Contains($"mass-bits-{child.Chosen["fruit"]}") && plate.Find("Mass")!.Scale == Vector2.One,
            "it is not the chosen fruit, or not all of it is mashed");
    }
}
