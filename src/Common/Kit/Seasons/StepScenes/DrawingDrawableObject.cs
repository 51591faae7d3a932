namespace Common.Kit.Seasons.StepScenes;

/// <summary>The child paints the thing that it has chosen, with all markers of the panel, and the camera comes near.</summary>
public sealed class DrawingDrawableObject : SceneState
{
    /// <summary>After so many strokes the hand shows that there are other markers, and then the button that ends it.</summary>
    const int StrokesToLearn = 3, StrokesToEnd = 9;

    const float AtLeast = 5, ShowSeconds = 2;

    int strokes;

    /// <summary>Of them, the one that is active on stage is painted.</summary>
    public required IReadOnlyList<DrawableObject> DrawableObjects { get; init; }

    public required DrawableMarkersProvider DrawableMarkersProvider { get; init; }
    public required InstrumentPanel InstrumentPanel { get; init; }
    public required CompleteStepButton CompleteStepButton { get; init; }
    public required ActionCamera Camera { get; init; }

    /// <summary>What the camera shows meanwhile.</summary>
    public required ActionCameraPreset Near { get; init; }

    /// <summary>Where it goes when the painting is done. None: it stays.</summary>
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
