namespace Spares.Infrastructure;

/// <summary>Gives its components their services when the scene comes to life, in this order.</summary>
public sealed class AutoInjection(params Component[] injectionBehaviours) : Component
{
    protected override void OnCreate()
    {
        foreach (var component in injectionBehaviours) QuackUtils.Inject(component);
    }
}
