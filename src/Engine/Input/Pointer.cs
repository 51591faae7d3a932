namespace Engine.Input;

/// <summary>One finger on a touch screen.</summary>
public readonly record struct Touch(long Finger, Vector2 Position);

/// <summary>
/// The mouse, or the first finger. Positions are in pixels of the screen, counted from its lower left corner, y upwards.
/// A press and its release never fall into one frame, however fast they were.
/// </summary>
public static class Pointer
{
    enum Change { Press, Move, Release }

    const long Mouse = -1;
    const float PinchPerTurn = 1.1f, DegreesPerTurn = 10;

    static Queue<(Change Change, long Finger, Vector2 Position)> Incoming => field ??= new();
    static readonly List<Touch> touches = [];
    static long? first;

    public static Vector2 Position { get; private set; }

    /// <summary>How far the pointer has moved since the last frame.</summary>
    public static Vector2 Moved { get; private set; }

    public static bool IsDown { get; private set; }
    public static bool WentDown { get; private set; }
    public static bool WentUp { get; private set; }

    /// <summary>Turns of the wheel in this frame; forwards is positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>If false, only the first finger counts, and others that come while it is down are ignored.</summary>
    public static bool IsMultiTouch { get; set; } = true;

    /// <summary>All fingers that are down, in the order in which they came. Empty with a mouse.</summary>
    public static IReadOnlyList<Touch> Touches => touches;

    /// <summary>By what factor two fingers moved apart in this frame; a mouse does it with its wheel.</summary>
    public static float Pinch { get; private set; } = 1;

    /// <summary>Degrees by which two fingers turned in this frame, counter-clockwise; a mouse does it with Shift and its wheel.</summary>
    public static float Twist { get; private set; }

    /// <summary>True while the press belongs to the interface, so that the world must not react to it.</summary>
    public static bool IsOnInterface { get; set; }

    internal static void Press(Vector2 position, long finger = Mouse) => Incoming.Enqueue((Change.Press, finger, position));
    internal static void Move(Vector2 position, long finger = Mouse) => Incoming.Enqueue((Change.Move, finger, position));
    internal static void Release(Vector2 position, long finger = Mouse) => Incoming.Enqueue((Change.Release, finger, position));
    internal static void Turn(float wheel) => Wheel += wheel;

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
        var (before, pair) = (Position, Pair());
        while (!WentDown && !WentUp && Incoming.TryDequeue(out var next)) Take(next.Change, next.Finger, next.Position);
        Moved = Position - before;
        ReadGesture(pair);
    }

    static (long, long, Vector2 Span)? Pair() =>
        touches.Count < 2 ? null : (touches[0].Finger, touches[1].Finger, touches[1].Position - touches[0].Position);

    static void ReadGesture((long, long, Vector2 Span)? before)
    {
        (Pinch, Twist) = Keys.IsDown(Key.Shift) ? (1f, Wheel * DegreesPerTurn) : (MathF.Pow(PinchPerTurn, Wheel), 0f);
        if (before is not var (first, second, from) || Pair() is not var (one, other, to) || (first, second) != (one, other)
            || from == default || to == default) return;
        Pinch = to.Length() / from.Length();
        Twist = float.RadiansToDegrees(MathF.Atan2(from.X * to.Y - from.Y * to.X, Vector2.Dot(from, to)));
    }

    static void Take(Change change, long finger, Vector2 position)
    {
        if (finger != Mouse)
        {
            var known = touches.FindIndex(touch => touch.Finger == finger);
            if (!IsMultiTouch && known < 0 && (touches.Count > 0 || change != Change.Press)) return;
            if (change == Change.Release) touches.RemoveAll(touch => touch.Finger == finger);
            else if (known < 0) touches.Add(new(finger, position));
            else touches[known] = new(finger, position);
        }
        if (change == Change.Press) first ??= finger;
        if (first is { } leading && leading != finger) return;
        Position = position;
        if (change == Change.Press && !IsDown) IsDown = WentDown = true;
        if (change != Change.Release || !IsDown) return;
        (IsDown, WentUp, first) = (false, true, null);
    }

    internal static void EndFrame()
    {
        if (!IsDown) IsOnInterface = false;
        (WentDown, WentUp, Wheel) = (false, false, 0);
    }
}
