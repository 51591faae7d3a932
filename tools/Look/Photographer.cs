using Engine.Hosts;
using SkiaSharp;
using Walks;

namespace Look;

/// <summary>Starts a scene, plays the script and writes the pictures.</summary>
static class Photographer
{
    public static int Take(Options options)
    {
        var host = Stage.Open(options);
        if (!SceneList.Names.Contains(options.Scene))
        {
            Console.Error.WriteLine($"There is no scene \"{options.Scene}\"; --list gives their names.");
            return 1;
        }
        ComeFrom(options.From);
        host.Start(options.Scene).Run(options.Seconds);
        if (options.Strip > 1) return TakeStrip(host, options);
        foreach (var step in Script.Read(options.Script)) step.Play(host);
        host.Save(options.Output);
        foreach (var text in TextCheck.Look())
            if (text.Fault != "") Console.WriteLine($"{text.Label.Node.Path} \"{text.Label.Text}\": {text.Fault}");
        return 0;
    }

    static void ComeFrom(CabinetType place)
    {
        if (MainGameController.Instance is not { } game) return;
        var room = GameRecords.Find(place)?.Room ?? CabinetType.NONE;
        (game.currentLocation, game.ChosenGame) = room == CabinetType.NONE || room == place ? (place, CabinetType.NONE) : (room, place);
    }

    /// <summary>Takes a series of pictures between the frames of the script, evenly spread over its length.</summary>
    static int TakeStrip(HeadlessHost host, Options options)
    {
        var steps = Script.Read(options.Script).ToList();
        var length = Math.Max(0.1f, steps.Sum(step => step.Seconds));
        var pictures = new List<SKImage>();
        var start = Time.RealNow;
        void Look()
        {
            while (pictures.Count < options.Strip && Time.RealNow - start >= length * pictures.Count / (options.Strip - 1) - 0.001)
                pictures.Add(host.Picture());
        }
        host.Stepped += Look;
        Look();
        foreach (var step in steps) step.Play(host);
        while (pictures.Count < options.Strip) host.Step();
        if (options.Output.EndsWith(".webp")) SaveFilm(pictures, length / (options.Strip - 1), options);
        else Sheet.Save(options.Output, (int)MathF.Ceiling(MathF.Sqrt(pictures.Count)), pictures.Select(picture => (picture, "")));
        return 0;
    }

    static void SaveFilm(List<SKImage> pictures, float secondsEach, Options options)
    {
        using var file = File.Create(options.Output);
        SKWebpEncoder.EncodeAnimated(file,
            [.. pictures.Select(picture => new SKWebpEncoderFrame(SKBitmap.FromImage(picture), TimeSpan.FromSeconds(secondsEach)))],
            new(SKWebpEncoderCompression.Lossy, 88));
    }
}
