namespace Engine.Interface;

/// <summary>What a pointer does to a node. One object serves all events: copy what you want to keep.</summary>
public sealed class PointerEvent
{
    /// <summary>In pixels of the screen from its lower left corner.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>Since the last frame, in pixels of the screen.</summary>
    public Vector2 Moved { get; internal set; }

    /// <summary>Where the press began.</summary>
    public Vector2 Start { get; internal set; }

    /// <summary>The top-most thing under the pointer; the one that reacts may be a parent of it.</summary>
    public Node? Target { get; internal set; }

    public bool IsDrag { get; internal set; }

    /// <summary>The pointer's place as a <see cref="Node.WorldPosition"/> for this node, be it in the world or in the interface.</summary>
    public Vector2 PlaceFor(Node node) => Interface.PlaceFor(node, Position);
}

// Components with these react on interface nodes, and on world nodes with a collider. What a node does not take goes to its parents.

public interface IPointerDown { void OnPointerDown(PointerEvent e); }

/// <summary>
/// Comes to the thing that was pressed, wherever the pointer is; also when a drag of something else takes the press away.
/// </summary>
public interface IPointerUp { void OnPointerUp(PointerEvent e); }

/// <summary>Pressed and released on the same thing, without having dragged it.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent e); }

public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }

public interface IPointerExit { void OnPointerExit(PointerEvent e); }

/// <summary>With the first movement, not with the press.</summary>
public interface IDragStart
{
    void OnDragStart(PointerEvent e);

    /// <summary>The directions in which it moves, as shares of x and y. Only these end the tap of something that lies on it.</summary>
    Vector2 DragAxes => Vector2.One;
}

/// <summary>At most once a frame.</summary>
public interface IDrag { void OnDrag(PointerEvent e); }

public interface IDragEnd { void OnDragEnd(PointerEvent e); }

/// <summary>Something else was dragged here and let go. What follows the pointer lies in the way, unless it lets touches through.</summary>
public interface IDrop { void OnDrop(PointerEvent e); }

public interface IPointerWheel { void OnPointerWheel(PointerEvent e, float turns); }
