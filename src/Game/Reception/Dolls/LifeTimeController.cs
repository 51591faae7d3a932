namespace Game.Reception.Dolls;

/// <summary>
/// Counts the time that a doll still has on a full floor, and shows it as a bar over its head. Lies on a <see cref="FillIndicator"/>.
/// </summary>
public sealed class LifeTimeController : Component
{
    float timeLeft;
    Tween? rise;

    public event Action? finishTime;

    /// <summary>The full life time in minutes.</summary>
    public float startTime { get; init; } = 3;

    public bool IsActive { get; private set; }
    public bool IsPaused { get; private set; } = true;

    float MaxTime => startTime * 60;
    FillIndicator Bar => field ??= Node.Require<FillIndicator>();

    public void Initialize(int skinIndex)
    {
        Enable(true);
        (IsActive, timeLeft) = (true, MaxTime);
        FillInStart();
        StartTime();
    }

    /// <summary>Lets the time run; during the first lesson it stands still, so that nobody has to leave.</summary>
    public void StartTime() => IsPaused = MainGameController.Instance?.IsTutorialFinidhed() == false;

    public void StopTime() => IsPaused = true;

    public void AddTime(float minutes) => timeLeft = MathF.Min(timeLeft + minutes * 60, MaxTime);

    /// <summary>Lets the bar rise to the time that is left. Until it is there, no time passes.</summary>
    public void FillSlider()
    {
        if (Bar.NormalizedValue >= timeLeft / MaxTime) return;
        rise?.Kill();
        rise = Bar.DoValue(timeLeft / MaxTime, 1);
    }

    public void Enable(bool enable) => Node.Active = enable;

    public void FillInStart() => Bar.NormalizedValue = IsActive ? timeLeft / MaxTime : 1;

    public float GetLifetime() => timeLeft = MathF.Round(MathF.Max(0, timeLeft), 2);

    /// <summary>Saves the time that is left with the doll's record.</summary>
    public void SaveTime(PersonageController doll)
    {
        if (IsActive) SaveManager.SetLifeTime(doll, GetLifetime());
    }

    protected override void OnUpdate()
    {
        if (!IsActive || IsPaused || rise is { IsOver: false }) return;
        timeLeft -= Time.Delta;
        Bar.NormalizedValue = timeLeft / MaxTime;
        if (timeLeft > 0) return;
        IsActive = false;
        finishTime?.Invoke();
    }
}
