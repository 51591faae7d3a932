using Game.Kit.Missions;
using Game.Kit.Panels;

namespace Walks;

/// <summary>Who plays: with one finger, at a child's pace, choosing by chance. Everything waits until it can be done, or tells why it can't.</summary>
public sealed partial class Child(HeadlessHost host, int seed)
{
    const float Patience = 30, Reaction = 0.3f;

    readonly Random wishes = new(seed);
    string last = "";

    /// <summary>The child begins to do something.</summary>
    public event Action? Acts;

    /// <summary>For what takes more than a finger: keys, the wheel, another size of the window.</summary>
    public HeadlessHost Host => host;

    /// <summary>Game seconds since it began.</summary>
    public float Now => (float)Time.Now;

    /// <summary>What the game has paid, when it is over.</summary>
    public int Paid { get; internal set; }

    /// <summary>What was chosen last from each panel, by the panel's name.</summary>
    public Dictionary<string, int> Chosen { get; } = [];

    static Node Root => World.Scene!.Root;

    /// <summary>For messages: the step of the game, and the last thing that was done.</summary>
    internal string Where =>
        $"{(World.Scene?.Root.GetBelow<MissionController>() is { } missions ? $" (step {missions.GetCurrentMissionType().Name})" : "")}{(last == "" ? "" : $", after {last}")}";

    /// <summary>A whole number from 0 up to <paramref name="count"/>, without <paramref name="count"/>.</summary>
    public int Pick(int count) => wishes.Next(count);

    public T Pick<T>(IReadOnlyList<T> items) => items[wishes.Next(items.Count)];

    /// <summary>Begins in that scene.</summary>
    public void Start(Scenes floor) => host.Start(floor.ToString()).Run(1);

    public void Wait(float seconds) => host.Run(seconds);

    /// <summary>Lets time pass until it is so.</summary>
    /// <param name="what">Ends the sentence "There was no ...".</param>
    public void Await(Func<bool> condition, string what, float seconds = Patience)
    {
        for (var end = Time.RealNow + seconds; !condition(); host.Step())
            if (Time.RealNow > end) throw new StuckException($"there was no {what} within {seconds} s");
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
        [.. thing.AllBelow<Sprite>(inactiveToo: false).Where(sprite => sprite is { Enabled: true, Tint.A: > 0, Picture: not null } && where?.Invoke(sprite) != false)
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

    internal void AwaitWinPanel() => Await(() => Root.Find("OK") is { IsLive: true }, "win panel");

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

    /// <summary>Goes over a thing in close lines, as one paints or wipes: with the finger, or with a tool that it takes first.</summary>
    /// <param name="size">Of what it covers, in units of the stage.</param>
    public void Rub(Node thing, Vector2 size, float seconds = 2, Node? tool = null)
    {
        const int lines = 6;
        AwaitRest(tool ?? thing);
        Begin($"rubbing {thing.Name}");
        var middle = thing.WorldPosition;
        Vector2 At(float share)
        {
            var line = (int)(share * lines);
            var across = share * lines - line;
            return Camera.Main!.ToScreen(middle + size * new Vector2((line % 2 == 0 ? across : 1 - across) - 0.5f, 0.5f - share));
        }
        host.Press(tool == null ? At(0) : HeadlessHost.PlaceOf(tool)).Run(0.1f);
        for (var time = 0f; time < seconds; time += Time.RealDelta) host.Move(At(time / seconds));
        host.Release(Pointer.Position);
    }

    /// <summary>Presses and holds.</summary>
    public void Hold(Node thing, float seconds)
    {
        AwaitRest(thing);
        Begin($"{thing.Name} was held");
        var at = HeadlessHost.PlaceOf(thing);
        host.Press(at).Run(seconds).Release(at);
    }

    /// <summary>Chooses something that is open and in sight, changes its mind now and then, and confirms.</summary>
    /// <returns>Its number.</returns>
    public int Choose(SelectableItemsPanel panel)
    {
        var name = panel.Node.Name;
        bool IsOver() => panel is not { Node.IsLive: true, Mover.IsShown: true };
        for (var tries = 1 + Pick(2); tries > 0; tries--)
        {
            Wait(0.8f);
            var slots = panel.SelectButtons.Where(button => button.IsAvailable && IsInSight(panel, button.Node)).ToArray();
            if (slots.Length > 0) Tap(Pick(slots).Node);
            else Expect(IsOver(), $"nothing in {name} can be chosen");
        }
        if (panel.Apply is { } apply)
        {
            Await(() => apply.IsShown || IsOver(), "button that confirms");
            if (!IsOver()) Tap(apply.Node);
            Await(IsOver, $"end of the choice in {name}");
        }
        return Chosen[name] = panel.Selected?.Id ?? throw new StuckException($"nothing is chosen in {name}");
    }

    static bool IsInSight(SelectableItemsPanel panel, Node slot) => panel.VisionMask.Area.Contains(panel.VisionMask.Node.FromWorld(slot.WorldPosition));

    void Begin(string what)
    {
        last = what;
        Acts?.Invoke();
    }

    /// <summary>Until the child has seen it. Buttons may breathe meanwhile, but not run away.</summary>
    void AwaitRest(Node thing)
    {
        var (before, since) = (new Vector2(-1000), Time.RealNow);
        Await(() =>
        {
            var place = HeadlessHost.PlaceOf(thing);
            if (Vector2.Distance(place, before) > 1) since = Time.RealNow;
            before = place;
            return Time.RealNow - since > Reaction;
        }, $"rest for {thing.Name}");
    }
}
