namespace Common.Kit.States;

/// <summary>The states of one turn of a <see cref="StateChanger"/>, and the condition that ends it.</summary>
public sealed record StateElement(StateChangeConditionBase Condition, params StateBase[] States);

/// <summary>Goes through its elements in turn, again and again, for as long as its scene lives.</summary>
public sealed class StateChanger(params StateElement[] elements) : Component
{
    readonly List<StateElement> elements = [.. elements];
    StateElement? current;

    /// <summary>The next element; after the last one, the first.</summary>
    public StateElement NextState => elements[(current == null ? 0 : elements.IndexOf(current) + 1) % elements.Count];

    public void AddState(StateElement element) => elements.Add(element);

    protected override void OnStart() => Enter(NextState);

    protected override void OnDestroy()
    {
        if (current != null) current.Condition.OnConditionSatisfied -= GoOn;
    }

    void Enter(StateElement element)
    {
        current = element;
        foreach (var state in element.States) state.Enter();
        element.Condition.OnConditionSatisfied += GoOn;
    }

    void GoOn()
    {
        current!.Condition.OnConditionSatisfied -= GoOn;
        foreach (var state in current.States) state.Exit();
        Enter(NextState);
    }
}
