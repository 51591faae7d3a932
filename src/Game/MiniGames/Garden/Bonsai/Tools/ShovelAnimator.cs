namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>
/// The shovel. It breaks all stones over which the finger leads it, see <see cref="Pot.PotStone"/>. A finger that only touches a stone
/// calls the shovel for that one.
/// </summary>
sealed class ShovelAnimator : Component
{
    const float Arrived = 0.25f;

    /// <summary>How far a finger wanders while it touches one stone, in units.</summary>
    const float Slack = 0.5f;

    public static readonly Vector2 Blade = new(0, -0.85f);

    DragNDrop2D tool = null!;
    Collider blade = null!;
    bool isCalled;

    /// <summary>The shovel has come to where the child has touched the soil, or the child has tapped there.</summary>
    public event Action? OnCalled;

    /// <summary>Whether the finger leads it. From then on, its blade touches what lies below anew.</summary>
    public bool Digs => blade.Enabled;

    protected override void OnPlaced()
    {
        if (Node.Find("Blade") == null) Node.Add(new DraggableCollider(Node.Add("Blade", Blade).Add(new CircleCollider(0.32f))));
    }

    protected override void OnStart()
    {
        (tool, blade) = (Node.Require<DragNDrop2D>(), Node.Find("Blade")!.Require<Collider>());
        tool.OnStartDrag += () => (isCalled, blade.Enabled) = (!tool.KeepsGrip, tool.KeepsGrip); // called, it comes from afar
        tool.OnEndDrag += () =>
        {
            if (tool.WasTapped) Answer();
        };
    }

    protected override void OnUpdate()
    {
        if (!tool.IsTransformDragged || Vector2.Distance(tool.Goal, Node.WorldPosition) > Arrived) return;
        if (Vector2.Distance(tool.Goal - tool.DragOffset, tool.Touched) > Slack) blade.Enabled = true;
        else Answer();
    }

    void Answer()
    {
        if (isCalled && !Digs) OnCalled?.Invoke();
        isCalled = false;
    }
}
