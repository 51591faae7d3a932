namespace Engine.Input;

/// <summary>One finger on a touch screen.</summary>
public readonly record struct Touch(long Finger, Vector2 Position);

/// <summary>
/// The mouse, or the first finger. Positions are in pixels of the screen, counted from its lower left corner, y upwards.
/// A press and its release never fall into one frame, however fast they were.
/// </summary>
public static partial class Pointer
{
    enum Change { Press, Move, Release, Cancel }

    readonly record struct Input(Change Change, long Finger, Vector2 Position, double Time);

    internal const long Mouse = -1;
    const float PinchPerTurn = 1.1f, DegreesPerTurn = 10;

    /// <summary>
    /// How far a finger wanders while it taps, and how far beside its last place it comes down again, in pixels of a screen that is 1080
    /// high.
    /// </summary>
    internal const float Slack = 20, Scatter = 40;

    /// <summary>
    /// The seconds within which a second tap belongs to the first, and those after which a finger that is still down holds something. A
    /// small child's double tap has up to 0.4 s in between. Who means a second tap has first seen what came of the other one, which takes
    /// half a second.
    /// </summary>
    const float DoubleTap = 0.45f, LongestTap = 0.25f;

    /// <summary>
    /// How far a small finger slips while it taps, in the same pixels. Who scrolls or carries something goes farther, or takes longer than
    /// <see cref="SlipSeconds"/>.
    /// </summary>
    internal const float LongestSlip = 54;

    const float SlipSeconds = 0.3f;

    /// <summary>How far a slow tap strays, in the same pixels. There is no telling it from a hold by its time.</summary>
    const float LongestStray = 36;

    static Queue<Input> Incoming => field ??= new();
    static long? first;

    /// <summary>When the leading finger came down, and where it lies since when.</summary>
    static double came;
    static (Vector2 Position, double Time) rest;

    /// <summary>Where the leading finger came down, and whether that was right after a tap there.</summary>
    static (Vector2 Position, bool IsSecond) start;

    /// <summary>Where and when the leading finger has left last. After a quick tap, the place is where it came down.</summary>
    static (Vector2 Position, double Time) left = (default, double.NegativeInfinity);

    public static Vector2 Position { get; private set; }

    /// <summary>How far the pointer has moved since the last frame.</summary>
    public static Vector2 Moved { get; private set; }

    public static bool IsDown { get; private set; }
    public static bool WentDown { get; private set; }
    public static bool WentUp { get; private set; }

    /// <summary>The greatest distance of the finger from where it came down, in pixels of a screen that is 1080 high.</summary>
    internal static float Reach { get; private set; }

    /// <summary>Whether the finger came down right after a tap at the same place.</summary>
    internal static bool IsRepeated => start.IsSecond;

    /// <summary>
    /// True in the frame in which a press ends that has gone so little for its time that it is a tap even if the finger has slipped. Right
    /// after another tap there it belongs to that one, and this is false.
    /// </summary>
    public static bool WasTap { get => field && !HasGivenWay; internal set; }

    /// <summary>Whether that tap was quick. Only then it may end beside the button on which it began.</summary>
    internal static bool WasQuickTap { get; private set; }

    /// <summary>
    /// True in the frame in which a finger that has slipped clicks something, but may have meant something else, such as to scroll the list
    /// around it. That may choose, but never pays.
    /// </summary>
    public static bool HasSlipped { get; internal set; }

    /// <summary>
    /// True in the frame in which a press ends that has gone farther than a finger slips, wherever it ends. Among things to look through it
    /// never pays: it has tried to scroll them, or to pull one out.
    /// </summary>
    public static bool WasStroke => WentUp && Reach >= LongestSlip;

    /// <summary>Turns of the wheel in this frame; forwards is positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>True while the press belongs to the interface, so that the world must not react to it.</summary>
    public static bool IsOnInterface { get; set; }

    /// <summary>
    /// True while the press holds something. Who follows the pointer without pointer events sets it: a finger that holds nothing and lies
    /// still on a touch screen is taken for a resting thumb.
    /// </summary>
    public static bool IsHolding { get; set; }

    internal static void Press(Vector2 position, long finger = Mouse) => Add(Change.Press, finger, position);
    internal static void Move(Vector2 position, long finger = Mouse) => Add(Change.Move, finger, position);
    internal static void Release(Vector2 position, long finger = Mouse) => Add(Change.Release, finger, position);
    internal static void Turn(float wheel) => Wheel += wheel;

    static void Add(Change change, long finger, Vector2 position) => Incoming.Enqueue(new(change, finger, position, Time.RealNow));

    /// <summary>Releases all buttons and fingers, because the system will not report it later.</summary>
    internal static void LetGo()
    {
        foreach (var touch in touches) Release(touch.Position, touch.Finger);
        Release(Position);
    }

    /// <summary>
    /// Takes over the input since the last frame, up to the first press or release. The rest waits for the next frame, so that on a slow
    /// computer a quick hand touches and drops things where it pressed and let go, and not where it has gone since.
    /// </summary>
    internal static void BeginFrame()
    {
        var before = Position;
        if (IsIdle(Asleep)) GiveWay();
        while (!WentDown && !WentUp && Next() is { } next) Take(next);
        Moved = Position - before;
        ReadGesture();
    }

    /// <summary>What to take over next; null if nothing has come, or if nobody can tell yet what it means.</summary>
    static Input? Next()
    {
        while (Incoming.TryPeek(out var next))
        {
            if (IsDown && GivesWayTo(next))
            {
                GiveWay();
                return null;
            }
            if (!IsDown && Wake(next) is { } press) return press;
            var isDoubled = next.Change == Change.Press && !IsDown ? IsDoubled(next) : false;
            if (isDoubled == null) return null;
            Incoming.Dequeue();
            if (next.Change == Change.Press) FollowDrumming(next);
            if (isDoubled == false) return next;
        }
        return null;
    }

    /// <summary>
    /// Whether a press is the second half of a double tap, or means a picture that has gone. Either counts for nothing, unless quick taps
    /// are the play there. Null while it may still become a drag or a hold.
    /// </summary>
    static bool? IsDoubled(Input press)
    {
        var isLate = MeansOldPicture(press);
        if (!(isLate || IsSecond(press)) || Interface.Interface.TakesQuickTaps(press.Position)) return false;
        var (way, seconds) = isLate ? (LongestSlip, Resting) : (Slack, LongestTap);
        foreach (var later in Incoming)
        {
            if (later.Finger != press.Finger) continue;
            if (Vector2.Distance(later.Position, press.Position) > way * Screen.Height / 1080) return false;
            if (later.Change == Change.Release) return true;
        }
        return Time.RealNow - press.Time < seconds ? null : false;
    }

    /// <summary>Whether a press comes right after the last one, at the same place.</summary>
    static bool IsSecond(Input press) => press.Time - left.Time <= DoubleTap
        && Vector2.Distance(press.Position, left.Position) <= Scatter * Screen.Height / 1080;

    static void Take(Input input)
    {
        var (change, finger, position, time) = input;
        if (finger != Mouse && !Track(input)) return;
        if (change == Change.Press) first ??= finger;
        if (finger != (first ?? Mouse)) return;
        Position = position;
        if (change == Change.Press) (came, start, Reach) = (time, (position, IsSecond(input)), 0);
        Reach = MathF.Max(Reach, Vector2.Distance(position, start.Position) * 1080 / Screen.Height);
        if (change == Change.Press || Vector2.Distance(position, rest.Position) > Slack * Screen.Height / 1080) rest = (position, time);
        if (change == Change.Press && !IsDown) IsDown = WentDown = true;
        if (change != Change.Release || !IsDown) return;
        // on a slow computer, a release is noticed up to a frame late
        var isQuick = time - came < SlipSeconds + Time.RealDelta;
        WasTap = Reach < (isQuick ? LongestSlip : LongestStray) && !start.IsSecond;
        WasQuickTap = WasTap && isQuick;
        // a moment later, so that a finger which came down in the same frame accompanied this one
        (IsDown, WentUp, first, came, left) = (false, true, null, Math.BitIncrement(time), (WasQuickTap ? start.Position : position, time));
    }

    internal static void EndFrame()
    {
        if (!IsDown) (IsOnInterface, IsHolding, IsPinchable, freed) = (false, false, false, null);
        (WentDown, WentUp, HasGivenWay, WasTap, WasQuickTap, HasSlipped, Wheel) = (false, false, false, false, false, false, 0);
    }
}
