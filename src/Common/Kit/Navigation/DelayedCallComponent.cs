namespace Common.Kit.Navigation;

/// <summary>Calls back a random time after it was enabled.</summary>
public sealed class DelayedCallComponent : Component
{
    Routine? call;

    public event Action? OnCall;

    public float MinDelay { get; set; }
    public float MaxDelay { get; set; } = 1;

    /// <summary>Starts the wait anew. A call that is still to come is dropped.</summary>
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
