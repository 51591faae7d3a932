namespace Common.Kit.Seasons.StepScenes;

/// <summary>Lets the child paint the chosen thing with all markers of the panel, seen from near.</summary>
public sealed class DrawingDrawableObject : SceneState
{
    /// <summary>
    /// The numbers of strokes after which the hand points at the other markers, and then at the button that ends the step.
    /// </summary>
    const int StrokesToLearn = 3, StrokesToEnd = 9;

    /// <summary>The seconds in which paint runs out after a stroke.</summary>
    const float Running = 0.6f;

    const float AtLeast = 5, ShowSeconds = 2;

    DrawableObject? painted;
    int strokes, picks;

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
        painted = DrawableObjects.FirstOrDefault(thing => thing.Node.IsLive)
            ?? throw new InvalidOperationException("There is nothing on stage that can be painted.");
        var thing = painted;
        thing.ActivateDrawing();
        if (thing.HasParts) InstrumentPanel.OnDropped += thing.FillPart;
        else InstrumentPanel.HandOver = thing.TakeInHand;
        Camera.MoveByPreset(Near);
        await Use(InstrumentPanel, Take, CompleteStepButton, AtLeast);
        painted = null;
        thing.DisableDrawing();
        if (Back != null) await Camera.MoveByPresetAsync(Back);

        void Take(int id)
        {
            thing.SetDrawableMarker(DrawableMarkersProvider.Select(id));
            picks++;
            Lead();
        }
    }

    void Learn()
    {
        strokes++;
        Run(async () =>
        {
            await Delay.Seconds(Running);
            Lead();
        });
    }

    /// <summary>Lets the hand show what is best next: a place without paint, a marker that wasn't tried, or the button.</summary>
    void Lead()
    {
        if (painted == null) return;
        var bare = painted.WayOverBare();
        var isDone = bare?.Length == 0 || (bare == null && strokes >= StrokesToEnd);
        if (picks < 2 && strokes < StrokesToEnd && (isDone || strokes >= StrokesToLearn) && InstrumentPanel.Main.PickForHint() is { } other)
            Hints.StartTapHint(other.Node);
        else if (isDone) Hints.StartTapHint(CompleteStepButton.Node);
        else Hints.StartPathHint(bare ?? Path, ShowSeconds);
    }
}
