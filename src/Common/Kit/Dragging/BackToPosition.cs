namespace Common.Kit.Dragging;

/// <summary>Puts an item back to its place when it is let go.</summary>
public class BackToPosition : Component
{
    protected DragNDrop2D Item { get; private set; } = null!;

    /// <summary>The place in the world to which the item goes back; by default where it stands when it is created.</summary>
    public Vector2? DefaultPosition { get; set; }

    protected override void OnCreate()
    {
        Item = Node.Require<DragNDrop2D>();
        DefaultPosition ??= Node.WorldPosition;
    }

    protected override void OnEnable() => Item.OnEndDrag += BackToDefaultPosition;

    protected override void OnDisable() => Item.OnEndDrag -= BackToDefaultPosition;

    public virtual void BackToDefaultPosition() => ForceSetDefaultPosition();

    public void ForceSetDefaultPosition() => Node.WorldPosition = DefaultPosition ?? Node.WorldPosition;
}
