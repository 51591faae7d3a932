namespace Yard.Outside;

/// <summary>Features that the game has only on a phone, each with a button. The result is shown in a line, or in the log.</summary>
public sealed class PhoneYard : Scene
{
    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#8FD3F4") });
        var canvas = Root.AddCanvas().Node;
        var grid = canvas.AddFrame("Grid", new(0, 60), new(1500, 800)).Node;
        grid.Add(new Grid { Columns = 3, Spacing = 16 });
        void Try(string name, Action show) => grid.AddButton("ui/buttons/pill-primary", text: name, size: new(480, 110), clicked: show);

        Try("Phone on or off", () => Phone.SwitchOn(!Phone.IsOn));
        Try("Film", () => AdsManager.ShowRewardedAd(() => Say("Reward"), () => Say("No reward")));
        Try("Advert", () => SceneLoader.SimulateTransition(() => Say("Back again"), show_ads: true));
        Try("Banner", () => SceneLoader.OverrideBannerSettings(!AdsManager.GetBannerVisible(), AdPosition.BottomCenter));
        Try("Thin banner", ShowThinBanner);
        Try("Scene's own rule", () => { });
        grid.Find("Scene's own rule")!.Add<ShowBanner>();
        Try("Stars", () => RateMeModule.ShowDialogue(show: true));
        Try("No stars needed", () => canvas.Add(Game.MainMenu.RateMe.RateMePanel.Make(isOverScene: true, ignoresStars: true)));
        Try("Review", RateMeModule.RateApplication);
        Try("Reminder", () => Say(PlanReminder() ? "Planned" : "Planned before, or no phone"));
        Try("Vibrate", () => Vibration.VibratePattern([0, 100, 50, 100]));
        Try("Vibrate no more", Vibration.Cancel);
        Try("Store", () => ApplicationInfo.UpdateCurrent(info => Say($"{info?.trackName} {info?.version}"), force: true));
        Try("Developer's page", () => new AccountInfo(StorePlatform.Android, id => Say($"The first game is {id}"))
            .LoadMostImportantApp("store/apps/dev?id=1"));

        var values = canvas.AddLabel("", new(0, 1020), 40, box: new(1500, 60), at: At.Bottom, name: "Values");
        values.Node.Add(new RemoteConfigDisplay { Text = values });
        Try("Fetch values", () => RemoteConfig.Instance!.Fetch());
        Try("Ball", DropBall);
        Root.Add("Place of the banner").Add(new BannerPannelCollider());
        var guests = canvas.AddImage("icons/handbag", new(-90, -90), new(120), At.TopRight, "Guests");
        guests.Node.Add(new ABGameObject { Key = ConfigKey.AB_Client }); // hidden while that switch is off
    }

    /// <summary>Adds a ball that rests on the banner, or falls out of sight without one.</summary>
    void DropBall()
    {
        var ball = Root.Add("Ball", new(0, -2));
        ball.Scale = new(2);
        ball.Add(new Sprite("icons/volleyball"));
        ball.Add<CircleCollider>();
        ball.Add(new Body());
    }

    void ShowThinBanner()
    {
        if (ThinBannerComponent.Instance == null) ThinBannerComponent.AddTo(Root, delay: 0);
        if (ThinBannerComponent.Instance is { } banner) banner.IsEnabled = !banner.IsEnabled;
        AdsManager.RefreshSmallBannerForCurrentScene();
    }

    bool PlanReminder() => Root.Add("Reminder").Add(new NotificationBuilder
    {
        AwakeBuild = false,
        Info = new Builder().RepeatDays(1),
        Minutes = 600,
        LocalizedText = [(Languages.Language.English, "Sparkle Tower", "The dolls are up"),
            (Languages.Language.Russian, "Sparkle Tower", "Куклы проснулись")],
    }).Build();

    static void Say(string text) => ServiceMessage.Show(text, 2);

    /// <summary>Shows two values of the remote configuration when they arrive.</summary>
    sealed class RemoteConfigDisplay : Component
    {
        public required Label Text { get; init; }

        protected override void OnEnable()
        {
            RemoteConfig.OnRemoteConfigUpdated += DisplayRemoteConfig;
            if (RemoteConfig.Instance == null) Node.Add("Configuration").Add<RemoteConfig>();
            else RemoteConfig.Instance.Fetch();
        }

        protected override void OnDisable() => RemoteConfig.OnRemoteConfigUpdated -= DisplayRemoteConfig;

        void DisplayRemoteConfig(System.Text.Json.Nodes.JsonObject config) => Text.Text =
            $"initial_currency_counter {(int?)config["initial_currency_counter"] ?? 0}, "
            + $"witner_event {(bool?)config["witner_event"] ?? false}";
    }
}
