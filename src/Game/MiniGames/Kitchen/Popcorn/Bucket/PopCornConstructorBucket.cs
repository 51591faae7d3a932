/*
 * Swaps the bucket under one shared heap of popcorn: the base class shows the chosen bucket, which
 * then receives the heap.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>Changes the bucket; popcorn and toppings fall into the new one.</summary>
sealed class PopCornConstructorBucket(Node itemContainer, PopCornHeap heap, Action dropToppings)
    : PopCornConstructorItemBase<PopCornBucket>(itemContainer)
{
    /// <summary>Whether every new bucket comes full.</summary>
    public bool AllBucketsHavePopCorn { get; set; }

    protected override PopCornBucket InstantiateItem(PopCornCustomItemData data) =>
        ItemContainer.Add("Chosen bucket").Add(new PopCornBucket(data));

    public override PopCornBucket ChangeItem(PopCornCustomItemData data)
    {
        // The base makes the same check, but its result doesn't tell whether anything changed.
        // Without this line, choosing the same bucket again would repeat the falls.
        if (CurrentItem != null && !ValidToCurrent(data)) return CurrentItem;
        var bucket = base.ChangeItem(data);
        if (AllBucketsHavePopCorn) AudioController.PlaySound("popcorn/bucket");
        bucket.SetPopCorns(heap, AllBucketsHavePopCorn);
        if (AllBucketsHavePopCorn) heap.Drop();
        // Runs for a bucket without popcorn too, unlike the heap's drop.
        dropToppings();
        return bucket;
    }
}
