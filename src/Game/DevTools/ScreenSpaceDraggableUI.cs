namespace Game.DevTools;

/// <summary>Follows the pointer across the screen, held where it was grabbed. A press that moved it is no click.</summary>
public sealed class ScreenSpaceDraggableUI : Component, IPointerClick, IDragStart, IDrag
{
    Vector2 offset;

    public event Action? OnClicked;

    public void OnPointerClick(PointerEvent e) => OnClicked?.Invoke();

    public void OnDragStart(PointerEvent e) => offset = Node.WorldPosition - e.PlaceFor(Node);

    public void OnDrag(PointerEvent e) => Node.WorldPosition = e.PlaceFor(Node) + offset;
}
