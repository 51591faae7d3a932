namespace Engine.Drawing;

/// <summary>
/// Which of two nodes is seen in front, by the same order in which <see cref="DrawList"/> draws. A node counts as drawn where its
/// renderer is, else the first one below it, else the nearest above; without any, only its place in the tree counts.
/// </summary>
static class DrawOrder
{
    /// <summary>One step on the way from the root to a node: a sorting group or, as the last step, the node itself.</summary>
    readonly record struct Stop(int Layer, int Order, Node Node);

    /// <summary>Sorts things so that the top-most comes first.</summary>
    public static void SortFrontFirst<T>(T[] things, Func<T, Node> nodeOf)
    {
        if (things.Length < 2) return;
        var ways = things.Select(thing => WayTo(nodeOf(thing))).ToArray();
        Array.Sort(ways, things, Comparer<(int Camera, List<Stop> Stops)>.Create((a, b) => Compare(b, a)));
    }

    static (int Camera, List<Stop> Stops) WayTo(Node node)
    {
        var renderer = node.Get<Renderer>() ?? node.GetBelow<Renderer>(inactiveToo: false) ?? node.GetInParents<Renderer>();
        var shown = renderer?.Node ?? node;
        var stops = new List<Stop> { new(renderer?.SortingLayer ?? 0, renderer?.SortingOrder ?? 0, shown) };
        for (var above = shown; above != null; above = above.Parent)
            if (above.Get<SortingGroup>() is { IsLive: true } group) stops.Insert(0, new(group.SortingLayer, group.SortingOrder, above));
        if (shown != node) stops.Add(new(0, 0, node));
        return (LastCameraOf(shown), stops);
    }

    /// <summary>The index of the last camera that sees the node. Later cameras draw over earlier ones.</summary>
    static int LastCameraOf(Node node)
    {
        var index = Camera.Live.Count - 1;
        while (index >= 0 && (Camera.Live[index].Layers & (1 << node.Layer)) == 0) index--;
        return index;
    }

    static int Compare((int Camera, List<Stop> Stops) a, (int Camera, List<Stop> Stops) b)
    {
        if (a.Camera != b.Camera) return a.Camera.CompareTo(b.Camera);
        for (var i = 0; i < a.Stops.Count && i < b.Stops.Count; i++)
        {
            Stop one = a.Stops[i], other = b.Stops[i];
            if (one == other) continue;
            if (one.Layer != other.Layer) return one.Layer.CompareTo(other.Layer);
            return one.Order != other.Order ? one.Order.CompareTo(other.Order) : ComparePlace(one.Node, other.Node);
        }
        return a.Stops.Count.CompareTo(b.Stops.Count);
    }

    /// <summary>Compares the places of two nodes in the tree; nodes that outlive scenes come first.</summary>
    static int ComparePlace(Node a, Node b)
    {
        int depthA = Depth(a), depthB = Depth(b);
        Node one = a, other = b;
        for (var i = depthA; i > depthB; i--) one = one.Parent!;
        for (var i = depthB; i > depthA; i--) other = other.Parent!;
        if (one == other) return depthA.CompareTo(depthB);
        while (one.Parent != other.Parent) (one, other) = (one.Parent!, other.Parent!);
        if (one.Parent == null) return one == World.Persistent ? -1 : 1;
        return one.SiblingIndex.CompareTo(other.SiblingIndex);
    }

    static int Depth(Node node)
    {
        var depth = 0;
        for (var above = node.Parent; above != null; above = above.Parent) depth++;
        return depth;
    }
}
