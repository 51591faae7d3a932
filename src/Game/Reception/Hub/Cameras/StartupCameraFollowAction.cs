namespace Game.Reception.Hub;

/// <summary>Something that may deserve the player's first look at a floor.</summary>
public interface ICameraFollowFocus
{
    /// <summary>The lowest one that needs it wins.</summary>
    int Index { get; }
    bool IsNeedFocus();
    Node GetFocusTarget();
}

/// <summary>Those who come by elevator step out there.</summary>
public sealed class BackFromElevatorCameraFollow : Component, ICameraFollowFocus
{
    public int Index { get; init; }
    public required ReceptionController Floor { get; init; }
    public bool IsNeedFocus() => MainGameController.Instance is { isFromElevator: true } && Floor.elevatorController != null;
    public Node GetFocusTarget() => Floor.elevatorController!.Node;
}

/// <summary>Who comes from a cabinet of this floor is before its door.</summary>
public sealed class BackFromSalonCameraFollow : Component, ICameraFollowFocus
{
    static CabinetType From => MainGameController.Instance?.currentLocation ?? CabinetType.NONE;

    public int Index { get; init; } = 1;
    public required ReceptionController Floor { get; init; }
    public bool IsNeedFocus() => Floor.FindCabinetPose(From) != null;
    public Node GetFocusTarget() => Floor.GetCabinetPose(From);
}

/// <summary>Who has chosen furniture finds it before the eyes.</summary>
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

/// <summary>Lets a floor begin where the player's attention belongs.</summary>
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
