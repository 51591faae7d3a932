using Engine.Hosts;
using SkiaSharp;
using Walks;
using Walks.Carrying;

namespace Look;

/// <summary>
/// Shows every step, with dolls in random hair and clothes, on sheets of twelve pictures: a game with all that changes from its floor to the
/// reward and back, or a floor with a doll that is brought to each of its places, and each of its things that is brought to a doll.
/// </summary>
static class StepFilm
{
    const int PicturesEach = 12;

    /// <summary>The time between two pictures of a game, in seconds, and how many pixels of the small copy differ in one worth showing.</summary>
    const float Interval = 0.5f;
    const int FewestPixels = 40;

    /// <summary>The seconds after the hand has let go of something on a floor.</summary>
    static readonly float[] moments = [0.5f, 1.5f, 2.8f, 4.2f];

    public static int Make(Options options)
    {
        Stage.Open();
        if (WalkThrough.Names.Contains(options.Scene)) return Game(options);
        if (options.Scene.StartsWith("ReceptionFloor_") && Enum.TryParse<Scenes>(options.Scene, out var floor)) return Floor(floor, options);
        Console.Error.WriteLine($"\"{options.Scene}\" is no game and no floor. --games and --list give their names.");
        return 1;
    }

    static int Game(Options options)
    {
        var game = WalkThrough.Of(options.Scene);
        var child = game.Begin(options.Seed, options.Width, options.Height, options.Day);
        if (options.Language != Languages.Language.English) Player.Speaks(child.Host, options.Language);
        Player.DressDolls(options.Seed);
        var film = new List<Moment>();
        Moment.EachTime(Interval, child.Host, moment =>
        {
            if (film.Count == 0 || Changes(film[^1].Small, moment.Small) >= FewestPixels) film.Add(moment);
        });
        var report = game.Run(child);
        Save(options.Output, 3, film.Select(moment => (Sheet.OfScreen(moment.Picture), "")));
        Console.WriteLine($"{report} {film.Count} pictures");
        return report.IsGood ? 0 : 1;
    }

    static int Changes(byte[] one, byte[] other)
    {
        var count = 0;
        for (var i = 0; i < one.Length; i += 4)
            if (Math.Abs(one[i] - other[i]) + Math.Abs(one[i + 1] - other[i + 1]) + Math.Abs(one[i + 2] - other[i + 2]) > 40) count++;
        return count;
    }

    static int Floor(Scenes floor, Options options)
    {
        Errand Begin(int seed) => new(floor, seed, options.Day, options.Width, options.Height, areDressed: true);
        _ = Begin(options.Seed);
        var (places, things) = (Errand.Places.Count, Errand.Things.Count);
        Save(options.Output, moments.Length, Enumerable.Range(0, places + things).SelectMany(i =>
        {
            var errand = Begin(options.Seed + i);
            var name = i < places ? Errand.NameOf(Errand.Places[i]) : Errand.Things[i - places].Node.Name;
            var (pictures, from, at) = (new List<SKImage>(), double.PositiveInfinity, Vector2.Zero);
            errand.LetsGo += () => (from, at) = (Time.RealNow, Pointer.Position);
            void Look()
            {
                if (pictures.Count < moments.Length && Time.RealNow - from >= moments[pictures.Count]) pictures.Add(Near(at));
            }
            errand.Host.Stepped += Look;
            var outcome = i < places ? errand.BringDoll(From.Floor, i) : errand.BringThing(i - places);
            errand.Host.RunUntil(() => pictures.Count == moments.Length || from == double.PositiveInfinity, 10);
            if (outcome.Fault != null) Console.WriteLine(outcome);
            return pictures.Select((picture, moment) => (picture, moment == 0 ? $"{name} {outcome.Fault}" : ""));
        }));
        return 0;
    }

    /// <summary>Draws a part of the screen, two thirds as high, around a place.</summary>
    static SKImage Near(Vector2 place)
    {
        using var picture = HeadlessHost.Record();
        var size = new Vector2(4 / 3f, 1) * Screen.Height * 2 / 3;
        var corner = Vector2.Clamp(new Vector2(place.X, Screen.Height - place.Y) - size / 2, default, new Vector2(Screen.Width, Screen.Height) - size);
        return Sheet.Draw(picture, SKRect.Create(corner.X, corner.Y, size.X, size.Y), 360 / size.Y);
    }

    /// <summary>Writes OUT-01.jpg, OUT-02.jpg and so on.</summary>
    static void Save(string name, int columns, IEnumerable<(SKImage, string)> pictures)
    {
        var number = 0;
        foreach (var sheet in pictures.Chunk(PicturesEach)) Sheet.Save($"{name}-{++number:00}.jpg", columns, sheet);
    }
}
