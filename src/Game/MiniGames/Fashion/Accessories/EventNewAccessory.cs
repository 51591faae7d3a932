namespace Game.MiniGames.Fashion.Accessories;

/// <summary>
/// Offers a feast's own accessory on the first card, while the feast lasts. Visitors, who have negative numbers, come for something to wear:
/// an egg wouldn't make their wish come true.
/// </summary>
sealed class EventNewAccessory : EventAssetLoader
{
    public required Event Event { get; init; }
    public required AccessoriesListBank accessoryListBank { get; init; }
    public required AccessoryType AccessoryType { get; init; }
    public required string Picture { get; init; }

    protected override IEnumerator OnEventDataLoaded()
    {
        var isForVisitor = MainGameController.Instance?.currentDollSkin < 0;
        if (EventsDataProvider.GetCurrentEvent() == Event && !isForVisitor) accessoryListBank.SetNewItem(new("", Picture, AccessoryType));
        yield break;
    }
}
