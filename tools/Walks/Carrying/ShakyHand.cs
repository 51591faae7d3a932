namespace Walks.Carrying;

/// <summary>
/// The hand of a small child. It acts on what it saw a moment ago, misses a little, rests on the way, and lets go while it still moves.
/// </summary>
sealed class ShakyHand(HeadlessHost host, Random whims)
{
    /// <summary>Seconds from what it sees to what it does.</summary>
    const float Reaction = 0.6f;

    /// <summary>In pixels of a screen that is 720 high.</summary>
    const float Farthest = 60, Slowest = 600, Fastest = 1300;

    const float Rest = 1, Patience = 15, Edge = 0.03f;

    /// <summary>It lets go of nothing while it sees the room rush past: by more than so many pixels within a glance.</summary>
    const float Glance = 0.2f, Calm = 40;

    static float Scale => Screen.Height / 720f;

    /// <summary>In any direction, mostly by less than the most.</summary>
    Vector2 Miss()
    {
        var (sin, cos) = MathF.SinCos(whims.NextSingle() * MathF.Tau);
        return new Vector2(cos, sin) * whims.NextSingle() * Farthest * Scale;
    }

    /// <summary>Touches what was there when it looked, and begins to pull.</summary>
    public void Press(Vector2 seen)
    {
        host.Move(seen - new Vector2(0, 80)).Run(Reaction);
        host.Press(OnScreen(seen + Miss())).Run(0.1f);
        for (var i = 0; i < 6; i++) host.Move(Pointer.Position + new Vector2(0, 5 * Scale));
    }

    /// <summary>Goes to where it sees the goal, and rests once on the way.</summary>
    /// <param name="goal">Where the finger should be now. While that is out of sight, the hand waits at the edge of the screen.</param>
    /// <param name="isWrong">The screen shows that this would go wrong: then it tries to come nearer before it lets go.</param>
    /// <returns>False if it never got there.</returns>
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
                host.Move(Pointer.Position + new Vector2(whims.NextSingle() - 0.5f, whims.NextSingle() - 0.5f) * 2);
                continue;
            }
            var step = speed * host.FrameSeconds;
            if (way.Length() <= step && IsInSight(now) && Vector2.Distance(before, now) < Calm * Scale)
            {
                if (!seesFault) return true;
                if (time - corrected > 2 * Reaction) (miss, corrected) = (Miss() / 2, time);
            }
            host.Move(way.Length() <= step ? Pointer.Position + way : Pointer.Position + way / way.Length() * step);
        }
        return false;
    }

    /// <summary>The last moment in which it holds something.</summary>
    public event Action? LetsGo;

    public void LetGo()
    {
        LetsGo?.Invoke();
        host.Release(Pointer.Position);
    }

    /// <summary>A mouse never leaves the screen.</summary>
    static Vector2 OnScreen(Vector2 place) =>
        Vector2.Clamp(place, new(Edge * Screen.Width, 4), new((1 - Edge) * Screen.Width, Screen.Height - 4));

    static bool IsInSight(Vector2 place) => place.X > Edge * Screen.Width && place.X < (1 - Edge) * Screen.Width;
}
