namespace Common.Kit.Recipes;

/// <summary>
/// The camera's framings of one game: it opens with a preview, and can always return to the usual view. Games add their own.
/// </summary>
public class DefaultCameraService(ActionCamera camera, ActionCameraPreset preview, ActionCameraPreset usual) : Component
{
    protected override void OnStart() => camera.SetPresetImmediate(preview);

    /// <summary>Moves the camera to a framing. Returns false if another move replaced this one.</summary>
    public Task<bool> Show(ActionCameraPreset preset) => camera.MoveByPresetAsync(preset);

    /// <inheritdoc cref="Show"/>
    public Task<bool> ReturnToDefaultParams() => camera.MoveByPresetAsync(usual);
}
