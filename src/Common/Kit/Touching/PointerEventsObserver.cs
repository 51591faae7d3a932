namespace Common.Kit.Touching;

public enum PointerEventKind { Up = 0, Down = 1, Exit = 2, Enter = 3, Click = 4 }

/// <summary>Raises an event for whatever a pointer does to its node, in the interface or in the world.</summary>
public sealed class PointerEventsObserver : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit, IToy
{
    public event Action<PointerEventKind, PointerEvent>? OnPointerEvent;

    bool IToy.IsToy => OnPointerEvent == null;

    public void OnPointerDown(PointerEvent e) => OnPointerEvent?.Invoke(PointerEventKind.Down, e);
    public void OnPointerUp(PointerEvent e) => OnPointerEvent?.Invoke(PointerEventKind.Up, e);
    public void OnPointerClick(PointerEvent e) => OnPointerEvent?.Invoke(PointerEventKind.Click, e);
    public void OnPointerEnter(PointerEvent e) => OnPointerEvent?.Invoke(PointerEventKind.Enter, e);
    public void OnPointerExit(PointerEvent e) => OnPointerEvent?.Invoke(PointerEventKind.Exit, e);
}
