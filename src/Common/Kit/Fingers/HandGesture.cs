namespace Common.Kit.Fingers;

public enum Directions { Up, Down, Left, Right }

public enum RotationType { ClockWise, CounterClockWise }

public enum ZoomType { In, Out }

public enum PathType
{
    /// <summary>A smooth curve through all points.</summary>
    CatmullRom,
    Linear,

    /// <summary>Between two places lie the two control points of the curve that joins them.</summary>
    CubicBezier,
}

/// <summary>One thing that the helping hand can show. Chain several of them in a <see cref="FingerTutorial"/>.</summary>
public sealed record HandGesture
{
    const float Arrival = 0.3f, Leaving = 0.25f;
    const float Stroke = 150, Nudge = 40;
    const int StepsPerPart = 10;

    /// <summary>The seconds of a touch that is held until the gesture is stopped.</summary>
    const float Endless = 1000;

    readonly float still, travel;
    readonly Func<HandGesture, float, HandPose> pose;
    readonly FingerPlace[] way;

    /// <summary>Makes a gesture with a movement of its own.</summary>
    /// <param name="pose">Returns the hand's pose for the seconds since the gesture began.</param>
    public HandGesture(float seconds, Func<float, HandPose> pose, params FingerPlace[] way)
        : this(seconds, 0, (_, time) => pose(time), way) { }

    HandGesture(float still, float travel, Func<HandGesture, float, HandPose> pose, FingerPlace[] way) =>
        (this.still, this.travel, this.pose, this.way) = (still, travel, pose, way);

    /// <summary>The length of one showing, in seconds.</summary>
    public float Seconds => still + TravelSeconds;

    /// <summary>How often the gesture is shown before the next one; -1 repeats it without end.</summary>
    public int Loops { get; init; } = 1;

    /// <summary>With <see cref="LoopMode.BackAndForth"/>, every second showing runs in reverse.</summary>
    public LoopMode LoopMode { get; init; }

    public float Delay { get; init; }

    /// <summary>The ease of the movement along the way.</summary>
    public Ease Ease { get; init; } = Ease.InOutSine;

    /// <summary>The speed along the way, in units a second. If it is set, the duration follows from the length of the way.</summary>
    public float Speed { get; init; }

    /// <summary>The kind of line on which the hand moves from point to point.</summary>
    public PathType Path
    {
        get;
        init => field = value != PathType.CubicBezier || way.Length % 3 == 1 ? value
            : throw new ArgumentException("Between two places of a Bézier way lie two control points.");
    }

    /// <summary>The turn of the whole gesture, in degrees counter-clockwise: to point or to stroke aslant.</summary>
    public float Angle { get; init; }

    public Action? OnStart { get; init; }
    public Action? OnComplete { get; init; }

    /// <summary>Called after each showing, also after the last one.</summary>
    public Action? OnCycle { get; init; }

    /// <summary>Called when the hand reaches a point of its way, with the point's number.</summary>
    public Action<int>? OnWaypoint { get; init; }

    /// <summary>The place where the finger goes down.</summary>
    internal FingerPlace Start => way[0];

    /// <summary>Whether one of the things at which the gesture points is gone or hidden.</summary>
    internal bool IsLost => Array.Exists(way, place => place.Thing is { IsLive: false });

    float TravelSeconds => travel > 0 && Speed > 0 ? Length / Speed : travel;

    /// <summary>The number of curves or lines that make up the way.</summary>
    int Parts => Path == PathType.CubicBezier ? way.Length / 3 : way.Length - 1;

    float Length
    {
        get
        {
            if (Camera.Main is not { } camera) return 0;
            var (length, steps) = (0f, Parts * StepsPerPart);
            for (var i = 1; i <= steps; i++)
                length += Vector2.Distance(camera.ToWorld(PlaceAt((i - 1f) / steps)), camera.ToWorld(PlaceAt((float)i / steps)));
            return length;
        }
    }

    internal HandPose PoseAt(float time) => pose(this, time).Turned(Angle);

    /// <summary>Returns the number of the last point that the hand has passed.</summary>
    internal int WaypointAt(float share) => (int)(share * Parts + 0.001f);

    internal Vector2 PlaceAt(float share)
    {
        if (way.Length == 1) return way[0].OnScreen;
        var number = Math.Min((int)(share * Parts), Parts - 1);
        var rest = share * Parts - number;
        Vector2 Point(int i) => way[Math.Clamp(i, 0, way.Length - 1)].OnScreen;
        return Path switch
        {
            PathType.Linear => Vector2.Lerp(Point(number), Point(number + 1), rest),
            PathType.CubicBezier => CurveBend.CubicBezier(Point(3 * number), Point(3 * number + 1), Point(3 * number + 2),
                Point(3 * number + 3), rest),
            _ => CurveBend.CatmullRom(Point(number - 1), Point(number), Point(number + 1), Point(number + 2), rest),
        };
    }

    static float Smooth(float share) => Easing.Of(Ease.InOutSine)(Math.Clamp(share, 0, 1));

    /// <param name="swells">Whether the hand grows before it taps, to draw attention to something small.</param>
    public static HandGesture Tap(FingerPlace at, bool swells = false)
    {
        var tap = TapNHold(at, 0.2f);
        return swells ? Swelling(tap, at) : tap;
    }

    static HandGesture Swelling(HandGesture tap, FingerPlace at) =>
        new(tap.Seconds, time => tap.PoseAt(time) with { Size = 1.25f - 0.25f * Smooth(time / Arrival) }, at);

    /// <param name="duration">The seconds for which the finger stays down; -1 holds it until the gesture is stopped.</param>
    public static HandGesture TapNHold(FingerPlace at, float duration = -1)
    {
        var end = Arrival + (duration < 0 ? Endless : duration);
        return new(end + 0.6f, time =>
        {
            var away = time < end ? 1 - Smooth(time / Arrival) : Smooth((time - end) / Arrival);
            return new(0, new Vector2(36, -36) * away, time >= Arrival && time < end);
        }, at);
    }

    /// <param name="swells">Whether the hand grows before it taps, to draw attention to something small.</param>
    public static HandGesture DoubleTap(FingerPlace at, bool swells = false)
    {
        var tap = new HandGesture(1.4f, time =>
            new(0, new Vector2(24, -24) * (1 - Smooth(time / Arrival)), time is (>= 0.3f and < 0.45f) or (>= 0.6f and < 0.75f)), at);
        return swells ? Swelling(tap, at) : tap;
    }

    /// <summary>Presses, carries something along the way, and lets go.</summary>
    /// <param name="duration">The seconds of the way, without press and release.</param>
    public static HandGesture DragNDrop(float duration, params FingerPlace[] way) => Travel(duration, pressSeconds: 0.2f, way);

    /// <summary>Strokes along the way with the finger held down, as to wipe or to cut: from point to point in straight lines.</summary>
    public static HandGesture Drag(float duration, params FingerPlace[] way) =>
        Travel(duration, pressSeconds: 0, way) with { Path = PathType.Linear };

    public static HandGesture Swipe(FingerPlace from, FingerPlace to) => Travel(0.5f, pressSeconds: 0, from, to);

    static HandGesture Travel(float duration, float pressSeconds, params FingerPlace[] way) =>
        new(Arrival + 2 * pressSeconds + Leaving + 0.4f, duration, (gesture, time) =>
    {
        float start = Arrival + pressSeconds, end = start + gesture.TravelSeconds, gone = end + pressSeconds + Leaving;
        return new(
            Easing.Of(gesture.Ease)(Math.Clamp((time - start) / (end - start), 0, 1)),
            new Vector2(30, -30) * (1 - Smooth(time / Arrival)),
            time >= Arrival && time < end,
            Alpha: Math.Clamp(Math.Min(time / Arrival, (gone - time) / Leaving), 0, 1));
    }, way);

    /// <summary>Strokes shortly past a place.</summary>
    public static HandGesture Swipe(FingerPlace at, Directions direction)
    {
        var stroke = VectorOf(direction) * Stroke;
        return new(1.2f, time => new(0, stroke * (Smooth((time - 0.2f) / 0.5f) - 0.5f), time is >= 0.2f and < 0.7f,
            Alpha: Math.Clamp(Math.Min(time / 0.2f, (0.95f - time) / 0.25f), 0, 1)), at);
    }

    /// <summary>Points at a place and nudges towards it.</summary>
    public static HandGesture Point(FingerPlace at, Directions direction = Directions.Right)
    {
        var (way, turn) = (VectorOf(direction),
            direction switch { Directions.Up => 0, Directions.Down => 180, Directions.Left => 90, _ => -90 });
        return new(0.8f, time => new(0, -way * Nudge * (0.5f + 0.5f * MathF.Cos(time / 0.8f * MathF.Tau)), Turn: turn), at);
    }

    public static HandGesture Circle(FingerPlace at, RotationType direction = RotationType.ClockWise, float radius = 90) =>
        new(1.4f, time => new(0,
            (Vector2.UnitX * radius).Turned(time / 1.4f * (direction == RotationType.ClockWise ? -360 : 360)), IsPressed: true), at);

    public static HandGesture Twist(FingerPlace at, RotationType direction)
    {
        var angle = direction == RotationType.ClockWise ? -50 : 50;
        return new(1.2f, time => new(0, default, time is >= 0.2f and < 0.9f,
            angle * (Smooth((time - 0.2f) / 0.7f) - 0.5f) * (time < 0.9f ? 1 : Smooth((1.2f - time) / 0.3f))), at);
    }

    /// <summary>Shows two hands that move apart, or towards each other.</summary>
    public static HandGesture Zoom(FingerPlace at, ZoomType type) => new(1.4f, time =>
    {
        var spread = Smooth((time - 0.3f) / 0.7f);
        if (type == ZoomType.Out) spread = 1 - spread;
        return new(0, new Vector2(1, -0.4f) * (24 + 90 * spread), time is >= 0.3f and < 1,
            Alpha: Math.Clamp(Math.Min(time / 0.2f, (1.3f - time) / 0.25f), 0, 1), IsPair: true);
    }, at);

    public static HandGesture Shake(FingerPlace at) => ToAndFro(at, 0.4f, 30, 12);

    public static HandGesture Wipe(FingerPlace at) => ToAndFro(at, 0.9f, Stroke / 2, 0);

    /// <summary>Scrubs in small circles that wander to and fro.</summary>
    public static HandGesture Clean(FingerPlace at) => new(2.4f, time =>
    {
        var (sin, cos) = MathF.SinCos(-time / 0.4f * MathF.Tau);
        return new(0, new(MathF.Sin(time / 2.4f * MathF.Tau) * Stroke / 2 + cos * 28, sin * 28), IsPressed: true);
    }, at);

    static HandGesture ToAndFro(FingerPlace at, float seconds, float reach, float turn) =>
        new(seconds, time => new(0, new(MathF.Sin(time / seconds * MathF.Tau) * reach, 0), IsPressed: true,
            MathF.Sin(time / seconds * MathF.Tau) * turn), at);

    static Vector2 VectorOf(Directions direction) => direction switch
    {
        Directions.Up => Vector2.UnitY,
        Directions.Down => -Vector2.UnitY,
        Directions.Left => -Vector2.UnitX,
        _ => Vector2.UnitX,
    };
}
