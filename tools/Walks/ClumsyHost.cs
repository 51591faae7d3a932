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
}

/// <summary>Leads the game with the finger of a child that has a <see cref="Habit"/>, whatever it touches.</summary>
sealed class ClumsyHost(int width, int height, int seed, DateTime? day, Habit habit) : HeadlessHost(width, height, seed, day)
{
    /// <summary>A touch is a tap if it is shorter than this many seconds.</summary>
    const float LongestTap = 0.3f;

    const float Clinging = 1.5f, Touch = 0.08f, Pause = 0.2f, Slip = 30;
    const int Taps = 5;

    readonly Random directions = new(seed);
    double pressed;

    protected override void PressPointer(Vector2 at)
    {
        pressed = Time.RealNow;
        base.PressPointer(at);
    }

    protected override void ReleasePointer(Vector2 at)
    {
        var isTap = Time.RealNow - pressed < LongestTap;
        if (habit == Habit.Clings && !isTap && !Pointer.IsOnInterface) Run(Clinging);
        else if (habit == Habit.Slips && isTap)
        {
            at += Vector2.UnitX.Turned(directions.Next(360)) * (Slip * Screen.Height / 720f);
            Move(Vector2.Lerp(Pointer.Position, at, 0.5f)).Move(at);
        }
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
