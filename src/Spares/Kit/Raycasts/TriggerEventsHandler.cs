namespace Spares.Kit.Raycasts;

/// <summary>Reports the nodes that enter, leave and stay in a zone.</summary>
public sealed class TriggerEventsHandler : Component, ITriggerEnter, ITriggerExit, ITriggerStay
{
    public event Action<TriggerEventsHandler, Node>? OnEnterTrigger, OnExitTrigger, OnStayInTrigger;

    /// <summary>Reports the body to which a collider belongs, rather than the collider's own node.</summary>
    public bool CheckAttachRigidbody { get; init; } = true;

    public bool RaiseOnStayEvent { get; init; }

    public void EnterTrigger(Node node) => OnEnterTrigger?.Invoke(this, node);

    public void ExitTrigger(Node node) => OnExitTrigger?.Invoke(this, node);

    public void StayInTrigger(Node node) => OnStayInTrigger?.Invoke(this, node);

    void ITriggerEnter.OnTriggerEnter(Collider other) => EnterTrigger(Find(other));

    void ITriggerExit.OnTriggerExit(Collider other) => ExitTrigger(Find(other));

    void ITriggerStay.OnTriggerStay(Collider other)
    {
        if (RaiseOnStayEvent) StayInTrigger(Find(other));
    }

    Node Find(Collider other) => CheckAttachRigidbody && other.Body is { } body ? body.Node : other.Node;
}
