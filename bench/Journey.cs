using Engine.Hosts;
using Walks;

namespace Bench;

/// <summary>One player goes from game to game without closing the program: does its memory stay level?</summary>
static class Journey
{
    const int FramesBetweenPictures = 6;

    public static void Play(string[] games, Card card)
    {
        Allocator.GiveBackLargeBlocks();
        var child = WalkThrough.Of(games[0]).Begin();
        PictureShelf.WorksAhead = true;
        World.SceneChanged += _ =>
        {
            card.ForgetUnused();
            Allocator.TidyUp();
        };
        long peak = 0;
        var frame = 0;
        child.Host.Stepped += () =>
        {
            if (++frame % FramesBetweenPictures != 0) return;
            card.Draw(Painter.DrawScreen);
            peak = Math.Max(peak, Environment.WorkingSet);
        };
        foreach (var game in games)
        {
            peak = 0;
            var report = WalkThrough.Of(game).Run(child);
            child.Wait(5);
            Allocator.TidyUp();
            Console.WriteLine($"{game}: {peak >> 20} MB at most, {Environment.WorkingSet >> 20} MB back on the floor{(report.Fault == null ? "" : $"; {report.Fault}")}");
        }
    }
}
