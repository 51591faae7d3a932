/*
 * Creates drinks and switches between them through the base class, which keeps them for reuse.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

sealed class PopCornConstructorDrink(Node itemContainer) : PopCornConstructorItemBase<PopCornDrink>(itemContainer)
{
    protected override PopCornDrink InstantiateItem(PopCornCustomItemData data) =>
        ItemContainer.Add("Chosen drink").Add(new PopCornDrink(data));

    public override PopCornDrink ChangeItem(PopCornCustomItemData data)
    {
        // Sounds even if the same drink is chosen again and the base returns early.
        AudioController.PlaySound("popcorn/cup");
        return base.ChangeItem(data);
    }
}
