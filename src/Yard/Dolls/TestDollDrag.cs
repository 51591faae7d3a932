namespace Yard.Dolls;

/// <summary>
/// Moves an element away from its anchor by as much as the pointer has moved since the last drag event, to make that distance visible.
/// </summary>
sealed class TestDollDrag : Component, IDrag
{
    public void OnDrag(PointerEvent e) => Node.Frame.Position = e.Moved;
}
