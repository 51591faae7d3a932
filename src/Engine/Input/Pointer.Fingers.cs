namespace Engine.Input;

/// <summary>
/// What several fingers mean. One of them leads and is the pointer. Another one plays along, as in a pinch, or takes over from one that only
/// lies on the glass: a thumb at the edge, or a palm. What only lies there counts for nothing until it moves or taps.
/// </summary>
public static partial class Pointer
{
    /// <summary>
    /// The seconds after which a finger that lies still rests, and before which one that leaves has tapped. Two that pinch come sooner after
    /// each other.
    /// </summary>
    const float Resting = 0.5f;

    /// <summary>The seconds after which a finger rests although no other one comes. Small children take their time over a tap.</summary>
    const float Asleep = 3;

    static readonly List<Touch> touches = [];

    /// <summary>The fingers that only lie on the glass, and how they came down.</summary>
    static readonly Dictionary<long, Input> lying = [];

    /// <summary>The way from the first finger of a pinch to the second, in the last frame.</summary>
    static Vector2? span;

    /// <summary>If false, only the first finger counts, and others that come while it is down are ignored.</summary>
    public static bool IsMultiTouch { get; set; } = true;

    /// <summary>All fingers that are down, in the order in which they came. Empty with a mouse.</summary>
    public static IReadOnlyList<Touch> Touches => touches;

    /// <summary>Whether a second finger plays along. One that only lies on the glass doesn't.</summary>
    public static bool HasSecond => touches.Count - lying.Count > 1;

    /// <summary>True while the press holds something that a second finger resizes or turns: it never takes that over.</summary>
    public static bool IsPinchable { get; set; }

    /// <summary>By what factor two fingers moved apart in this frame; a mouse does it with its wheel.</summary>
    public static float Pinch { get; private set; } = 1;

    /// <summary>Degrees by which two fingers turned in this frame, counter-clockwise; a mouse does it with Shift and its wheel.</summary>
    public static float Twist { get; private set; }

    /// <summary>
    /// True in the frame in which the press ends because its finger only lies on the glass, or makes a gesture of the system's. It has tapped
    /// nothing.
    /// </summary>
    public static bool HasGivenWay { get; private set; }

    /// <summary>Ends a touch that the system has taken for a gesture of its own.</summary>
    internal static void Cancel(long finger) => Add(Change.Cancel, finger, default);

    static bool HasMoved => rest.Time > came;

    static bool IsStill(float seconds) => first is not (null or Mouse) && Time.RealNow - rest.Time > seconds;

    /// <summary>Whether the leading finger has only lain on the glass for so long, and holds nothing.</summary>
    static bool IsIdle(float seconds) => IsStill(seconds) && !HasMoved && !IsHolding;

    /// <summary>
    /// Whether another finger takes over. To one that moves or taps, a resting one leaves whatever lies below it, but not what it has moved.
    /// To a pressed mouse button it leaves that, too, after a while: the system may never report that the finger has gone.
    /// </summary>
    static bool GivesWayTo(Input next) => next.Finger != first && (IsIdle(Resting)
        ? next.Change == Change.Press || Plays(next)
        : next is { Finger: Mouse, Change: Change.Press } ? IsStill(Asleep)
        : IsStill(Resting) && !(IsHolding && (HasMoved || IsPinchable)) && Plays(next) && IsNewer(next.Finger));

    /// <summary>Ends the press of the leading finger, which may lie there for long. Whichever plays next takes over.</summary>
    static void GiveWay()
    {
        lying[first!.Value] = new(Change.Press, first.Value, Position, came);
        EndWithoutTap(double.NegativeInfinity);
    }

    /// <param name="time">Fingers that came before it stay out of the play.</param>
    static void EndWithoutTap(double time) => (IsDown, WentUp, HasGivenWay, first, came) = (false, true, true, null, time);

    /// <summary>The press with which a finger came down that plays now, after another one has given way; otherwise null.</summary>
    static Input? Wake(Input next) =>
        Plays(next) && IsNewer(next.Finger) && lying.Remove(next.Finger, out var press) ? press with { Time = next.Time } : null;

    /// <summary>Whether a finger that lay on the glass has moved or tapped with this.</summary>
    static bool Plays(Input next) => lying.TryGetValue(next.Finger, out var press) && next.Change switch
    {
        Change.Release => next.Time - press.Time < Resting,
        Change.Cancel => false,
        _ => Vector2.Distance(next.Position, press.Position) > Slack * Screen.Height / 1080,
    };

    /// <summary>
    /// Whether a finger came with the leading one or after it. When that one has left, those that have accompanied it stay out of the play.
    /// </summary>
    static bool IsNewer(long finger) => lying[finger].Time >= came;

    /// <summary>Follows all fingers, and returns false for one that doesn't count until it has left.</summary>
    static bool Track(Input input)
    {
        var (change, finger, position, time) = input;
        var known = touches.FindIndex(touch => touch.Finger == finger);
        if (known < 0 && (change != Change.Press || (!IsMultiTouch && touches.Count > 0))) return false;
        if (change is Change.Release or Change.Cancel)
        {
            touches.RemoveAt(known);
            lying.Remove(finger);
            span = null;
            if (change == Change.Cancel && finger == first) EndWithoutTap(Math.BitIncrement(time));
            return change == Change.Release;
        }
        if (known < 0) touches.Add(new(finger, position));
        else touches[known] = new(finger, position);
        if (change == Change.Press && first != null) lying[finger] = input;
        else if (IsDown && Plays(input) && IsNewer(finger) && lying.Remove(finger, out var press)) span = press.Position - Position;
        return true;
    }

    static void ReadGesture()
    {
        (Pinch, Twist) = Keys.IsDown(Key.Shift) ? (1f, Wheel * DegreesPerTurn) : (MathF.Pow(PinchPerTurn, Wheel), 0f);
        if (!HasSecond) return;
        var pair = touches.FindAll(touch => !lying.ContainsKey(touch.Finger));
        var (before, now) = (span, pair[1].Position - pair[0].Position);
        span = now;
        if (before is not { } from || from == default || now == default) return;
        Pinch = now.Length() / from.Length();
        Twist = float.RadiansToDegrees(MathF.Atan2(from.X * now.Y - from.Y * now.X, Vector2.Dot(from, now)));
    }
}
