using System.Diagnostics;
using Engine.Hosts;

namespace Bench;

/// <summary>The times of one scene in milliseconds. Each is the median of many, so that other programs disturb little.</summary>
/// <param name="Mean">The mean time of the same frames as <paramref name="Frame"/>.</param>
/// <param name="Slow">The slowest frame in a hundred: what a player feels as a jerk.</param>
/// <param name="Megabytes">The memory of the whole program during the scene, drawn as in the window.</param>
sealed record Measurement(string Scene, double Frame, double Mean, double Slow, double Bare, double Logic, long Megabytes,
    double Opening)
{
    /// <summary>The frames before the measurement: it takes a few seconds until the code runs at full speed.</summary>
    const int WarmUp = 240;
    const int Rounds = 150;

    /// <summary>The frames in which workers make the scene's pictures in their final size.</summary>
    const int FramesUntilSharp = 30;

    /// <summary>
    /// How many frames are compared with the same bare frame. It is recorded anew after that, because the scene moves on.
    /// </summary>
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

        var (frame, bare, logic) = (new List<double>(), new List<double>(), new List<double>());
        Allocator.TidyUp();
        var megabytes = Environment.WorkingSet >> 20;
        BareFrame? plain = null;
        for (var i = 0; i < WarmUp + Rounds; i++)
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
        var middle = Middle(frame); // sorts the list
        return new(scene, middle, frame.Average(), frame[frame.Count * 99 / 100], Middle(bare), Middle(logic), megabytes, opening);
    }

    static double TimeOf(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    static double Middle(List<double> times)
    {
        times.RemoveRange(0, WarmUp);
        times.Sort();
        return times[times.Count / 2];
    }

    public override string ToString() =>
        FormattableString.Invariant($"{Scene} frame {Frame:0.00} ms (mean {Mean:0.00}, slowest in a hundred {Slow:0.00}), bare {Bare:0.00} ms, logic {Logic:0.00} ms, ratio {Frame / Bare:0.00}, {Megabytes} MB, opens in {Opening:0} ms");
}
