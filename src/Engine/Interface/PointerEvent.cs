namespace Engine.Interface;

/// <summary>An event of the pointer on a node. One object serves all events: copy values that you want to keep.</summary>
public sealed class PointerEvent
{
    /// <summary>The pointer's place in pixels of the screen, from its lower left corner.</summary>
    public Vector2 Position { get; internal set; }

    /// <summary>The pointer's movement since the last frame, in pixels of the screen.</summary>
    public Vector2 Moved { get; internal set; }

    /// <summary>The place where the press began.</summary>
    public Vector2 Start { get; internal set; }

    /// <summary>The top-most node under the pointer. The node that gets the event may be a parent of it.</summary>
    public Node? Target { get; internal set; }

    public bool IsDrag { get; internal set; }

    /// <summary>The pointer's place as a <see cref="Node.WorldPosition"/> for this node, be it in the world or in the interface.</summary>
    public Vector2 PlaceFor(Node node) => Interface.PlaceFor(node, Position);
}

// The interfaces below are for components on interface nodes, and on world nodes with a collider. An event that a node doesn't take goes to
// its parents.

public interface IPointerDown { void OnPointerDown(PointerEvent e); }

/// <summary>
/// The end of a press. It comes to the node that was pressed, wherever the pointer is then, also when another node's drag takes the press
/// over.
/// </summary>
public interface IPointerUp { void OnPointerUp(PointerEvent e); }

/// <summary>A press and its release on the same node, without a drag. After a quick tap, the finger may have slipped off it.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent e); }

/// <summary>
/// Marks a thing on which quick taps are the play, so that each counts. Elsewhere a second tap right after the first belongs to it. On the
/// scene's root it holds for the whole stage.
/// </summary>
public interface IQuickTaps
{
    /// <summary>Whether it is so now, at this point of the screen.</summary>
    bool TakesQuickTaps(Vector2 screen) => true;
}

/// <summary>
/// Marks a thing whose touch may lead to nothing: it answers only for fun, or nobody listens to it. Who taps it still looks for what to do.
/// </summary>
public interface IToy
{
    /// <summary>Whether it is so now.</summary>
    bool IsToy => true;
}

public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }

public interface IPointerExit { void OnPointerExit(PointerEvent e); }

/// <summary>The start of a drag. It comes with the first movement, not with the press.</summary>
public interface IDragStart
{
    void OnDragStart(PointerEvent e);

    /// <summary>
    /// The directions in which the node can be dragged, as shares of x and y. A movement in other directions doesn't end the tap of a
    /// button that lies on it.
    /// </summary>
    Vector2 DragAxes => Vector2.One;

    /// <summary>Whether a way as short as a finger slips leads nowhere, so that it doesn't end the tap of a button either.</summary>
    bool IgnoresSlips => false;

    /// <summary>
    /// Whether the drag that ends now was only a tap whose finger has slipped. What was pressed is clicked then, wherever the finger is.
    /// </summary>
    bool WasSlip => false;

    /// <summary>
    /// Called when a finger comes down on the node or on anything in it. A list that glides stops, and returns true if it was too quick for
    /// the finger to mean what lies there. The press is no tap then.
    /// </summary>
    bool Catch() => false;
}

/// <summary>A movement during a drag, at most once a frame.</summary>
public interface IDrag { void OnDrag(PointerEvent e); }

public interface IDragEnd { void OnDragEnd(PointerEvent e); }

/// <summary>
/// The end of a drag of another node over this one. The dragged node itself lies in the way, unless it lets touches through.
/// </summary>
public interface IDrop { void OnDrop(PointerEvent e); }

public interface IPointerWheel { void OnPointerWheel(PointerEvent e, float turns); }
