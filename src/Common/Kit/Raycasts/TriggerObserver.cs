namespace Common.Kit.Raycasts;

/// <summary>Tells others what touches the triggers on its node.</summary>
public sealed class TriggerObserver : Component, ITriggerEnter, ITriggerExit
{
    public event Action<Collider>? OnTriggerEnter, OnTriggerExit;

    void ITriggerEnter.OnTriggerEnter(Collider other) => OnTriggerEnter?.Invoke(other);

    void ITriggerExit.OnTriggerExit(Collider other) => OnTriggerExit?.Invoke(other);
}

/// <summary>Tells others what bumps into its node.</summary>
public sealed class CollisionObserver : Component, ICollisionEnter, ICollisionExit
{
    public event Action<Collider>? OnCollideEnter, OnCollideExit;

    void ICollisionEnter.OnCollisionEnter(Collider other) => OnCollideEnter?.Invoke(other);

    void ICollisionExit.OnCollisionExit(Collider other) => OnCollideExit?.Invoke(other);
}
