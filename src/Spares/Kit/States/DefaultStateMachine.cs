namespace Spares.Kit.States;

/// <summary>A state machine with one state of each class. A change names the class of the next state.</summary>
public class DefaultStateMachine : StateMachine<Type>
{
    public DefaultStateMachine(params IExitableState[] states)
    {
        foreach (var state in states) Add(state);
    }

    protected void Add(IExitableState state) => Add(state.GetType(), state);

    public T GetState<T>() where T : class, IExitableState => (T)Find(typeof(T));

    public void SwitchToState<T>() where T : class, IState => ChangeState<T>().Enter();

    public void SwitchToState<T, TPayload>(TPayload payload) where T : class, IPaylodedState<TPayload> => ChangeState<T>().Enter(payload);

    /// <summary>Leaves the old state and returns the new one, which the caller has to enter.</summary>
    public T ChangeState<T>() where T : class, IExitableState => Change<T>(typeof(T));
}
