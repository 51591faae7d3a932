namespace Common.Kit.States;

/// <summary>Tells a <see cref="StateChanger"/> to go on.</summary>
public class StateChangeConditionBase : Component
{
    public event Action? OnConditionSatisfied;

    public void SatisfyCondition() => OnConditionSatisfied?.Invoke();
}
