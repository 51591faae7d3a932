/*
 * Runs one pour at a time: the chosen bottle comes in from the side, pours along the heap and
 * leaves, which takes about 3.5 seconds (0.5 + 2.5 + 0.5). The base class only picks the bottle.
 */
namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>Pours a syrup at every choice, even if it is the same one again.</summary>
sealed class PopCornConstructorSyrup(Node itemContainer, PopCornHeap heap) : PopCornConstructorItemBase<PopCornSyrup>(itemContainer)
{
    static readonly Vector2 aside = new(11, 3);

    Routine? pouring;

    public bool IsPouring => pouring is { IsOver: false };

    protected override PopCornSyrup InstantiateItem(PopCornCustomItemData data)
    {
        var bottle = ItemContainer.Add("Chosen syrup");
        bottle.Add(new SortingGroup { SortingOrder = PopcornDepth.Carried });
        return bottle.Add(new PopCornSyrup(data));
    }

    public override PopCornSyrup ChangeItem(PopCornCustomItemData data)
    {
        // A pour still running would otherwise hide the bottle at its end, in the middle of the
        // new pour.
        pouring?.Stop();
        // Hiding makes the bottle kill its tweens and stand upright.
        if (CurrentItem != null) CurrentItem.Node.Active = false;
        var bottle = base.ChangeItem(data);
        // For the same syrup the base returns early and leaves the bottle hidden.
        bottle.Node.Active = true;
        pouring = bottle.Run(PourCurrentSyrup(bottle));
        return bottle;
    }

    IEnumerator PourCurrentSyrup(PopCornSyrup bottle)
    {
        heap.Clear(bottle.Data);
        bottle.Node.WorldPosition = heap.Node.WorldPosition + aside;
        yield return bottle.Node.MoveTo(PopCornSyrup.Over(heap.PathPoints[0]), 0.5f);
        yield return bottle.PourOut(heap);
        yield return bottle.Node.MoveTo(heap.Node.WorldPosition + aside, 0.5f);
        bottle.Node.Active = false;
    }
}
