using System.Diagnostics;
using Engine.Hosts;
using Walks;
using static SDL.SDL3;

namespace Bench;

/// <summary>
/// Plays a whole game as in the window, where workers have the rest of each frame's time. It measures each visible frame: on the floor, in
/// the game and back.
/// </summary>
sealed class GamePlay
{
    /// <summary>Only every second frame is drawn; the one between counts with the same time.</summary>
    const int FramesBetweenPictures = 2;

    const int Second = Screen.UsualFrameRate;

    /// <summary>A frame that takes longer than so many mean ones, of the floor or of the game, is felt as a jerk.</summary>
    const int MostMeans = 5;

    const int MostPlays = 3;

    readonly record struct Frame(int At, double Time, bool IsInGame);

    readonly List<Frame> frames = [];
    readonly Card card;
    long begin;
    double cover, draw;
    bool hasBegun;

    static GamePlay()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"); // sounds are only made ahead if there is a device
        Speaker.Open();
    }

    GamePlay(string name, Card card)
    {
        this.card = card;
        var game = WalkThrough.Of(name);
        var child = game.Begin();
        child.ComesFromElsewhere = true;
        child.Acts += () => hasBegun = true;
        child.Host.Stepping += AwaitWorkers;
        child.Host.Stepped += () => Note((int)child.Now, isInGame: game.Scene == game.Floor || World.Scene?.Name != game.Floor.ToString());
        World.SceneChanged += _ =>
        {
            card.ForgetUnused();
            Allocator.TidyUp();
        };
        PictureShelf.WorksAhead = true;
        var report = game.Run(child);
        if (!report.IsGood) throw new InvalidOperationException(report.ToString());
    }

    /// <summary>The milliseconds of work behind the cover that stays longest.</summary>
    double Opening { get; set; }

    double MeanOf(bool game) => frames.Where(frame => frame.IsInGame == game).Select(frame => frame.Time).DefaultIfEmpty().Average();

    /// <summary>
    /// Measures a game. It is played again until a slow frame comes back at the same place, and so belongs to the game and not to another
    /// program.
    /// </summary>
    public static string Measure(string name, Card card)
    {
        WalkThrough.Of(name).Run(WalkThrough.Of(name).Begin()); // compiles the code, which then runs at full speed
        List<GamePlay> plays = [];
        (double Means, double Time, int At) slowest;
        do
        {
            plays.Add(new(name, card));
            slowest = Enumerable.Range(0, plays[0].frames[^1].At).Max(at => plays.Min(play => play.SlowestAround(at)));
        }
        while (slowest.Means > MostMeans && plays.Count < MostPlays);
        var (busiest, busyAt) = plays.Min(play => play.BusiestSecond());
        return FormattableString.Invariant(
            $"{name} mean {plays.Min(play => play.MeanOf(game: true)):0.0} ms, busiest second {busiest:0.0} ms (at {busyAt} s), slowest frame {slowest.Time:0.0} ms ({slowest.Means:0.0} mean ones, at {slowest.At} s), opens in {plays.Min(play => play.Opening):0} ms, {Environment.WorkingSet >> 20} MB");
    }

    void AwaitWorkers()
    {
        var start = Stopwatch.GetTimestamp();
        while (HeadlessHost.AreWorkersBusy && Stopwatch.GetElapsedTime(begin).TotalSeconds < 1.0 / Second) Thread.Sleep(1);
        if (Child.IsScreenCovered) cover += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        begin = Stopwatch.GetTimestamp();
    }

    void Note(int at, bool isInGame)
    {
        var step = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        if (Time.Frame % FramesBetweenPictures == 0)
        {
            card.Draw(Painter.DrawScreen);
            draw = Stopwatch.GetElapsedTime(begin).TotalMilliseconds - step;
        }
        if (Child.IsScreenCovered) Opening = Math.Max(Opening, cover += step);
        else
        {
            cover = 0;
            if (hasBegun) frames.Add(new(at, step + draw, isInGame));
        }
    }

    /// <summary>
    /// The slowest frame near a second of the game. Two plays may differ by some frames, because workers are sometimes earlier and
    /// sometimes later.
    /// </summary>
    (double Means, double Time, int At) SlowestAround(int second)
    {
        var (onFloor, inGame) = (MeanOf(game: false), MeanOf(game: true));
        return frames.Where(frame => Math.Abs(frame.At - second) <= 1)
            .Select(frame => (frame.Time / (frame.IsInGame ? inGame : onFloor), frame.Time, frame.At)).DefaultIfEmpty().Max();
    }

    /// <summary>The middle frame of the second in which the game has most to draw.</summary>
    (double Time, int At) BusiestSecond() => frames.Where(frame => frame.IsInGame).Chunk(Second)
        .Max(second => (second.Select(frame => frame.Time).Order().ElementAt(second.Length / 2), second[0].At));
}
