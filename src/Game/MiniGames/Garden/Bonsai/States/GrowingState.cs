namespace Game.MiniGames.Garden.Bonsai.States;

/// <summary>A step in which the child only watches: the camera moves near, something grows, and the camera moves back.</summary>
sealed class GrowingState(BonsaiStage stage, ActionCameraPreset near, Func<BonsaiStage, Task> grow, ActionCameraPreset? after = null)
    : BonsaiState(stage)
{
    protected override async Task Play()
    {
        await Until(Stage.Camera.Show(near));
        Stage.Sounds.Play("bonsai-grow");
        await Until(grow(Stage));
        await Until(after == null ? Stage.Camera.ReturnToDefaultParams() : Stage.Camera.Show(after));
    }
}
