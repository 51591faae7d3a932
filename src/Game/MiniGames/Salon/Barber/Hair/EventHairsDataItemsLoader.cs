namespace Game.MiniGames.Salon.Barber.Hair;

/// <summary>Loads the hairstyles of one feast while it lasts. It reports once in any case, so that nobody waits for it in vain.</summary>
/// <param name="mark">The mark in the styles' names, such as "est" in "hair_est_2".</param>
/// <param name="firstIndex">The catalogue's number for the feast's number 0.</param>
sealed class EventHairsDataItemsLoader(Event feast, string mark, int firstIndex) : Component
{
    public event Action<IReadOnlyList<HairsData>>? OnLoaded;

    public string Mark => mark;

    public int FirstIndex => firstIndex;

    public bool Loaded { get; private set; }

    protected override void OnStart()
    {
        var own = EventsDataProvider.GetCurrentEvent() == feast ? SkinNames.OfFeast(SkeletonData.Load("doll"), "hair", feast) : [];
        OnLoaded?.Invoke([.. own.Select(name => new HairsData(firstIndex + HairsVariantsController.DigitsOf(name), name))]);
        Loaded = true;
    }
}
