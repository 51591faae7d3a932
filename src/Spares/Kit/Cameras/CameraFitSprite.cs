namespace Spares.Kit.Cameras;

/// <summary>Fits a camera that never moves to a picture, and again when the window changes its shape.</summary>
public sealed class CameraFitSprite(Renderer sprite, FitType fit = FitType.Horizontal) : Component
{
    protected override void OnEnable()
    {
        Fit();
        Screen.Resized += Fit;
    }

    protected override void OnDisable() => Screen.Resized -= Fit;

    void Fit() => Node.Require<Camera>().Size = ActionCamera.GetOrthoSizeByBounds(sprite.WorldBounds, fit);
}
