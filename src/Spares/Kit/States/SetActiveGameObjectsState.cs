namespace Spares.Kit.States;

/// <summary>Switches nodes on and off; they stay so when the state is left.</summary>
public sealed class SetActiveGameObjectsState(params (Node Node, bool IsActive)[] gameObjects) : StateBase
{
    protected override void OnStateEntered()
    {
        foreach (var (node, isActive) in gameObjects) node.Active = isActive;
    }
}
