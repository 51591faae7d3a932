namespace Game.MiniGames.Salon.Barber.Hair;

/// <summary>Loads the hairstyles of one feast while it lasts. It reports once in any case, so that nobody waits for it in vain.</summary>
sealed class EventHairsDataItemsLoader(Event feast) : Component
{
    public event Action<IReadOnlyList<HairsData>>? OnLoaded;

    public bool Loaded { get; private set; }

    protected override void OnStart()
    {
        var own = EventsDataProvider.GetCurrentEvent() == feast ? SkinNames.OfFeast(SkeletonData.Load("doll"), "hair", feast) : [];
        OnLoaded?.Invoke([.. own.Select(name => new HairsData(Hairstyles.NumberOf(name), name))]);
        Loaded = true;
    }
}
