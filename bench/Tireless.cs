using System.Globalization;
using Engine.Hosts;
using Walks;

namespace Bench;

/// <summary>
/// Lets a tireless child play with the whole game for hours, faster than the clock. It begins again and again as another player, each time
/// with the next seed, on another day. A fault is reported with its seed: start with that one to see it again.
/// </summary>
static class Tireless
{
    const float SittingMinutes = 20;

    /// <summary>The most by which the program's memory may grow from the first sittings to the last ones.</summary>
    const int MostGrowthMegabytes = 60;

    public const string Help = "bench --tireless [--seed N] [--hours H] [--date YYYY-MM-DD] [--pictures FOLDER]";

    /// <returns>True if there was no fault; null for options that make no sense.</returns>
    public static bool? Play(string[] args)
    {
        var (seed, hours, day) = (100, 2f, (DateTime?)null);
        string? pictures = null;
        if (args.Length % 2 != 0) return null;
        for (var i = 0; i < args.Length; i += 2)
            switch (args[i])
            {
                case "--seed": seed = int.Parse(args[i + 1], CultureInfo.InvariantCulture); break;
                case "--hours": hours = float.Parse(args[i + 1], CultureInfo.InvariantCulture); break;
                case "--date": day = DateTime.Parse(args[i + 1], CultureInfo.InvariantCulture); break;
                case "--pictures": pictures = Directory.CreateDirectory(args[i + 1]).FullName; break;
                default: return null;
            }
        return Play(seed, hours, day, pictures);
    }

    static bool Play(int seed, float hours, DateTime? day, string? pictures)
    {
        Allocator.GiveBackLargeBlocks(); // or the program would seem to hold what it has long given back
        Log.Output = _ => { }; // errors are reported with what was done before them
        World.RunBegun += () => PictureShelf.WorksAhead = true; // as in the window
        var (faults, memory) = (0, new List<long>());
        var seen = new SortedDictionary<string, (int Visits, double Seconds)>();
        SortedDictionary<string, (int Begun, int Finished)> games = [], rescues = [];
        for (var left = hours * 60; left > 0; left -= SittingMinutes, seed++)
        {
            var child = new Wanderer(seed, day) { Pictures = pictures };
            child.Found += fault => Console.WriteLine("FAULT " + fault);
            child.Play(Math.Min(left, SittingMinutes));
            faults += child.Faults.Count;
            foreach (var (name, (visits, seconds)) in child.Seen)
                seen[name] = (seen.GetValueOrDefault(name).Visits + visits, seen.GetValueOrDefault(name).Seconds + seconds);
            Add(child.Games, games);
            Add(child.Rescues, rescues);
            memory.Add(Measure());
            Console.WriteLine(
                $"{child}: {child.Played / 60:0} minutes, {child.Seen.Count} scenes, {child.Faults.Count} faults, {memory[^1]} MB held");
        }
        var scenes = seen.Select(scene => $"{scene.Key} {scene.Value.Visits} x, {scene.Value.Seconds / 60:0} min");
        Console.WriteLine("Scenes: " + string.Join(", ", scenes));
        Console.WriteLine("Games begun and finished: " + Tell(games));
        Console.WriteLine("Begun with nonsense and finished by the hand's help: " + Tell(rescues));
        if (memory.Count >= 6 && memory.TakeLast(3).Min() - memory.Take(3).Min() is > MostGrowthMegabytes and var growth)
        {
            Console.WriteLine($"FAULT memory has grown by {growth} MB");
            faults++;
        }
        Console.WriteLine($"{faults} faults in {hours} hours");
        return faults == 0;
    }

    static void Add(SortedDictionary<string, (int Begun, int Finished)> some, SortedDictionary<string, (int Begun, int Finished)> all)
    {
        foreach (var (name, (begun, finished)) in some)
            all[name] = (all.GetValueOrDefault(name).Begun + begun, all.GetValueOrDefault(name).Finished + finished);
    }

    static string Tell(SortedDictionary<string, (int Begun, int Finished)> games) =>
        string.Join(", ", games.Select(game => $"{game.Key} {game.Value.Finished} of {game.Value.Begun}"));

    /// <summary>The memory that is still used when the game is closed.</summary>
    static long Measure()
    {
        _ = new HeadlessHost();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        return GC.GetTotalMemory(forceFullCollection: true) >> 20;
    }
}
