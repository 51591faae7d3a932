namespace Spares.Kit.Touching;

/// <summary>
/// Reports when the pointer leaves an image of the interface through one of its sides, for example because something is pulled out there.
/// </summary>
public sealed class PointerEvents(PointerEvents.Side border) : Component, IPointerExit
{
    public enum Side { Left = 0, Right = 1, Top = 2, Bot = 3 }

    public event Action? OnBorderExit;

    public void OnPointerExit(PointerEvent e)
    {
        var at = Node.FromWorld(e.PlaceFor(Node)) / Node.Frame.FullSize;
        if (border switch { Side.Left => at.X < -0.5f, Side.Right => at.X > 0.5f, Side.Top => at.Y > 0.5f, _ => at.Y < -0.5f })
            OnBorderExit?.Invoke();
    }
}
