using System.Text.RegularExpressions;
using Game.Reception.Hub.Cabinets;
using Game.Reception.Hub.Transition;

namespace Walks;

/// <summary>
/// One game as a child plays it, by pointer events only: from its floor to the reward and back. Tests, pictures and the bench play the same
/// one. Each subclass is found by itself, and its name is the game's: <c>IceCream</c> is played as "ice-cream".
/// </summary>
public abstract partial class WalkThrough
{
    static readonly SortedDictionary<string, Type> all = new(typeof(WalkThrough).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(WalkThrough)) && !type.IsAbstract).ToDictionary(NameOf));

    public static IReadOnlyCollection<string> Names => all.Keys;

    public string Name => NameOf(GetType());

    /// <summary>Where the way begins and ends.</summary>
    public abstract Scenes Floor { get; }

    /// <summary>What is played, such as <see cref="CabinetType.BARBER"/> or, in the game room, <see cref="CabinetType.PINBALL"/>.</summary>
    public abstract CabinetType Entry { get; }

    /// <summary>In which the game begins.</summary>
    public virtual Scenes Scene =>
        Room == null ? SceneByCabinetData.GetSceneByCabinetType(Entry) : TransitionSceneController.SceneOf(Entry);

    /// <summary>Of a dish of the fresh bar.</summary>
    protected virtual DishType? Dish => null;

    /// <summary>The name of the card that is tapped in that room.</summary>
    protected virtual string Card => $"{Entry}{Dish}";

    /// <summary>A room where one of several games is chosen, if it is one of those.</summary>
    TransitionRoom? Room => Array.Find(TransitionRoom.All, room => room.Games.Any(game => game.Cabinet == Entry));

    /// <summary>On which it can be played; any, if none is given.</summary>
    public virtual DateTime? Day => null;

    /// <summary>What the game pays, once.</summary>
    public virtual int Reward => CommonIndents.DefaultMinigameReward;
    public virtual ResourceType Currency => ResourceType.Diamonds;

    /// <summary>
    /// The child looks at what it has made for a while before the win panel comes. It has been paid by then, so that it may leave.
    /// </summary>
    protected virtual bool IsAdmired => false;

    /// <summary>A new one each time: it may keep in fields what the child has chosen.</summary>
    public static WalkThrough Of(string name) => all.TryGetValue(name, out var type)
        ? (WalkThrough)Activator.CreateInstance(type, nonPublic: true)!
        : throw new ArgumentException($"There is no walk-through \"{name}\". There are: {string.Join(", ", Names)}.");

    /// <summary>For a child that plays many in a row: the seed chooses which one it is, if the game is several ones.</summary>
    internal static WalkThrough Of(string name, int seed)
    {
        var game = Of(name);
        game.Seed = seed;
        return game;
    }

    static string NameOf(Type type) => Capital().Replace(type.Name, "-$0").ToLowerInvariant();

    [GeneratedRegex("(?<!^)[A-Z]")]
    private static partial Regex Capital();

    /// <summary>For a game that is several ones: the seed chooses which, also before it begins.</summary>
    protected int Seed { get; private set; } = 1;

    /// <summary>What the player has done before: usually there are no more lessons, and all rooms are open.</summary>
    protected virtual void Prepare()
    {
        Player.FinishLessons();
        Player.OpenRooms();
    }

    /// <summary>What the floor would have noted, for rounds that begin in the game's own scene.</summary>
    protected virtual void NoteChoice() { }

    /// <summary>From the floor into the game.</summary>
    protected virtual void Enter(Child child)
    {
        child.Start(Floor);
        child.BringDollTo(Room?.Cabinet ?? Entry);
        child.Tap("Enter");
        if (Room != null) child.Tap(Card);
    }

    /// <summary>
    /// From the game's first moment until its win panel comes. <c>child.PlayAlong()</c> does what panels and helping hands ask for;
    /// whatever else the game wants is done here, and what was made is checked here.
    /// </summary>
    protected abstract void Play(Child child);

    /// <summary>Another walk-through's game, as a part of this one.</summary>
    protected static void Play(WalkThrough game, Child child) => game.Play(child);

    /// <summary>From the win panel back to the floor.</summary>
    protected virtual void Leave(Child child) => child.LeaveWinPanel();

    /// <summary>Starts a new game, and sits a child down at it.</summary>
    /// <param name="seed">Of what the child chooses, and of everything random in the game.</param>
    /// <param name="day">If it isn't the walk-through's own.</param>
    public Child Begin(int seed = 1, int width = 1280, int height = 720, DateTime? day = null)
    {
        Seed = seed;
        var host = new HeadlessHost(width, height, seed, day ?? Day);
        Player.FinishStartUp();
        Prepare();
        return new(host, seed);
    }

    /// <summary>Never throws: a child that doesn't get on is told in the report.</summary>
    /// <param name="child">From <see cref="Begin"/>.</param>
    public Report Run(Child child) => Watch(child, () =>
    {
        Enter(child);
        PlayOnce(child);
    });

    /// <summary>The same from the first picture of the whole program on: through the menu, and up with the elevator.</summary>
    public Report RunFromTheDoor(Child child) => Watch(child, () =>
    {
        Prepare();
        child.ComeIn();
        EnterFromSalon(child);
        PlayOnce(child);
    });

    /// <summary>Who comes in begins there.</summary>
    protected virtual void EnterFromSalon(Child child) => Enter(child);

    /// <summary>Only the game itself, without the way there and back: to play many rounds of it.</summary>
    public Report RunRound(Child child) => Watch(child, () =>
    {
        NoteChoice();
        child.Start(Scene);
        Play(child);
        child.AwaitWinPanel();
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
    /// Some minutes without sense: everything is touched, pulled and left in the middle, and a game pays once at most. Then it is played
    /// from its beginning, as if nothing had been.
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

    /// <summary>As the floor does it: what was left half done is forgotten.</summary>
    protected virtual void Open(Child child)
    {
        child.Await(() => !SceneLoaderBase.IsLoadingLevel(), "end of the way out");
        MainGameController.Instance?.ResetVariables();
        NoteChoice();
        child.Start(Scene);
    }

    /// <summary>Up to the moment when the child is back on the floor.</summary>
    protected virtual void PlayOnce(Child child)
    {
        child.AwaitScene(Scene);
        var before = ResourceSystem.GetResource(Currency).Count;
        var paidAt = child.Now;
        ResourceSystem.GetResource(Currency).OnCountUpdate += (_, _) => paidAt = child.Now;
        Play(child);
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

    /// <summary>Sits down at the game's beginning, and is left alone with it.</summary>
    internal void SitDown(Child child)
    {
        Prepare();
        Open(child);
    }

    /// <summary>All of it, in the middle of a player's life.</summary>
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
