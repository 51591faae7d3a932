using Game.Kit.Extensions;

namespace Game.Reception.Hub.Music;

/// <summary>
/// The music of a floor: after a moment of quiet one tune after the other, again and again. Each new tune is of the first theme that fits
/// the furniture which the player looks at.
/// </summary>
public sealed class MusicPlayer(params IReadOnlyList<string> playlist) : Component
{
    const float Quiet = 2;

    /// <summary>Such as those of a feast. The floor's own comes after them.</summary>
    public IReadOnlyList<IMusicalTheme> Themes { get; init; } = [];

    /// <summary>The look of what is nearest to the middle of the view.</summary>
    public Func<int>? LookNearby { get; init; }

    protected override void OnStart() => Run(Play());

    IEnumerator Play()
    {
        IMusicalTheme[] themes = [.. Themes.Where(theme => theme.Playlist.Count > 0), new DefaultMusicalTheme(playlist)];
        yield return Wait.Seconds(Quiet);
        for (var tune = ""; ;)
        {
            var look = LookNearby?.Invoke() ?? 0;
            tune = themes.First(theme => theme is DefaultMusicalTheme || LookNearby != null && theme.IsCanBeUsed(look)).Playlist.GetNextOrFirst(tune)!;
            yield return AudioController.PlayMusic(tune, loop: false);
        }
    }
}
