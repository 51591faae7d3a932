namespace Engine.Nodes;

public sealed partial class Node
{
    /// <summary>
    /// Makes a second node like this one, with all below it, beside it or below another parent. What its components know of each other,
    /// also in lists and event handlers, leads to the copies; what lies outside stays shared. It comes to life as one.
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
