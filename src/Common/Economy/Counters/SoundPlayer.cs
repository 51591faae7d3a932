namespace Common.Economy.Counters;

/// <summary>
/// Plays a sound when a piece leaves or arrives, each arrival a step higher than the last, unless many sounds play already.
/// </summary>
public sealed class SoundPlayer : Component
{
    const int MaxNumberOfPlayableSounds = 12;
    /// <summary>Seconds without an arrival after which the next piece starts again at the lowest step.</summary>
    const double Pause = 0.5;

    double lastCollected;
    int collected;

    public required IReadOnlyList<AnimatedState> SoundCallers { get; init; }

    protected override void OnEnable()
    {
        foreach (var caller in SoundCallers)
        {
            caller.OnResourceSpawn += PlaySpawn;
            caller.OnResourceCollected += PlayCollected;
        }
    }

    protected override void OnDisable()
    {
        foreach (var caller in SoundCallers)
        {
            caller.OnResourceSpawn -= PlaySpawn;
            caller.OnResourceCollected -= PlayCollected;
        }
    }

    static void PlaySpawn() => Play("counter0");

    void PlayCollected()
    {
        if (Time.RealNow > lastCollected + Pause) collected = 0;
        lastCollected = Time.RealNow;
        Play("Collect", MusicalScale.Pitch(collected++));
    }

    static void Play(string sound, float pitch = 1)
    {
        if (AudioController.GetGroup(StreamGroup.FX).GetAllPlaying().Count() < MaxNumberOfPlayableSounds)
            AudioController.PlaySound(sound).Pitch(pitch);
    }
}
