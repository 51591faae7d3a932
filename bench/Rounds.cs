using Walks;

namespace Bench;

/// <summary>Plays many rounds of a game of skill, each with another seed, to see who wins and that every round ends.</summary>
static class Rounds
{
    public static void Play(string game, int number, int framesPerSecond, Habit habit)
    {
        var rounds = new List<(int Paid, float Seconds)>();
        for (var seed = 1; seed <= number; seed++)
        {
            var walk = WalkThrough.Of(game);
            var child = walk.Begin(seed, habit: habit);
            child.Host.FrameSeconds = 1f / framesPerSecond;
            if (habit != Habit.None) Player.DressDolls(seed); // other hair leaves another part of a face to be seen
            var report = walk.RunRound(child);
            if (report.IsGood) rounds.Add((report.Paid, report.Seconds));
            else Console.WriteLine($"{seed}: {report}");
        }
        Console.WriteLine($"{game}: {rounds.Count} of {number} rounds came to their end at {framesPerSecond} frames a second");
        foreach (var end in rounds.GroupBy(round => round.Paid).OrderByDescending(end => end.Count()).Take(5))
            Console.WriteLine($"  {end.Count()} paid {end.Key}");
        var paid = rounds.Select(round => round.Paid).Order().ToArray();
        if (paid.Length > 0) Console.WriteLine($"  half paid more than {paid[paid.Length / 2]}");
        var times = rounds.Select(round => round.Seconds).Order().ToArray();
        if (times.Length == 0) return;
        var (tenth, half) = (times[times.Length / 10], times[times.Length / 2]);
        Console.WriteLine($"  seconds: {times[0]:0} to {times[^1]:0}, a tenth under {tenth:0}, half under {half:0}");
    }
}
