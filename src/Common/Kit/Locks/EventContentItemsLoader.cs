namespace Common.Kit.Locks;

/// <summary>Brings the things of one feast into a list: all of them while it lasts, and later those that the player has bought.</summary>
public sealed class EventContentItemsLoader : EventAssetLoader
{
    /// <summary>Once a visit, also if there is nothing.</summary>
    public event Action<IReadOnlyList<Node>>? OnSpawned;

    public required Event Event { get; init; }

    /// <summary>The list.</summary>
    public required Node Parent { get; init; }

    /// <summary>Each by the name under which it is bought, with what builds it on its empty node.</summary>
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
