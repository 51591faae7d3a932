namespace Engine.Routines;

/// <summary>Something that a routine can wait for with <c>yield return</c>: a tween, a sound, a condition.</summary>
public interface IWait
{
    bool IsOver { get; }
}

/// <summary>A running sequence of steps, spread over frames.</summary>
public sealed class Routine : IWait
{
    readonly Stack<IEnumerator> steps = new();
    IWait? wait;
    int waitsSince;
    bool running, stopping;

    internal Routine(Component owner, IEnumerator first)
    {
        Owner = owner;
        steps.Push(first);
    }

    internal Component Owner { get; }
    internal RoutinePhase Phase { get; private set; } = RoutinePhase.Update;
    public bool IsOver { get; private set; }

    /// <summary>A routine that stops itself still runs on to its next wait.</summary>
    public void Stop()
    {
        stopping = true;
        if (!running) IsOver = true;
    }

    /// <summary>Goes on if what it waits for is over. Every wait costs at least one frame.</summary>
    internal void Continue()
    {
        if (IsOver || (Phase == RoutinePhase.Update && waitsSince == Time.Frame) || wait is { IsOver: false }) return;
        Begin();
    }

    internal void Begin()
    {
        running = true;
        try
        {
            RunToNextWait();
        }
        catch (Exception exception)
        {
            IsOver = true;
            Guard.Report(exception, $"{Owner}, routine {steps.Peek().GetType().Name}");
        }
        running = false;
        if (stopping) IsOver = true;
    }

    void RunToNextWait()
    {
        while (steps.TryPeek(out var step))
        {
            if (!step.MoveNext())
            {
                steps.Pop();
                continue;
            }
            if (step.Current is IEnumerator inner)
            {
                steps.Push(inner);
                continue;
            }
            WaitFor(step.Current);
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
            Task task => new ConditionWait(() => task.IsCompleted),
            _ => throw new InvalidOperationException($"A routine cannot wait for a {target.GetType().Name}."),
        };
    }
}
