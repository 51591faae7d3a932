namespace Spares.Kit.States;

/// <summary>
/// Runs states one after the other. Each begins when the one before reports that it is done; the last one must never do so.
/// </summary>
public sealed class QueueStateMachine
{
    readonly Queue<CallbackState> states = new();

    /// <summary>Adds a state to the end of the queue, also while the queue runs.</summary>
    public QueueStateMachine AddState(CallbackState state)
    {
        states.Enqueue(state);
        return this;
    }

    public void StartState()
    {
        if (!states.TryDequeue(out var next)) throw new InvalidOperationException("No states to execute.");
        next.OnCompleted += GoOn;
        next.Enter();
    }

    void GoOn(CallbackState done)
    {
        done.OnCompleted -= GoOn;
        done.Exit();
        StartState();
    }
}
