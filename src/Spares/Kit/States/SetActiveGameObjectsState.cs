namespace Spares.Kit.States;

/// <summary>A state that switches nodes on and off. They stay so when the state is left.</summary>
public sealed class SetActiveGameObjectsState(params (Node Node, bool IsActive)[] gameObjects) : StateBase
{
    protected override void OnStateEntered()
    {
        foreach (var (node, isActive) in gameObjects) node.Active = isActive;
    }
}
