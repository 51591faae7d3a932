namespace Engine.Nodes;

/// <summary>
/// A place in the scene's tree, with components on it. Positions are in units with y upwards, angles in degrees counter-clockwise.
/// A negative x scale mirrors the node and all below it.
/// </summary>
public sealed partial class Node
{
    readonly List<Node> children = [];
    readonly List<Component> components = [];
    bool active = true;
    string name;

    public Node(string name = "Node") => this.name = name;

    public string Name { get => name; set => name = value; }
    public string Tag { get; set; } = "";

    /// <summary>The node's layer, 0 to 31: cameras, physics and queries choose nodes by it.</summary>
    public int Layer { get; set; }

    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => children;
    public IReadOnlyList<Component> Components => components;

    /// <summary>The scene to whose tree this node belongs, or null.</summary>
    public Scene? Scene { get; internal set; }

    /// <summary>
    /// False once the node is destroyed, which happens at the end of the frame in which <see cref="Destroy"/> was called.
    /// </summary>
    public bool IsAlive { get; private set; } = true;

    /// <summary>The node's own switch. It takes effect when all parents are active too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            CheckAlive();
            active = value;
            Lifecycle.Refresh(this);
        }
    }

    /// <summary>True while the node and all its parents are active, in a scene that has come to life.</summary>
    public bool IsLive { get; internal set; }

    internal bool ShouldLive => active && IsAlive && (Parent?.IsLive ?? (Scene is { IsLive: true } && Scene.Root == this));

    public Node Add(string childName, Vector2 position = default)
    {
        var child = new Node(childName) { Layer = Layer, Position = position };
        child.SetParent(this, keepPlace: false);
        return child;
    }

    /// <summary>Adds a finished node or subtree below this one; in a living scene it comes to life inside this call.</summary>
    public Node Add(Node child)
    {
        child.SetParent(this, keepPlace: false);
        return child;
    }

    /// <summary>Adds a component. Set what it needs in the initialiser: in a living scene it is created inside this call.</summary>
    public T Add<T>(T component) where T : Component
    {
        CheckAlive();
        if (component.HasNode) throw new InvalidOperationException($"{component} is already on a node.");
        component.Node = this;
        components.Add(component);
        component.OnPlaced();
        Lifecycle.Added(component);
        return component;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    /// <summary>Like <see cref="Get{T}"/>, but a missing component is an error that names the node.</summary>
    public T Require<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"\"{Path}\" has no {typeof(T).Name}.");

    public T? GetInParents<T>() where T : class
    {
        for (var node = this; node != null; node = node.Parent)
            if (node.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>The first such component on this node or below it, in tree order.</summary>
    public T? GetBelow<T>(bool inactiveToo = true) where T : class => AllBelow<T>(inactiveToo).FirstOrDefault();

    public IEnumerable<T> AllBelow<T>(bool inactiveToo = true) where T : class
    {
        if (!inactiveToo && !active) yield break;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is T found) yield return found;
        for (var i = 0; i < children.Count; i++)
            foreach (var found in children[i].AllBelow<T>(inactiveToo)) yield return found;
    }

    /// <summary>Finds a node below this one by its name, or by a path such as "Panel/Button". Nearer levels are searched first.</summary>
    public Node? Find(string path)
    {
        var slash = path.IndexOf('/');
        if (slash >= 0) return Find(path[..slash])?.Find(path[(slash + 1)..]);
        foreach (var child in children)
            if (child.name == path) return child;
        foreach (var child in children)
            if (child.Find(path) is { } found) return found;
        return null;
    }

    public string Path => Parent == null ? name : $"{Parent.Path}/{name}";

    public int SiblingIndex
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent == null) return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
            Lifecycle.TreeChanged();
        }
    }

    public void SetParent(Node? parent, bool keepPlace = true)
    {
        CheckAlive();
        if (parent == Parent) return;
        parent?.CheckAlive();
        for (var above = parent; above != null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"\"{Path}\" cannot hang below itself.");
        var place = keepPlace ? (WorldPosition, WorldRotation, WorldScale) : default;
        Parent?.children.Remove(this);
        Parent = parent;
        parent?.children.Add(this);
        MoveToScene(parent?.Scene);
        PlaceChanged();
        for (var i = 0; i < components.Count; i++) components[i].OnPlaced();
        if (keepPlace) (WorldScale, WorldRotation, WorldPosition) = (place.WorldScale, place.WorldRotation, place.WorldPosition);
        Lifecycle.Refresh(this);
        Lifecycle.TreeChanged();
    }

    void MoveToScene(Scene? scene)
    {
        if (Scene == scene) return;
        Scene = scene;
        foreach (var child in children) child.MoveToScene(scene);
    }

    /// <summary>Removes the node and everything below it from the game at the end of this frame.</summary>
    public void Destroy()
    {
        if (IsAlive) Lifecycle.DestroyLater(this);
    }

    internal void Remove(Component component) => components.Remove(component);

    internal void Bury()
    {
        IsAlive = false;
        Parent?.children.Remove(this);
        Parent = null;
        children.Clear();
        components.Clear();
    }

    internal void CheckAlive()
    {
        if (!IsAlive) throw new ObjectDisposedException(name, $"The node \"{name}\" was destroyed.");
    }

    public override string ToString() => name;
}
