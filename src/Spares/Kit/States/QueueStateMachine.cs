namespace Spares.Kit.States;

/// <summary>States that follow each other, each when the one before says that it is done. The last one must never say so.</summary>
public sealed class QueueStateMachine
{
    readonly Queue<CallbackState> states = new();

    /// <summary>Also while the queue runs: it then comes after all that wait already.</summary>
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
