namespace Common.Kit;

/// <summary>Plays one sound whenever it is asked to.</summary>
public sealed class SimplePlaySound(string sound) : Component
{
    PlayingSound? playing;

    public string AudioClip { get; private set; } = sound;

    /// <summary>Whether a new sound ends the one that still plays.</summary>
    public bool BreakToPlayDuplicate { get; init; }

    public void Play()
    {
        if (BreakToPlayDuplicate) StopSound();
        playing = AudioController.PlaySound(AudioClip);
    }

    /// <summary>Changes the sound and plays it.</summary>
    public void SetAndPlay(string sound)
    {
        StopSound();
        AudioClip = sound;
        Play();
    }

    public void StopSound() => playing?.Stop();
}
