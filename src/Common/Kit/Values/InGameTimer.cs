namespace Common.Kit.Values;

/// <summary>Counts the seconds of play, through all launches of the game, in whole steps.</summary>
public sealed class InGameTimer : Component
{
    const float Step = 30;

    public static InGameTimer? Instance { get; private set; }

    public string PrefsKey { get; init; } = "InGameTimer_value";

    /// <summary>The time played so far, in seconds.</summary>
    public float CurrentTime { get; private set; }

    protected override void OnCreate() => Instance = this;

    protected override void OnDestroy() => Instance = null;

    protected override void OnStart()
    {
        CurrentTime = Preferences.GetFloat(PrefsKey);
        Run(Count());
    }

    public void ReloadTimer()
    {
        StopRoutines();
        Keep(0);
        Run(Count());
    }

    IEnumerator Count()
    {
        while (true)
        {
            yield return Wait.RealSeconds(Step);
            Keep(CurrentTime + Step);
        }
    }

    void Keep(float time)
    {
        CurrentTime = time;
        Preferences.SetFloat(PrefsKey, time);
    }
}
