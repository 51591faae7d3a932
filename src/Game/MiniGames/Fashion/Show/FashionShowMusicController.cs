namespace Game.MiniGames.Fashion.Show;

/// <summary>Plays one tune for the show, and quicker ones for the doll on the catwalk.</summary>
sealed class FashionShowMusicController : Component
{
    const string DefaultMusic = "show";

    static readonly string[] performanceMusic = ["show-catwalk", "show-disco"];

    string? previous;

    protected override void OnStart() => PlayDefaultMusic();

    public void PlayDefaultMusic() => AudioController.PlayMusic(DefaultMusic, loop: true);

    /// <summary>Plays a random tune, but not the last one again.</summary>
    public void PlayPerformanceMusic()
    {
        previous = performanceMusic.PickRandomExcluding(previous!)!;
        AudioController.PlayMusic(previous, loop: true);
    }
}
