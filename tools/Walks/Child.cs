using System.Diagnostics;

namespace Walks;

/// <summary>
/// Plays like a child: with one finger, at a child's pace, with random choices. Every action waits until it is possible, or throws an error
/// that says why it isn't.
/// </summary>
public sealed partial class Child(HeadlessHost host, int seed)
{
    const float Patience = 30, Reaction = 0.5f;
    const int MostRepeated = 20;

    readonly Random wishes = new(seed);
    string last = "";
    int repeated;

    /// <summary>Raised when the child begins an action.</summary>
    public event Action? Acts;

    /// <summary>The host, for anything that a finger can't do: keys, the wheel, another size of the window.</summary>
    public HeadlessHost Host => host;

    public Habit Habit { get; init; }

    /// <summary>The game seconds since the start.</summary>
    public float Now => (float)Time.Now;

    /// <summary>The diamonds that the game has paid, known when it is over.</summary>
    public int Paid { get; internal set; }

    static Node Root => World.Scene!.Root;

    /// <summary>The step of the game and the child's last action, for messages.</summary>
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

    /// <summary>Whether scenes change as for a player: behind a cover, with the next scene knowing from where the child comes.</summary>
    public bool ComesFromElsewhere { get; set; }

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

    /// <summary>Lets time pass until a condition holds.</summary>
    /// <param name="what">The end of the sentence "There was no ...".</param>
    public void Await(Func<bool> condition, string what, float seconds = Patience)
    {
        for (var wait = new Waiting(host, seconds); !condition(); host.Step())
            if (wait.IsOver) throw new StuckException($"there was no {what} within {seconds} s");
    }

    /// <summary>
    /// Measures a waiting time. Game time runs many times faster than the clock here, but pictures are made and written on worker threads.
    /// So the time in which these are busy doesn't count, unless no machine is that slow. When it gets long, they get the processor.
    /// </summary>
    sealed class Waiting(HeadlessHost host, float seconds)
    {
        const int ForWorkers = 120;

        readonly double end = Time.RealNow + seconds;
        readonly Stopwatch clock = Stopwatch.StartNew();
        double extra;

        public bool IsOver
        {
            get
            {
                var areBusy = !host.WaitsForWorkers && HeadlessHost.AreWorkersBusy && clock.Elapsed.TotalSeconds < ForWorkers;
                if (areBusy) extra += Time.RealDelta;
                if (areBusy && Time.RealNow > end) Thread.Sleep(10);
                return Time.RealNow > end + extra;
            }
        }
    }

    /// <summary>Fails the walk-through if the result isn't what the child wanted.</summary>
    /// <param name="fault">The fault to report.</param>
    public void Expect(bool condition, string fault)
    {
        if (!condition) throw new StuckException(fault);
    }

    /// <summary>The names of a thing's pictures, without their folders.</summary>
    /// <param name="where">Chooses some of its sprites; null: all of them.</param>
    public IReadOnlyList<string> Sees(Node thing, Func<Sprite, bool>? where = null) =>
        [.. thing.AllBelow<Sprite>(inactiveToo: false)
            .Where(sprite => sprite is { Enabled: true, Tint.A: > 0, Picture: not null } && where?.Invoke(sprite) != false)
            .Select(sprite => Path.GetFileName(sprite.Picture!.Name))];

    /// <summary>Waits for a live node of the scene and returns it.</summary>
    public Node Find(string node)
    {
        Node? found = null;
        Await(() => (found = Root.Find(node)) is { IsLive: true }, $"\"{node}\"");
        return found!;
    }

    /// <summary>True while one scene is replaced by another.</summary>
    public static bool IsScreenCovered => SceneLoaderBase.IsLoadingLevel() || ServiceFade.Instance is { Node.IsLive: true };

    public void AwaitScene(Scenes scene) => Await(() => World.Scene?.Name == scene.ToString() && !IsScreenCovered, $"scene {scene}");

    /// <summary>The button of the win panel, or null before it is there.</summary>
    static Node? WayOut => Find<WinPanel>()?.Node.Find("OK") is { IsLive: true } ok ? ok : null;

    internal static bool HasWon => WayOut != null;

    /// <summary>Waits for the win panel, whose button comes when the reward has been counted.</summary>
    public void AwaitWinPanel() => Await(() => WayOut != null, "win panel");

    public void LeaveWinPanel()
    {
        AwaitWinPanel();
        Tap(WayOut!);
    }

    /// <summary>Taps a thing as soon as it is there and stands still.</summary>
    public void Tap(string node) => Tap(Find(node));

    public void Tap(Node thing)
    {
        // A slip that pulls something out of a panel has done as much as a tap.
        var button = Habit == Habit.Slips && thing.Get<DragNDropButton>() == null ? thing.GetBelow<Button>() : null;
        var isClicked = false;
        if (button != null) button.Clicked += () => isClicked = true;
        do
        {
            AwaitRest(thing);
            Begin($"a tap on {thing.Name}");
            var (at, list) = (HeadlessHost.PlaceOf(thing), thing.GetInParents<ScrollView>());
            var before = list?.Place;
            host.Tap(at);
            if (button == null || isClicked || list is not { IsLive: true } || list.Place == before) continue;
            host.Run(Reaction).Drag(at, 2 * at - HeadlessHost.PlaceOf(thing)); // it has only pulled at the list, and pulls it back
        }
        while (button is { IsLive: true, Interactable: true } && !isClicked);
    }

    /// <param name="at">The place in pixels of the screen from its lower left corner, like all places.</param>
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

    /// <summary>The order in which the child takes what lies in a row, or follows a line.</summary>
    public IReadOnlyList<T> Row<T>(IReadOnlyList<T> all) => Habit == Habit.OtherWay ? [.. all.Reverse()] : all;

    /// <summary>Switches off, closes or puts back what isn't needed any more.</summary>
    public void PutAway(string node)
    {
        if (Habit != Habit.LeavesOn) Tap(node);
    }

    /// <summary>Draws a line with the finger: from the middle to the right, and back to the left.</summary>
    /// <param name="middle">The middle of the line, in the world.</param>
    /// <param name="reach">The length to each side, in units.</param>
    public void Stroke(Vector2 middle, float reach)
    {
        const float step = 0.3f;
        Begin(FormattableString.Invariant($"a stroke at {middle.Y:0.0}"));
        var side = Habit == Habit.OtherWay ? -1 : 1;
        Vector2 At(float x) => Camera.Main!.ToScreen(middle + new Vector2(side * x, 0));
        host.Press(At(0)).Run(0.1f);
        for (var x = 0f; x < reach; x += step) host.Move(At(x));
        for (var x = reach; x > -reach; x -= step) host.Move(At(x));
        host.Release(At(-reach)).Run(0.2f);
    }

    /// <summary>Moves over a thing in close lines, as one paints or wipes: with the finger, or with a tool that it takes first.</summary>
    /// <param name="size">The size of the covered area, in units of the stage.</param>
    public void Rub(Node thing, Vector2 size, float seconds = 2, Node? tool = null)
    {
        AwaitRest(tool ?? thing);
        Begin($"rubbing {thing.Name}");
        if (RubsCarefully(tool)) return;
        if (Habit == Habit.Careful) size = Vector2.Max(size - new Vector2(2 * FingerWidth), new(0.1f));
        var way = Row([.. Lines(Box.Around(thing.WorldPosition, size), 6, seconds)]).Select(View.ToScreen);
        host.Press(tool == null ? way.First() : HeadlessHost.PlaceOf(tool)).Run(0.1f);
        foreach (var place in way) host.Move(place);
        host.Release(Pointer.Position);
    }

    /// <summary>
    /// The finger's place in each frame while it covers an area of the stage in lines, from top to bottom. On a slow computer there are
    /// fewer frames, but no line is left out.
    /// </summary>
    IEnumerable<Vector2> Lines(Box area, int lines, float seconds)
    {
        for (var down = 0f; down < 1; down += Math.Min(host.FrameSeconds / seconds, 0.25f / lines))
        {
            var across = down * lines % 1;
            yield return area.Min + area.Size * new Vector2((int)(down * lines) % 2 == 0 ? across : 1 - across, 1 - down);
        }
    }

    public void Hold(Node thing, float seconds)
    {
        AwaitRest(thing);
        Begin($"{thing.Name} was held");
        var at = HeadlessHost.PlaceOf(thing);
        host.Press(at).Run(seconds).Release(at);
    }

    /// <summary>Notes an action that only this game has. The present moment is worth a picture.</summary>
    public void Do(string what) => Begin(what);

    void Begin(string what)
    {
        repeated = what == last ? repeated + 1 : 0;
        last = what;
        if (repeated > MostRepeated) throw new StuckException("the same was done again and again");
        Acts?.Invoke();
    }

    /// <summary>Waits until a thing has been visible and still for a moment, or is gone. Buttons may pulse meanwhile.</summary>
    void AwaitRest(Node thing)
    {
        const float calm = 60; // pixels a second: a slow frame moves it further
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

    /// <summary>Whether a thing can be seen: it can't before it has popped up or come in from the side.</summary>
    static bool IsSeen(Node thing, Vector2 place) => MathF.Abs(thing.WorldScale.X) > 0.001f && IsSeen(place);
}
