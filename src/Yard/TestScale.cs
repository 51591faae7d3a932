namespace Yard;

/// <summary>Makes an element larger on a finer screen, and twice as large where the screen is twice as wide as high.</summary>
sealed class TestScale : Component
{
    /// <summary>The canvas by which the element is scaled; the nearest one above by default.</summary>
    public Canvas? canvas { get; init; }

    public Vector2 newScale { get; private set; }

    protected override void OnCreate()
    {
        var _canvasFactor = (canvas ?? Node.GetInParents<Canvas>()!).ScreenScale;
        var _scaleFactor = (float)((int)Screen.Width / (int)Screen.Height);
        newScale = Node.Scale *= _canvasFactor * _scaleFactor;
        Log.Info("Work");
    }
}
