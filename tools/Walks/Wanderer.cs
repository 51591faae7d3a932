namespace Walks;

/// <summary>
/// A tireless child with the whole game: it touches everything, follows the hand or a walk-through until it is bored, leaves games in the
/// middle, closes the program and comes back. Its seed decides the player, the day and every action.
/// </summary>
public sealed partial class Wanderer
{
    const float LongestInOneScene = 300, LongestInMenu = 20, LongestCover = 60, LongestWayOut = 240, LongestLesson = 600;
    const int ToGetOut = 18, ToComeBack = 20;

    static readonly string[] waysOut = ["Home", "Close", "OK", "Cancel", "Exit", "Play", "Enter", "Skip", "Accept"];

    /// <summary>Scenes beside the games that can be opened from anywhere.</summary>
    static readonly Scenes[] places =
    [
        .. SceneFloors.All, Scenes.MainMenu, Scenes.DailyReward, Scenes.CharacterCustomingScene,
        Scenes.ReceptionFloor_1_Customization, Scenes.ReceptionFloor_2_Customization, Scenes.ReceptionFloor_3_Customization,
        Scenes.ReceptionFloor_4_Customization, Scenes.ReceptionFloor_Roof_Customization,
    ];

    /// <summary>Games that need a special past of the player.</summary>
    static readonly string[] special = ["first-play", "fashion-challenge"];

    /// <summary>The dates of play: a usual day, and one in each season.</summary>
    static readonly DateTime[] days = [new(2027, 9, 10), new(2027, 10, 25), new(2027, 12, 20), new(2028, 4, 14), new(2028, 7, 20)];

    /// <summary>The frame rates: mostly that of a good computer, sometimes that of an old one that has much else to do.</summary>
    static readonly int[] paces = [60, 60, 60, 144, 30, 10];

    sealed class BoredException : Exception;

    readonly int seed;
    readonly DateTime day;
    readonly Random whims;
    readonly string folder = Directory.CreateTempSubdirectory("tireless-").FullName;
    double bored = double.PositiveInfinity;
    int visits;
    Child child = null!;

    /// <param name="day">The date; null: the one that the seed chooses.</param>
    public Wanderer(int seed, DateTime? day = null)
    {
        (this.seed, whims) = (seed, new(seed));
        this.day = (day ?? days[seed % days.Length]).Date.AddHours(12);
    }

    /// <summary>The game seconds played.</summary>
    public double Played { get; private set; }

    /// <summary>How often each game was begun and finished with its walk-through.</summary>
    public SortedDictionary<string, (int Begun, int Finished)> Games { get; } = [];

    /// <summary>How often each game was begun with random touches, and finished by the hand's help alone.</summary>
    public SortedDictionary<string, (int Begun, int Finished)> Rescues { get; } = [];

    public override string ToString() => $"seed {seed} on {day:d MMMM}";

    public void Play(float minutes)
    {
        var usual = Environment.GetEnvironmentVariable("GAME_DATA_DIR");
        Environment.SetEnvironmentVariable("GAME_DATA_DIR", folder); // keeps the player's data in a pause
        Preferences.Reset(); // else they would stay those of the folder before
        Log.Written += Listen;
        try
        {
            Open();
            BeginPlayer();
            while (Played < minutes * 60) FollowWhim();
            Close();
        }
        finally
        {
            Log.Written -= Listen;
            Environment.SetEnvironmentVariable("GAME_DATA_DIR", usual);
            Preferences.Reset();
            Directory.Delete(folder, recursive: true);
        }
    }

    void Open()
    {
        var host = new HeadlessHost(1920, 1080, seed + visits++ * 1000, day) { WaitsForWorkers = true };
        Player.FinishStartUp();
        host.Stepped += Watch;
        child = new(host, whims.Next()) { ComesFromElsewhere = true, LooksClosely = true };
        (inScene, nextPicture, nextCheck) = (0, 0, 0);
        Note("the game begins");
    }

    /// <summary>Starts a player. Every fifth one is new and has the lessons ahead; the others own little or much.</summary>
    void BeginPlayer()
    {
        if (whims.Next(5) > 0)
        {
            Player.FinishLessons();
            if (whims.Next(4) > 0) Player.OpenRooms();
            child.Host.Step();
            ResourceSystem.GetResource(ResourceType.Diamonds).Count += whims.Next(3) * 1000;
        }
        child.Host.Step();
        if (whims.Next(2) == 0) Languages.SetLanguage(Languages.Language.Russian);
        ComeIn();
    }

    /// <summary>Goes from the program's start to the main menu.</summary>
    void ComeIn() => Do("comes in", float.PositiveInfinity, () =>
    {
        child.Start(Scenes.IntroVideo);
        child.Await(() => World.Scene!.Name == nameof(Scenes.MainMenu), "main menu", seconds: 60);
    });

    static bool IsLearning => !TutorialForElevator.IsFinished;

    bool HasSeenAll => inScene > (scene == nameof(Scenes.MainMenu) ? LongestInMenu : LongestInOneScene);

    void FollowWhim()
    {
        switch (World.IsQuitting ? ToComeBack : HasSeenAll ? ToGetOut : whims.Next(20))
        {
            case < 6: PlayAbout(10 + whims.Next(80)); break;
            case < 8: Do("follows the hand", 20 + whims.Next(100), () => child.PlayAlong(() => false), mayBeLost: true); break;
            case < 12 when !IsLearning: PlayGame(); break;
            case < 16 when !IsLearning: ComeToReason(); break;
            case < 18 when !IsLearning: Do("goes elsewhere", 60, GoElsewhere); break;
            case ToGetOut: Do("wants to get out", float.PositiveInfinity, GetOut); break;
            case 19 when whims.Next(4) == 0: ComeBack(); break;
            case ToComeBack: ComeBack(); break;
        }
    }

    /// <summary>Does something until it is done, or until the child is bored.</summary>
    /// <param name="mayBeLost">Whether the game may have no hint at this moment.</param>
    void Do(string what, float seconds, Action deed, bool mayBeLost = false)
    {
        Note($"-- {what}");
        bored = Played + seconds;
        try
        {
            deed();
        }
        catch (BoredException) { }
        catch (StuckException stuck) when (mayBeLost)
        {
            Note(stuck.Message);
        }
        catch (Exception exception)
        {
            Report($"{what}: {exception}");
        }
        bored = double.PositiveInfinity;
        if (Pointer.IsDown) child.Host.Release(Pointer.Position);
    }

    void PlayAbout(float seconds)
    {
        var (isWild, host) = (whims.Next(2) == 0, child.Host);
        host.FrameSeconds = 1f / child.Pick(paces);
        Do(isWild ? "goes wild" : "plays about", float.PositiveInfinity, () =>
        {
            for (var end = Played + seconds; Played < end && !World.IsQuitting;)
                Try(isWild && whims.Next(2) == 0 ? child.DoWorse : child.DoAnything);
        });
        host.FrameSeconds = 1 / 60f;
    }

    /// <summary>Picks a game that can be played on this day, and sets the past that it needs.</summary>
    (string Name, WalkThrough Game)? PickGame()
    {
        var name = child.Pick([.. WalkThrough.Names.Where(name => !special.Contains(name))]);
        var game = WalkThrough.Of(name, 1 + whims.Next(60));
        return game.Day is { } feast && feast.Month != day.Month ? null : (name, game);
    }

    /// <summary>Plays a game from its floor, to the end or until the child is bored.</summary>
    void PlayGame()
    {
        if (PickGame() is not var (name, game)) return;
        var (begun, finished) = Games.GetValueOrDefault(name);
        Games[name] = (begun + 1, finished);
        Do($"plays {name}", 20 + whims.Next(200), () =>
        {
            AwaitScene();
            MainGameController.Instance?.ResetVariables();
            TaskInfo.TaskInProgress = false; // a visitor's present would be paid on top
            var report = game.RunNow(child);
            if (report.Fault != null) Report($"{name}: {report.Fault}");
            else Games[name] = (begun + 1, finished + 1);
        });
        if (whims.Next(4) == 0) child.Host.Press(Key.Escape); // in the middle of the game
    }

    /// <summary>Goes on with the hand's help alone, whatever the child has done in the game before.</summary>
    void ComeToReason()
    {
        if (PickGame() is not var (name, game)) return;
        Scene? scene = null;
        Do($"sits down at {name}", 60, () =>
        {
            AwaitScene();
            game.SitDown(child);
            scene = World.Scene;
        });
        PlayAbout(whims.Next(120));
        if (scene == null || World.Scene != scene || World.IsQuitting) return;
        var (begun, finished) = Rescues.GetValueOrDefault(name);
        Do("comes to reason", 400, () =>
        {
            child.PlayAlong(() => World.Scene != scene || Child.HasWon);
            finished++;
        }, mayBeLost: true);
        Rescues[name] = (begun + 1, finished);
    }

    void GoElsewhere()
    {
        AwaitScene();
        MainGameController.Instance?.ResetVariables();
        child.Start(child.Pick(places));
    }

    void AwaitScene() => child.Await(() => !Child.IsScreenCovered, "end of the change of scenes", LongestCover);

    /// <summary>Leaves the present scene by the mouse alone, with the hand's help if there is any.</summary>
    void GetOut()
    {
        AwaitScene();
        var (from, start) = (World.Scene, Played);
        while (World.Scene == from && !World.IsQuitting)
        {
            if (Played - start > (IsLearning ? LongestLesson : LongestWayOut))
            {
                Report($"there is no way out of {from!.Name}");
                inScene = 0;
                GoElsewhere();
                return;
            }
            var buttons = from!.Root.AllBelow<Button>(inactiveToo: false).Concat(World.Persistent.AllBelow<Button>(inactiveToo: false))
                .Where(button => button.Interactable && IsWayOut(button.Node)).Select(button => button.Node).ToArray();
            if (buttons.Length > 0 && child.Pick(3) > 0) child.Host.Tap(HeadlessHost.PlaceOf(child.Pick(buttons)));
            else Try(child.Pick(2) == 0 ? () => child.FollowHint() : child.DoAnything);
            child.Wait(1);
        }
    }

    /// <summary>Whether a button leads out by its name, and a finger can reach it.</summary>
    static bool IsWayOut(Node button)
    {
        if (!Array.Exists(waysOut, button.Name.StartsWith)) return false;
        for (var touched = Interface.Touched(HeadlessHost.PlaceOf(button)); touched != null; touched = touched.Parent)
            if (touched == button) return true;
        return false;
    }

    void Try(Action deed)
    {
        try
        {
            deed();
        }
        catch (StuckException stuck)
        {
            Note(stuck.Message);
        }
    }

    /// <summary>Closes the program at any moment, and opens it again.</summary>
    void ComeBack()
    {
        var before = Belongings();
        Close();
        Open();
        if (Belongings() is var after && after != before) Report($"{before} became {after} while the game was closed");
        ComeIn();
    }

    static string Belongings() =>
        string.Join(", ", currencies.Select(currency => $"{ResourceSystem.GetResource(currency).Count} {currency}"))
        + $", {SaveManager.GetSkinCount()} dolls";
}
