/*
 * Creates berry toppings and switches between them through the base class, which keeps them for
 * reuse.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

sealed class PopCornConstructorBerry(Node itemContainer) : PopCornConstructorItemBase<PopCornBerryPowder>(itemContainer)
{
    protected override PopCornBerryPowder InstantiateItem(PopCornCustomItemData data) =>
        ItemContainer.Add("Berries").Add(new PopCornBerryPowder(data));

    public override PopCornBerryPowder ChangeItem(PopCornCustomItemData data)
    {
        // Sounds even if the same berries are chosen again and the base returns early.
        AudioController.PlaySound("popcorn/berries");
        return base.ChangeItem(data);
    }
}
