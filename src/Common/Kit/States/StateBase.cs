namespace Common.Kit.States;

/// <summary>A state whose node is active exactly while the state lasts.</summary>
public abstract class StateBase : Component
{
    public void Enter()
    {
        Node.Active = true;
        OnStateEntered();
    }

    public void Exit()
    {
        Node.Active = false;
        OnStateExit();
    }

    protected abstract void OnStateEntered();

    protected virtual void OnStateExit() { }
}
