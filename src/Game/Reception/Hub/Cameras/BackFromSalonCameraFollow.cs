namespace Game.Reception.Hub;

/// <summary>The first look at a cabinet's door, for a doll that comes back from the cabinet.</summary>
public sealed class BackFromSalonCameraFollow : Component, ICameraFollowFocus
{
    static CabinetType From => MainGameController.Instance?.currentLocation ?? CabinetType.NONE;

    public int Index { get; init; } = 1;
    public required ReceptionController Floor { get; init; }
    public bool IsNeedFocus() => Floor.FindCabinetPose(From) != null;
    public Node GetFocusTarget() => Floor.GetCabinetPose(From);
}
