namespace Yard.Dolls;

/// <summary>
/// Shows how far the pointer has moved since the last event of a drag: the element jumps away from its anchor by as much.
/// </summary>
sealed class TestDollDrag : Component, IDrag
{
    public void OnDrag(PointerEvent e) => Node.Frame.Position = e.Moved;
}
