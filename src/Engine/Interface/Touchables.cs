/*
 * Answers which node lies under a screen point: InCanvas searches one canvas's tree, InWorld asks
 * the physics camera by camera. Both return the node that was hit, which need not be the one that
 * handles the event. Receiver climbs from a node to the one that does, and InWorld uses it to pass
 * over colliders without a listener.
 */
namespace Engine.Interface;

/// <summary>Finds what lies under a point of the screen.</summary>
static class Touchables
{
    /// <summary>The top-most interface node that takes touches there.</summary>
    public static Node? InCanvas(Canvas canvas, Vector2 screen)
    {
        if ((canvas.InWorld && Camera.Main == null) || !Matrix3x2.Invert(canvas.ToScreen, out var fromScreen)) return null;
        return Below(canvas.Node, Vector2.Transform(screen, fromScreen));
    }

    static Node? Below(Node node, Vector2 point)
    {
        // A closed node shuts out its whole subtree, even children that have graphics at the
        // point.
        if (!node.IsLive || node.Scale.X == 0 || node.Scale.Y == 0 || IsClosed(node, point)) return null;
        // Later children lie on top, and children above their parent, so the search runs backwards
        // and the node's own graphics come last.
        for (var i = node.Children.Count - 1; i >= 0; i--)
            if (Below(node.Children[i], point) is { } found) return found;
        for (var i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is Graphic { IsLive: true, TakesTouches: true } graphic && graphic.IsTouchedAt(node.FromWorld(point)))
                return node;
        return null;
    }

    static bool IsClosed(Node node, Vector2 point)
    {
        for (var i = 0; i < node.Components.Count; i++)
        {
            var component = node.Components[i];
            if (!component.IsLive) continue;
            // Touches pass through such a group to what lies behind it, so it counts as closed.
            if (component is AlphaGroup { BlocksTouches: false }) return true;
            if (component is FrameMask mask && !mask.Area.Contains(node.FromWorld(point))) return true;
        }
        return false;
    }

    /// <summary>The top-most thing in the world that reacts to pointers, seen by the front-most camera.</summary>
    public static Node? InWorld(Vector2 screen)
    {
        // The last live camera is asked first; the next one gets its turn only if no collider
        // there has a receiver.
        for (var i = Camera.Live.Count - 1; i >= 0; i--)
        {
            var camera = Camera.Live[i];
            foreach (var collider in Physics.Physics.At(camera.ToWorld(screen), camera.Layers))
                if (collider.Node.Scene != World.Aside
                    && Receiver(collider.Node, static component => IsPress(component) || IsDrag(component)
                    || component is IPointerEnter or IPointerExit or IDrop) != null) return collider.Node;
        }
        return null;
    }

    public static bool IsPress(Component component) => component is IPointerDown or IPointerUp or IPointerClick;

    public static bool IsDrag(Component component) => component is IDragStart or IDrag or IDragEnd;

    /// <summary>The node itself, or the nearest parent, that has such a component; none if a group on the way is switched off.</summary>
    public static Node? Receiver(Node? node, Func<Component, bool> isWanted)
    {
        // A match isn't returned at once, because a switched-off group further up, or later on the
        // same node, still voids it.
        Node? found = null;
        for (; node != null; node = node.Parent)
            for (var i = 0; i < node.Components.Count; i++)
            {
                var component = node.Components[i];
                if (!component.IsLive) continue;
                if (component is AlphaGroup { Interactable: false }) return null;
                if (found == null && isWanted(component)) found = node;
            }
        return found;
    }
}
