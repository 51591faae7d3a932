namespace Common.Kit.Seasons;

/// <summary>
/// Brings what feasts add to a scene: it waits for the calendar, and ends in any case. Without a calendar, or when its content is broken,
/// the scene stays as on any day.
/// </summary>
public abstract class EventAssetLoader : AssetLoader
{
    /// <summary>The calendar is there. When this ends, the loader has finished.</summary>
    protected abstract IEnumerator OnEventDataLoaded();

    protected sealed override IEnumerator OnRemoteAddressablesDownloaded()
    {
        EventsDataProvider.Initialize();
        while (EventsDataProvider.IsWasInitialized && !EventsDataProvider.IsInitializationCompleted) yield return null;
        if (EventsDataProvider.IsLoaded) yield return new SafeSteps(OnEventDataLoaded, ToString());
        Finish();
    }

    /// <summary>Adds parts without a hitch, and waits until all are there.</summary>
    protected static IEnumerator Load(IEnumerable<Task<Node>> parts)
    {
        Task<Node>[] all = [.. parts];
        while (!Array.TrueForAll(all, part => part.IsCompleted)) yield return null;
        foreach (var part in all.Where(part => part.Exception != null))
            Utils.LogException(part.Exception!.InnerException!, "Content of a feast");
    }
}
