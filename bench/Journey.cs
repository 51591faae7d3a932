using Engine.Hosts;
using Walks;

namespace Bench;

/// <summary>
/// Plays as one player from the first start on: the lessons, the rooms of the salon, a doll of its own, and game after game. For each feast
/// the game is closed and opened again. Everything that was paid, bought or made has to be there, and memory must not grow.
/// </summary>
sealed class Journey(Card? card)
{
    const string Lessons = "first-play";
    const int FramesBetweenPictures = 6, DollPrice = 50;

    /// <summary>Walk-throughs that aren't played here: they give themselves diamonds, so that the count would be wrong.</summary>
    static readonly string[] left = [Lessons, "sidekick"];

    readonly List<string> faults = [];
    int paid, spent, frame;
    long peak;
    Child child = null!;

    /// <param name="card">null: nothing is drawn. That is much faster, but says little about memory.</param>
    /// <returns>True if there was no fault.</returns>
    public static bool Play(string[] games, Card? card)
    {
        Allocator.GiveBackLargeBlocks();
        Environment.SetEnvironmentVariable("GAME_DATA_DIR", Player.TemporaryFolder("journey")); // kept for all runs
        var journey = new Journey(card);
        void Listen(LogKind kind, string text, string source)
        {
            if (kind >= LogKind.Error) journey.Note("logged: " + text);
        }
        Log.Written += Listen;
        World.SceneChanged += _ =>
        {
            card?.ForgetUnused();
            Allocator.TidyUp();
        };
        journey.Go(games.Length > 0 ? games : [.. WalkThrough.Names.Except(left)]);
        Log.Written -= Listen;
        Console.WriteLine($"{journey.paid} diamonds earned, {journey.spent} spent; {journey.faults.Count} faults");
        return journey.faults.Count == 0;
    }

    void Go(string[] games)
    {
        Open(WalkThrough.Of(Lessons).Begin());
        Play(Lessons);
        child.FollowsOnlyHand = false;
        Player.Speaks(child.Host, Ovra.Languages.Language.Russian); // the language has to last, too
        GoElsewhere();
        Try(child.BuyRooms);
        var hasBought = false;
        foreach (var day in games.GroupBy(game => WalkThrough.Of(game).Day).OrderBy(day => day.Key))
        {
            if (day.Key != null) Try(() => ComeBack(day.Key));
            foreach (var game in day)
            {
                Play(game);
                if (hasBought || Diamonds < DollPrice) continue;
                hasBought = true;
                GoElsewhere();
                Try(child.BuyDoll);
            }
        }
        if (!hasBought) Console.WriteLine("There was never enough for a doll.");
        Try(() => ComeBack(null));
    }

    void Open(Child player)
    {
        child = player;
        PictureShelf.WorksAhead = card != null;
        ResourceSystem.GetResource(ResourceType.Diamonds).OnCountUpdate += (before, after) =>
        {
            if (after > before) paid += after - before;
            else spent += before - after;
        };
        child.Host.Stepped += () =>
        {
            if (++frame % FramesBetweenPictures != 0 || card == null) return;
            card.Draw(Painter.DrawScreen);
            peak = Math.Max(peak, Environment.WorkingSet);
        };
    }

    void Play(string game)
    {
        peak = 0;
        GoElsewhere();
        var report = WalkThrough.Of(game).Run(child);
        if (report.Fault != null) Note($"{game}: {report.Fault}");
        child.Wait(5);
        Allocator.TidyUp();
        Console.WriteLine($"{game}: {(card == null ? "" : $"{peak >> 20} MB at most, ")}{Environment.WorkingSet >> 20} MB back on the floor, {Diamonds} diamonds");
    }

    /// <summary>Clears the last game, so that no doll returns from it to a floor on which it never was.</summary>
    static void GoElsewhere() => MainGameController.Instance?.ResetVariables();

    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    /// <summary>Closes the game and opens it again on another day, from the start to the floor.</summary>
    void ComeBack(DateTime? day)
    {
        var before = Belongings.Take();
        World.RaiseQuitting();
        var host = new HeadlessHost(day: day);
        Player.FinishStartUp();
        Open(new(host, seed: 1));
        var now = Belongings.Take();
        child.Start(Scenes.IntroVideo);
        child.ComeIn();
        Console.WriteLine($"back on {WallClock.Now:d MMMM}: {now}");
        foreach (var change in before.ChangesTo(now)) Note(change);
        if (Diamonds != paid - spent) Note($"{paid} diamonds were paid and {spent} spent, but there are {Diamonds}");
    }

    void Try(Action part)
    {
        try
        {
            part();
        }
        catch (Exception stuck) when (stuck is StuckException or TimeoutException or ArgumentException or InvalidOperationException)
        {
            Note(stuck.Message);
        }
    }

    /// <summary>Notes a fault. Workers call it, too, when they log errors.</summary>
    void Note(string fault)
    {
        lock (faults) faults.Add(fault);
        Console.WriteLine("FAULT " + fault);
    }
}
