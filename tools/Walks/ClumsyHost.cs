using Walks.Carrying;

namespace Walks;

/// <summary>How a child touches things.</summary>
public enum Habit
{
    /// <summary>As one should: each tap is one tap, and what has arrived is let go.</summary>
    None,

    /// <summary>The finger never leaves what moves: it stays on the puck, runs after the ball, and goes on holding what it has brought.</summary>
    Clings,

    /// <summary>Each tap slips by 30 pixels before the finger lifts.</summary>
    Slips,

    /// <summary>Everything is tapped five times, also what is to be pulled or rubbed.</summary>
    Repeats,

    /// <summary>Each choice is pulled out of its panel to where it belongs, and not tapped.</summary>
    Pulls,

    /// <summary>
    /// Only what is seen is rubbed, painted and wiped, a finger's width from hair, eyes and edges, until nothing is left to see.
    /// </summary>
    Careful,

    /// <summary>Each line, circle and row is followed from its other end.</summary>
    OtherWay,

    /// <summary>What isn't needed any more is never switched off, closed or put back.</summary>
    LeavesOn,

    /// <summary>
    /// The finger that has carried or rubbed something stays down. It fetches whatever is to be brought next, and rubs to and fro, until
    /// for a while nothing comes of it.
    /// </summary>
    RubsOn,

    /// <summary>The finger never lies still while it is down.</summary>
    Trembles,

    /// <summary>Each tap lasts 0.45 s, and moves by 16 pixels before the finger lifts.</summary>
    Strays,
}

/// <summary>Leads the game with the finger of a child that has a <see cref="Habit"/>, whatever it touches.</summary>
sealed class ClumsyHost(int width, int height, int seed, DateTime? day, Habit habit) : HeadlessHost(width, height, seed, day)
{
    /// <summary>A touch is a tap if it is shorter than this many seconds.</summary>
    const float LongestTap = 0.3f;

    const float Clinging = 1.5f, Touch = 0.08f, Pause = 0.2f, Slip = 30, Pull = 0.5f, Stray = 16, SlowTap = 0.45f;
    const int Taps = 5;

    /// <summary>
    /// The seconds after which a child gives up rubbing, and lets go of what it has carried; and the speed of its finger in heights of the
    /// screen a second.
    /// </summary>
    const float InVain = 5, Arrival = 1.5f, FingerSpeed = 1.5f;

    readonly Random directions = new(seed);
    double pressed;

    /// <summary>Where the finger would be if it didn't tremble.</summary>
    Vector2 aim;

    /// <summary>Where a choice belongs: at the place that waits for it, or else in the middle of the stage.</summary>
    Vector2 PlaceForChoice =>
        Scene.Root.AllBelow<DragZoneObject>(inactiveToo: false).FirstOrDefault(place => place.DragZone.Node.IsLive) is { } place
            ? PlaceOf(place.Node) : new(0.45f * Screen.Width, 0.5f * Screen.Height);

    protected override void PressPointer(Vector2 at)
    {
        (pressed, aim) = (Time.RealNow, at);
        base.PressPointer(at);
    }

    protected override void MovePointer(Vector2 to)
    {
        aim = to;
        base.MovePointer(to);
    }

    protected override void Advance(float seconds)
    {
        if (habit == Habit.Trembles && Pointer.IsDown) base.MovePointer(aim + ShakyHand.Tremor(directions));
        base.Advance(seconds);
    }

    /// <summary>Whether the game asks for one thing after another, and the finger holds nothing that only arrives when it is let go.</summary>
    bool CanGoOn => (Scene.Root.AllBelow<DragNDrop2D>().Any(one => one.IsNext) || Scene.Root.GetBelow<FillProcess>() != null)
        && !Scene.Root.AllBelow<DragNDrop2D>(inactiveToo: false).Any(one => one is { IsDragged: true, IsNext: false });

    /// <summary>Goes on with the finger that is down, and returns where it lifts in the end.</summary>
    Vector2 RubOn()
    {
        var (work, inVain, isCarrying) = (default((float, int)), 0f, false);
        for (var time = 0f; inVain < (isCarrying ? Arrival : InVain) && !Child.HasWon; time += FrameSeconds)
        {
            DragNDrop2D[] things = [.. Scene.Root.AllBelow<DragNDrop2D>(inactiveToo: false)
                .Where(one => one is { IsNext: true, IsInteractable: true })];
            isCarrying = things.Any(thing => thing.IsDragged);
            var to = isCarrying ? PlaceForChoice : things.Length > 0 ? PlaceOf(things[0].Node)
                : new Vector2(Screen.Width, Screen.Height) * new Vector2(0.5f + 0.2f * Wave(time / 0.6f), 0.5f + 0.3f * Wave(time / 5));
            var (way, longest) = (to - Pointer.Position, FingerSpeed * Screen.Height * FrameSeconds);
            Move(Pointer.Position + way * MathF.Min(1, longest / MathF.Max(1, way.Length())));
            var now = (Scene.Root.AllBelow<FillProcess>(inactiveToo: false).Sum(one => one.Percent.Value), things.Length);
            (work, inVain) = (now, now == work ? inVain + FrameSeconds : 0);
        }
        return Pointer.Position;
    }

    static float Wave(float time) => 2 * MathF.Abs(2 * (time - MathF.Floor(time + 0.5f))) - 1;

    /// <summary>A way of so many pixels in any direction, on a screen that is 720 high.</summary>
    Vector2 Way(float pixels) => Vector2.UnitX.Turned(directions.Next(360)) * (pixels * Screen.Height / 720f);

    /// <summary>Leads the finger that is down along a way, and returns where it lifts.</summary>
    Vector2 Go(Vector2 from, Vector2 way, float seconds)
    {
        for (var time = FrameSeconds; time < seconds; time += FrameSeconds) Move(from + way * (time / seconds));
        return from + way;
    }

    protected override void ReleasePointer(Vector2 at)
    {
        var isTap = Time.RealNow - pressed < LongestTap;
        if (habit == Habit.Clings && !isTap && !Pointer.IsOnInterface) Run(Clinging);
        else if (habit == Habit.RubsOn && !isTap && !Pointer.IsOnInterface && CanGoOn) at = RubOn();
        else if (habit == Habit.Slips && isTap)
        {
            at += Way(Slip);
            Move(Vector2.Lerp(Pointer.Position, at, 0.5f)).Move(at);
        }
        else if (habit == Habit.Strays && isTap) at = Go(at, Way(Stray), SlowTap - (float)(Time.RealNow - pressed));
        else if (habit == Habit.Pulls && isTap && Interface.Touched(at)?.GetInParents<FrameMask>() != null)
            at = Go(at, PlaceForChoice - at, Pull);
        var thing = Interface.Touched(at);
        base.ReleasePointer(at);
        for (var taps = habit == Habit.Repeats && isTap ? Taps : 1; taps > 1; taps--)
        {
            Run(Pause);
            if (Interface.Touched(at) != thing) return; // it has gone away, or something else has come
            base.PressPointer(at);
            Run(Touch);
            base.ReleasePointer(at);
        }
    }
}
