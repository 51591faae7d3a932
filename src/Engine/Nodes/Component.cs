namespace Engine.Nodes;

/// <summary>When a component is created in comparison with the others that come to life together with it.</summary>
public enum CreateOrder { Early, Normal, Late }

/// <summary>
/// What a node can do. Callbacks come in this order: create (once), enable, start (before the first frame), physics step, update,
/// late update, disable, destroy. Only what is overridden costs anything.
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

    /// <summary>The component's own switch. Off, it gets no per-frame callbacks; its routines go on.</summary>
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

    /// <summary>Enabled, on a node that is active in a living scene.</summary>
    public bool IsLive => IsEnabledNow;

    public bool IsAlive { get; internal set; } = true;

    /// <summary>Containers and installers come early, bootstrappers late.</summary>
    protected internal virtual CreateOrder Order => CreateOrder.Normal;

    /// <summary>As soon as it is on a node, and whenever that node has got another parent; also before the scene comes to life.</summary>
    protected internal virtual void OnPlaced() { }
    protected internal virtual void OnCreate() { }
    protected internal virtual void OnEnable() { }
    protected internal virtual void OnStart() { }
    protected internal virtual void OnPhysicsStep() { }
    protected internal virtual void OnUpdate() { }
    protected internal virtual void OnLateUpdate() { }
    protected internal virtual void OnDisable() { }
    protected internal virtual void OnDestroy() { }

    /// <summary>An empty one of the same kind, into which <see cref="Node.Copy"/> copies. For constructors that need something.</summary>
    protected internal virtual Component? MakeTwin() => GetType().GetConstructor([]) is { } empty ? (Component)empty.Invoke([]) : null;

    /// <summary>This is a copy that has all plain values. Takes over what the original keeps in objects of its own.</summary>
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

    /// <summary>Takes only this component away, at the end of the frame.</summary>
    public void Destroy()
    {
        if (IsAlive) Lifecycle.DestroyLater(this);
    }

    public override string ToString() => node == null ? GetType().Name : $"{GetType().Name} on \"{node.Name}\"";
}
