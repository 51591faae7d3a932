namespace Common.Kit.States;

/// <summary>A state machine with one state for each value of an enumeration.</summary>
public class EnumStateMachine<TEnum> : StateMachine<TEnum> where TEnum : struct, Enum
{
    public EnumStateMachine(params (TEnum Value, IState State)[] states)
    {
        foreach (var (value, state) in states) Add(value, state);
    }

    public void SwitchToState(TEnum value) => ChangeState(value).Enter();

    /// <summary>Leaves the old state and returns the new one, which isn't entered yet.</summary>
    public IState ChangeState(TEnum value) => Change<IState>(value);
}
