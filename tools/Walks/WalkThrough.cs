using System.Text.RegularExpressions;
using Game.Reception.Hub.Cabinets;
using Game.Reception.Hub.Transition;

namespace Walks;

/// <summary>
/// Plays one game as a child does, by pointer events only: from its floor to the reward and back. Tests, pictures and the bench use the
/// same walk-throughs. Each subclass is found automatically, and its name is the game's: <c>IceCream</c> is played as "ice-cream".
/// </summary>
public abstract partial class WalkThrough
{
    static readonly SortedDictionary<string, Type> all = FindAll();

    public static IReadOnlyCollection<string> Names => all.Keys;

    public string Name => NameOf(GetType());

    /// <summary>The floor on which the walk-through begins and ends.</summary>
    public abstract Scenes Floor { get; }

    /// <summary>
    /// The game's number, such as <see cref="CabinetType.BARBER"/> or, in the game room, <see cref="CabinetType.PINBALL"/>.
    /// </summary>
    public abstract CabinetType Entry { get; }

    /// <summary>The scene in which the game begins.</summary>
    public virtual Scenes Scene =>
        Room == null ? SceneByCabinetData.GetSceneByCabinetType(Entry) : TransitionSceneController.SceneOf(Entry);

    /// <summary>The kind of dish, for a game of the fresh bar.</summary>
    protected virtual DishType? Dish => null;

    /// <summary>The room in which this game is chosen among several; null for a game with a door of its own.</summary>
    TransitionRoom? Room => Array.Find(TransitionRoom.All, room => room.Games.Any(game => game.Cabinet == Entry));

    /// <summary>The name of the card that is tapped in the room where games are chosen.</summary>
    protected virtual string Card => $"{Entry}{Dish}";

    /// <summary>The date on which the game can be played; null: any.</summary>
    public virtual DateTime? Day => null;

    /// <summary>The diamonds that the game pays, once.</summary>
    public virtual int Reward => CommonIndents.DefaultMinigameReward;
    public virtual ResourceType Currency => ResourceType.Diamonds;

    /// <summary>
    /// Whether the child looks at its work for a while before the win panel comes. The reward is paid before that, so that the child may
    /// leave.
    /// </summary>
    protected virtual bool IsAdmired => false;

    /// <summary>Makes a new walk-through for a game. Each play needs its own, because it may store the child's choices in fields.</summary>
    public static WalkThrough Of(string name) => all.TryGetValue(name, out var type)
        ? (WalkThrough)Activator.CreateInstance(type, nonPublic: true)!
        : throw new ArgumentException($"There is no walk-through \"{name}\". There are: {string.Join(", ", Names)}.");

    /// <summary>
    /// Makes a walk-through for a child that plays many games in a row. If the game has several variants, the seed chooses one.
    /// </summary>
    public static WalkThrough Of(string name, int seed)
    {
        var game = Of(name);
        game.Seed = seed;
        return game;
    }

    static SortedDictionary<string, Type> FindAll()
    {
        var found = new SortedDictionary<string, Type>();
        foreach (var type in typeof(WalkThrough).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(WalkThrough)) && !type.IsAbstract))
            if (!found.TryAdd(NameOf(type), type))
                throw new InvalidOperationException($"{type} needs another name: \"{NameOf(type)}\" is {found[NameOf(type)]}.");
        return found;
    }

    static string NameOf(Type type) => Capital().Replace(type.Name, "-$0").ToLowerInvariant();

    [GeneratedRegex("(?<!^)[A-Z]")]
    private static partial Regex Capital();

    /// <summary>The seed, which chooses the variant of the game, also before it begins.</summary>
    protected int Seed { get; private set; } = 1;

    /// <summary>Sets what the player has done before. By default all lessons are learned and all rooms are open.</summary>
    protected virtual void Prepare()
    {
        Player.FinishLessons();
        Player.OpenRooms();
    }

    /// <summary>Stores the choice that the floor would have stored, for rounds that begin in the game's own scene.</summary>
    protected virtual void NoteChoice() { }

    /// <summary>Goes from the floor into the game.</summary>
    protected virtual void Enter(Child child)
    {
        child.Start(Floor);
        var isAsked = Room?.Cabinet == Entry;
        child.BringDollTo(Room?.Cabinet ?? Entry, Room == null || isAsked ? CabinetType.NONE : Entry);
        child.Tap("Enter");
        if (isAsked) child.Tap(Card); // if nothing is asked, the game begins to which the doll was brought
    }

    /// <summary>
    /// Plays from the game's first moment until its win panel comes. <c>child.PlayAlong()</c> follows panels and helping hands; everything
    /// else in the game is played here, and its result is checked.
    /// </summary>
    protected abstract void Play(Child child);

    /// <summary>Plays the game of another walk-through as a part of this one.</summary>
    protected static void Play(WalkThrough game, Child child) => game.Play(child);

    /// <summary>Goes from the win panel back to the floor.</summary>
    protected virtual void Leave(Child child) => child.LeaveWinPanel();

    /// <summary>Starts a new game with a child to play it.</summary>
    /// <param name="seed">The seed of the child's choices, and of everything random in the game.</param>
    /// <param name="day">The date; null: the walk-through's own.</param>
    public Child Begin(int seed = 1, int width = 1280, int height = 720, DateTime? day = null, Habit habit = Habit.None)
    {
        Seed = seed;
        var host = habit == Habit.None ? new HeadlessHost(width, height, seed, day ?? Day)
            : new ClumsyHost(width, height, seed, day ?? Day, habit);
        Player.FinishStartUp();
        Prepare();
        return new(host, seed) { Habit = habit };
    }

    /// <summary>Plays the game from its floor and back. It never throws: a child that gets stuck is noted in the report.</summary>
    /// <param name="child">The child from <see cref="Begin"/>.</param>
    public Report Run(Child child) => Watch(child, () =>
    {
        Enter(child);
        PlayOnce(child);
    });

    /// <summary>
    /// Plays like <see cref="Run"/>, but from the program's first picture on: through the menu, and up with the elevator.
    /// </summary>
    public Report RunFromTheDoor(Child child) => Watch(child, () =>
    {
        Prepare();
        child.ComeIn();
        EnterFromSalon(child);
        PlayOnce(child);
    });

    /// <summary>Goes into the game from the salon, in which <see cref="RunFromTheDoor"/> arrives.</summary>
    protected virtual void EnterFromSalon(Child child) => Enter(child);

    /// <summary>Plays only the game itself, without the ways there and back, for many rounds of it.</summary>
    public Report RunRound(Child child) => Watch(child, () =>
    {
        Open(child);
        Play(child);
        if (World.Scene!.Root.GetBelow<MiniGameController>() != null) child.AwaitWinPanel();
        child.Paid = ResourceSystem.GetResource(Currency).Count;
    });

    /// <summary>A child that chooses nothing by itself, but copies whatever the hand shows, until it has won.</summary>
    public Report RunAfterHand(Child child) => Watch(child, () =>
    {
        Open(child);
        child.FollowsOnlyHand = true;
        child.PlayAlong();
    });

    /// <summary>
    /// Touches, drags and leaves everything at random for some minutes, in which the game may pay once at most. Then the game is played
    /// from its beginning, and must not have suffered.
    /// </summary>
    public Report RunTireless(Child child, float minutes) => Watch(child, () =>
    {
        Open(child);
        var payments = 0;
        ResourceSystem.GetResource(Currency).OnCountUpdate += (before, after) =>
        {
            if (after > before && IsPlaying) payments++;
        };
        for (var end = Time.RealNow + minutes * 60; Time.RealNow < end; payments = 0)
        {
            while (IsPlaying && Time.RealNow < end) child.DoAnything();
            child.Expect(payments <= MostPayments, $"it has paid {payments} times");
            Open(child);
        }
        PlayOnce(child);
    });

    /// <summary>False as soon as the child has left the game.</summary>
    protected virtual bool IsPlaying => World.Scene!.Name != Floor.ToString();

    /// <summary>How often one round may pay.</summary>
    protected virtual int MostPayments => 1;

    /// <summary>Starts the game as the floor does, which drops anything half done.</summary>
    protected virtual void Open(Child child)
    {
        child.Await(() => !SceneLoaderBase.IsLoadingLevel(), "end of the way out");
        MainGameController.Instance?.ResetVariables();
        NoteChoice();
        child.Start(Scene);
    }

    /// <summary>Plays once, until the child is back on the floor.</summary>
    protected virtual void PlayOnce(Child child)
    {
        child.AwaitScene(Scene);
        var before = ResourceSystem.GetResource(Currency).Count;
        var paidAt = child.Now;
        ResourceSystem.GetResource(Currency).OnCountUpdate += (_, _) => paidAt = child.Now;
        var watch = WatchWayOut(child);
        child.Acts += watch;
        try
        {
            Play(child);
        }
        finally
        {
            child.Acts -= watch;
        }
        if (IsAdmired)
        {
            child.AwaitWinPanel();
            child.Expect(child.Now - paidAt > 0.5f, "who leaves while the work is admired loses the reward");
        }
        Leave(child);
        child.AwaitScene(Floor);
        child.Wait(2);
        child.Paid = ResourceSystem.GetResource(Currency).Count - before;
        child.Expect(child.Paid == Reward, $"{Reward} {Currency} were to be paid, not {child.Paid}");
    }

    /// <summary>
    /// Returns what checks at each action that the game would ask the child before it leaves, soon after the first thing that it has made.
    /// Turning cards, to choose what it makes, doesn't count.
    /// </summary>
    static Action WatchWayOut(Child child)
    {
        const int first = 8;
        var actions = 0;
        return () =>
        {
            var stage = World.Scene!.Root;
            if (stage.GetBelow<CardList>(inactiveToo: false) == null && actions++ == first
                && stage.GetBelow<MiniGameController>() is { IsComplete: false, HasWork: null } game)
                child.Expect(game.IsHalfMade, "who leaves now loses its work without a question");
        };
    }

    /// <summary>Starts the child at the game's beginning, without playing it.</summary>
    internal void SitDown(Child child)
    {
        Prepare();
        Open(child);
    }

    /// <summary>Plays the whole game within a player's present state.</summary>
    internal Report RunNow(Child child)
    {
        Prepare();
        return Run(child);
    }

    Report Watch(Child child, Action play)
    {
        var errors = new List<string>();
        void Listen(LogKind kind, string text, string source)
        {
            if (kind >= LogKind.Error) lock (errors) errors.Add(text);
        }
        Log.Written += Listen;
        var unread = new SortedSet<string>();
        using var reader = new LabelReader(child.Host, text =>
        {
            if (text.Fault != "") unread.Add($"{text} in {World.Scene!.Name}");
        });
        using var faces = new FaceWatch(child.Host, () => child.Where);
        string? fault = null;
        try
        {
            play();
        }
        catch (Exception stuck) when (stuck is StuckException or TimeoutException or ArgumentException or InvalidOperationException)
        {
            fault = stuck.Message + child.Where;
        }
        finally
        {
            Log.Written -= Listen;
        }
        return new(Name, child.Now, child.Paid, Currency, World.Scene?.Name ?? "no scene", fault, [.. errors, .. unread]);
    }
}
