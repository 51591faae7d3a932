namespace Common.Kit.Cameras;

/// <summary>How an area fills the screen.</summary>
public enum FitType
{
    /// <summary>The whole area can be seen.</summary>
    Full = 0,
    Horizontal = 1,
    Vertical = 2,

    /// <summary>The area fills the screen; its longer side is cut off.</summary>
    FirstSmall = 3,
}

/// <summary>
/// The side of the area along which the view lies if the two differ in size. With a plain side, the camera keeps its place along the other
/// axis.
/// </summary>
public enum FollowToSideType
{
    Center, Left, Right, Top, Bottom, TopLeft, TopCenter, TopRight, BottomRight, BottomCenter, BottomLeft, LeftCenter, RightCenter,
}

/// <summary>One framing of the stage: the area to show, and how the camera gets there.</summary>
public record ActionCameraPreset(Box Bounds)
{
    public FitType FitType { get; init; } = FitType.Full;
    public FollowToSideType FollowToSideType { get; init; } = FollowToSideType.Center;
    public float Duration { get; init; } = 1;
    public Ease MoveEase { get; init; } = Ease.InOutSine;

    /// <summary>Frames the area with this middle and size, in units.</summary>
    public static ActionCameraPreset Around(Vector2 center, Vector2 size, float duration = 1) =>
        new(Box.Around(center, size)) { Duration = duration };

    /// <summary>Frames an area that must be seen on every screen, in pixels of a mini-game's stage.</summary>
    public static ActionCameraPreset OnStage(float left, float top, float right, float bottom) =>
        new(new Box(StageArt.At(left, bottom), StageArt.At(right, top)));

    /// <summary>Returns the framing for this camera's shape of screen.</summary>
    public virtual ActionCameraPreset For(ActionCamera camera) => this;
}
