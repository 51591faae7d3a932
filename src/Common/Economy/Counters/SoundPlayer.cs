namespace Common.Economy.Counters;

/// <summary>Lets the pieces ring as they leave and arrive, each a step higher than the last, unless much else is to be heard.</summary>
public sealed class SoundPlayer : Component
{
    const int MaxNumberOfPlayableSounds = 12;
    /// <summary>After so many seconds the next piece begins a new row.</summary>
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
