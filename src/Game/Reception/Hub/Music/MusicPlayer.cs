using Game.Reception.Seasons;

namespace Game.Reception.Hub.Music;

/// <summary>
/// The music of a floor: after a moment of quiet one tune after the other, again and again. Each new tune is of the first theme that fits
/// the room which the player looks at: a feast's, or the floor's own.
/// </summary>
public sealed class MusicPlayer(params IReadOnlyList<string> playlist) : Component
{
    const float Quiet = 2;

    protected override void OnStart() => Run(Play());

    IEnumerator Play()
    {
        IMusicalTheme[] themes = [.. EventMusicalTheme.All, new DefaultMusicalTheme(playlist)];
        var rooms = Node.Scene!.Root.GetBelow<SeasonalRooms>();
        yield return Wait.Seconds(Quiet);
        for (var tune = ""; ;)
        {
            var look = rooms?.LookNearby ?? 0;
            tune = themes.First(theme => theme.IsCanBeUsed(look)).Playlist.GetNextOrFirst(tune)!;
            var playing = AudioController.PlayMusic(tune, loop: false);
            if (playing.Length < Quiet) yield return Wait.Seconds(Quiet); // it is missing or broken
            yield return playing;
        }
    }
}
