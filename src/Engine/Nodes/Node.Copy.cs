namespace Engine.Nodes;

public sealed partial class Node
{
    /// <summary>
    /// Copies this node, with everything below it, beside it or below another parent. References between its components, also in lists and
    /// event handlers, lead to the copies; objects outside stay shared. All copies come to life together.
    /// </summary>
    public Node Copy(Node? parent = null)
    {
        CheckAlive();
        var copier = new Copier();
        var copy = MakeTwin(copier);
        copier.FillAll();
        copy.SetParent(parent ?? Parent, keepPlace: false);
        if (IsLive) copier.DropDoubleHandlers();
        return copy;
    }

    Node MakeTwin(Copier copier)
    {
        var twin = new Node(name) { Tag = Tag, Layer = Layer, active = active, position = position, rotation = rotation, scale = scale };
        copier.Pair(this, twin);
        foreach (var component in components) twin.components.Add(copier.MakeTwin(component, twin));
        foreach (var child in children)
        {
            var childTwin = child.MakeTwin(copier);
            childTwin.Parent = twin;
            twin.children.Add(childTwin);
        }
        return twin;
    }
}
