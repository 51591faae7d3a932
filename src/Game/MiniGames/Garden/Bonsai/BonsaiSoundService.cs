namespace Game.MiniGames.Garden.Bonsai;

/// <summary>Plays the game's sounds. If there are several for one thing, the same one never plays twice in a row.</summary>
sealed class BonsaiSoundService : Component
{
    const float FadeSeconds = 0.25f;

    static readonly string[] stones = ["bonsai-stone-1", "bonsai-stone-2", "bonsai-stone-3"], sprays = ["bonsai-spray-1", "bonsai-spray-2"],
        bugs = ["bonsai-bug-1", "bonsai-bug-2", "bonsai-bug-3"];

    string? lastStone, lastSpray, lastBug;

    public void StoneBreakSoundPlay() => PlayOther(stones, ref lastStone);

    public void InsecticideSoundPlay() => PlayOther(sprays, ref lastSpray);

    public void BugSoundPlay() => PlayOther(bugs, ref lastBug);

    static void PlayOther(IReadOnlyList<string> sounds, ref string? last) =>
        AudioLauncher.PlaySound(new(last = sounds.PickRandomExcluding(last!) ?? sounds[0]));

    public void Play(string sound) => AudioLauncher.PlaySound(new(sound));

    /// <summary>Starts or stops a sound that lasts as long as something is done.</summary>
    public void Play(string sound, bool play)
    {
        if (play) AudioLauncher.PlaySound(new(sound, IsLooped: true, AllowMultiple: false));
        else AudioController.StopSound(sound, FadeSeconds);
    }

    protected override void OnDestroy()
    {
        AudioLauncher.StopPlayingSounds(1);
        AudioLauncher.CleanupCache();
    }
}
