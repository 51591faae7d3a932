namespace Spares.Infrastructure;

/// <summary>Injects services into these components when the scene comes to life, in this order.</summary>
public sealed class AutoInjection(params Component[] injectionBehaviours) : Component
{
    protected override void OnCreate()
    {
        foreach (var component in injectionBehaviours) QuackUtils.Inject(component);
    }
}
