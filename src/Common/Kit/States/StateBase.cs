namespace Common.Kit.States;

/// <summary>Its node is active exactly while the state lasts.</summary>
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

/// <summary>Switches nodes on and off; they stay so when the state is left.</summary>
public sealed class SetActiveGameObjectsState(params (Node Node, bool IsActive)[] gameObjects) : StateBase
{
    protected override void OnStateEntered()
    {
        foreach (var (node, isActive) in gameObjects) node.Active = isActive;
    }
}
