namespace Spares.Framework;

/// <summary>
/// Changes the size of the camera on its node where the screen is narrower or wider than the scene was made for, and again after every
/// change of the window.
/// </summary>
public sealed class SmartAspectRatio : Component
{
    /// <summary>
    /// How much of the design's width stays on screens from each shape on, from the widest down: 0 none of what is missing, 1 half, 2 all.
    /// </summary>
    static readonly (float Ratio, float Kept)[] aspects =
        [(2.16f, 1), (2.05f, 1), (2, 1), (1.77f, 0), (1.7f, 2), (1.6f, 2), (1.5f, 1), (1.33f, 1)];

    float size;

    public float defaultAspect { get; init; } = 16 / 9f;

    protected override void OnCreate() => size = Node.Require<Camera>().Size;

    protected override void OnEnable()
    {
        Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDisable() => Screen.Resized -= Fit;

    void Fit() => Node.Require<Camera>().Size = SizeFor(size, Screen.Aspect, defaultAspect);

    /// <summary>
    /// The camera size for a screen of this shape. Screens that are nearly square keep the usual size; on an upright one, the design's
    /// width is that of the upright design.
    /// </summary>
    public static float SizeFor(float size, float aspect, float defaultAspect)
    {
        if (aspect < 1) defaultAspect = 1 / defaultAspect;
        var ratio = MathF.Round(Math.Max(aspect, 1 / aspect), 2);
        var kept = MathF.Abs(aspect - defaultAspect) < 1e-5f ? 0 : aspects.FirstOrDefault(entry => entry.Ratio <= ratio).Kept;
        return kept == 0 ? size : defaultAspect * size / (aspect + (1 - kept / 2) * (defaultAspect - aspect));
    }
}
