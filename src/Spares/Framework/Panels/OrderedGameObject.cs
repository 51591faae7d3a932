namespace Spares.Framework;

/// <summary>Hides its node while a panel lies above it.</summary>
public sealed class OrderedGameObject : Component, IOrderedView
{
    /// <summary>
    /// True while OnVisibilityChanged sets Active, so that the resulting OnEnable or OnDisable
    /// leaves the registration alone and the hidden node can still be told to reappear.
    /// </summary>
    bool isSwitching;

    public event Action? OnShown, OnHide;

    public void OnVisibilityChanged(bool visible)
    {
        isSwitching = true;
        Node.Active = visible;
        isSwitching = false;
        (visible ? OnShown : OnHide)?.Invoke();
    }

    protected override void OnEnable()
    {
        if (!isSwitching) this.AddView();
    }

    protected override void OnDisable()
    {
        if (!isSwitching) this.RemoveView();
    }

    /// <summary>
    /// A node hidden by a panel is still registered at this point.
    /// </summary>
    protected override void OnDestroy() => this.RemoveView();
}
