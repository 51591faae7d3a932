namespace Engine.Nodes;

/// <summary>
/// One scene of the game. <see cref="Build"/> makes its tree: nodes, components, and the connections between them. Nothing in it runs
/// before the whole tree is built and its pictures are ready.
/// </summary>
public abstract class Scene
{
    internal readonly MainThread Thread = new();
    internal readonly Physics.PhysicsRules PhysicsRules = new();

    protected Scene()
    {
        Root = new Node(GetType().Name) { Scene = this };
    }

    public Node Root { get; private set; }

    /// <summary>The name under which the scene was loaded.</summary>
    public string Name { get; internal set; } = "";

    public bool IsLive { get; private set; }

    /// <summary>
    /// False for a scene that only leads on to another one. A window draws nothing then, and doesn't wait between frames.
    /// </summary>
    protected internal virtual bool IsSeen => true;

    protected virtual void Build() { }

    /// <summary>Builds a large scene: yield between parts, so that the cover keeps moving meanwhile.</summary>
    protected virtual IEnumerable BuildInParts()
    {
        Build();
        yield break;
    }

    /// <summary>Builds another scene into this one. Its tree hangs below this scene's root, and this one stays the current scene.</summary>
    protected IEnumerable BuildGuest(Scene guest)
    {
        guest.Root = Root.Add(guest.Root.Name);
        return guest.BuildInParts();
    }

    internal IEnumerator Parts() => BuildInParts().GetEnumerator();

    internal void ComeToLife()
    {
        IsLive = true;
        Lifecycle.Refresh(Root);
    }

    internal void End()
    {
        Lifecycle.DestroyNow(Root);
        IsLive = false;
        Thread.Leave();
    }
}

/// <summary>The scene that holds all nodes which stay when scenes change.</summary>
sealed class PersistentScene : Scene;
