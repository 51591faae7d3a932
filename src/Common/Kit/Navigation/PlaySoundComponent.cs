namespace Common.Kit.Navigation;

/// <summary>Plays sounds one after the other for as long as it is enabled.</summary>
public sealed class PlaySoundComponent(params string[] sounds) : Component
{
    PlayingSound? playingSound;

    public event Action? OnComplete;

    /// <summary>Whether the last sound loops.</summary>
    public bool Loop { get; init; }

    /// <summary>The group of the sounds, which decides with which of the player's switches they go silent.</summary>
    public StreamGroup StreamGroup { get; init; } = StreamGroup.FX;
    public float Volume { get; init; } = 1;

    /// <summary>Seconds between two sounds.</summary>
    public float Pause { get; init; }

    protected override void OnEnable() => Run(Play());

    protected override void OnDisable()
    {
        StopRoutines();
        playingSound?.Stop();
    }

    IEnumerator Play()
    {
        for (var i = 0; i < sounds.Length; i++)
        {
            if (i > 0) yield return Wait.Seconds(Pause);
            playingSound = AudioController.PlaySound(sounds[i], StreamGroup, Volume, Loop && i == sounds.Length - 1);
            yield return playingSound;
        }
        OnComplete?.Invoke();
    }
}
