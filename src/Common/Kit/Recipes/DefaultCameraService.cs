namespace Common.Kit.Recipes;

/// <summary>The framings of one game: it opens with a preview, and can always go back to the usual view. Each game adds its own.</summary>
public class DefaultCameraService(ActionCamera camera, ActionCameraPreset preview, ActionCameraPreset usual) : Component
{
    protected override void OnStart() => camera.SetPresetImmediate(preview);

    /// <summary>True when the view has arrived; false when another one took its place.</summary>
    public Task<bool> Show(ActionCameraPreset preset) => camera.MoveByPresetAsync(preset);

    /// <inheritdoc cref="Show"/>
    public Task<bool> ReturnToDefaultParams() => camera.MoveByPresetAsync(usual);
}
