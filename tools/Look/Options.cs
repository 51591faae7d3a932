using System.Globalization;

namespace Look;

sealed record Options(string Scene, string Output)
{
    public const string Help = """
        look SCENE OUT.png [--seconds S] [--do SCRIPT] [--size WxH] [--strip N] [--seed N] [--date YYYY-MM-DD] [--from ROOM] [--new]
        look --listen NAME OUT.wav           a sound or a tune, scene:NAME with --seconds and --do, or game:NAME; OUT.png for a picture of its tones
        look --list                          the scenes
        look --games                         the games that can be played through
        look --play GAME OUT.png             twelve moments of a game, from its floor to the reward and back; with --size, --seed, --date, --language
        look --play GAME OUT --steps         every step of it, on sheets OUT-01.jpg, OUT-02.jpg, ...; dolls wear random hair and clothes, by --seed.
                                             Of a floor: a doll at each place, and each thing at a doll, in four moments
        look --variants WHAT OUT.png         side by side: a floor's places with a doll on each, in all looks; what many rounds (--strip N) of a game
                                             have made; or what dolls wear, such as outfit or hair. With --date, --seed
        look --texts LANGUAGE OUT.png [NAMES...]   all words of these scenes and games, or of all, on a sheet; tells which can't be read
        look --sheet OUT.png CELL FILES...   SVG files side by side, in cells of that many pixels

        --seconds S   game time to let pass before the script (default 1)
        --do SCRIPT   what a player does, separated by ";":
                      tap X,Y | tap Node/Name | drag FROM > TO [SECONDS] | press AT | move AT | release AT | wait S | view X
                      key Escape | hold Left SECONDS | wheel NOTCHES | size WxH | minimise SECONDS
                      places are pixels from the upper left corner, or names of nodes
        --size WxH    of the picture (default 1280x720)
        --strip N     N pictures, spread evenly over the script's time, in one file; a film if that is OUT.webp
        --seed N      of everything random (default 1)
        --date DAY    on the player's calendar, such as 2027-10-31 (default: a day without a feast)
        --language L  such as Russian
        --from ROOM   from where the player comes, such as FRESH_BAR or PINBALL for the scene "Transition"
        --new         the player has not had the first lessons yet
        """;

    public float Seconds { get; private set; } = 1;
    public string Script { get; private set; } = "";
    public int Width { get; private set; } = 1280;
    public int Height { get; private set; } = 720;
    public int Strip { get; private set; } = 1;
    public int Seed { get; private set; } = 1;
    public DateTime? Day { get; private set; }
    public Languages.Language Language { get; private set; } = Languages.Language.English;
    public CabinetType From { get; private set; } = CabinetType.NONE;
    public bool IsPlayerNew { get; private set; }
    public bool ShowsSteps { get; private set; }

    public static Options? Read(string[] args)
    {
        var (isNew, showsSteps) = (args.Contains("--new"), args.Contains("--steps"));
        args = [.. args.Where(option => option is not ("--new" or "--steps"))];
        if (args.Length < 2 || args.Length % 2 != 0) return null;
        var options = new Options(args[0], args[1]) { IsPlayerNew = isNew, ShowsSteps = showsSteps };
        for (var i = 2; i < args.Length; i += 2)
            if (!options.Set(args[i], args[i + 1])) return null;
        return options;
    }

    bool Set(string option, string value)
    {
        switch (option)
        {
            case "--seconds": Seconds = float.Parse(value, CultureInfo.InvariantCulture); return true;
            case "--from": From = Enum.Parse<CabinetType>(value, ignoreCase: true); return true;
            case "--do": Script = value; return true;
            case "--strip": Strip = int.Parse(value, CultureInfo.InvariantCulture); return true;
            case "--seed": Seed = int.Parse(value, CultureInfo.InvariantCulture); return true;
            case "--date": Day = DateTime.Parse(value, CultureInfo.InvariantCulture).AddHours(12); return true;
            case "--language": Language = Enum.Parse<Languages.Language>(value, ignoreCase: true); return true;
            case "--size": (Width, Height) = ReadSize(value); return true;
            default: return false;
        }
    }

    /// <summary>Reads a size such as "1280x960".</summary>
    public static (int Width, int Height) ReadSize(string text)
    {
        var parts = text.Split('x');
        return (int.Parse(parts[0], CultureInfo.InvariantCulture), int.Parse(parts[1], CultureInfo.InvariantCulture));
    }
}
