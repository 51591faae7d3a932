namespace Common.Kit.Raycasts;

/// <summary>Raises events when something touches the triggers on its node, or leaves them.</summary>
public sealed class TriggerObserver : Component, ITriggerEnter, ITriggerExit
{
    public event Action<Collider>? OnTriggerEnter, OnTriggerExit;

    void ITriggerEnter.OnTriggerEnter(Collider other) => OnTriggerEnter?.Invoke(other);

    void ITriggerExit.OnTriggerExit(Collider other) => OnTriggerExit?.Invoke(other);
}
