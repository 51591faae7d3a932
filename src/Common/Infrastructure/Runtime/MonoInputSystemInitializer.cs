namespace Common.Infrastructure;

/// <summary>Makes the scene's one input service when somebody first asks for it.</summary>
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
