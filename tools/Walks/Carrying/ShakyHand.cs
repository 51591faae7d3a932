namespace Walks.Carrying;

/// <summary>
/// Moves the pointer like the hand of a small child: it reacts to what it saw a moment ago, misses a little, trembles, rests on the way,
/// and lets go while it still moves.
/// </summary>
sealed class ShakyHand(HeadlessHost host, Random whims)
{
    /// <summary>The seconds between seeing and acting.</summary>
    public const float Reaction = 0.6f;

    /// <summary>The largest miss in pixels, and the lowest and highest speed in pixels a second, on a screen that is 720 high.</summary>
    const float Farthest = 60, Slowest = 600, Fastest = 1300;

    /// <summary>How far the hand trembles in each frame, also while it rests or waits at the edge, in the same pixels.</summary>
    const float Trembling = 2;

    const float Rest = 1, Patience = 15, Edge = 0.03f;

    /// <summary>While the view moves by more than this many pixels within this many seconds, the hand doesn't let go.</summary>
    const float Glance = 0.2f, Calm = 40;

    static float Scale => Screen.Height / 720f;

    /// <summary>A random miss in any direction, mostly much smaller than the largest one.</summary>
    Vector2 Miss() => Stray(whims, Farthest);

    /// <summary>How far a trembling hand is beside its place now.</summary>
    public static Vector2 Tremor(Random whims) => Stray(whims, Trembling);

    static Vector2 Stray(Random whims, float farthest)
    {
        var (sin, cos) = MathF.SinCos(whims.NextSingle() * MathF.Tau);
        return new Vector2(cos, sin) * whims.NextSingle() * farthest * Scale;
    }

    /// <summary>Touches the place at which the thing was when the child looked, and begins to pull.</summary>
    public void Press(Vector2 seen)
    {
        host.Move(seen - new Vector2(0, 80)).Run(Reaction);
        host.Press(OnScreen(seen + Miss())).Run(0.1f);
        for (var i = 0; i < 6; i++) host.Move(Pointer.Position + new Vector2(0, 5 * Scale));
    }

    /// <summary>Moves to the visible place of the goal, and rests once on the way.</summary>
    /// <param name="goal">
    /// The place where the finger should be now. While that is outside of the screen, the hand waits at the edge.
    /// </param>
    /// <param name="isWrong">Whether the screen shows that letting go now would go wrong. The hand then tries to come nearer first.</param>
    /// <returns>False if the hand never got there.</returns>
    public bool Carry(Func<Vector2> goal, Func<bool>? isWrong = null)
    {
        var miss = Miss();
        var speed = (Slowest + whims.NextSingle() * (Fastest - Slowest)) * Scale;
        var (rest, restsAt) = (Rest, whims.NextSingle() * Vector2.Distance(Pointer.Position, OnScreen(goal())));
        var (seen, faults, corrected) = (new Queue<Vector2>(), new Queue<bool>(), -1f);
        for (var time = 0f; time < Patience; time += host.FrameSeconds)
        {
            faults.Enqueue(isWrong?.Invoke() == true);
            var seesFault = faults.Count > Reaction / host.FrameSeconds && faults.Dequeue();
            seen.Enqueue(goal());
            if (seen.Count > (Reaction + Glance) / host.FrameSeconds) seen.Dequeue();
            var (before, now) = (seen.Peek(), seen.ElementAt(Math.Min(seen.Count - 1, (int)(Glance / host.FrameSeconds))));
            var way = OnScreen(now + miss) - Pointer.Position;
            if (rest > 0 && way.Length() <= restsAt)
            {
                rest -= host.FrameSeconds;
                host.Move(Pointer.Position + Tremor(whims));
                continue;
            }
            var step = speed * host.FrameSeconds;
            if (way.Length() <= step && IsInSight(now) && Vector2.Distance(before, now) < Calm * Scale)
            {
                if (!seesFault) return true;
                if (time - corrected > 2 * Reaction) (miss, corrected) = (Miss() / 2, time);
            }
            host.Move(Pointer.Position + way * MathF.Min(1, step / MathF.Max(1, way.Length())) + Tremor(whims));
        }
        return false;
    }

    /// <summary>Raised just before the hand lets go.</summary>
    public event Action? LetsGo;

    public void LetGo()
    {
        LetsGo?.Invoke();
        host.Release(Pointer.Position);
    }

    /// <summary>The nearest place on the screen, which a mouse can't leave.</summary>
    static Vector2 OnScreen(Vector2 place) =>
        Vector2.Clamp(place, new(Edge * Screen.Width, 4), new((1 - Edge) * Screen.Width, Screen.Height - 4));

    static bool IsInSight(Vector2 place) => place.X > Edge * Screen.Width && place.X < (1 - Edge) * Screen.Width;
}
