namespace Spares.Kit.Raycasts;

/// <summary>Raises events for the collisions of its node.</summary>
public sealed class CollisionObserver : Component, ICollisionEnter, ICollisionExit
{
    public event Action<Collider>? OnCollideEnter, OnCollideExit;

    void ICollisionEnter.OnCollisionEnter(Collider other) => OnCollideEnter?.Invoke(other);

    void ICollisionExit.OnCollisionExit(Collider other) => OnCollideExit?.Invoke(other);
}
