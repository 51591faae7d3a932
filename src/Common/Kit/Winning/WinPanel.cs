using Common.Kit.Lessons;

namespace Common.Kit.Winning;

/// <summary>
/// The panel at the end of a game. It stands at the right side, and what the child has made stays visible beside it, in the light. It runs
/// in real time, so that it also works after a game that was slowed or paused.
/// </summary>
public sealed class WinPanel : Component
{
    const int CanvasOrder = 900;
    const float Column = 640, Hesitation = 5;
    const string Paper = "ui/panels/dialogue", Plate = "ui/win/reward", Banner = "ui/win/banner";

    /// <summary>
    /// How far the touch area of the button reaches beyond it: the helping hand taps at its rim, and small hands undershoot.
    /// </summary>
    const float Undershoot = 45;

    static readonly Color dusk = Color.Hex("#321458");

    WinPanelType type;
    Image darkness = null!, rays = null!;
    Node panel = null!, inscription = null!;
    Button ok = null!;
    Label count = null!;
    Action? leave;

    /// <summary>
    /// Loads the panel's pictures while the game begins. On a busy computer the words would stand there alone until they are made.
    /// </summary>
    public static void LoadPictures(WinPanelType type)
    {
        Picture.LoadForLater("ui/win/rays"); // by far the largest, and soft
        foreach (var picture in (string[])[Paper, Plate, Banner, ResourceItemFactory.PictureOf(type.Currency)]) Picture.Load(picture);
    }

    /// <summary>Adds a new panel to the present scene.</summary>
    public static WinPanel Load(WinPanelType type)
    {
        var canvas = new Node("WinPanel");
        canvas.Add(new Canvas { SortingOrder = CanvasOrder });
        var made = canvas.Add(new WinPanel { type = type });
        World.Scene!.Root.Add(canvas);
        made.Build();
        return made;
    }

    /// <summary>Sets what the OK button does.</summary>
    public WinPanel SetOnOKButtonClick(Action action)
    {
        leave = action;
        return this;
    }

    public void SetState<T>(int reward) where T : WellDoneYouWinBaseState => Run(Celebrate(Activator.CreateInstance<T>(), reward));

    /// <summary>The middle of the area beside the panel, from the middle of the screen.</summary>
    static Vector2 Work => new(-Column / 2, 0);

    void Build()
    {
        Node.AddCurtain(Color.Clear);
        darkness = Spotlight.AddTo(Node, Work, 480, dusk);
        panel = Node.AddFrame("Panel", new(-Column / 2 - 8, -20), new(600, 600), At.Right).Node;
        rays = panel.AddImage("ui/win/rays", new(0, 40), new(1500));
        (rays.Tint, rays.TakesTouches) = (type.Light, false);
        panel.AddImage(Paper, new(0, -46), new(540, 520), name: "Paper");
        var plate = panel.AddImage(Plate, new(0, -56), new(440, 186), name: "Plate").Node;
        plate.AddImage(ResourceItemFactory.PictureOf(type.Currency), new(-112, 2), new(150), name: "Reward");
        count = plate.AddLabel("", new(64, 4), 92, box: new(200, 120), name: "Count");
        inscription = panel.AddImage(Banner, new(0, 186), new(650, 172), name: "Banner").Node;
        ok = panel.AddButton("ui/buttons/pill-positive", "ui/symbols/ok", position: new(0, -306), size: new(370, 190), name: "OK",
            clicked: Leave);
        ok.Node.Require<Image>().TouchMargin = Undershoot;
    }

    /// <summary>Leaves the game. One press is enough, but if the floor couldn't be loaded, the next press tries again.</summary>
    void Leave()
    {
        if (!SceneLoaderBase.IsLoadingLevel()) leave?.Invoke();
    }

    IEnumerator Celebrate(WellDoneYouWinBaseState state, int reward)
    {
        var since = Time.RealNow;
        ok.Node.Active = false;
        count.Text = "0";
        if (reward == 0)
        {
            panel.Find("Plate")!.Active = false;
            Run(() => WorkPhoto.AddTo(panel, new(0, -66)));
        }
        inscription.AddLabel(LocalizationManager.GetString(state.Inscription, state.Inscription), new(0, 15), 64, Color.White, new(430, 90),
            name: "Inscription");
        AudioController.PlaySound("success");
        Appear();
        yield return Wait.RealSeconds(0.3f);
        yield return ShowStar("ui/win/star", new(-188, 306), 176, 14);
        yield return ShowStar(state.Middle, new(0, 348), 226, 0);
        yield return ShowStar("ui/win/star", new(188, 306), 176, -14);
        WinPanelEffects.Confetti(Node, Work);
        yield return WinPanelEffects.FlyReward(Node, Work, panel.Find("Reward")!, count, reward);
        state.Praise();
        ok.Node.Active = true;
        Pointer.SeesAnew(since);
        Pop(ok.Node, 0.25f, 1.1f).OnDone(() => ok.Node.Add<Dragging.Breathing>());
        Node.Add(new LessonHand()).Show(() => new(TutorialAnimations.Tap_Up, ok.Node), Hesitation);
    }

    void Appear()
    {
        Node.Scene!.Root.GetBelow<ActionCamera>(inactiveToo: false)?.StepAside(Column / Node.Require<Canvas>().Frame.Size.X, 0.6f);
        darkness.FadeTo(0.6f, 0.4f).From(0).InRealTime();
        rays.FadeTo(0.75f, 0.5f).From(0).InRealTime();
        rays.Node.TurnBy(-360, 30).With(Ease.Linear).Loop().InRealTime();
        Pop(panel, 0.32f, 1.05f, from: 0.7f);
    }

    /// <summary>Shows one star, and waits 180 ms for the next one.</summary>
    object ShowStar(string picture, Vector2 at, float size, float tilt)
    {
        var star = panel.AddImage(picture, at, new(size), name: "Star").Node;
        star.TurnTo(tilt, 0.3f).From(tilt + 30).InRealTime();
        Pop(star, 0.3f, 1.25f);
        AudioController.PlaySound("star");
        return Wait.RealSeconds(0.18f);
    }

    /// <summary>Lets a node grow a little beyond its size and settle.</summary>
    static Tween Pop(Node node, float seconds, float peak, float from = 0) =>
        new Sequence()
            .Append(node.ScaleTo(peak, seconds * 0.65f).From(new(from)))
            .Append(node.ScaleTo(1, seconds * 0.35f).With(Ease.InOutSine))
            .InRealTime();
}
