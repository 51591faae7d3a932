namespace Game.Kit.Touching;

/// <summary>Notices when nobody has touched the screen for a while.</summary>
public sealed class TouchActivity : Component
{
    float nonActivityTime;
    bool isPaused, hasReported;

    /// <summary>In every frame of a touch.</summary>
    public event Action? OnActivityRegistered;
    public event Action? OnNonActivity;

    public float TimeForNonActivity { get; set; } = 5;

    /// <summary>Reports once, and again only after the next touch; otherwise after every further such time.</summary>
    public bool DisableRegistryOnNonActivity { get; set; }

    /// <summary>Counts from now on, also after a pause.</summary>
    public void Activate()
    {
        isPaused = false;
        Reset();
    }

    public void Reset() => (nonActivityTime, hasReported) = (0, false);

    /// <summary>No touch wakes it up again.</summary>
    public void Deactivate() => isPaused = true;

    public void RegisterActivity()
    {
        Reset();
        OnActivityRegistered?.Invoke();
    }

    protected override void OnUpdate()
    {
        if (isPaused) return;
        if (Pointer.IsDown || Pointer.WentUp) RegisterActivity();
        else if (!hasReported) Count();
    }

    void Count()
    {
        nonActivityTime += Time.Delta;
        if (nonActivityTime < TimeForNonActivity) return;
        (nonActivityTime, hasReported) = (0, DisableRegistryOnNonActivity);
        OnNonActivity?.Invoke();
    }
}
