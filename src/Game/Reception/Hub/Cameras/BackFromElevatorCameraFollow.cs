namespace Game.Reception.Hub;

/// <summary>The first look at the elevator, for a doll that steps out there.</summary>
public sealed class BackFromElevatorCameraFollow : Component, ICameraFollowFocus
{
    public int Index { get; init; }
    public required ReceptionController Floor { get; init; }
    public bool IsNeedFocus() => MainGameController.Instance is { isFromElevator: true } && Floor.elevatorController != null;
    public Node GetFocusTarget() => Floor.elevatorController!.Node;
}
