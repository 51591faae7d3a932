namespace Common.Kit.Seasons;

/// <summary>
/// Adds a feast's content to a scene. It waits for the calendar, and always finishes: without a calendar, or if the content is broken, the
/// scene stays as on any day.
/// </summary>
public abstract class EventAssetLoader : AssetLoader
{
    /// <summary>Loads the content, when the calendar has been read. The loader has finished when this routine ends.</summary>
    protected abstract IEnumerator OnEventDataLoaded();

    protected sealed override IEnumerator OnRemoteAddressablesDownloaded()
    {
        EventsDataProvider.Initialize();
        while (EventsDataProvider.IsWasInitialized && !EventsDataProvider.IsInitializationCompleted) yield return null;
        if (EventsDataProvider.IsLoaded) yield return new SafeSteps(OnEventDataLoaded, ToString());
        Finish();
    }

    /// <summary>Waits until all parts are loaded, and logs those that failed.</summary>
    protected static IEnumerator Load(IEnumerable<Task<Node>> parts)
    {
        Task<Node>[] all = [.. parts];
        while (!Array.TrueForAll(all, part => part.IsCompleted)) yield return null;
        foreach (var part in all.Where(part => part.Exception != null))
            Utils.LogException(part.Exception!.InnerException!, "Content of a feast");
    }
}
