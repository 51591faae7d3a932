namespace Common.Kit.Dragging;

/// <summary>
/// Brings a tool into the hand of a child that touches the place where the tool is needed, so that small children needn't aim at the tool.
/// A finger that came down beside the place and holds nothing may also move there.
/// </summary>
/// <param name="isNeededAt">Returns whether the tool is needed at a place in the world.</param>
public sealed class ComesToFinger(Func<Vector2, bool> isNeededAt) : Component
{
    DragNDrop2D tool = null!;
    DragNDrop2DInputSystem input = null!;

    /// <summary>The tool's distance from the finger; null: as it usually is.</summary>
    public Vector2? Offset { get; init; }

    protected override void OnStart() =>
        (tool, input) = (Node.Require<DragNDrop2D>(), DragNDrop2DInputSystem.Of(Node));

    protected override void OnUpdate()
    {
        if (!tool.CanCome || !(input.IsTouched(isNeededAt, orReached: true) || (tool.AwaitsFinger && input.IsFingerAt(isNeededAt)))) return;
        var keepsGrip = tool.KeepsGrip;
        if (Offset is { } distance) (tool.KeepsGrip, tool.DragOffset) = (false, distance);
        input.ForciblyDrag(tool);
        tool.KeepsGrip = keepsGrip;
    }
}
