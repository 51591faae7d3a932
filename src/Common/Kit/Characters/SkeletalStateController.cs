namespace Common.Kit.Characters;

/// <summary>Makes a figure do what a value of an enumeration says: <c>doll.ActivateState(AvatarState.Walk)</c>.</summary>
public class SkeletalStateController<TState> : Component where TState : struct, Enum
{
    readonly Dictionary<TState, SkeletalState> states = [];

    public SkeletalStateController<TState> Add(TState value, SkeletalState state)
    {
        states.Add(value, state);
        return this;
    }

    /// <summary>The state that plays; null after a value for which this figure has none.</summary>
    public SkeletalState? CurrentState { get; private set; }

    public SkeletalStateController<TState> ActivateState(TState value)
    {
        CurrentState?.Exit();
        CurrentState = states.GetValueOrDefault(value);
        CurrentState?.Enter();
        return this;
    }

    /// <summary>Returns all states, or only those of the given values.</summary>
    public List<SkeletalState> GetAllStates(params TState[] values) =>
        [.. states.Where(entry => values.Length == 0 || values.Contains(entry.Key)).Select(entry => entry.Value)];

    protected override void OnDestroy()
    {
        CurrentState?.Exit();
        CurrentState = null;
    }
}
