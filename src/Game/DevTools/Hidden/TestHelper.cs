/*
 * Builds its canvas once in OnCreate and then rewrites it in Show, which a routine calls each real
 * second and which Toggle and ChangeSpeed call at once after input. In between, event handlers
 * only gather what Show will read: the start of the scene, the adverts and the errors. They are
 * subscribed while the component is enabled, so nothing is gathered while it is disabled. Errors
 * can come from any thread, so HandleLog touches no node and shares a lock with ReadErrors, which
 * feeds the clipboard and the full list.
 */
using System.Text;
using Engine.Hosts;

namespace Game.DevTools.Hidden;

/// <summary>
/// A display over every scene: how long it has run, frames per second, the speed of time, and the errors so far, ready to be copied.
/// </summary>
public sealed class TestHelper : AgentObject<TestHelper>
{
    const int AboveScenes = 32765, TraceLines = 3, SlowFps = 15, FluentFps = 50;
    /// <summary>
    /// The slider counts whole steps of ScaleStep: 3 / 0.5 makes 6 its greatest position, and
    /// position 5 means x2.5.
    /// </summary>
    const float ScaleStep = 0.5f, LargestScale = 3;

    static readonly Vector2 buttonSize = new(125, 65);

    readonly StringBuilder errorsList = new();
    readonly Lock writing = new();
    Node canvas = null!, errorsButton = null!, copyButton = null!;
    Label main = null!, information = null!, scale = null!, errors = null!;
    Slider speed = null!;
    int errorsCount, interShownCount;
    /// <summary>
    /// Stays 0 until a scene change is heard; until then the seconds shown are the whole of
    /// Time.RealNow.
    /// </summary>
    double sceneBegan;
    bool open = true, soundFollowsTime;

    public static void Switch(bool on)
    {
        if (on) CheckAgent();
        else Instance?.Destroy();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        canvas = Node.AddCanvas("TestHelper", AboveScenes).Node;
        information = canvas.AddLabel("", new(490, -190), 32, Color.White, new(960, 360), At.TopLeft, "Information");
        (information.Align, information.Font, information.Outline, information.OutlineWidth, information.TakesTouches) = (At.TopLeft,
            Font.Bold, Color.Black, 4, false);

        var handle = AddPlate(canvas, "Main", buttonSize, new(82, 0), At.Left, out main);
        handle.Add<ScreenSpaceDraggableUI>().OnClicked += Toggle;
        speed = handle.AddSlider("ui/loading/bar-frame", "ui/loading/bar-fill", "ui/win/star", new(290, 0),
            3 * buttonSize.X, name: "Speed");
        (speed.IsWhole, speed.Greatest, speed.Value) = (true, LargestScale / ScaleStep, Time.Scale / ScaleStep);
        // Subscribed after Value was set, so that the starting position cannot run ChangeSpeed and
        // switch the sound over before anybody has moved the slider.
        speed.Changed += ChangeSpeed;
        scale = speed.Node.AddLabel("", new(0, 66), 32, Color.White, new(300, 50), name: "Scale");
        (scale.Outline, scale.OutlineWidth) = (Color.Black, 4);

        errorsButton = AddPlate(handle, "Errors", buttonSize * new Vector2(2, 1), new(62, -68), At.Center, out errors);
        errorsButton.Add<Button>().Clicked += ShowErrors;
        copyButton = AddPlate(handle, "Copy", buttonSize * new Vector2(2, 1), new(62, -136), At.Center, out var copy);
        copyButton.Add<Button>().Clicked += () => Device.Clipboard = ReadErrors();
        copy.Text = "Click to copy";
        errorsButton.Active = copyButton.Active = false;
        Run(ShowEverySecond());
    }

    static Node AddPlate(Node parent, string name, Vector2 size, Vector2 place, Vector2 at, out Label text)
    {
        var plate = parent.AddFrame(name, place, size, at).Node.Add(new Image { Tint = Color.Hex("#1E1433CC") }).Node;
        text = plate.AddFilling("Text", 6).Node.Add(new Label("", 32) { Color = Color.White, BestFit = true, Wraps = false });
        return plate;
    }

    protected override void OnEnable()
    {
        Log.Written += HandleLog;
        World.SceneChanged += BeginScene;
        AdsInterop.OnFullscreenAdVisibilityChanged += CountAdvert;
    }

    protected override void OnDisable()
    {
        Log.Written -= HandleLog;
        World.SceneChanged -= BeginScene;
        AdsInterop.OnFullscreenAdVisibilityChanged -= CountAdvert;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        canvas.Destroy();
    }

    void BeginScene(Scene scene) => sceneBegan = Time.RealNow;

    /// <summary>
    /// Only the appearing counts; the disappearing adds 0.
    /// </summary>
    void CountAdvert(bool visible) => interShownCount += visible ? 1 : 0;

    /// <summary>Notes an error with the nearest places that it came from. Called from any thread.</summary>
    void HandleLog(LogKind kind, string message, string source)
    {
        if (kind is not (LogKind.Error or LogKind.Exception)) return;
        lock (writing)
        {
            errorsCount++;
            errorsList.Append("-- ").AppendLine(message);
            // Blank lines are dropped before Take, so they don't use up places: a source of ten
            // filled lines gives its first three.
            foreach (var line in source.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
                .Take(TraceLines)) errorsList.Append(" > ").AppendLine(line);
            errorsList.AppendLine();
        }
    }

    string ReadErrors()
    {
        // The string is a copy, so the caller can go on using it while other threads append.
        lock (writing) return errorsList.ToString();
    }

    IEnumerator ShowEverySecond()
    {
        while (true)
        {
            Show();
            yield return Wait.RealSeconds(1);
        }
    }

    void Show()
    {
        // A delta of 0 gives 0 instead of a division by it. The cast cuts off decimals, so the
        // small addition keeps a 49.9999 from rounding error at 50.
        var fps = Time.RealDelta > 0 ? (int)(1 / Time.RealDelta + 0.001f) : 0;
        main.Text = open ? "Hide" : $"{fps}";
        information.Node.Active = speed.Node.Active = open;
        errorsButton.Active = copyButton.Active = open && errorsCount > 0;
        errors.Text = $"ERRORS: {errorsCount}";
        speed.Interactable = !PauseManager.IsPaused();
        scale.Text = FormattableString.Invariant($"<b>Scale x{Time.Scale}</b>");
        var (color, end) = fps < SlowFps ? ("<color=#FF4040>", "</color>") : fps < FluentFps ? ("<color=#FFA500>", "</color>") : ("", "");
        // The casts come before / and %: 125.7 real seconds become 125, then 02:05. Minutes don't
        // wrap into hours, so 3700 seconds read 61:40.
        information.Text = $"Scene: <b>{SceneLoaderBase.GetCurrentSceneName()}</b> : {(int)(Time.RealNow - sceneBegan)} sec\n" +
            $"Inter count {interShownCount}\n" +
            $"Time: {(int)Time.RealNow / 60:D2}:{(int)Time.RealNow % 60:D2} {color}FPS: {fps}{end}";
    }

    void Toggle()
    {
        open = !open;
        Show();
    }

    /// <summary>Once the speed has been changed, the sound follows the game's time, too.</summary>
    void ChangeSpeed(float value)
    {
        Time.Scale = value * ScaleStep;
        // Needed only at the first change; later ones find the sound already following.
        if (!soundFollowsTime) AudioCoreBridge.ChangeHandleTimeScaleForAudio(true);
        soundFollowsTime = true;
        Show();
    }

    /// <summary>Lists all errors over the whole screen, the newest at the bottom. A tap closes the list.</summary>
    void ShowErrors()
    {
        var errorsView = canvas.AddCurtain(Color.Hex("#1E1433F0"), "ErrorsView").Node;
        var content = errorsView.Add("Content")
            .Add(new Frame { AnchorMin = At.TopLeft, AnchorMax = At.TopRight, Pivot = At.Top, Size = new(-60, 0) });
        // Tags are not read, so markup in an error message shows as it was written. The text is
        // taken once: later errors appear when the list is opened again.
        var text = content.Node.Add(
            new Label(ReadErrors(), 28) { Color = Color.White, Align = At.TopLeft, Font = Font.Bold, ReadsTags = false });
        // The label must hold its text before it can be measured; the content then grows with the
        // list that the ScrollView moves.
        content.Size = new(-60, text.TextSize.Y + 60);
        errorsView.Add(new ScrollView { Content = content }).Place = default;
        errorsView.Add<PointerClickHandler>().OnClick(_ => errorsView.Destroy());
    }
}
