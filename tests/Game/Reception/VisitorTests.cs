using System.Diagnostics;
using Game.Reception.Visitors;

namespace Tests.Game.Reception;

public class VisitorTests(Xunit.Abstractions.ITestOutputHelper output)
{
    const string Floor = "ReceptionFloor_1";

    [Fact]
    public void Thirty_minutes_with_a_tireless_child()
    {
        var host = new HeadlessHost(seed: 3).Start(Floor);
        var child = new TirelessChild(host, Floor);
        List<string> errors = [];
        void Listen(LogKind kind, string text, string source) { if (kind >= LogKind.Error) errors.Add(text); }
        Log.Written += Listen;
        var watch = Stopwatch.StartNew();
        child.Play(5);
        var before = GC.GetTotalMemory(true);
        child.Play(25);
        var after = GC.GetTotalMemory(true);
        Log.Written -= Listen;
        output.WriteLine($"{watch.Elapsed.TotalSeconds:0.0} s, {(after - before) / 1024} kB more, {TirelessChild.Diamonds} diamonds, {child.WishesMet} wishes met, {child.Trips} trips, scene {host.Scene.Name}");
        foreach (var line in errors.Concat(child.Stuck).Take(20)) output.WriteLine(line);
        Assert.Empty(errors);
        Assert.Empty(child.Stuck);
    }
}
