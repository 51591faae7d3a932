namespace Engine.Routines;

enum RoutinePhase { Update, PhysicsStep, EndOfFrame }

sealed record PhaseWait(RoutinePhase Phase);

sealed record TimeWait(float Seconds, bool IsReal)
{
    public IWait Begin()
    {
        var end = (IsReal ? Time.RealNow : Time.Now) + Seconds - 1e-5;
        return IsReal ? new ConditionWait(() => Time.RealNow >= end) : new ConditionWait(() => Time.Now >= end);
    }
}

sealed class ConditionWait(Func<bool> condition) : IWait
{
    public bool IsOver => condition();
}

/// <summary>
/// Waits that a routine can yield. <c>null</c> waits for the next frame; routines, tweens, tasks and sounds can be yielded themselves.
/// </summary>
public static class Wait
{
    public static readonly object? NextFrame = null;
    public static readonly object EndOfFrame = new PhaseWait(RoutinePhase.EndOfFrame);
    public static readonly object PhysicsStep = new PhaseWait(RoutinePhase.PhysicsStep);

    /// <summary>Waits for seconds of game time. They count from the yield, so that one wait can be yielded again and again.</summary>
    public static object Seconds(float seconds) => new TimeWait(seconds, IsReal: false);

    public static object RealSeconds(float seconds) => new TimeWait(seconds, IsReal: true);

    public static object Until(Func<bool> condition) => new ConditionWait(condition);

    public static object While(Func<bool> condition) => new ConditionWait(() => !condition());
}
