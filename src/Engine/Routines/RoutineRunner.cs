namespace Engine.Routines;

/// <summary>All running routines. Each ends with the node of the component that started it.</summary>
static class RoutineRunner
{
    static readonly List<Routine> running = [];

    /// <summary>Starts a routine. In a scene that is still being built, it waits until the scene comes to life.</summary>
    public static Routine Start(Component owner, IEnumerator steps)
    {
        var waits = World.Building is { } scene && owner.Node.Scene == scene;
        if (!owner.IsAlive || !waits && !owner.Node.IsLive)
            throw new InvalidOperationException($"{owner} is not active and cannot start a routine.");
        var routine = new Routine(owner, steps);
        owner.HasRoutines = true;
        running.Add(routine);
        if (!waits) routine.Begin();
        return routine;
    }

    public static void Continue(RoutinePhase phase)
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
            if (running[i].Phase == phase) running[i].Continue();
        if (phase == RoutinePhase.EndOfFrame) running.RemoveAll(routine => routine.IsOver);
    }

    public static void StopAll(Component owner)
    {
        if (!owner.HasRoutines) return;
        owner.HasRoutines = false;
        for (var i = 0; i < running.Count; i++)
            if (running[i].Owner == owner) running[i].Stop();
    }
}
