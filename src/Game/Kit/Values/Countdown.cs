namespace Game.Kit.Values;

/// <summary>Game time that runs out, or that adds up to a goal.</summary>
public sealed class Countdown : Component
{
    public event Action? OnTargetTimeReached;

    /// <summary>In seconds.</summary>
    public float CurrentTime { get; set; } = 60;
    public float TargetTime { get; set; }

    /// <summary>How fast it runs.</summary>
    public float TimeMultiplier { get; set; } = 1;

    /// <summary>It stops by itself at its goal. Switched on again, it goes on from where it is.</summary>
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
