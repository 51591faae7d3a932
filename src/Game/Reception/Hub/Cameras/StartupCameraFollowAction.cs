namespace Game.Reception.Hub;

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
