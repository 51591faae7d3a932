namespace Spares.Kit.Cameras;

/// <summary>Zooms the camera from a nearer or wider view to its own size when the scene begins.</summary>
public sealed class CameraPreview : Component
{
    public float InitialOrtho { get; init; } = 5;
    public float Duration { get; init; } = 1;
    public float Delay { get; init; } = 1;
    public Ease Ease { get; init; } = Ease.OutQuad;

    protected override void OnStart()
    {
        var camera = Node.Require<Camera>();
        var target = camera.Size;
        camera.Size = InitialOrtho;
        camera.SizeTo(target, Duration).With(Ease).After(Delay);
    }
}
