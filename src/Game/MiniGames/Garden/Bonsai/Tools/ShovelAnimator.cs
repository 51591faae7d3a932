namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>
/// The shovel. It breaks stones, except on its way to a finger that has called it, and back; see <see cref="Pot.PotStone"/>.
/// </summary>
sealed class ShovelAnimator : Component
{
    const float Arrived = 0.25f;

    public static readonly Vector2 Blade = new(0, -0.85f);

    DragNDrop2D tool = null!;
    Collider blade = null!;

    /// <summary>Whether the finger leads it. When it arrives there, its blade touches what lies below anew.</summary>
    public bool Digs => blade.Enabled;

    protected override void OnPlaced()
    {
        if (Node.Find("Blade") == null) Node.Add(new DraggableCollider(Node.Add("Blade", Blade).Add(new CircleCollider(0.32f))));
    }

    protected override void OnStart()
    {
        (tool, blade) = (Node.Require<DragNDrop2D>(), Node.Find("Blade")!.Require<Collider>());
        tool.OnStartDrag += () => blade.Enabled = tool.KeepsGrip; // else it comes from afar
    }

    protected override void OnUpdate()
    {
        if (tool.IsTransformDragged && Vector2.Distance(tool.Goal, Node.WorldPosition) < Arrived) blade.Enabled = true;
    }
}
