using Game.Kit.Extensions;

namespace Game.Reception.Hub;

/// <summary>The music of a floor: after a moment of quiet one tune after the other, again and again.</summary>
public sealed class MusicPlayer(params IReadOnlyList<string> playlist) : Component
{
    const float Quiet = 2;

    protected override void OnStart() => Run(Play());

    IEnumerator Play()
    {
        yield return Wait.Seconds(Quiet);
        for (var tune = playlist[0]; ; tune = playlist.GetNextOrFirst(tune)) yield return AudioController.PlayMusic(tune, loop: false);
    }
}
