namespace Common.Economy.Counters;

/// <summary>Lets the pieces ring as they leave and arrive, unless much else is to be heard.</summary>
public sealed class SoundPlayer : Component
{
    const int MaxNumberOfPlayableSounds = 12;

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

    static void PlayCollected() => Play("Collect");

    static void Play(string sound)
    {
        if (AudioController.GetGroup(StreamGroup.FX).GetAllPlaying().Count() < MaxNumberOfPlayableSounds) AudioController.PlaySound(sound);
    }
}
