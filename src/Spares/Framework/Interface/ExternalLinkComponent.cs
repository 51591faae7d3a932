namespace Spares.Framework;

/// <summary>A link that leads out of the game, and is hidden while a panel lies above it.</summary>
public sealed class ExternalLinkComponent : Component, IOrderedView
{
    const int StaticOrder = -100;

    public event Action? OnExternalLinkShow, OnExternalLinkHide;

    /// <summary>Whether the link stays below all panels, also when it appears later than they do.</summary>
    public bool is_static { get; init; }

    protected override void OnEnable() => this.AddView(is_static ? StaticOrder : 0);

    protected override void OnDisable() => this.RemoveView();

    public void OnVisibilityChanged(bool visible) => (visible ? OnExternalLinkShow : OnExternalLinkHide)?.Invoke();
}
