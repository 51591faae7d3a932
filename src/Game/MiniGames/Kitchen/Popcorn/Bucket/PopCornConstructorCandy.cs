/*
 * Chooses sweets in two steps: the base class finds or creates the group of the kind, and the
 * group then shows the chosen sweets.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>Sweets of one kind form a group, which stays while only their colour changes.</summary>
sealed class PopCornConstructorCandy(Node itemContainer) : PopCornConstructorItemBase<PopCornCandyPowderByCandyType>(itemContainer)
{
    static readonly string[] changeSounds = ["popcorn/candy-1", "popcorn/candy-2", "popcorn/candy-3"];

    protected override PopCornCandyPowderByCandyType InstantiateItem(PopCornCustomItemData data) =>
        ItemContainer.Add("Sweets of a kind").Add(new PopCornCandyPowderByCandyType(data.AdditionID));

    protected override bool Fits(PopCornCandyPowderByCandyType item, PopCornCustomItemData data) => item.Data.AdditionID == data.AdditionID;

    public override PopCornCandyPowderByCandyType ChangeItem(PopCornCustomItemData data)
    {
        // A group's Data is the first sweet of its kind, so the base would hide and show the group
        // again for another colour. Comparing AdditionID avoids that.
        var group = CurrentItem is { } same && Fits(same, data) ? same : base.ChangeItem(data);
        group.ChangeCandyPowder(data);
        AudioController.PlaySound(Chance.Pick(changeSounds));
        return group;
    }
}
