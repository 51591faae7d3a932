namespace Game.Reception.Hub.Music;

/// <summary>Tunes that belong together, and the condition under which they fit.</summary>
public interface IMusicalTheme
{
    IReadOnlyList<string> Playlist { get; }

    /// <param name="look">The look of the walls nearby.</param>
    bool IsCanBeUsed(int look);
}

/// <summary>A theme that always fits.</summary>
public sealed record DefaultMusicalTheme(IReadOnlyList<string> Playlist) : IMusicalTheme
{
    public bool IsCanBeUsed(int look) => true;
}
