using Tests.Engine;
using Tests.Engine.Storage;
using Metrics = Common.Services.AppMetrics.AnalyticsManager;

namespace Tests.Common.Services;

/// <summary>Tests of the services that only a phone has.</summary>
public sealed class PhoneTests : IDisposable
{
    readonly HeadlessHost host = Stage.Start();
    readonly List<string> asked = [];

    public PhoneTests()
    {
        NetworkReachabilityHandler.Ask = () => NetworkReachability.ViaLocalNetwork;
        foreach (var scene in new[] { "Makeup", "Paint", "ReceptionFloor_1" }) SceneList.Add(scene, typeof(Place));
    }

    public void Dispose() => AnalyticsCloud.Client = new AnalyticsFile("events");

    public sealed class Place : Scene;

    void Listen() => Phone.Plugins = (_, method, arguments) =>
    {
        asked.Add(method == "initNotification" ? (string)arguments[0] : $"{method} {string.Join(" ", arguments)}".Trim());
        return null;
    };

    /// <summary>Each feast's reminder replaces the one before.</summary>
    [Fact]
    public void One_reminder_is_planned_and_changes_with_the_feast()
    {
        NotificationHandler.Handle();
        Assert.Equal(NotificationState.Missing, NotificationHandler.GetCurrentState());
        Phone.SwitchOn(true);
        Listen();
        for (var start = 0; start < 2; start++) NotificationHandler.Handle();
        Assert.Equal(["cancelAllNotification", "cancelObsoleteNotifications"], asked[..2]);
        Assert.StartsWith("""{"id":0,"title":"Play with me","message":"","targetTime":""", Assert.Single(asked[2..]));
        Assert.Contains("\"repeatRate\":86400000,\"intentInfo\":\"\",\"sound\":1,\"visibleIcon\":1,\"url\":\"\",\"backgroundName\":\"default_push\"", asked[2]);

        WallClock.GoTo(new(2027, 10, 31, 12, 0, 0));
        Walks.Player.FinishStartUp();
        NotificationHandler.Handle();
        Assert.Equal("cancelNotificationById 0", asked[3]);
        Assert.Contains("\"backgroundName\":\"halloween\"", asked[4]);
        Assert.Equal(NotificationState.Halloween, NotificationHandler.GetCurrentState());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    [ExpectError("No room")]
    public void A_repeating_reminder_is_planned_once_and_counts_only_if_that_worked(bool works)
    {
        Phone.SwitchOn(true);
        Listen();
        if (!works) Phone.Plugins = (_, _, _) => throw new IOException("No room");
        var ids = new HashSet<int>();
        for (var start = 0; start < 2; start++)
        {
            var info = new Builder().RepeatDays(1);
            new Node().Add(new NotificationBuilder
            {
                Info = info,
                LocalizedText = [(Languages.Language.English, "Hello", "Come and play")]
            }).Build();
            ids.Add(info.id);
        }
        Assert.Equal(works, Preferences.HasKey($"BuildNotify_{Assert.Single(ids)}"));
        Assert.Equal(works ? 1 : 0, asked.Count(call => call.Contains("Come and play")));
    }

    [Theory]
    [InlineData("Star5", "RateMeModule:positive")]
    [InlineData("Close", "RateMeModule:closed")]
    public void The_second_finished_game_asks_how_it_pleases_and_then_leads_on(string touched, string counted)
    {
        Phone.SwitchOn(true);
        Go("Makeup", "Makeup");
        Go("ReceptionFloor_1", "ReceptionFloor_1");
        Go("Paint", "Paint");
        Go("ReceptionFloor_1", "RateMeScene");
        host.Tap(touched);
        host.RunUntil(() => SceneLoaderBase.IsSceneActive("ReceptionFloor_1"), 6);
        Assert.Equal(1, Preferences.GetInt(counted));

        void Go(string scene, string arrival)
        {
            SceneLoaderBase.SwitchToScene(scene);
            host.RunUntil(() => SceneLoaderBase.IsSceneActive(arrival) && !SceneLoaderBase.IsLoadingLevel(), 5, arrival).Run(0.7f);
        }
    }

    sealed class Company : IAnalyticsClient
    {
        public List<string> Told { get; } = [];

        public void Send(string name, IReadOnlyDictionary<string, object>? parameters) =>
            Told.Add($"{name} {System.Text.Json.JsonSerializer.Serialize(parameters)}");

        public void SetUserProperty(string name, string value) { }
    }

    [Fact]
    public void Only_allowed_events_tell_how_a_player_moves_through_the_game()
    {
        Preferences.SetString("scene_list", "{damaged");
        Phone.SwitchOn(true);
        host.Run(1);
        var company = new Company();
        Metrics.Begin(company);
        FBRemoteConfig.SetValue(ConfigKey.AppMetOptions, """["return", "user_flow", "Discovered", "10_counter"]""");
        for (var visit = 0; visit < 2; visit++) host.Start("Paint").Start("ReceptionFloor_1").Run(11);
        FBRemoteConfig.SetValue(ConfigKey.AppMetEnabled, "1");
        host.Start("Paint").Run(11);
        Assert.Equal(["return {\"Paint\":1}", "Discovered {\"Paint\":\"1\"}"],
            company.Told.Where(told => told.Contains("Paint\":") && !told.StartsWith("user_flow")).Take(2));
        Assert.Equal(2, company.Told.Count(told => told == "10_counter {\"ReceptionFloor_1\":\"\"}"));
        Assert.Contains("user_flow {\"1\":{\"3\":{\"ReceptionFloor_1\":\"2\"}}}", company.Told);
        Assert.Single(company.Told, told => told.StartsWith("Discovered {\"Paint"));
        Assert.DoesNotContain(company.Told, told => told.StartsWith("funnel"));
    }

    [Fact]
    [ExpectError("Log Event")]
    public void Events_reach_their_company_in_its_own_form()
    {
        var company = new Company();
        AnalyticsCloud.Client = company;
        AnalyticsCloud.Log("LogScreen", new Dictionary<string, object> { ["message"] = "Paint", ["level"] = 3L });
        AnalyticsCloud.Log("Text",
            new Dictionary<string, object> { ["long"] = "  " + new string('a', 130), ["step"] = AnalyticTutorialStep.Sofa });
        AnalyticsCloud.Log("Lost", new Dictionary<string, object> { ["number"] = long.MaxValue });
        AnalyticsCloud.Log("Empty", new Dictionary<string, object>());
        Assert.Equal(
        [
            "screen_view {\"screen_class\":\"game.scene\",\"screen_name\":\"Paint\",\"level\":3}",
            $"Text {{\"long\":\"{new string('a', 100)}\",\"step\":\"Sofa\"}}", "Empty null",
        ], company.Told);
    }

    /// <summary>The page's description of 101 letters has to be shortened.</summary>
    [Fact]
    public void The_store_is_asked_once_in_two_days()
    {
        using var data = new FreshData();
        var next = new HeadlessHost().Start("None");
        Phone.SwitchOn(true);
        var page = Assets.ReadText("data/phone/store-page.html").Replace("A building with", new string('a', 70));
        StorePages.Fetch = url =>
        {
            asked.Add(url);
            return Task.FromResult(System.Text.Encoding.UTF8.GetBytes(page));
        };
        List<ApplicationInfo?> told = [];
        for (var day = 0; day < 2; day++)
        {
            ApplicationInfo.UpdateCurrent(info => told.Add(info));
            ApplicationInfo.UpdateCurrent(info => told.Add(info));
            next.Run(0.2f);
            next = new HeadlessHost().Start("None");
        }
        Assert.Single(asked);
        Assert.Equal(4, told.Count);
        Assert.All(told, info => Assert.Equal(("Sparkle Tower", "1.0.0", "icon=w240", 98),
            (info!.trackName, info.version, info.artworkUrl100, info.description.Length)));
    }

    /// <summary>The events of all services are in the developer's file; a desktop has no such file.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Every_service_begins_with_the_game_but_only_on_a_phone(bool asOnPhone)
    {
        using var data = new FreshData();
        _ = new HeadlessHost();
        Phone.SwitchOn(asOnPhone);
        var next = new HeadlessHost().Start(SceneLoaderBase.zero_scene);
        next.RunUntil(() => SceneLoaderBase.IsSceneActive("MainMenu") && !SceneLoaderBase.IsLoadingLevel()).Run(6);
        var file = Path.Join(data.Folder, "analytics.log");
        Assert.Equal(asOnPhone, File.Exists(file));
        Assert.Equal(asOnPhone ? 1 : 0, Metrics.SessionCount);
        if (!asOnPhone) return;
        var noted = File.ReadAllText(file);
        Assert.All(["metrics: session_numb {\"1\":\"\"}", "metrics: new_session", "metrics: Partner {\"Organic\":\"\"}",
            "events: OrganicUser", "events: screen_view", "events: Cutscene_start"],
            line => Assert.Contains(line, noted));
    }
}
