using System.Globalization;
using Engine.Hosts;

namespace Look;

/// <summary>One action of the player, and about how long it takes.</summary>
sealed record Script(float Seconds, Action<HeadlessHost> Play)
{
    public static IEnumerable<Script> Read(string text) =>
        text.Split(';', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(ReadStep);

    static Script ReadStep(string text)
    {
        var space = text.IndexOf(' ');
        if (space < 0) throw new FormatException($"The script's step \"{text}\" lacks a place or time.");
        string verb = text[..space], rest = text[(space + 1)..].Trim();
        return verb switch
        {
            "tap" => new(0.15f, host => host.Tap(Place(host, rest))),
            "press" => new(0.05f, host => host.Press(Place(host, rest))),
            "move" => new(0.02f, host => host.Move(Place(host, rest))),
            "release" => new(0.02f, host => host.Release(Place(host, rest))),
            "drag" => ReadDrag(rest),
            "wait" => new(Number(rest), host => host.Run(Number(rest))),
            "view" => new(0.02f, host => View(host, Number(rest))),
            "key" => new(0.05f, host => host.Press(Enum.Parse<Key>(rest, ignoreCase: true))),
            "hold" => ReadHold(rest.Split(' ')),
            "wheel" => new(0.05f, host => host.Wheel(Pointer.Position, (int)Number(rest))),
            "size" => new(0.02f, host => host.Resize(Options.ReadSize(rest).Width, Options.ReadSize(rest).Height)),
            "minimise" => new(Number(rest), host => host.Minimise().Run(Number(rest)).Minimise(false)),
            _ => throw new FormatException($"The script's verb \"{verb}\" is unknown."),
        };
    }

    /// <summary>Moves the camera sideways, as far as the scene lets it.</summary>
    static void View(HeadlessHost host, float x)
    {
        if (Camera.Main is { } camera) camera.Node.WorldPosition = camera.Node.WorldPosition with { X = x };
        host.Run(0.02f);
    }

    static Script ReadHold(string[] parts)
    {
        var (key, seconds) = (Enum.Parse<Key>(parts[0], ignoreCase: true), Number(parts[1]));
        return new(seconds, host => host.Hold(key).Run(seconds).LetGo(key));
    }

    static Script ReadDrag(string text)
    {
        var ends = text.Split('>', StringSplitOptions.TrimEntries);
        var seconds = 0.5f;
        var last = ends[1].LastIndexOf(' ');
        if (last > 0 && float.TryParse(ends[1][(last + 1)..], CultureInfo.InvariantCulture, out var given))
            (seconds, ends[1]) = (given, ends[1][..last]);
        return new(seconds + 0.1f, host => host.Drag(Place(host, ends[0]), Place(host, ends[1]), seconds));
    }

    static Vector2 Place(HeadlessHost host, string text)
    {
        var parts = text.Split(',');
        return parts.Length == 2 && float.TryParse(parts[0], CultureInfo.InvariantCulture, out var x)
            && float.TryParse(parts[1], CultureInfo.InvariantCulture, out var y)
            ? new(x, Screen.Height - y)
            : HeadlessHost.PlaceOf(host.Find(text));
    }

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
