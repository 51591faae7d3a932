namespace Common.Kit.Seasons;

/// <summary>Loads pictures that replace others while a feast lasts.</summary>
public sealed class EventSpriteItemsLoader : EventAssetLoader
{
    /// <summary>All pictures are loaded. Raised only during the feast.</summary>
    public event Action<IReadOnlyList<string>>? OnLoaded;

    public required Event Event { get; init; }
    public required IReadOnlyList<string> Assets { get; init; }

    protected override IEnumerator OnEventDataLoaded()
    {
        if (EventsDataProvider.GetCurrentEvent() != Event || !Assets.All(Picture.Exists)) yield break;
        yield return Load([Node.AddPart("Pictures", _ => { foreach (var picture in Assets) Picture.Load(picture); })]);
        OnLoaded?.Invoke(Assets);
    }
}
