namespace Common.Kit.States;

/// <summary>The condition on which a <see cref="StateChanger"/> goes on.</summary>
public class StateChangeConditionBase : Component
{
    public event Action? OnConditionSatisfied;

    public void SatisfyCondition() => OnConditionSatisfied?.Invoke();
}
