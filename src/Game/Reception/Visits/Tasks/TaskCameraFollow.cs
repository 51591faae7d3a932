using Game.Reception.Hub;

namespace Game.Reception.Visits.Tasks;

/// <summary>Lets the floor begin with a view of the visitor whose wish has come true.</summary>
public sealed class TaskCameraFollow : Component, ICameraFollowFocus
{
    public int Index { get; init; }
    public required Node _target { get; init; }

    public bool IsNeedFocus() => TaskInfo.IsTaskWasComplete();

    public Node GetFocusTarget() => _target;
}
