namespace Spares.Infrastructure;

/// <summary>A state that reports when its work is done.</summary>
public abstract class CallbackState : IState
{
    public event Action<CallbackState>? OnCompleted;

    public abstract void Enter();

    public abstract void Exit();

    public void NotifyStateCompleted() => OnCompleted?.Invoke(this);
}
