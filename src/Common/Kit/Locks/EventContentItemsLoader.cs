namespace Common.Kit.Locks;

/// <summary>
/// Adds the things of one feast to a list: all of them while the feast lasts, and later those that the player has bought.
/// </summary>
public sealed class EventContentItemsLoader : EventAssetLoader
{
    /// <summary>The things were added. Raised once a visit, even if there are none.</summary>
    public event Action<IReadOnlyList<Node>>? OnSpawned;

    public required Event Event { get; init; }

    /// <summary>The list to which the things are added.</summary>
    public required Node Parent { get; init; }

    /// <summary>The things: each with the name under which it is bought, and the action that builds it on its empty node.</summary>
    public required IReadOnlyList<(string UniqueID, Action<Node> Build)> Assets { get; init; }

    protected override IEnumerator OnEventDataLoaded()
    {
        var isOn = EventsDataProvider.GetCurrentEvent() == Event;
        var wanted = Assets.Where(asset => isOn || ContentItem.IsItemBought(asset.UniqueID));
        var loads = wanted.Select(asset => Parent.AddPart(asset.UniqueID, asset.Build)).ToList();
        yield return Load(loads);
        OnSpawned?.Invoke([.. loads.Where(load => load.IsCompletedSuccessfully).Select(load => load.Result)]);
    }
}
