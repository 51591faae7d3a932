namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>Shows the room first, and then moves nearer to the board.</summary>
sealed class CameraMoving(ActionCamera camera) : Component
{
    const float Width = 13.3f, WaitToScale = 0.6f, ScaleTime = 3, Far = 5.4f, Near = 5;

    protected override void OnCreate() => camera.SetPresetImmediate(Framing(Far, 0));

    protected override void OnStart() => Run(async () =>
    {
        await Delay.Seconds(WaitToScale);
        SetSize(Near, ScaleTime);
    });

    /// <param name="size">Half of the height that is seen; narrow screens show more.</param>
    public void SetSize(float size, float seconds) => camera.MoveByPreset(Framing(size, seconds));

    /// <summary>Moves the view to another place, equally near.</summary>
    public void Moving(Vector2 position, float seconds) =>
        camera.MoveByPreset(ActionCameraPreset.Around(position, camera.Camera.HalfView * 2, seconds));

    static ActionCameraPreset Framing(float size, float seconds) => ActionCameraPreset.Around(default, new(Width, 2 * size), seconds);
}
