using System.Diagnostics;
using Engine.Hosts;

namespace Bench;

/// <summary>Times of one scene in milliseconds. Each is the middle one of many, so that other programs disturb little.</summary>
sealed record Measurement(string Scene, double Frame, double Bare, double Logic)
{
    /// <summary>It takes a few seconds until everything runs at full speed.</summary>
    const int WarmUp = 240;
    const int Rounds = 150;

    /// <summary>The bare frame is taken anew this often, because the scene moves on.</summary>
    const int SameMoment = 15;

    public static Measurement Of(string scene, Card card)
    {
        var host = new HeadlessHost(1280, 720).Start(scene).Run(1);
        Crowd.Bring();
        var (frame, bare, logic) = (new List<double>(), new List<double>(), new List<double>());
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
        return new(scene, Middle(frame), Middle(bare), Middle(logic));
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
        FormattableString.Invariant($"{Scene} frame {Frame:0.00} ms, bare {Bare:0.00} ms, logic {Logic:0.00} ms, ratio {Frame / Bare:0.00}");
}
