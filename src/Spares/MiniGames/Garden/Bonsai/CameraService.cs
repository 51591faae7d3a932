namespace Spares.MiniGames.Garden.Bonsai;

readonly record struct CameraMoveData(Node Point, float Time, Ease Ease = Ease.Linear);

readonly record struct CameraScaleData(float Scale, float ScaleTime, Ease Ease = Ease.Linear);

/// <summary>Moves and zooms a camera freely, for views that no preset of the stage covers.</summary>
sealed class CameraService(Camera camera)
{
    public void SetInPosition(Vector2 point) => camera.Node.WorldPosition = point;

    /// <param name="size">Half the height of the view, in units.</param>
    public void SetScale(float size) => camera.Size = size;

    public Task<bool> DoMove(CameraMoveData data) => camera.Node.MoveTo(data.Point.WorldPosition, data.Time).With(data.Ease).AsTask();

    public Task<bool> DoScale(CameraScaleData data) => camera.SizeTo(data.Scale, data.ScaleTime).With(data.Ease).AsTask();

    public void KillAllActions() => camera.Node.KillTweens();
}
