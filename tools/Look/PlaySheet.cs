using Engine.Hosts;
using SkiaSharp;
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

    /// <summary>The size of the small pictures that are compared.</summary>
    const int Width = 48, Height = 27;

    /// <summary>The seconds after a touch in which its effects can still be seen.</summary>
    const float Consequence = 2.5f;

    enum Part { WayIn, Game, WinPanel, WayOut }

    sealed record Moment(Part Part, bool IsLively, SKPicture Picture, byte[] Small);

    readonly List<Moment> moments = [];
    readonly SKBitmap small = new(new SKImageInfo(Width, Height, SKColorType.Rgba8888));
    double next, touched;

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
        child.Host.Stepped += sheet.Look;
        child.Acts += () => sheet.touched = Time.RealNow;
        var report = game.Run(child);
        sheet.Save(options.Output);
        Console.WriteLine(report);
        return report.IsGood ? 0 : 1;
    }

    /// <summary>The part of the way that is played now. Some games are played on the floor itself.</summary>
    Part Now() =>
        game.Scene == game.Floor ? Part.Game
        : World.Scene!.Name != game.Floor.ToString() ? World.Scene.Root.Find("WinPanel") == null ? Part.Game : Part.WinPanel
        : moments.Any(moment => moment.Part == Part.Game) ? Part.WayOut : Part.WayIn;

    void Look()
    {
        if (Time.RealNow < next || World.Scene == null || Child.IsScreenCovered) return;
        next = Time.RealNow + Interval;
        var picture = HeadlessHost.Record();
        using (var canvas = new SKCanvas(small))
        {
            canvas.Scale((float)Width / Screen.Width, (float)Height / Screen.Height);
            canvas.DrawPicture(picture);
        }
        moments.Add(new(Now(), Time.RealNow - touched < Consequence, picture, small.Bytes));
    }

    IEnumerable<Moment> Choose()
    {
        var parts = moments.ToLookup(moment => moment.Part);
        IEnumerable<Moment> Last(Part part) => parts[part].TakeLast(1);
        return [.. Last(Part.WayIn), .. OneOfEachStretch([.. parts[Part.Game]]), .. Last(Part.WinPanel), .. Last(Part.WayOut)];
    }

    /// <summary>
    /// Chooses the moments of the game. The time in which something happens is cut into even stretches. Of each it takes the moment that
    /// differs most from the one before; the last is always the final moment, which shows the result.
    /// </summary>
    static IEnumerable<Moment> OneOfEachStretch(Moment[] game)
    {
        var lively = game.Where(moment => moment.IsLively).ToArray();
        var before = lively.FirstOrDefault();
        for (var i = 0; i < InGame; i++)
        {
            var stretch = lively[(lively.Length * i / InGame)..(lively.Length * (i + 1) / InGame)];
            var next = stretch.MaxBy(moment => Difference(moment.Small, before!.Small) * Contrast(moment.Small));
            if (next != null) yield return before = next;
        }
        if (game.Length > 0) yield return game[^1];
    }

    static double Difference(byte[] one, byte[] other)
    {
        var sum = 0.0;
        for (var i = 0; i < one.Length; i++) sum += Math.Abs(one[i] - other[i]);
        return sum;
    }

    /// <summary>How much neighbouring pixels differ: little while something covers or darkens the screen.</summary>
    static double Contrast(byte[] picture) => Difference(picture[4..], picture[..^4]);

    /// <summary>
    /// Writes the sheet. Each moment is half as wide as the screen, so that a usual sheet can be viewed as a whole, but never so small that
    /// the art can't be judged.
    /// </summary>
    void Save(string file)
    {
        var scale = MathF.Max(0.5f, 640f / Screen.Width);
        var (width, height) = ((int)(Screen.Width * scale), (int)(Screen.Height * scale));
        using var surface = SKSurface.Create(new SKImageInfo(Columns * width, Rows * height));
        var place = 0;
        foreach (var moment in Choose())
        {
            surface.Canvas.Save();
            surface.Canvas.Translate(place % Columns * width, place / Columns * height);
            surface.Canvas.ClipRect(SKRect.Create(width, height));
            surface.Canvas.Scale(scale);
            surface.Canvas.DrawPicture(moment.Picture);
            surface.Canvas.Restore();
            place++;
        }
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
    }
}
