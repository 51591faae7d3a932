/*
 * Gathers the nodes from each loader's OnSpawned into one list and raises dataLoaded when as many
 * reports have come as there are loaders; ItemData listens for that to add the buttons.
 */
namespace Common.Characters.Fitting;

/// <summary>Waits until every feast's loader has brought its things, and hands over all of them at once.</summary>
public sealed class EventLoadersController : Component
{
    readonly List<Node> loadedAssets = [];
    int loadersCounter;

    public event Action<IReadOnlyList<Node>>? dataLoaded;

    public required IReadOnlyList<EventContentItemsLoader> eventObjectsItemsLoader { get; init; }

    public IReadOnlyList<Node> LoadedAssets => loadedAssets;

    protected override void OnCreate()
    {
        foreach (var loader in eventObjectsItemsLoader) loader.OnSpawned += Take;
    }

    protected override void OnDestroy()
    {
        foreach (var loader in eventObjectsItemsLoader) loader.OnSpawned -= Take;
    }

    void Take(IReadOnlyList<Node> spawned)
    {
        loadedAssets.AddRange(spawned);
        // With three loaders the third report raises the event; with none, Take never runs and no
        // event comes.
        if (++loadersCounter == eventObjectsItemsLoader.Count) dataLoaded?.Invoke(loadedAssets);
    }
}
