namespace Common.Infrastructure;

/// <summary>Creates the scene's input service when it is first asked for.</summary>
public sealed class MonoInputSystemInitializer(Camera camera, UpdateRunner updateRunner) : Component
{
    InputService? inputService;

    public InputService GetInputSystem()
    {
        if (inputService != null) return inputService;
        inputService = new(camera);
        updateRunner.AddListener(inputService);
        return inputService;
    }

    protected override void OnDestroy()
    {
        if (inputService != null) updateRunner.RemoveListener(inputService);
    }
}
