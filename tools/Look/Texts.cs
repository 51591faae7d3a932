using Engine.Hosts;
using SkiaSharp;
using Walks;

namespace Look;

/// <summary>Reads all words of the game in one language, and puts them on a sheet with their surroundings.</summary>
sealed class Texts(Languages.Language language)
{
    const int Columns = 4, Width = 400, Height = 170, Rim = 24;
    const float Seconds = 4;

    readonly Dictionary<string, SKImage> found = [];
    bool hasFaults;

    /// <param name="names">The names of scenes and games; empty for all of them.</param>
    public static int Read(string language, string output, string[] names)
    {
        Stage.Open();
        var texts = new Texts(Enum.Parse<Languages.Language>(language, ignoreCase: true));
        foreach (var name in names.Length > 0 ? names : [.. SceneList.Names.Where(IsForPlayers), .. WalkThrough.Names]) texts.Read(name);
        Sheet.Save(output, Columns, texts.found.Values.Select(picture => (picture, "")));
        return texts.hasFaults ? 1 : 0;
    }

    static bool IsForPlayers(string scene) =>
        Enum.TryParse<Scenes>(scene, out var known) && known is not (Scenes.VideoPlayer or Scenes.DebugScene);

    void Read(string name)
    {
        if (WalkThrough.Names.Contains(name))
        {
            var game = WalkThrough.Of(name);
            var child = game.Begin();
            Player.Speaks(child.Host, language);
            using var reader = new LabelReader(child.Host, text => Note(name, text));
            Console.WriteLine(game.Run(child));
            return;
        }
        var host = new HeadlessHost();
        Player.FinishStartUp();
        Player.FinishLessons();
        Player.Speaks(host, language);
        using var silent = new LabelReader(host, text => Note(name, text));
        host.Start(name).Run(Seconds);
    }

    /// <summary>Notes a text, once for each kind of place.</summary>
    void Note(string name, SeenText text)
    {
        var known = $"{text.Label.Node.Name} {text}";
        if (found.ContainsKey(known)) return;
        found[known] = Picture(text.Place);
        hasFaults |= text.Fault != "";
        Console.WriteLine($"{found.Count}. {name}, {World.Scene!.Name}: {text}");
    }

    static SKImage Picture(Box place)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        var scale = Math.Min(1, Math.Min(Width / (place.Width + 2 * Rim), Height / (place.Height + 2 * Rim)));
        surface.Canvas.Translate(Width / 2f, Height / 2f);
        surface.Canvas.Scale(scale);
        surface.Canvas.Translate(-place.Center.X, place.Center.Y - Screen.Height);
        using var screen = HeadlessHost.Record();
        surface.Canvas.DrawPicture(screen);
        return surface.Snapshot();
    }
}
