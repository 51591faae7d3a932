using System.Diagnostics;

namespace Walks;

/// <summary>
/// Who plays: with one finger, at a child's pace, choosing by chance. Everything waits until it can be done, or tells why it can't.
/// </summary>
public sealed partial class Child(HeadlessHost host, int seed)
{
    const float Patience = 30, Reaction = 0.3f;
    const int MostRepeated = 20;

    readonly Random wishes = new(seed);
    string last = "";
    int repeated;

    /// <summary>The child begins to do something.</summary>
    public event Action? Acts;

    /// <summary>For what takes more than a finger: keys, the wheel, another size of the window.</summary>
    public HeadlessHost Host => host;

    /// <summary>Game seconds since it began.</summary>
    public float Now => (float)Time.Now;

    /// <summary>What the game has paid, when it is over.</summary>
    public int Paid { get; internal set; }

    static Node Root => World.Scene!.Root;

    /// <summary>For messages: the step of the game, and the last thing that was done.</summary>
    internal string Where
    {
        get
        {
            var step = World.Scene?.Root.GetBelow<MissionController>()?.GetCurrentMissionType().Name;
            return (step == null ? "" : $" (step {step})") + (last == "" ? "" : $", after {last}");
        }
    }

    /// <summary>A whole number from 0 up to <paramref name="count"/>, without <paramref name="count"/>.</summary>
    public int Pick(int count) => wishes.Next(count);

    public T Pick<T>(IReadOnlyList<T> items) => items[wishes.Next(items.Count)];

    /// <summary>Scenes change as for a player: behind a cover, and the next one knows where the child came from.</summary>
    public bool ComesFromElsewhere { get; set; }

    /// <summary>Begins in that scene.</summary>
    public void Start(Scenes floor)
    {
        if (!ComesFromElsewhere || World.Scene is not { } now)
        {
            host.Start(floor.ToString()).Run(1);
            return;
        }
        if (now.Name == floor.ToString()) GoTo(floor == Scenes.MainMenu ? Scenes.ReceptionFloor_1 : Scenes.MainMenu);
        GoTo(floor);
    }

    void GoTo(Scenes scene)
    {
        Await(() => !IsScreenCovered, "end of the last change of scenes");
        SceneLoader.SwitchToScene(scene);
        AwaitScene(scene);
        Wait(1);
    }

    public void Wait(float seconds) => host.Run(seconds);

    /// <summary>Lets time pass until it is so.</summary>
    /// <param name="what">Ends the sentence "There was no ...".</param>
    public void Await(Func<bool> condition, string what, float seconds = Patience)
    {
        for (var wait = new Waiting(host, seconds); !condition(); host.Step())
            if (wait.IsOver) throw new StuckException($"there was no {what} within {seconds} s");
    }

    /// <summary>
    /// Game time runs many times faster than the clock here, but pictures are made and written on worker threads, which get some real
    /// seconds.
    /// </summary>
    sealed class Waiting(HeadlessHost host, float seconds)
    {
        const int ForWorkers = 12;

        readonly double end = Time.RealNow + seconds;
        readonly Stopwatch clock = Stopwatch.StartNew();

        public bool IsOver
        {
            get
            {
                if (Time.RealNow <= end) return false;
                if (host.WaitsForWorkers) return true;
                Thread.Sleep(1);
                return clock.Elapsed.TotalSeconds > ForWorkers;
            }
        }
    }

    /// <summary>What the game made has to be what the child wanted.</summary>
    /// <param name="fault">What is wrong if it isn't so.</param>
    public void Expect(bool condition, string fault)
    {
        if (!condition) throw new StuckException(fault);
    }

    /// <summary>The pictures of a thing, by their names without folder.</summary>
    /// <param name="where">Only these of its sprites.</param>
    public IReadOnlyList<string> Sees(Node thing, Func<Sprite, bool>? where = null) =>
        [.. thing.AllBelow<Sprite>(inactiveToo: false)
            .Where(sprite => sprite is { Enabled: true, Tint.A: > 0, Picture: not null } && where?.Invoke(sprite) != false)
            .Select(sprite => Path.GetFileName(sprite.Picture!.Name))];

    /// <summary>A live node of the scene, when it is there.</summary>
    public Node Find(string node)
    {
        Node? found = null;
        Await(() => (found = Root.Find(node)) is { IsLive: true }, $"\"{node}\"");
        return found!;
    }

    /// <summary>One scene gives way to another.</summary>
    public static bool IsScreenCovered => SceneLoaderBase.IsLoadingLevel() || ServiceFade.Instance is { Node.IsLive: true };

    public void AwaitScene(Scenes scene) => Await(() => World.Scene?.Name == scene.ToString() && !IsScreenCovered, $"scene {scene}");

    /// <summary>The button of the win panel, when it is there.</summary>
    static Node? WayOut => Find<WinPanel>()?.Node.Find("OK") is { IsLive: true } ok ? ok : null;

    internal static bool HasWon => WayOut != null;

    /// <summary>Until the reward has been counted.</summary>
    public void AwaitWinPanel() => Await(() => WayOut != null, "win panel");

    public void LeaveWinPanel()
    {
        AwaitWinPanel();
        Tap(WayOut!);
    }

    /// <summary>Taps a thing when it is there and stands still.</summary>
    public void Tap(string node) => Tap(Find(node));

    public void Tap(Node thing)
    {
        AwaitRest(thing);
        Begin($"a tap on {thing.Name}");
        host.Tap(HeadlessHost.PlaceOf(thing));
    }

    /// <param name="at">In pixels of the screen from its lower left corner, like all places.</param>
    public void Tap(Vector2 at)
    {
        Begin($"a tap at {at}");
        host.Tap(at);
    }

    public void Drag(Node thing, Node to, float seconds = 0.7f)
    {
        AwaitRest(thing);
        Begin($"a drag of {thing.Name} to {to.Name}");
        host.Drag(HeadlessHost.PlaceOf(thing), HeadlessHost.PlaceOf(to), seconds);
    }

    /// <summary>Draws a line with the finger: from the middle to the right, and back to the left.</summary>
    /// <param name="middle">In the world.</param>
    /// <param name="reach">To each side, in units.</param>
    public void Stroke(Vector2 middle, float reach)
    {
        const float step = 0.3f;
        Begin(FormattableString.Invariant($"a stroke at {middle.Y:0.0}"));
        Vector2 At(float x) => Camera.Main!.ToScreen(middle + new Vector2(x, 0));
        host.Press(At(0)).Run(0.1f);
        for (var x = 0f; x < reach; x += step) host.Move(At(x));
        for (var x = reach; x > -reach; x -= step) host.Move(At(x));
        host.Release(At(-reach)).Run(0.2f);
    }

    /// <summary>Goes over a thing in close lines, as one paints or wipes: with the finger, or with a tool that it takes first.</summary>
    /// <param name="size">Of what it covers, in units of the stage.</param>
    public void Rub(Node thing, Vector2 size, float seconds = 2, Node? tool = null)
    {
        AwaitRest(tool ?? thing);
        Begin($"rubbing {thing.Name}");
        var way = Lines(Box.Around(thing.WorldPosition, size), 6, seconds).Select(View.ToScreen);
        host.Press(tool == null ? way.First() : HeadlessHost.PlaceOf(tool)).Run(0.1f);
        foreach (var place in way) host.Move(place);
        host.Release(Pointer.Position);
    }

    /// <summary>
    /// To and fro over an area of the stage, from top to bottom: where the finger is in each frame. On a slow computer these are few, but
    /// no line is left out.
    /// </summary>
    IEnumerable<Vector2> Lines(Box area, int lines, float seconds)
    {
        for (var down = 0f; down < 1; down += Math.Min(host.FrameSeconds / seconds, 0.25f / lines))
        {
            var across = down * lines % 1;
            yield return area.Min + area.Size * new Vector2((int)(down * lines) % 2 == 0 ? across : 1 - across, 1 - down);
        }
    }

    /// <summary>Presses and holds.</summary>
    public void Hold(Node thing, float seconds)
    {
        AwaitRest(thing);
        Begin($"{thing.Name} was held");
        var at = HeadlessHost.PlaceOf(thing);
        host.Press(at).Run(seconds).Release(at);
    }

    /// <summary>The child does something that only this game has; what is seen at this moment is worth a picture.</summary>
    public void Do(string what) => Begin(what);

    void Begin(string what)
    {
        repeated = what == last ? repeated + 1 : 0;
        last = what;
        if (repeated > MostRepeated) throw new StuckException("the same was done again and again");
        Acts?.Invoke();
    }

    /// <summary>Until the child has seen it, or it is gone. Buttons may breathe meanwhile, but not run away.</summary>
    void AwaitRest(Node thing)
    {
        const float calm = 60; // pixels a second: on a slow computer, one frame may move it further
        var (before, since) = (new Vector2(-1000), Time.RealNow);
        Await(() =>
        {
            var place = HeadlessHost.PlaceOf(thing);
            var isHidden = IsScreenCovered || (thing.IsLive && !IsSeen(thing, place));
            if (isHidden || Vector2.Distance(place, before) > calm * Time.RealDelta) since = Time.RealNow;
            before = place;
            return Time.RealNow - since > Reaction;
        }, $"sight of {thing.Name} at rest");
    }

    /// <summary>False before it has popped up or come in from the side.</summary>
    static bool IsSeen(Node thing, Vector2 place) => MathF.Abs(thing.WorldScale.X) > 0.001f && IsSeen(place);
}
