namespace Common.Kit.Cameras;

/// <summary>
/// Moves the camera from one framing to the next, on every shape of screen. A new move replaces the running one, whose caller learns that
/// it didn't arrive. A framing also holds when the window changes its shape.
/// </summary>
public sealed class ActionCamera : Component
{
    /// <summary>
    /// The widest shape of screen to which framings are fitted. Wider screens show the stage's surroundings at both sides, see <see
    /// cref="Camera.Rim"/>.
    /// </summary>
    const float FlattestScreen = 2.25f;

    Tween? move;
    ActionCameraPreset? framing;
    float startSize;
    Vector2 startPosition;

    /// <param name="shown">The first framing.</param>
    public static ActionCamera AddTo(Node root, Box edges, ActionCameraPreset? shown = null, Box? subject = null)
    {
        var camera = root.Add("Camera").Add(new Camera()).Node.Add(new ActionCamera { Edges = edges, Subject = subject });
        if (shown != null) camera.SetPresetImmediate(shown);
        return camera;
    }

    public Camera Camera => field ??= Node.Require<Camera>();

    /// <summary>The edges of the stage's pictures. The view never goes beyond them.</summary>
    public Box? Edges { get; init; }

    /// <summary>What must stay in view when the camera steps aside, such as all guests of a game.</summary>
    public Box? Subject { get; set; }

    protected override void OnCreate() => Camera.Rim ??= Edges;

    protected override void OnStart() => (startSize, startPosition) = (Camera.Size, Node.WorldPosition);

    public Tween Zoom(float size, float duration) => Begin(Camera.SizeTo(size, duration));

    public Tween ZoomToPoint(float size, float duration, Vector2 target, Ease ease = Ease.Linear)
    {
        var half = new Vector2(size);
        return Glide(() => new(target - half, target + half), duration, ease);
    }

    /// <param name="goal">Returns the box to frame, in every frame anew. Only the box's middle and height count.</param>
    Tween Glide(Func<Box> goal, float duration, Ease ease)
    {
        var (fromSize, from) = (Camera.Size, Node.WorldPosition);
        return Begin(Tween.Value(0, 1, duration, share =>
        {
            var view = goal();
            Camera.Size = float.Lerp(fromSize, view.Height / 2, share);
            Node.WorldPosition = Vector2.Lerp(from, view.Center, share);
        }).With(ease).BoundTo(Node));
    }

    /// <summary>Returns true when the camera has arrived, false when another move took this one's place.</summary>
    public Task<bool> MoveByPresetAsync(ActionCameraPreset preset) => MoveByPreset(preset).AsTask();

    public Tween MoveByPreset(ActionCameraPreset preset)
    {
        var shown = preset.For(this);
        var glide = Glide(() => ViewOf(preset.For(this)), shown.Duration, shown.MoveEase);
        framing = preset;
        return glide;
    }

    public void SetPresetImmediate(ActionCameraPreset preset)
    {
        BreakAllActions();
        framing = preset;
        Refit();
    }

    void Refit()
    {
        if (framing == null || move is { IsOver: false }) return;
        var view = ViewOf(framing.For(this));
        (Camera.Size, Node.WorldPosition) = (view.Height / 2, view.Center);
    }

    /// <summary>
    /// Moves the view so that room is left at the right side, as far as the stage's pictures reach. If the subject wouldn't fit beside it,
    /// the camera steps back, too.
    /// </summary>
    /// <param name="share">The share of the view's width that is needed.</param>
    public void StepAside(float share, float duration)
    {
        if (Edges == null) return;
        var now = Camera.View;
        var width = ViewAt(now.Center.X, MathF.Max(now.Width, Subject?.Width / (1 - share) ?? 0)).Width;
        var x = (Subject ?? now).Center.X + share * width / 2;
        if (Subject is { } subject) x = MathF.Min(x, subject.Min.X + width / 2);
        MoveByPreset(new(ViewAt(x, width)) { Duration = duration }).InRealTime();

        Box ViewAt(float x, float width) => ViewOf(new(Box.Around(new(x, now.Center.Y), new(width, width / Screen.Aspect))));
    }

    public Tween ResetZoomToStart(float duration) => ZoomToPoint(startSize, duration, startPosition);

    public void BreakAllActions()
    {
        move?.Kill();
        framing = null;
    }

    Tween Begin(Tween next)
    {
        BreakAllActions();
        return move = next;
    }

    protected override void OnEnable() => Screen.Resized += Refit;

    protected override void OnDisable()
    {
        Screen.Resized -= Refit;
        BreakAllActions();
    }

    /// <summary>Returns what the camera sees in a framing.</summary>
    public Box ViewOf(ActionCameraPreset preset)
    {
        var size = GetOrthoSizeByBounds(preset.Bounds, preset.FitType);
        if (Edges is { } edges) size = Math.Min(size, Math.Min(edges.Width / Math.Min(Screen.Aspect, FlattestScreen), edges.Height) / 2);
        var half = new Vector2(size * Screen.Aspect, size);
        var center = GetPosByFollowSide(preset.Bounds, preset.FollowToSideType, half);
        if (Edges is { } limits)
        {
            half = Vector2.Min(half, limits.Size / 2);
            center = Vector2.Clamp(center, limits.Min + half, limits.Max - half);
        }
        return Box.Around(center, new Vector2(size * Screen.Aspect, size) * 2);
    }

    /// <summary>Returns the camera size (half the height of the view) at which the area fits.</summary>
    public static float GetOrthoSizeByBounds(Box area, FitType fit)
    {
        float byWidth = area.Width / Screen.Aspect / 2, byHeight = area.Height / 2;
        return fit switch
        {
            FitType.Full => Math.Max(byWidth, byHeight),
            FitType.Horizontal => byWidth,
            FitType.Vertical => byHeight,
            FitType.FirstSmall => Math.Min(byWidth, byHeight),
            _ => throw new ArgumentOutOfRangeException(nameof(fit), fit, null),
        };
    }

    Vector2 GetPosByFollowSide(Box area, FollowToSideType side, Vector2 half)
    {
        float left = area.Min.X + half.X, right = area.Max.X - half.X, bottom = area.Min.Y + half.Y, top = area.Max.Y - half.Y;
        var (center, now) = (area.Center, Node.WorldPosition);
        return side switch
        {
            FollowToSideType.Center => center,
            FollowToSideType.Left => new(left, now.Y),
            FollowToSideType.Right => new(right, now.Y),
            FollowToSideType.Top => new(now.X, top),
            FollowToSideType.Bottom => new(now.X, bottom),
            FollowToSideType.TopLeft => new(left, top),
            FollowToSideType.TopCenter => new(center.X, top),
            FollowToSideType.TopRight => new(right, top),
            FollowToSideType.BottomRight => new(right, bottom),
            FollowToSideType.BottomCenter => new(center.X, bottom),
            FollowToSideType.BottomLeft => new(left, bottom),
            FollowToSideType.LeftCenter => new(left, center.Y),
            FollowToSideType.RightCenter => new(right, center.Y),
            _ => throw new ArgumentOutOfRangeException(nameof(side), side, null),
        };
    }
}
