namespace Engine.Routines;

enum RoutinePhase { Update, PhysicsStep, EndOfFrame }

sealed record PhaseWait(RoutinePhase Phase);

sealed class ConditionWait(Func<bool> condition) : IWait
{
    public bool IsOver => condition();
}

/// <summary>What a routine can yield. <c>null</c> waits for the next frame; routines, tweens, tasks and sounds are waited for as they are.</summary>
public static class Wait
{
    public static readonly object? NextFrame = null;
    public static readonly object EndOfFrame = new PhaseWait(RoutinePhase.EndOfFrame);
    public static readonly object PhysicsStep = new PhaseWait(RoutinePhase.PhysicsStep);

    /// <summary>Seconds of game time.</summary>
    public static object Seconds(float seconds)
    {
        var end = Time.Now + seconds;
        return new ConditionWait(() => Time.Now >= end - 1e-5);
    }

    public static object RealSeconds(float seconds)
    {
        var end = Time.RealNow + seconds;
        return new ConditionWait(() => Time.RealNow >= end - 1e-5);
    }

    public static object Until(Func<bool> condition) => new ConditionWait(condition);

    public static object While(Func<bool> condition) => new ConditionWait(() => !condition());
}
