namespace Game.Kit.Navigation;

/// <summary>Calls some time after it was enabled, left to chance.</summary>
public sealed class DelayedCallComponent : Component
{
    Routine? call;

    public event Action? OnCall;

    public float MinDelay { get; set; }
    public float MaxDelay { get; set; } = 1;

    /// <summary>Takes the place of a call that is still to come.</summary>
    public void StartDelayedCall()
    {
        call?.Stop();
        call = Run(CallLater());
    }

    protected override void OnEnable() => StartDelayedCall();

    protected override void OnDisable() => call?.Stop();

    IEnumerator CallLater()
    {
        yield return Wait.Seconds(Chance.Range(MinDelay, MaxDelay));
        OnCall?.Invoke();
    }
}
