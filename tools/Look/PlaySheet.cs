using Walks;

namespace Look;

/// <summary>
/// Plays a walk-through and puts twelve moments on one sheet: the way in, the game, the result, the win panel, and the floor after the
/// return. The moments of the game are chosen by how much the picture changes, not by time.
/// </summary>
sealed class PlaySheet(WalkThrough game)
{
    const int Columns = 3, Rows = 4, InGame = Columns * Rows - 4;
    const float Interval = 0.25f;

    /// <summary>The seconds after a touch in which its effects can still be seen.</summary>
    const float Consequence = 2.5f;

    enum Part { WayIn, Game, WinPanel, WayOut }

    readonly List<(Part Part, bool IsLively, Moment Moment)> moments = [];
    double touched;

    public static int Make(Options options)
    {
        if (!WalkThrough.Names.Contains(options.Scene))
        {
            Console.Error.WriteLine($"Nobody can play \"{options.Scene}\" yet. There are: {string.Join(", ", WalkThrough.Names)}.");
            return 1;
        }
        Stage.Open();
        var game = WalkThrough.Of(options.Scene);
        var (sheet, child) = (new PlaySheet(game), game.Begin(options.Seed, options.Width, options.Height, options.Day));
        if (options.Language != Languages.Language.English) Player.Speaks(child.Host, options.Language);
        Moment.EachTime(Interval, child.Host, moment => sheet.moments.Add((sheet.Now(), Time.RealNow - sheet.touched < Consequence, moment)));
        child.Acts += () => sheet.touched = Time.RealNow;
        var report = game.Run(child);
        Sheet.Save(options.Output, Columns, sheet.Choose().Select(moment => (Sheet.OfScreen(moment.Picture), "")));
        Console.WriteLine(report);
        return report.IsGood ? 0 : 1;
    }

    /// <summary>The part of the way that is played now. Some games are played on the floor itself.</summary>
    Part Now() =>
        game.Scene == game.Floor ? Part.Game
        : World.Scene!.Name != game.Floor.ToString() ? World.Scene.Root.Find("WinPanel") == null ? Part.Game : Part.WinPanel
        : moments.Any(moment => moment.Part == Part.Game) ? Part.WayOut : Part.WayIn;

    IEnumerable<Moment> Choose()
    {
        var parts = moments.ToLookup(moment => moment.Part, moment => moment.Moment);
        IEnumerable<Moment> Last(Part part) => parts[part].TakeLast(1);
        var lively = moments.Where(moment => moment.Part == Part.Game && moment.IsLively).Select(moment => moment.Moment);
        return [.. Last(Part.WayIn), .. OneOfEachStretch([.. lively]), .. Last(Part.Game), .. Last(Part.WinPanel), .. Last(Part.WayOut)];
    }

    /// <summary>
    /// Chooses the moments of the game. The time in which something happens is cut into even stretches. Of each it takes the moment that
    /// differs most from the one before. The final moment, which shows the result, is always added.
    /// </summary>
    static IEnumerable<Moment> OneOfEachStretch(Moment[] lively)
    {
        var before = lively.FirstOrDefault();
        for (var i = 0; i < InGame; i++)
        {
            var stretch = lively[(lively.Length * i / InGame)..(lively.Length * (i + 1) / InGame)];
            var next = stretch.MaxBy(moment => Difference(moment.Small, before!.Small) * Contrast(moment.Small));
            if (next != null) yield return before = next;
        }
    }

    static double Difference(byte[] one, byte[] other)
    {
        var sum = 0.0;
        for (var i = 0; i < one.Length; i++) sum += Math.Abs(one[i] - other[i]);
        return sum;
    }

    /// <summary>How much neighbouring pixels differ: little while something covers or darkens the screen.</summary>
    static double Contrast(byte[] picture) => Difference(picture[4..], picture[..^4]);
}
