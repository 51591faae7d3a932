namespace Engine.Routines;

/// <summary>Something that a routine can wait for with <c>yield return</c>: a tween, a sound, a condition.</summary>
public interface IWait
{
    bool IsOver { get; }
}

/// <summary>A running sequence of steps, spread over frames.</summary>
public sealed class Routine : IWait
{
    readonly Stack<(IEnumerator Step, int Since)> steps = new();
    IWait? wait;
    int waitsSince;
    bool running, stopping;

    internal Routine(Component owner, IEnumerator first)
    {
        Owner = owner;
        steps.Push((first, Time.Frame));
    }

    internal Component Owner { get; }
    internal RoutinePhase Phase { get; private set; } = RoutinePhase.Update;
    public bool IsOver { get; private set; }

    /// <summary>Stops the routine. One that stops itself still runs on to its next wait.</summary>
    public void Stop()
    {
        stopping = true;
        if (!running) IsOver = true;
    }

    /// <summary>Runs the next stretch if the present wait is over. Every wait costs at least one frame.</summary>
    internal void Continue()
    {
        if (IsOver || running || !Owner.Node.IsLive || (Phase == RoutinePhase.Update && waitsSince == Time.Frame)) return;
        Begin();
    }

    internal void Begin()
    {
        using var _ = MainThread.Of(Owner.Node);
        running = true;
        try
        {
            if (wait is not { IsOver: false }) RunToNextWait();
        }
        catch (Exception exception)
        {
            IsOver = true;
            Guard.Report(exception, $"{Owner}, routine {steps.Peek().Step.GetType().Name}");
        }
        running = false;
        if (stopping) IsOver = true;
    }

    void RunToNextWait()
    {
        while (steps.TryPeek(out var top))
        {
            if (!top.Step.MoveNext())
            {
                steps.Pop();
                if (steps.Count == 0 || top.Since != Time.Frame) continue;
                WaitFor(null);
                return;
            }
            if (top.Step.Current is IEnumerator inner)
            {
                steps.Push((inner, Time.Frame));
                continue;
            }
            WaitFor(top.Step.Current);
            return;
        }
        IsOver = true;
    }

    void WaitFor(object? target)
    {
        waitsSince = Time.Frame;
        Phase = target is PhaseWait phase ? phase.Phase : RoutinePhase.Update;
        wait = target switch
        {
            null or PhaseWait => null,
            TimeWait time => time.Begin(),
            IWait other => other,
            Task task => new ConditionWait(() => task.IsFaulted ? throw task.Exception.InnerException! : task.IsCompleted),
            _ => throw new InvalidOperationException($"A routine cannot wait for a {target.GetType().Name}."),
        };
    }
}
