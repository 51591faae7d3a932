namespace Spares.Framework;

/// <summary>
/// Covers the whole screen behind a panel. It reports when it begins and stops blocking touches, and when it is tapped itself.
/// </summary>
public sealed class CanvasBlocker : Component, IPointerClick
{
    public static event Action<bool>? OnCanvasLocked;

    public static event Action? OnClick;

    protected override void OnEnable() => OnCanvasLocked?.Invoke(true);

    protected override void OnDisable() => OnCanvasLocked?.Invoke(false);

    public void OnPointerClick(PointerEvent e) => OnClick?.Invoke();
}
