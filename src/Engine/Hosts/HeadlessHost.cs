using SkiaSharp;

namespace Engine.Hosts;

/// <summary>
/// Runs the game without a window or sound, on a clock that the caller steps. Only one host runs at a time; a new one starts clean.
/// A subclass may lead a game that runs elsewhere.
/// </summary>
public class HeadlessHost
{
    /// <summary>The default date of a run. It is far from every feast, so that runs are the same on any day.</summary>
    static readonly DateTime usualDay = new(2027, 9, 10, 12, 0, 0);

    /// <param name="day">The date on which the game is played.</param>
    public HeadlessHost(int width = 1280, int height = 720, int seed = 1, DateTime? day = null)
    {
        World.EndRun();
        SceneLoad.MillisecondsPerFrame = double.PositiveInfinity;
        MainThread.AwaitWorkers = null;
        Chance.Seed(seed);
        Screen.Resize(width, height);
        WallClock.GoTo(day ?? usualDay);
        World.BeginRun();
    }

    /// <summary>For a subclass that leads a game which runs already.</summary>
    protected HeadlessHost() { }

    /// <summary>The length of a frame. Tests change it to see whether a game runs alike at any frame rate.</summary>
    public float FrameSeconds { get; set; } = 1 / 60f;

    public Scene Scene => World.Scene ?? throw new InvalidOperationException("No scene has started yet.");

    /// <summary>Loads a scene and steps until it is live.</summary>
    public virtual HeadlessHost Start(string scene)
    {
        var load = World.Load(scene);
        while (!load.IsOver) Step();
        if (load.Error != null) throw new InvalidOperationException($"The scene \"{scene}\" did not start.", load.Error);
        Step();
        return this;
    }

    /// <summary>Raised before and after each frame, for tools that watch.</summary>
    public event Action? Stepping, Stepped;

    /// <summary>
    /// If true, each frame waits for all workers: a run with the same seed is then the same again, however busy the machine is.
    /// </summary>
    public bool WaitsForWorkers { get => MainThread.AwaitWorkers != null; set => MainThread.AwaitWorkers = value ? AwaitWorkers : null; }

    static void AwaitWorkers()
    {
        while (AreWorkersBusy) Thread.Yield();
    }

    /// <summary>Whether any worker thread but the present one has work: tests run on a worker thread themselves.</summary>
    public static bool AreWorkersBusy
    {
        get
        {
            ThreadPool.GetMaxThreads(out var all, out _);
            ThreadPool.GetAvailableThreads(out var idle, out _);
            var present = Thread.CurrentThread.IsThreadPoolThread ? 1 : 0;
            return all - idle > present || ThreadPool.PendingWorkItemCount > 0;
        }
    }

    public void Step(float? seconds = null)
    {
        Stepping?.Invoke();
        Advance(seconds ?? FrameSeconds);
        Stepped?.Invoke();
    }

    protected virtual void Advance(float seconds)
    {
        MainThread.AwaitWorkers?.Invoke();
        World.Step(seconds);
    }

    public virtual HeadlessHost Run(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds / FrameSeconds); frames > 0; frames--) Step();
        return this;
    }

    /// <summary>Steps until the condition holds; throws if it doesn't within that many game seconds.</summary>
    public HeadlessHost RunUntil(Func<bool> condition, float seconds = 60, string? what = null)
    {
        for (var frames = (int)(seconds / FrameSeconds); !condition(); frames--)
        {
            if (frames <= 0) throw new TimeoutException($"{what ?? "What was waited for"} did not happen within {seconds} s.");
            Step();
        }
        return this;
    }

    public Node Find(string name) =>
        Scene.Root.Find(name) ?? World.Persistent.Find(name) ?? throw new ArgumentException($"There is no \"{name}\" in {Scene.Name}.");

    public HeadlessHost Tap(string node) => Tap(PlaceOf(Find(node)));

    /// <summary>Presses and releases at a place on the screen, in pixels from the lower left corner.</summary>
    public HeadlessHost Tap(Vector2 at)
    {
        Press(at);
        Run(0.08f);
        return Release(at);
    }

    public HeadlessHost Press(Vector2 at)
    {
        Move(at);
        PressPointer(at);
        Step();
        return this;
    }

    public virtual HeadlessHost Move(Vector2 to)
    {
        MovePointer(to);
        Step();
        return this;
    }

    public HeadlessHost Release(Vector2 at)
    {
        ReleasePointer(at);
        Step();
        return this;
    }

    protected virtual void PressPointer(Vector2 at) => Pointer.Press(at);
    protected virtual void MovePointer(Vector2 to) => Pointer.Move(to);
    protected virtual void ReleasePointer(Vector2 at) => Pointer.Release(at);

    public HeadlessHost Drag(string from, string to, float seconds = 0.5f) => Drag(PlaceOf(Find(from)), PlaceOf(Find(to)), seconds);

    public HeadlessHost Drag(Vector2 from, Vector2 to, float seconds = 0.5f)
    {
        Press(from);
        var frames = Math.Max(2, (int)(seconds / FrameSeconds));
        for (var i = 1; i <= frames; i++) Move(Vector2.Lerp(from, to, (float)i / frames));
        return Release(to);
    }

    /// <summary>Drags with two fingers, which come down one after the other, move and leave together.</summary>
    public HeadlessHost Drag((Vector2 From, Vector2 To) first, (Vector2 From, Vector2 To) second, float seconds = 0.5f)
    {
        Pointer.Press(first.From, finger: 1);
        Step();
        Pointer.Press(second.From, finger: 2);
        var frames = Math.Max(2, (int)(seconds / FrameSeconds));
        for (var i = 1; i <= frames; i++)
        {
            Step();
            Pointer.Move(Vector2.Lerp(first.From, first.To, (float)i / frames), finger: 1);
            Pointer.Move(Vector2.Lerp(second.From, second.To, (float)i / frames), finger: 2);
        }
        Pointer.Release(first.To, finger: 1);
        Pointer.Release(second.To, finger: 2);
        Step();
        Step();
        return this;
    }

    public HeadlessHost Press(Key key) => Hold(key).LetGo(key);

    /// <summary>Holds a key down until <see cref="LetGo"/>.</summary>
    public HeadlessHost Hold(Key key)
    {
        Keys.Press(key);
        Step();
        return this;
    }

    public HeadlessHost LetGo(Key key)
    {
        Keys.Release(key);
        Step();
        return this;
    }

    /// <summary>Turns the wheel over a place, one notch a frame.</summary>
    /// <param name="notches">Forwards is positive.</param>
    public HeadlessHost Wheel(Vector2 at, int notches)
    {
        Move(at);
        for (var i = Math.Abs(notches); i > 0; i--)
        {
            Pointer.Turn(Math.Sign(notches));
            Step();
        }
        return this;
    }

    /// <summary>Changes the screen's size, as when the player pulls at the window's corner or turns a tablet.</summary>
    public HeadlessHost Resize(int width, int height)
    {
        Screen.Resize(width, height);
        Step();
        return this;
    }

    public bool IsMinimised { get; private set; }

    /// <summary>Minimises the window, or brings it back.</summary>
    public HeadlessHost Minimise(bool minimised = true)
    {
        IsMinimised = minimised;
        World.RaisePaused(minimised);
        Step();
        return this;
    }

    /// <summary>
    /// Closes the game as the window's button does. All data is on the disk then, and another host may start the game again.
    /// </summary>
    public void Close() => World.RaiseQuitting();

    /// <summary>Where a finger would touch a node, in pixels of the screen from the lower left corner.</summary>
    public static Vector2 PlaceOf(Node node) => Interface.Interface.TouchPlace(node);

    /// <summary>A picture of what the player sees now.</summary>
    public SKImage Picture()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Screen.Width, Screen.Height));
        Painter.DrawScreen(surface.Canvas);
        return surface.Snapshot();
    }

    /// <summary>
    /// Records what <see cref="Picture"/> would show, to be drawn later: for tools that remember many moments and show a few.
    /// </summary>
    public static SKPicture Record() => Painter.Record(Screen.Width, Screen.Height, Painter.DrawScreen);

    public void Save(string file)
    {
        using var image = Picture();
        using var data = image.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, data.ToArray());
    }
}
