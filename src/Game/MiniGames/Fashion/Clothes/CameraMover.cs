namespace Game.MiniGames.Fashion.Clothes;

/// <summary>The framings of the table, of a piece from near, and of the dummy above the table.</summary>
sealed class CameraMover(ActionCamera camera) : Component
{
    const float UpPos = 10.3f, Duration = 0.8f, UntilDown = 2;

    static readonly Vector2 size = new(10, 10.8f);

    static readonly ActionCameraPreset
        table = ActionCameraPreset.Around(default, size, Duration),
        dummy = ActionCameraPreset.Around(new(0, UpPos), size, Duration);

    protected override void OnCreate() => camera.SetPresetImmediate(table);

    /// <summary>Looks up at the dummy for a moment.</summary>
    public async Task Move()
    {
        camera.MoveByPreset(dummy);
        await Delay.Seconds(UntilDown);
        await camera.MoveByPresetAsync(table);
    }

    /// <param name="zoom">By how many units the view becomes smaller, around its middle.</param>
    public Task SowDetail(float zoom) => camera.MoveByPresetAsync(ActionCameraPreset.Around(default, size - new Vector2(2 * zoom)));

    public void BackCameraSize() => camera.MoveByPreset(table with { Duration = 0.5f });
}
