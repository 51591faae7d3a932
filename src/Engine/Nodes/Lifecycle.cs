namespace Engine.Nodes;

/// <summary>Calls the callbacks with which nodes and components come to life and end, in the right order.</summary>
static class Lifecycle
{
    static CallList PhysicsSteps => field ??= new(c => c.OnPhysicsStep(), "physics step");
    static CallList Updates => field ??= new(c => c.OnUpdate(), "update");
    static CallList LateUpdates => field ??= new(c => c.OnLateUpdate(), "late update");
    static readonly List<Component> toStart = [];
    static readonly List<Node> dyingNodes = [];
    static readonly List<Component> dyingComponents = [];

    /// <summary>The components that are being created, and will be enabled together afterwards; otherwise null.</summary>
    static List<Component>? wave;

    /// <summary>A number that grows whenever a node joins, leaves or moves in the tree. The drawing order is then computed anew.</summary>
    [field: Kept("Caches compare this number, so it must never repeat.")]
    public static int TreeVersion { get; private set; }

    public static void TreeChanged() => TreeVersion++;

    public static void Added(Component component)
    {
        TreeChanged();
        if (component.Node.IsLive) WakeUp([component]);
    }

    /// <summary>Enables or disables a node and everything below it after a switch, a new parent or a new scene.</summary>
    public static void Refresh(Node node)
    {
        if (node.IsLive == node.ShouldLive) return;
        TreeChanged();
        var touched = new List<Component>();
        if (node.ShouldLive)
        {
            SetLive(node, true, touched);
            WakeUp(touched);
        }
        else
        {
            SetLive(node, false, touched);
            foreach (var component in touched)
                if (!component.Node.IsLive) Sleep(component, endRoutines: true);
        }
    }

    public static void Refresh(Component component)
    {
        if (!component.Node.IsLive || !component.IsCreated) return;
        TreeChanged();
        if (!component.Enabled) Sleep(component, endRoutines: false);
        else if (wave != null) wave.Add(component);
        else Enable(component);
    }

    static void SetLive(Node node, bool live, List<Component> touched)
    {
        if (live && !node.Active) return;
        if (!live && !node.IsLive) return;
        node.IsLive = live;
        touched.AddRange(node.Components);
        foreach (var child in node.Children) SetLive(child, live, touched);
    }

    /// <summary>
    /// Creates these components and enables them together. A component that is added meanwhile is created at once, and enabled with them.
    /// </summary>
    static void WakeUp(List<Component> components)
    {
        var isFirst = wave == null;
        var all = wave ??= [];
        all.AddRange(components);
        for (var order = CreateOrder.Early; order <= CreateOrder.Late; order++)
            foreach (var component in components)
                if (component.Order == order && component is { IsCreated: false, IsAlive: true } && component.Node.IsLive)
                {
                    component.IsCreated = true;
                    Guard.Call(component, c => c.OnCreate(), "create");
                }
        if (!isFirst) return;
        wave = null;
        foreach (var component in all)
            if (component.Enabled && component.IsAlive && component.Node.IsLive) Enable(component);
    }

    static void Enable(Component component)
    {
        if (component.IsEnabledNow) return;
        component.IsEnabledNow = true;
        var calls = FrameCalls.Of(component);
        if (calls.PhysicsStep) PhysicsSteps.Add(component);
        if (calls.Update) Updates.Add(component);
        if (calls.LateUpdate) LateUpdates.Add(component);
        Guard.Call(component, c => c.OnEnable(), "enable");
        if (!component.IsStarted) toStart.Add(component);
    }

    static void Sleep(Component component, bool endRoutines)
    {
        if (endRoutines) RoutineRunner.StopAll(component);
        if (!component.IsEnabledNow) return;
        component.IsEnabledNow = false;
        var calls = FrameCalls.Of(component);
        if (calls.PhysicsStep) PhysicsSteps.Remove(component);
        if (calls.Update) Updates.Remove(component);
        if (calls.LateUpdate) LateUpdates.Remove(component);
        if (!component.IsStarted) toStart.Remove(component);
        Guard.Call(component, c => c.OnDisable(), "disable");
    }

    /// <summary>
    /// Calls the start of all new components. This happens before each round of callbacks, so that a component starts before it takes part.
    /// </summary>
    static void RunStarts()
    {
        for (var i = 0; i < toStart.Count; i++)
        {
            toStart[i].IsStarted = true;
            Guard.Call(toStart[i], c => c.OnStart(), "start");
        }
        toStart.Clear();
    }

    public static void RunPhysicsSteps() => Run(PhysicsSteps);
    public static void RunUpdates() => Run(Updates);
    public static void RunLateUpdates() => Run(LateUpdates);

    static void Run(CallList calls)
    {
        RunStarts();
        calls.Run();
    }

    public static void DestroyLater(Node node) => dyingNodes.Add(node);
    public static void DestroyLater(Component component) => dyingComponents.Add(component);

    public static void BuryTheDead()
    {
        for (var i = 0; i < dyingComponents.Count; i++)
            if (dyingComponents[i] is { IsAlive: true } component) End(component);
        dyingComponents.Clear();
        for (var i = 0; i < dyingNodes.Count; i++) DestroyNow(dyingNodes[i]);
        dyingNodes.Clear();
    }

    public static void DestroyNow(Node node)
    {
        if (!node.IsAlive) return;
        node.Active = false;
        EndAll(node);
        TreeChanged();
    }

    static void EndAll(Node node)
    {
        foreach (var child in node.Children.ToArray()) EndAll(child);
        foreach (var component in node.Components.ToArray()) End(component);
        node.Bury();
    }

    static void End(Component component)
    {
        Sleep(component, endRoutines: true);
        component.IsAlive = false;
        if (component.IsCreated) Guard.Call(component, c => c.OnDestroy(), "destroy");
        component.Node.Remove(component);
        TreeChanged();
    }
}
