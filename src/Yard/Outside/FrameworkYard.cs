using Game.DevTools.Hidden;

namespace Yard.Outside;

/// <summary>
/// Features of the framework that the game's own scenes don't show: films, detours, notches, networks, a helper for testers.
/// </summary>
public sealed class FrameworkYard : Scene
{
    const string Film = "films/arrival.webp";

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#8FD3F4") }).Node.Add<SmartAspectRatio>();
        Root.Add(new MultiTouchInitializer(enableMultiTouch: false));
        Root.Add<TellsTurn>();
        AddCorner(Alignment.hAlignment.left, new SafeAreaAlignment { xOffset = 1 });
        AddCorner(Alignment.hAlignment.right, new Alignment { xOffset = -1 });

        var canvas = Root.AddCanvas().Node;
        var bar = canvas.AddFrame("Bar");
        bar.Node.Add(new Image { Tint = Color.Hex("#32145833"), TakesTouches = false });
        bar.Node.Add<SafeAreaContainer>();
        var offline = canvas.AddImage("ui/panels/no-internet", new(0, -130), new(150, 150), At.Top, "Offline");
        canvas.Add(new NoInternetPlug { plug = offline.Node });

        var grid = canvas.AddFrame("Grid", new(0, -60), new(1500, 800)).Node;
        grid.Add(new Grid { Columns = 3, Spacing = 16 });
        void Try(string name, Action? show = null) =>
            grid.AddButton("ui/buttons/pill-primary", text: name, size: new(480, 140), clicked: show);
        Try("Film");
        grid.Find("Film")!.Add(new PlayVideoOnce { videoInfo = new VideoHandler(nameof(FrameworkYard)).Video(Film) });
        Try("Splash", () => SplashMovie.Play(Film));
        Try("Detour", () => Detour.Begin());
        Try("Notch", () => Screen.SafeArea = Screen.SafeArea.Min.X > 0
            ? new(Vector2.Zero, Screen.Size) : new(new(Screen.Height * 0.1f, 0), Screen.Size));
        Try("No net", () => NetworkReachabilityHandler.Ask = () => NetworkReachability.NotReachable);
        Try("Mobile net", () => (NetworkReachabilityHandler.Ask,
            NetworkReachabilityHandler.isUseWiFiOnly) = (() => NetworkReachability.ViaMobileData, true));
        Try("Wait for net", () => CoroutineHandler.Start(NetworkReachabilityHandler.WaitAllowLoading()));
        Try("All tunes", () => MainGameController.Instance?.PlayMusicLoop());
        Try("Test helper", () => TestHelper.Switch(TestHelper.Instance == null));
        Try("Access code", () => HiddenMenuScene.Open(forPlayers: true));
        Try("Film from the net", () => new VideoHandler(nameof(FrameworkYard)).VideoURLAndCache("https://films.example/none.webp").Play());
        Try("Gone in three seconds");
        grid.Find("Gone in three seconds")!.Add<DestroyWithDelay>();
        Try("Old sign", () => grid.Find("Old sign")!.Add(new ObsoletedPrefabComponent("the new sign is called Detour")));
        grid.Add<AlphaGroup>();
        var all = canvas.Add<CanvasGroupComponent>();
        Try("Deaf for a second", () =>
        {
            all.SetInteractableAllCanvasGroup(false);
            this.Invoke(() => all.SetInteractableAllCanvasGroup(true), 1);
        });
    }

    void AddCorner(Alignment.hAlignment side, Alignment place)
    {
        (place.hAlign, place.vAlign, place.yOffset) = (side, Alignment.vAlignment.bottom, 1);
        Root.Add($"{side}").Add(new Sprite("icons/tulip")).Node.Add(place);
    }

    /// <summary>Shows a message when the window has become higher than wide, or wide again.</summary>
    sealed class TellsTurn : Component
    {
        protected override void OnEnable() => OrientationMonitor.OnOrientationChanged += Tell;

        protected override void OnDisable() => OrientationMonitor.OnOrientationChanged -= Tell;

        static void Tell() => ServiceMessage.Show(OrientationMonitor.IsLandscape ? "Wide" : "High", 2);
    }
}
