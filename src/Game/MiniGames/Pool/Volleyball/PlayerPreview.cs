namespace Game.MiniGames.Pool.Volleyball;

/// <summary>Shows the child's doll from near, then the whole pool, and at the end the doll again.</summary>
sealed class PlayerPreview(ActionCamera camera)
{
    static readonly ActionCameraPreset
        doll = ActionCameraPreset.Around(new(-4.25f, 0), new(4)),
        pool = ActionCameraPreset.Around(default, new(14.2f, 10.8f), duration: 5) with { MoveEase = Ease.InOutCubic };

    public Task Play()
    {
        camera.SetPresetImmediate(doll);
        return camera.MoveByPresetAsync(pool);
    }

    /// <summary>Shows the child's doll alone, because there is room for only one of the two beside the win panel.</summary>
    public void ShowEnd(Vector2 player) => camera.MoveByPreset(ActionCameraPreset.Around(new(player.X, 0.1f), new(8, 7), duration: 1));
}
