using Game.Reception.Seasons;

namespace Game.Reception.Hub.Music;

/// <summary>
/// The music of a floor: after a moment of quiet one tune after the other, again and again. Each new tune is of the first theme that fits
/// the room at which the player looks: a feast's, or the floor's own. A tune that the player has left goes on there next time.
/// </summary>
public sealed class MusicPlayer(params IReadOnlyList<string> playlist) : Component
{
    const float Quiet = 2;

    /// <summary>The second at which each unfinished tune was left.</summary>
    static readonly Dictionary<string, float> unfinished = [];

    protected override void OnStart() => Run(Play());

    IEnumerator Play()
    {
        IMusicalTheme[] themes = [.. EventMusicalTheme.All, new DefaultMusicalTheme(playlist)];
        var rooms = Node.Scene!.Root.GetBelow<SeasonalRooms>();
        yield return Wait.Seconds(Quiet);
        for (var tune = ""; ;)
        {
            var look = rooms?.LookNearby ?? 0;
            var playlist = themes.First(theme => theme.IsCanBeUsed(look)).Playlist;
            tune = playlist.FirstOrDefault(unfinished.ContainsKey) ?? playlist.GetNextOrFirst(tune)!;
            var playing = AudioController.Play(tune).LikeMusic().AllowDuplicate(false)
                .StartTime(unfinished.GetValueOrDefault(tune)).Start();
            if (playing.Length < Quiet) yield return Wait.Seconds(Quiet); // the tune is missing or broken
            while (playing.IsPlaying)
            {
                unfinished[tune] = playing.Time();
                yield return null;
            }
            unfinished.Remove(tune);
            yield return playing;
        }
    }
}
