namespace Common.Kit.States;

/// <summary>
/// States by their keys, one of them the present one. A change looks the new state up first, so that an unknown key leaves the present
/// state as it is. Changing to the present state leaves and enters it anew.
/// </summary>
public abstract class StateMachine<TKey> where TKey : notnull
{
    readonly Dictionary<TKey, IExitableState> states = [];
    IExitableState? current;

    protected void Add(TKey key, IExitableState state) => states.Add(key, state);

    /// <summary>Leaves the present state. Further calls are ignored.</summary>
    public void ExitCurrentState()
    {
        var old = current;
        current = null;
        old?.Exit();
    }

    protected IExitableState Find(TKey key) =>
        states.GetValueOrDefault(key) ?? throw new KeyNotFoundException($"{GetType().Name} has no state {key}.");

    /// <summary>Changes to a state without entering it.</summary>
    protected T Change<T>(TKey key) where T : class, IExitableState
    {
        var next = Find(key) as T ?? throw new InvalidOperationException($"The state {key} is no {typeof(T).Name}.");
        ExitCurrentState();
        current = next;
        return next;
    }
}
