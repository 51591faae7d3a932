/*
 * Lets a state receive a value of type T on entering.
 */
namespace Spares.Infrastructure;

public interface IPaylodedState<T> : IExitableState
{
    void Enter(T payload);
}
