/*
 * Keeps the things created for a category and shows the current one. ChangeItem hides the old
 * thing, looks for one that Fits, asks the subclass to create it if there is none, and then calls
 * its Change.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>Shows one thing of a category, and reuses those that were created before.</summary>
abstract class PopCornConstructorItemBase<T>(Node itemContainer) where T : PopCornCustomizeItem
{
    readonly List<T> items = [];

    public T? CurrentItem { get; private set; }

    protected Node ItemContainer => itemContainer;

    protected abstract T InstantiateItem(PopCornCustomItemData data);

    /// <summary>Whether an existing thing can show what was chosen.</summary>
    protected virtual bool Fits(T item, PopCornCustomItemData data) => item.Data.FullID == data.FullID;

    /// <summary>
    /// True if a change is needed: nothing is chosen yet, or the current thing has other data.
    /// </summary>
    protected bool ValidToCurrent(PopCornCustomItemData data) => CurrentItem?.Data != data;

    public virtual T ChangeItem(PopCornCustomItemData data)
    {
        if (CurrentItem != null && !ValidToCurrent(data)) return CurrentItem;
        // Hiding comes before the search, so that a thing found again ends up active.
        if (CurrentItem != null) CurrentItem.Node.Active = false;
        CurrentItem = items.Find(item => Fits(item, data));
        if (CurrentItem == null) items.Add(CurrentItem = InstantiateItem(data));
        CurrentItem.Node.Active = true;
        ChangeCurrentItem();
        return CurrentItem;
    }

    public void ChangeCurrentItem() => CurrentItem?.Change();
}
