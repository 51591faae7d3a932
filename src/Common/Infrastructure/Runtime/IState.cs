namespace Common.Infrastructure;

public interface IExitableState
{
    void Exit();
}

public interface IState : IExitableState
{
    void Enter();
}

public interface IPaylodedState<T> : IExitableState
{
    void Enter(T payload);
}
