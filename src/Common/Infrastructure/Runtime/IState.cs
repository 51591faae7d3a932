/*
 * Separates leaving from entering, so IExitableState is enough to end a state.
 */
namespace Common.Infrastructure;

public interface IExitableState
{
    void Exit();
}

public interface IState : IExitableState
{
    void Enter();
}
