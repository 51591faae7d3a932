namespace Common.Kit.Dragging;

/// <summary>Knows the places that accept an item, and reports when the item touches one while it is being dragged.</summary>
public sealed class DragNDrop2DByTargets : Component
{
    readonly List<DragNDrop2DTarget> targets = [];
    readonly List<DragNDrop2DTarget> currentTargets = [];

    public event Action<DragNDrop2DTarget>? OnCompleteDragToTarget;

    public bool IsClearTargetsInDisable { get; init; } = true;

    public IReadOnlyList<DragNDrop2DTarget> Targets => targets;

    /// <summary>The accepted place that the item touches; if there are several, the one that it touched first.</summary>
    public DragNDrop2DTarget? CurrentDrop2DTarget => currentTargets.FirstOrDefault();

    /// <summary>The accepted place to which the hand has led the item, even if the item was let go before it got there.</summary>
    public DragNDrop2DTarget? ReachedTarget => CurrentDrop2DTarget ?? TargetsAtGoal.FirstOrDefault();

    /// <summary>
    /// The accepted place for an item that is let go now. Small hands undershoot, so what belongs into the mouth of a vessel may be let go
    /// anywhere over that vessel, also if only the finger has come there, which holds it by its end.
    /// </summary>
    public DragNDrop2DTarget? DropTarget => ReachedTarget ?? TargetAt(Node.Require<DragNDrop2D>().GoalArea.Center) ?? TargetOfFinger;

    /// <summary>The place to which the finger has come. One over which it took the item is none: there the child puts the item back.</summary>
    DragNDrop2DTarget? TargetOfFinger
    {
        get
        {
            var drag = Node.Require<DragNDrop2D>();
            var place = drag.WasTapped ? null : TargetAt(drag.Goal - drag.DragOffset);
            return place == TargetAt(drag.Touched) ? null : place;
        }
    }

    /// <summary>Of the accepted places to which the hand has led the item, the one whose middle is nearest.</summary>
    public DragNDrop2DTarget? NearestTarget =>
        TargetsAtGoal.MinBy(target => Vector2.Distance(target.Node.WorldPosition, Node.Require<DragNDrop2D>().Goal));

    /// <summary>The accepted place that has this point in the world, see <see cref="DragNDrop2DTarget.Has"/>; the nearest of several.</summary>
    public DragNDrop2DTarget? TargetAt(Vector2 point) => targets.Where(target => target is { IsLive: true } && target.Has(point))
        .MinBy(target => Vector2.Distance(target.Node.WorldPosition, point));

    IEnumerable<DragNDrop2DTarget> TargetsAtGoal
    {
        get
        {
            var own = Node.Require<DragNDrop2D>().GoalArea;
            return targets.Where(target => target is { IsLive: true } && target.Node.Get<Collider>()?.Bounds.Overlaps(own) == true);
        }
    }

    public void AddTarget(DragNDrop2DTarget target)
    {
        if (!targets.Contains(target)) targets.Add(target);
    }

    public void RemoveTarget(DragNDrop2DTarget target)
    {
        targets.Remove(target);
        currentTargets.Remove(target);
    }

    public void SetTarget(DragNDrop2DTarget target) => SetTargets([target]);

    public void SetTargets(IEnumerable<DragNDrop2DTarget> accepted)
    {
        ClearAllTargets();
        targets.AddRange(accepted);
    }

    public void ClearAllTargets()
    {
        targets.Clear();
        currentTargets.Clear();
    }

    public void AddCurrentCanDropTarget(DragNDrop2DTarget target)
    {
        if (!targets.Contains(target) || currentTargets.Contains(target)) return;
        currentTargets.Add(target);
        OnCompleteDragToTarget?.Invoke(target);
    }

    public void RemoveCurrentCanDropTarget(DragNDrop2DTarget target) => currentTargets.Remove(target);

    protected override void OnDisable()
    {
        if (IsClearTargetsInDisable) ClearAllTargets();
    }
}
