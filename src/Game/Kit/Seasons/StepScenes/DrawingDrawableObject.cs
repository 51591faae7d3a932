using Game.Kit.Cameras;
using Game.Kit.Painting.Markers;
using Game.Kit.Panels;

namespace Game.Kit.Seasons.StepScenes;

/// <summary>The child paints the thing that it has chosen, with all markers of the panel, and the camera comes near.</summary>
public sealed class DrawingDrawableObject : SceneState
{
    /// <summary>After so many strokes the child knows how it goes, and the hand shows the button.</summary>
    const int StrokesToLearn = 4;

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
        Drawable.OnStopDrawing += Learn;
    }

    protected override void OnDisable() => Drawable.OnStopDrawing -= Learn;

    protected override async Task Play()
    {
        var painted = DrawableObjects.FirstOrDefault(thing => thing.Node.IsLive)
            ?? throw new InvalidOperationException("There is nothing on stage that can be painted.");
        painted.ActivateDrawing();
        Camera.MoveByPreset(Near);
        Hints.StartPathHint(Path, ShowSeconds);
        await Use(InstrumentPanel, id => painted.SetDrawableMarker(DrawableMarkersProvider.Select(id)), CompleteStepButton, AtLeast);
        painted.DisableDrawing();
        if (Back != null) await Camera.MoveByPresetAsync(Back);
    }

    void Learn()
    {
        if (++strokes == StrokesToLearn) Hints.StartTapHint(CompleteStepButton.Node);
    }
}
