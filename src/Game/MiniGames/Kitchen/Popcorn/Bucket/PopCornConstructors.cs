/*
 * Holds the constructors for drinks, berries and sweets. Each creates its own kind of item and
 * adds a sound, while the base class finds, shows and hides the items. Sweets take a second step,
 * in which the group of a kind switches to the chosen colour.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

sealed class PopCornConstructorDrink(Node itemContainer) : PopCornConstructorItemBase<PopCornDrink>(itemContainer)
{
    protected override PopCornDrink InstantiateItem(PopCornCustomItemData data) =>
        ItemContainer.Add("Chosen drink").Add(new PopCornDrink(data));

    public override PopCornDrink ChangeItem(PopCornCustomItemData data)
    {
        // Comes before the base call, which returns early for the same drink, so a repeated choice
        // still sounds.
        AudioController.PlaySound("popcorn/cup");
        return base.ChangeItem(data);
    }
}

sealed class PopCornConstructorBerry(Node itemContainer) : PopCornConstructorItemBase<PopCornBerryPowder>(itemContainer)
{
    protected override PopCornBerryPowder InstantiateItem(PopCornCustomItemData data) =>
        ItemContainer.Add("Berries").Add(new PopCornBerryPowder(data));

    public override PopCornBerryPowder ChangeItem(PopCornCustomItemData data)
    {
        AudioController.PlaySound("popcorn/berries");
        return base.ChangeItem(data);
    }
}

/// <summary>Sweets of one kind form a group, which stays while only their colour changes.</summary>
sealed class PopCornConstructorCandy(Node itemContainer) : PopCornConstructorItemBase<PopCornCandyPowderByCandyType>(itemContainer)
{
    static readonly string[] changeSounds = ["popcorn/candy-1", "popcorn/candy-2", "popcorn/candy-3"];

    protected override PopCornCandyPowderByCandyType InstantiateItem(PopCornCustomItemData data) =>
        ItemContainer.Add("Sweets of a kind").Add(new PopCornCandyPowderByCandyType(data.AdditionID));

    /// <summary>
    /// Matches by kind alone, so one group serves all colours of it.
    /// </summary>
    protected override bool Fits(PopCornCandyPowderByCandyType item, PopCornCustomItemData data) => item.Data.AdditionID == data.AdditionID;

    public override PopCornCandyPowderByCandyType ChangeItem(PopCornCustomItemData data)
    {
        // The base compares whole data and would restart the group for a mere change of colour.
        var group = CurrentItem is { } same && Fits(same, data) ? same : base.ChangeItem(data);
        // Runs for a kept group too, so the same sweets fall again if chosen twice.
        group.ChangeCandyPowder(data);
        AudioController.PlaySound(Chance.Pick(changeSounds));
        return group;
    }
}
