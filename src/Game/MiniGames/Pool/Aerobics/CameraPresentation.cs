namespace Game.MiniGames.Pool.Aerobics;

/// <summary>Moves the camera closer for the dance, and back for the next stage.</summary>
sealed class CameraPresentation(ActionCamera camera)
{
    public static readonly ActionCameraPreset All = ActionCameraPreset.Around(default, new(14.2f, 10.8f));

    /// <summary>Closer, but never so close that a dancer at either end would be cut off.</summary>
    static readonly ActionCameraPreset dance = ActionCameraPreset.Around(default, new(13.6f, 7.8f));

    public void ShowAll() => camera.MoveByPreset(All);

    public void ShowDance() => camera.MoveByPreset(dance);
}
