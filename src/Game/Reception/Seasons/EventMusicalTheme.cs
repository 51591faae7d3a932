using Game.Reception.Hub.Music;

namespace Game.Reception.Seasons;

/// <summary>Tunes of a feast, for rooms that are dressed up for it. They come with the feast's content.</summary>
public sealed record EventMusicalTheme(Event Feast, params IReadOnlyList<string> Playlist) : IMusicalTheme
{
    public static readonly EventMusicalTheme[] All =
    [
        new(Event.Halloween, "halloween_music_0", "halloween_music_1", "halloween_music_2", "halloween_music_3"),
        new(Event.WinterHolidays, "Winter Track 1", "Winter Track 3", "Winter Track 4", "Winter Track 2"),
    ];

    public bool IsCanBeUsed(int look) =>
        RemoteAddressablesLoader.IsDownloaded && EventsDataProvider.IsLoaded && EventStateHandler.IsLookOf(Feast, look)
            && Assets.Find($"music/{Playlist[0].ToLowerInvariant()}.json") != null;
}
