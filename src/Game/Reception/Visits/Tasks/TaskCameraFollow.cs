using Game.Reception.Hub;

namespace Game.Reception.Visits.Tasks;

/// <summary>A visitor whose wish has come true is the first that the player sees of the floor.</summary>
public sealed class TaskCameraFollow : Component, ICameraFollowFocus
{
    public int Index { get; init; }
    public required Node _target { get; init; }

    public bool IsNeedFocus() => TaskInfo.IsTaskWasComplete();

    public Node GetFocusTarget() => _target;
}
