namespace Engine.Nodes;

/// <summary>The order in which components are created that come to life together.</summary>
public enum CreateOrder { Early, Normal, Late }

/// <summary>
/// A piece of behaviour on a node. Callbacks come in this order: create (once), enable, start (before the first frame), physics step,
/// update, late update, disable, destroy. Callbacks that aren't overridden cost nothing.
/// </summary>
public abstract class Component
{
    Node? node;
    bool enabled = true;

    public Node Node
    {
        get => node ?? throw new InvalidOperationException($"{GetType().Name} is on no node yet.");
        internal set => node = value;
    }

    internal bool HasNode => node != null;
    internal bool IsCreated, IsEnabledNow, IsStarted, HasRoutines;

    /// <summary>The component's own switch. While it is off, the component gets no per-frame callbacks, but its routines go on.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            if (!IsAlive) throw new ObjectDisposedException(ToString(), $"{this} was destroyed.");
            enabled = value;
            if (node != null) Lifecycle.Refresh(this);
        }
    }

    /// <summary>True while the component is enabled, on an active node in a living scene.</summary>
    public bool IsLive => IsEnabledNow;

    public bool IsAlive { get; internal set; } = true;

    /// <summary>When the component is created. Containers and installers come early, bootstrappers late.</summary>
    protected internal virtual CreateOrder Order => CreateOrder.Normal;

    /// <summary>
    /// Called as soon as the component is on a node, and whenever that node gets another parent; also before the scene comes to life.
    /// </summary>
    protected internal virtual void OnPlaced() { }
    protected internal virtual void OnCreate() { }
    protected internal virtual void OnEnable() { }
    protected internal virtual void OnStart() { }
    protected internal virtual void OnPhysicsStep() { }
    protected internal virtual void OnUpdate() { }
    protected internal virtual void OnLateUpdate() { }
    protected internal virtual void OnDisable() { }
    protected internal virtual void OnDestroy() { }

    /// <summary>
    /// Makes an empty component of the same class, into which <see cref="Node.Copy"/> copies. Override it if the constructor needs
    /// arguments.
    /// </summary>
    protected internal virtual Component? MakeTwin() => GetType().GetConstructor([]) is { } empty ? (Component)empty.Invoke([]) : null;

    /// <summary>Called on a copy that already has all plain values, to copy what the original keeps in objects of its own.</summary>
    protected internal virtual void OnCopied(Component original) { }

    /// <summary>Starts a routine that ends with this component's node. Its first stretch runs inside this call.</summary>
    public Routine Run(IEnumerator routine) => RoutineRunner.Start(this, routine);

    /// <summary>Starts a task that goes on as long as this component's scene, whichever scene calls. Its errors are logged.</summary>
    public void Run(Func<Task> task)
    {
        using var _ = MainThread.Of(Node);
        task().Forget(ToString());
    }

    /// <summary>Ends all routines that this component started.</summary>
    public void StopRoutines() => RoutineRunner.StopAll(this);

    /// <summary>Removes only this component from its node, at the end of the frame.</summary>
    public void Destroy()
    {
        if (IsAlive) Lifecycle.DestroyLater(this);
    }

    public override string ToString() => node == null ? GetType().Name : $"{GetType().Name} on \"{node.Name}\"";
}
