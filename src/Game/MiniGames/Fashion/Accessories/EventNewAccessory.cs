namespace Game.MiniGames.Fashion.Accessories;

/// <summary>Offers a feast's own accessory on the first card, while the feast lasts.</summary>
sealed class EventNewAccessory : EventAssetLoader
{
    public required Event Event { get; init; }
    public required AccessoriesListBank accessoryListBank { get; init; }
    public required AccessoryType AccessoryType { get; init; }
    public required string Picture { get; init; }

    protected override IEnumerator OnEventDataLoaded()
    {
        if (EventsDataProvider.GetCurrentEvent() == Event) accessoryListBank.SetNewItem(new("", Picture, AccessoryType));
        yield break;
    }
}
