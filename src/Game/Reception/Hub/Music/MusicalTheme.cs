namespace Game.Reception.Hub.Music;

/// <summary>Tunes that belong together, and when they fit.</summary>
public interface IMusicalTheme
{
    IReadOnlyList<string> Playlist { get; }

    /// <param name="look">What the furniture nearby wears.</param>
    bool IsCanBeUsed(int look);
}

/// <summary>Fits always.</summary>
public sealed record DefaultMusicalTheme(IReadOnlyList<string> Playlist) : IMusicalTheme
{
    public bool IsCanBeUsed(int look) => true;
}
