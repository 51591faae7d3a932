using System.Diagnostics;
using Walks;

namespace Bench;

/// <summary>
/// Plays a game and looks which of its frames takes longest, and how long the player waits for the game to open. Played again with the same
/// seed, it comes to the same frame.
/// </summary>
sealed class BusiestMoment
{
    /// <summary>Frames from one look to the next.</summary>
    const int Apart = 30;

    readonly List<(int Frame, double Time)> costs = [];
    readonly WalkThrough game;
    readonly Card card;
    long before;
    int frames;
    bool isOpen;

    public BusiestMoment(string name, Card card)
    {
        (game, this.card) = (WalkThrough.Of(name), card);
        var child = game.Begin();
        child.Host.Stepped += Look;
        before = Stopwatch.GetTimestamp();
        Report = game.Run(child);
        Frame = costs.Count == 0 ? 0 : costs[Enumerable.Range(0, costs.Count).MaxBy(Smooth)].Frame;
    }

    public Report Report { get; }
    public int Frame { get; }

    /// <summary>Milliseconds behind the cover, without those that only pass by.</summary>
    public double Opening { get; private set; }

    void Look()
    {
        frames++;
        var scene = World.Scene?.Name;
        var isGame = scene == game.Scene.ToString() || (isOpen && scene != game.Floor.ToString());
        var time = Stopwatch.GetElapsedTime(before).TotalMilliseconds;
        if (!isOpen && (isGame || Child.IsScreenCovered)) Opening += time + (isGame ? Draw() : 0);
        isOpen |= isGame;
        if (isGame && !Child.IsScreenCovered && frames % Apart == 0) costs.Add((frames, time + Draw()));
        before = Stopwatch.GetTimestamp();
    }

    double Draw()
    {
        var start = Stopwatch.GetTimestamp();
        card.Draw(Painter.DrawScreen);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>The middle one of three neighbours, so that another program's work doesn't count.</summary>
    double Smooth(int i)
    {
        var times = costs.Skip(i - 1).Take(3).Select(cost => cost.Time).Order().ToArray();
        return times[times.Length / 2];
    }
}
