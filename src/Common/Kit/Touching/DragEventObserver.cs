namespace Common.Kit.Touching;

public enum DragEvent { Begin = 0, Drag = 1, End = 2, Dropped = 3 }

/// <summary>
/// Raises events when its node is dragged or something is dropped on it. A drag event comes only in frames with a movement.
/// </summary>
public sealed class DragEventObserver : Component, IDragStart, IDrag, IDragEnd, IDrop
{
    public event Action<DragEvent, PointerEvent>? OnDragEvent;

    public void OnDragStart(PointerEvent e) => OnDragEvent?.Invoke(DragEvent.Begin, e);
    public void OnDrag(PointerEvent e) => OnDragEvent?.Invoke(DragEvent.Drag, e);
    public void OnDragEnd(PointerEvent e) => OnDragEvent?.Invoke(DragEvent.End, e);
    public void OnDrop(PointerEvent e) => OnDragEvent?.Invoke(DragEvent.Dropped, e);
}
