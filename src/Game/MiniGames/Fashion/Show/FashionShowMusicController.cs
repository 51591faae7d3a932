namespace Game.MiniGames.Fashion.Show;

/// <summary>One tune for the show, and quicker ones for whoever is on the catwalk.</summary>
sealed class FashionShowMusicController : Component
{
    const string defaultMusic = "show";

    static readonly string[] performanceMusic = ["show-catwalk", "show-disco"];

    string? previous;

    protected override void OnStart() => PlayDefaultMusic();

    public void PlayDefaultMusic() => AudioController.PlayMusic(defaultMusic, loop: true);

    /// <summary>Another one than the last time.</summary>
    public void PlayPerformanceMusic()
    {
        previous = performanceMusic.PickRandomExcluding(previous!)!;
        AudioController.PlayMusic(previous, loop: true);
    }
}
