namespace Common.Kit.Values;

/// <summary>Counts game time down or up to a target.</summary>
public sealed class Countdown : Component
{
    public event Action? OnTargetTimeReached;

    /// <summary>The time that is left, or that has added up, in seconds.</summary>
    public float CurrentTime { get; set; } = 60;
    public float TargetTime { get; set; }

    /// <summary>The speed at which the time runs.</summary>
    public float TimeMultiplier { get; set; } = 1;

    /// <summary>Whether the time runs. It becomes false at the goal; set to true again, the time goes on from where it is.</summary>
    public bool IsActive { get => Enabled; set => Enabled = value; }

    protected override void OnUpdate()
    {
        var left = TargetTime - CurrentTime;
        var step = TimeMultiplier * Time.Delta;
        if (MathF.Abs(left) > step)
        {
            CurrentTime += MathF.Sign(left) * step;
            return;
        }
        CurrentTime = TargetTime;
        IsActive = false;
        OnTargetTimeReached?.Invoke();
    }
}
