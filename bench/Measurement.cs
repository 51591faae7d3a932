using System.Diagnostics;
using Engine.Hosts;
using Walks;

namespace Bench;

/// <summary>Times of one scene in milliseconds. Each is the middle one of many, so that other programs disturb little.</summary>
/// <param name="Mean">Of the same frames as <paramref name="Frame"/>.</param>
/// <param name="Slow">The slowest frame in a hundred: what a player feels as a jerk.</param>
/// <param name="Megabytes">What the whole program holds while the scene is on, drawn as in the window.</param>
/// <param name="Remark">What else is worth knowing.</param>
sealed record Measurement(string Scene, double Frame, double Mean, double Slow, double Bare, double Logic, long Megabytes,
    string Remark = "")
{
    /// <summary>It takes a few seconds until everything runs at full speed.</summary>
    const int WarmUp = 240;
    const int Rounds = 150, RoundsInGame = 40;

    /// <summary>Workers make the pictures that a scene shows.</summary>
    const int FramesUntilSharp = 30;

    /// <summary>
    /// Drawn before a game's busiest moment: what is new on the screen then counts, and what has long been there doesn't.
    /// </summary>
    const int FramesBefore = 60;

    const int Attempts = 4;

    /// <summary>The bare frame is taken anew this often, because the scene moves on.</summary>
    const int SameMoment = 15;

    public static Measurement Of(string scene, Card card)
    {
        var host = new HeadlessHost(1280, 720);
        PictureShelf.WorksAhead = true;
        var opening = TimeOf(() =>
        {
            host.Start(scene);
            card.Draw(Painter.DrawScreen);
        });
        host.Run(1);
        Crowd.Bring();
        for (var i = 0; i < FramesUntilSharp; i++)
        {
            host.Step();
            card.Draw(Painter.DrawScreen);
        }
        return Take(scene, host, card, WarmUp, Rounds) with { Remark = FormattableString.Invariant($", opens in {opening:0} ms") };
    }

    /// <summary>The busiest moment of a game, which is found by playing it.</summary>
    public static Measurement OfGame(string name, Card card)
    {
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            if (TakeGame(name, card) is { } taken) return taken;
        }
        throw new InvalidOperationException($"{name} never came to its busiest moment again.");
    }

    /// <summary>
    /// Null if the game took another number of frames than before: what workers make, such as a photo, can come earlier or later.
    /// </summary>
    static Measurement? TakeGame(string name, Card card)
    {
        var busiest = new BusiestMoment(name, card);
        if (busiest.Frame == 0) throw new InvalidOperationException(busiest.Report.ToString());
        var game = WalkThrough.Of(name);
        var child = game.Begin();
        Measurement? taken = null;
        var frames = 0;
        child.Host.Stepped += () =>
        {
            var start = busiest.Frame - RoundsInGame / 2;
            if (++frames > start - FramesBefore && frames < start)
            {
                PictureShelf.WorksAhead = true; // as in the window, but not while scenes load: that would take another number of frames
                card.Draw(Painter.DrawScreen);
            }
            if (frames != start) return;
            var remark = FormattableString.Invariant($", at {child.Now:0} s, opens in {busiest.Opening:0} ms");
            taken = Take(name, child.Host, card, 0, RoundsInGame) with { Remark = remark };
        };
        game.Run(child);
        return taken;
    }

    static Measurement Take(string name, HeadlessHost host, Card card, int warmUp, int rounds)
    {
        var (frame, bare, logic) = (new List<double>(), new List<double>(), new List<double>());
        Allocator.TidyUp();
        var megabytes = Environment.WorkingSet >> 20;
        BareFrame? plain = null;
        for (var i = 0; i < warmUp + rounds; i++)
        {
            if (i % SameMoment == 0)
            {
                plain?.Dispose();
                plain = new();
                card.Draw(plain.Draw);
            }
            logic.Add(TimeOf(() => host.Step()));
            frame.Add(TimeOf(() => card.Draw(Painter.DrawScreen)));
            bare.Add(TimeOf(() => card.Draw(plain!.Draw)));
        }
        plain?.Dispose();
        var middle = Middle(frame, warmUp); // leaves them sorted
        return new(name, middle, frame.Average(), frame[frame.Count * 99 / 100], Middle(bare, warmUp), Middle(logic, warmUp), megabytes);
    }

    static double TimeOf(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    static double Middle(List<double> times, int warmUp)
    {
        times.RemoveRange(0, warmUp);
        times.Sort();
        return times[times.Count / 2];
    }

    public override string ToString() =>
        FormattableString.Invariant($"{Scene} frame {Frame:0.00} ms (mean {Mean:0.00}, slowest in a hundred {Slow:0.00}), bare {Bare:0.00} ms, logic {Logic:0.00} ms, ratio {Frame / Bare:0.00}, {Megabytes} MB{Remark}");
}
