namespace Game.MiniGames.Kitchen.Popcorn.Bucket;

/// <summary>All sweets of one kind that were chosen so far; the last one shows.</summary>
sealed class PopCornCandyPowderByCandyType(long kind) : PopCornCustomizeItem
{
    readonly List<PopCornCandyPowder> candyPowders = [];
    PopCornCandyPowder? current;

    /// <summary>The first sweet of the kind stands for all of them.</summary>
    public override PopCornCustomItemData Data { get; } =
        PopCornCustomItemData.All[PopCornCustomType.Candy].First(item => item.AdditionID == kind);

    public void ChangeCandyPowder(PopCornCustomItemData data)
    {
        if (current != null) current.Node.Active = false;
        current = candyPowders.Find(one => one.Data.FullID == data.FullID);
        if (current == null) candyPowders.Add(current = Node.Add("Sweets").Add(new PopCornCandyPowder(data)));
        current.Node.Active = true;
        current.Change();
    }

    public override void Change() => current?.Change();
}
