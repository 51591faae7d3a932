namespace Common.Kit.Mixing;

/// <summary>
/// Something that the child fills bit by bit: by stirring, by sprinkling, or by holding a button. It ignores touches until <see
/// cref="Enable"/>.
/// </summary>
/// <param name="share">The share that one second adds: 0.25 takes four seconds.</param>
public abstract class FillProcess(float share) : Component
{
    bool isEnabled;
    double beganAt;

    /// <summary>Called when the child begins, and when it lets go.</summary>
    public event Action? OnStartedMix, OnEndedMix;

    /// <summary>Called when the process is full, and again at each further movement until it is disabled.</summary>
    public event Action? OnFullyMixed;

    /// <summary>The progress, from 0 to 1.</summary>
    public ReactiveProperty<float> Percent { get; } = new(0);

    /// <summary>The progress from which on the process is full. Many small steps don't add up to exactly 1.</summary>
    protected virtual float Enough => 1 - 1e-6f;

    public void Enable(bool enable)
    {
        if (enable == isEnabled) return;
        (isEnabled, beganAt) = (enable, Time.RealNow);
        Listen(enable);
    }

    public void ResetPercent() => Percent.Value = 0;

    /// <summary>Shows an idle child what to do.</summary>
    /// <param name="at">The place of the hint; by default the thing that the child touches.</param>
    public abstract void StartHint(DefaultHintService hints, Node? at);

    protected abstract void Listen(bool listen);

    /// <summary>Whether a finger that has done other work reaches the thing that fills this when it is touched.</summary>
    protected bool IsReached(Node thing) => isEnabled && Pointer.GoesOnTo(beganAt)
        && thing.Components.Any(part => part is Collider { IsLive: true } shape && shape.Contains(Camera.Main!.ToWorld(Pointer.Position)));

    protected void Begin() => OnStartedMix?.Invoke();

    protected void LetGo() => OnEndedMix?.Invoke();

    protected void GoOn(float seconds)
    {
        var next = MathF.Max(0, Percent + share * seconds);
        Percent.Value = next < Enough ? next : 1;
        DefaultHintService.SeeWork();
        if (Percent >= 1) OnFullyMixed?.Invoke();
    }

    protected override void OnDestroy() => Enable(false);
}
