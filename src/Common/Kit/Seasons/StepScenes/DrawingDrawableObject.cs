namespace Common.Kit.Seasons.StepScenes;

/// <summary>Lets the child paint the chosen thing with all markers of the panel, seen from near.</summary>
public sealed class DrawingDrawableObject : SceneState
{
    /// <summary>
    /// The numbers of strokes after which the hand points at the other markers, and then at the button that ends the step.
    /// </summary>
    const int StrokesToLearn = 3, StrokesToEnd = 9;

    const float AtLeast = 5, ShowSeconds = 2;

    int strokes;

    /// <summary>The things that can be painted; the one that is active on stage is used.</summary>
    public required IReadOnlyList<DrawableObject> DrawableObjects { get; init; }

    public required DrawableMarkersProvider DrawableMarkersProvider { get; init; }
    public required InstrumentPanel InstrumentPanel { get; init; }
    public required CompleteStepButton CompleteStepButton { get; init; }
    public required ActionCamera Camera { get; init; }

    /// <summary>The framing while the child paints.</summary>
    public required ActionCameraPreset Near { get; init; }

    /// <summary>The framing after the painting is done; null leaves the camera where it is.</summary>
    public ActionCameraPreset? Back { get; init; }

    /// <summary>The way of the hand that shows how to paint.</summary>
    public required IReadOnlyList<Vector2> Path { get; init; }

    protected override void OnEnable()
    {
        base.OnEnable();
        DrawableMarkersProvider.LoadAhead();
        Drawable.OnStopDrawing += Learn;
    }

    protected override void OnDisable() => Drawable.OnStopDrawing -= Learn;

    protected override async Task Play()
    {
        var painted = DrawableObjects.FirstOrDefault(thing => thing.Node.IsLive)
            ?? throw new InvalidOperationException("There is nothing on stage that can be painted.");
        painted.ActivateDrawing();
        Camera.MoveByPreset(Near);
        await Use(InstrumentPanel, Take, CompleteStepButton, AtLeast);
        painted.DisableDrawing();
        if (Back != null) await Camera.MoveByPresetAsync(Back);

        void Take(int id)
        {
            painted.SetDrawableMarker(DrawableMarkersProvider.Select(id));
            if (strokes < StrokesToEnd) Hints.StartPathHint(Path, ShowSeconds);
        }
    }

    void Learn()
    {
        strokes++;
        if (strokes == StrokesToLearn && InstrumentPanel.Main.PickForHint() is { } other) Hints.StartTapHint(other.Node);
        else if (strokes == StrokesToEnd) Hints.StartTapHint(CompleteStepButton.Node);
    }
}
