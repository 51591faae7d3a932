namespace Ovra;

/// <summary>
/// Lies over the whole screen behind a panel and tells when it keeps touches from the rest, and when it is tapped itself.
/// </summary>
public sealed class CanvasBlocker : Component, IPointerClick
{
    static CanvasBlocker() => World.RunEnded += () => (OnCanvasLocked, OnClick) = (null, null);

    public static event Action<bool>? OnCanvasLocked;

    public static event Action? OnClick;

    protected override void OnEnable() => OnCanvasLocked?.Invoke(true);

    protected override void OnDisable() => OnCanvasLocked?.Invoke(false);

    public void OnPointerClick(PointerEvent e) => OnClick?.Invoke();
}
