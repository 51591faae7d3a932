using System.Diagnostics;
using static SDL.SDL3;

namespace Walks.Window;

/// <summary>
/// Plays the game in its own window, on its own clock. The child moves the computer's real mouse (through <c>xdotool</c>). It runs on a
/// thread of its own, while the game waits between two frames.
/// </summary>
sealed class MouseHost : HeadlessHost
{
    /// <summary>After how many frames an event that got lost is sent again, and how often.</summary>
    const int FramesUntilAgain = 30, MostTries = 10;

    readonly SemaphoreSlim thinks = new(0), isDone = new(0);
    readonly TextWriter mouse = TakeMouse();
    bool isOver;

    /// <summary>
    /// Starts the child before the first picture comes. It plays these games one after another, all on the first one's day. If one goes
    /// wrong, the program ends with an error.
    /// </summary>
    public static void Play(string[] games) => World.RunBegun += () =>
    {
        var host = new MouseHost();
        if (WalkThrough.Of(games[0]).Day is { } day) WallClock.GoTo(day);
        World.Persistent.Add("Child").Add(new Turn(host));
        new Thread(() => host.PlayAll(games)) { IsBackground = true }.Start();
    };

    sealed class Turn(MouseHost host) : Component
    {
        protected override void OnLateUpdate() => host.Think();
    }

    void PlayAll(string[] games)
    {
        thinks.Wait();
        for (var i = 0; i < games.Length; i++)
        {
            var (game, child) = (WalkThrough.Of(games[i]), new Child(this, seed: 1));
            var report = i == 0 ? game.RunFromTheDoor(child) : game.RunNow(child);
            var diamonds = ResourceSystem.GetResource(ResourceType.Diamonds).Count;
            Console.WriteLine($"{report}, with {diamonds} diamonds and {Environment.WorkingSet >> 20} MB of memory");
            if (!report.IsGood) Environment.Exit(1);
        }
        isOver = true;
        isDone.Release();
    }

    void Think()
    {
        if (isOver) return;
        thinks.Release();
        isDone.Wait();
    }

    protected override void Advance(float seconds)
    {
        isDone.Release();
        thinks.Wait();
        FrameSeconds = Math.Max(Time.RealDelta, 1 / 60f);
    }

    /// <summary>Doesn't load a scene directly: the child goes there as a player would, to other floors with the elevator.</summary>
    public override HeadlessHost Start(string scene)
    {
        if (World.Scene!.Name != scene) new Child(this, seed: 1).RideTo(Enum.Parse<Scenes>(scene));
        return this;
    }

    public override HeadlessHost Run(float seconds)
    {
        for (var end = Time.RealNow + seconds; Time.RealNow < end;) Step();
        return this;
    }

    public override HeadlessHost Move(Vector2 to)
    {
        Tell(WayTo(to, out _));
        Step();
        return this;
    }

    static unsafe string WayTo(Vector2 place, out Vector2 end)
    {
        var (x, y) = (Math.Clamp((int)place.X, 0, Screen.Width - 1), Math.Clamp((int)(Screen.Height - place.Y), 0, Screen.Height - 1));
        end = new(x, Screen.Height - y);
        using var windows = SDL_GetWindows()!;
        var picture = PicturePlace.In(windows[0]); // between bars, and perhaps enlarged
        var way = Vector2.Round(new Vector2(x, y) / Screen.Size * new Vector2(picture.Width, picture.Height));
        return $"mousemove --window %1 {picture.Left + way.X} {picture.Top + way.Y}";
    }

    void MoveTo(Vector2 place) => Insist(WayTo(place, out var end), () => Vector2.Distance(Pointer.Position, end) < 1);

    protected override void PressPointer(Vector2 at)
    {
        MoveTo(at);
        Insist("mousedown 1", () => Pointer.IsDown);
    }

    protected override void ReleasePointer(Vector2 at)
    {
        MoveTo(at);
        Insist("mouseup 1", () => !Pointer.IsDown);
    }

    /// <summary>Sends a command until the game has noticed it.</summary>
    void Insist(string command, Func<bool> hasArrived)
    {
        for (var tries = 0; !hasArrived(); tries++)
        {
            if (tries == MostTries) throw new StuckException($"the window doesn't notice \"{command}\"");
            Tell(command);
            for (var frame = 0; frame < FramesUntilAgain && !hasArrived(); frame++) Step();
        }
    }

    void Tell(string command)
    {
        mouse.WriteLine(command);
        mouse.Flush();
    }

    /// <summary>
    /// Starts <c>xdotool</c> and returns its input. A game for Windows, played through Wine, can't start programs of Linux: it writes into
    /// a file, which a script outside passes on to <c>xdotool</c>. The first line finds the game's window, which is "%1" from then on.
    /// </summary>
    static TextWriter TakeMouse()
    {
        var file = Environment.GetEnvironmentVariable("GAME_MOUSE");
        var mouse = file != null ? new StreamWriter(file)
            : Process.Start(new ProcessStartInfo("xdotool", "-") { RedirectStandardInput = true })!.StandardInput;
        var mark = file != null ? "--name '^Sparkle Tower$'" : $"--pid {Environment.ProcessId}";
        mouse.NewLine = "\n";
        mouse.WriteLine($"search --sync --onlyvisible {mark}");
        return mouse;
    }
}
