namespace Game.Reception.Hub;

/// <summary>A place that may deserve the player's first look at a floor.</summary>
public interface ICameraFollowFocus
{
    /// <summary>The order of the places. The lowest one that needs the look gets it.</summary>
    int Index { get; }
    bool IsNeedFocus();
    Node GetFocusTarget();
}

/// <summary>The first look at the elevator, for a doll that steps out there.</summary>
public sealed class BackFromElevatorCameraFollow : Component, ICameraFollowFocus
{
    public int Index { get; init; }
    public required ReceptionController Floor { get; init; }
    public bool IsNeedFocus() => MainGameController.Instance is { isFromElevator: true } && Floor.elevatorController != null;
    public Node GetFocusTarget() => Floor.elevatorController!.Node;
}

/// <summary>The first look at a cabinet's door, for a doll that comes back from the cabinet.</summary>
public sealed class BackFromSalonCameraFollow : Component, ICameraFollowFocus
{
    static CabinetType From => MainGameController.Instance?.currentLocation ?? CabinetType.NONE;

    public int Index { get; init; } = 1;
    public required ReceptionController Floor { get; init; }
    public bool IsNeedFocus() => Floor.FindCabinetPose(From) != null;
    public Node GetFocusTarget() => Floor.GetCabinetPose(From);
}

/// <summary>The first look at the furniture that the player has just chosen, or at the place from where the photos were opened.</summary>
public sealed class BackFromFurnitureCameraFollow : Component, ICameraFollowFocus
{
    public int Index { get; init; } = 2;
    public bool IsNeedFocus() => MainGameController.Instance is { FurnishedPlace: not null };

    public Node GetFocusTarget()
    {
        var game = MainGameController.Instance!;
        var place = Node.Add("Furnished", new(game.FurnishedPlace!.Value, Camera.Main!.Node.Y));
        game.FurnishedPlace = null;
        return place;
    }
}

/// <summary>Begins a floor with the view of the place that needs the player's attention most.</summary>
public sealed class StartupCameraFollowAction : Component
{
    public required List<ICameraFollowFocus> _cameraFollowFocusElements { get; init; }

    protected override void OnStart()
    {
        if (_cameraFollowFocusElements.OrderBy(element => element.Index).FirstOrDefault(element => element.IsNeedFocus()) is not { } focus)
            return;
        var camera = ScriptsController.Instance!.cameraFollow;
        var place = focus.GetFocusTarget().WorldPosition;
        camera.Stop();
        camera.StartMove(place.X, place.Y, useTween: false, useClamp: true);
    }
}
