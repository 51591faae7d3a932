using System.Globalization;

namespace Walks;

/// <summary>The checks while the child plays, and their reports.</summary>
public sealed partial class Wanderer
{
    /// <summary>
    /// The time between two looks at the screen. Pictures shrink half a second after they were last seen large: if the child looked less
    /// often, many would be made again and again.
    /// </summary>
    const float SecondsBetweenLooks = 0.35f;

    const float SecondsBetweenPictures = 10, SecondsBetweenChecks = 1, SecondsToFallSilent = 5;
    const int MostLeftovers = 2, RememberedDeeds = 14;

    static readonly ResourceType[] currencies = [.. Enum.GetValues<ResourceType>().Where(type => type != ResourceType.None)];

    readonly int thread = Environment.CurrentManagedThreadId;
    readonly Queue<string> deeds = new();

    /// <summary>The endless sounds that play, with the number of the scene in which each began.</summary>
    readonly Dictionary<Voice, int> loops = [];
    readonly List<WeakReference<Scene>> left = [];
    readonly List<string> faults = [];
    string scene = "";
    double inScene, nextPicture, nextCheck, nextLook;
    bool wasDown;
    float covered, pace = 1;
    int scenes;

    /// <summary>All faults, each with the moment, the place and the last action.</summary>
    public IReadOnlyList<string> Faults => faults;

    /// <summary>The number of visits to each scene, and the seconds spent there.</summary>
    public SortedDictionary<string, (int Visits, double Seconds)> Seen { get; } = [];

    /// <summary>The folder for a picture of each fault; null: none are taken.</summary>
    public string? Pictures { get; init; }

    /// <summary>Raised for each fault as soon as it is found.</summary>
    public event Action<string>? Found;

    void Close()
    {
        Note("closes the game");
        child.Host.Close();
        LookForLeftovers();
        left.Clear();
        loops.Clear();
    }

    /// <summary>
    /// Finds scenes that have ended but are still in memory, with all their pictures. The last ones may still be on their way out.
    /// </summary>
    void LookForLeftovers()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        var held = left.Select(scene => scene.TryGetTarget(out var kept) && kept != World.Scene ? kept.Name : "")
            .Where(name => name != "").ToArray();
        if (held.Length > MostLeftovers) Report($"{held.Length} of {left.Count} scenes are still held: {string.Join(", ", held)}");
    }

    void Listen(LogKind kind, string text, string source)
    {
        if (kind >= LogKind.Error) Report($"logged: {text}\n{source}");
    }

    void Watch()
    {
        Played += Time.RealDelta;
        inScene += Time.RealDelta;
        if (World.Scene is { } now) Count(now);
        if (Pointer.IsDown != wasDown)
        {
            wasDown = Pointer.IsDown;
            var at = Pointer.Position;
            Note($"{(wasDown ? "press" : "release")} at {at.X:0},{at.Y:0} {Interface.Touched(at)?.Name}");
        }
        if (Time.Scale != pace) Note($"time runs {pace = Time.Scale} times as fast");
        if (Played > nextLook) Look();
        if (Played > nextCheck) Check();
        if (Played > bored) throw new BoredException();
    }

    /// <summary>Draws a frame without filling its pixels, which would take three times as long.</summary>
    void Look()
    {
        nextLook = Played + SecondsBetweenLooks;
        HeadlessHost.Record().Dispose();
    }

    void Count(Scene now)
    {
        var (times, seconds) = Seen.GetValueOrDefault(now.Name);
        if (left.Count == 0 || !left[^1].TryGetTarget(out var last) || last != now)
        {
            left.Add(new(now));
            scenes++;
            (scene, inScene, times) = (now.Name, 0, times + 1);
        }
        Seen[now.Name] = (times, seconds + Time.RealDelta);
    }

    void Check()
    {
        nextCheck = Played + SecondsBetweenChecks;
        foreach (var currency in currencies)
            if (ResourceSystem.GetResource(currency).Count is < 0 and var count) Report($"{count} {currency}");
        if (World.Scene?.Root.AllBelow<Component>().FirstOrDefault(IsNowhere) is { } lost) Report($"{lost.Node.Name} is nowhere");
        foreach (var voice in Sound.Voices.Where(GoesOnTooLong))
        {
            Report($"the sound {voice.Clip.Name} goes on in another scene");
            loops[voice] = int.MaxValue;
        }
        var before = covered;
        covered = Child.IsScreenCovered ? covered + SecondsBetweenChecks : 0;
        if (covered > LongestCover && before <= LongestCover) Report("the cover does not lift");
        if (Played < nextPicture) return;
        nextPicture = Played + SecondsBetweenPictures;
        child.Host.Picture().Dispose(); // drawing may fail, too
    }

    static bool IsNowhere(Component part) => !float.IsFinite(part.Node.WorldPosition.LengthSquared());

    bool GoesOnTooLong(Voice voice) =>
        float.IsPositiveInfinity(voice.TimeLeft) && voice.Group.Name != "MUSIC" && !loops.TryAdd(voice, scenes)
        && loops[voice] < scenes && inScene > SecondsToFallSilent;

    /// <summary>Notes a fault. Workers call it, too, when they log errors.</summary>
    void Report(string what)
    {
        lock (faults)
        {
            var where = string.Create(CultureInfo.InvariantCulture, $"{this}, {Played:0.0} s, in {World.Scene?.Name}");
            var fault = $"{where}: {what}\n    {string.Join("\n    ", deeds)}";
            faults.Add(fault);
            if (Pictures != null && child != null && Environment.CurrentManagedThreadId == thread)
                child.Host.Save(Path.Join(Pictures, $"{seed}-{Played:0}.png"));
            Found?.Invoke(fault);
        }
    }

    void Note(string deed)
    {
        lock (faults)
        {
            deeds.Enqueue(string.Create(CultureInfo.InvariantCulture, $"{Played:0.0} {deed}"));
            if (deeds.Count > RememberedDeeds) deeds.Dequeue();
        }
    }
}
