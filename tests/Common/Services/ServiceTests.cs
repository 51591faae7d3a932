using Game.DevTools;
using Tests.Engine;
using Tests.Engine.Storage;

namespace Tests.Common.Services;

public class ServiceTests
{
    readonly HeadlessHost host = Stage.Start();

    [Theory]
    [InlineData(null, 2, true)]
    [InlineData("102", 2, true)]
    [InlineData("-102", -2, false)]
    [InlineData("on", 0, false)]
    [ExpectError("which is no number")]
    public void A_switch_can_always_be_read(string? text, int value, bool isOn)
    {
        if (text != null) FBRemoteConfig.SetValue(ConfigKey.AB_Client, text);
        Assert.Equal((value, isOn), (FBRemoteConfig.GetValue(ConfigKey.AB_Client), FBRemoteConfig.IsOn(ConfigKey.AB_Client)));
        Assert.False(FBRemoteConfig.IsOn(ConfigKey.AB_QuickEntryGames));
        Assert.False(FBRemoteConfig.HasEvent("anything"));
    }

    /// <summary>This holds for every static event of the games, without a reset by hand.</summary>
    [Fact]
    public void A_static_event_forgets_its_listeners_with_the_run()
    {
        var calls = 0;
        AdsManager.OnInterstitialClosed += () => calls++;
        var next = new HeadlessHost().Start("None");
        AdsManager.ShowInterstitial();
        next.Run(0.1f);
        Assert.Equal(0, calls);
    }

    sealed class Server(Dictionary<string, string> values) : IRemoteConfigClient
    {
        public IReadOnlyDictionary<string, string> Values => values;

        public Task<bool> CheckDependencies() => Task.FromResult(true);

        public Task<bool> Fetch() => Task.FromResult(true);

        public Task Activate() => Task.CompletedTask;
    }

    /// <summary>The origin of the player is requested once, but it chooses the switches at every start.</summary>
    [Theory]
    [InlineData("utm=organic", "2, 2, 7")]
    [InlineData("an advert", "1, 2, 7")]
    public void A_fetched_switch_depends_on_where_the_player_came_from(string referrer, string expected)
    {
        using var data = new FreshData();
        for (var start = 0; start < 2; start++)
        {
            var next = new HeadlessHost().Start("None");
            var asked = 0;
            Phone.Plugins = (_, method, _) => method == "getInstallReferrer" ? $"{referrer}{asked++}" : null;
            FBRemoteConfig.Client = new Server(new()
            {
                ["AB_look"] = "1", ["AB_look_org"] = "2", ["AB_icons"] = "1", ["AB_icons_clone"] = "2", ["AB_icons_org"] = "3",
                ["AB_Client"] = "7",
            });
            Phone.SwitchOn(true);
            next.Run(1);
            Assert.Equal(expected, string.Join(", ",
                new[] { ConfigKey.AB_look, ConfigKey.AB_icons, ConfigKey.AB_Client }.Select(FBRemoteConfig.GetValue)));
            Assert.Equal(start == 0 ? 1 : 0, asked);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_developer_sets_holds_after_a_restart(bool asOnPhone)
    {
        using var data = new FreshData();
        var next = new HeadlessHost().Start("None");
        Phone.SwitchOn(asOnPhone);
        InitializeDevCanvasOnLoad.SwitchState(true);
        next.Run(1).Tap("DevHandle").Run(0.5f).Tap("AB Test").Tap("AB_Client");
        Assert.False(FBRemoteConfig.IsOn(ConfigKey.AB_Client));
        next = new HeadlessHost().Start("None").Run(1);
        Assert.Equal((asOnPhone, false, true),
            (Phone.IsOn, FBRemoteConfig.IsOn(ConfigKey.AB_Client), FBRemoteConfig.IsOn(ConfigKey.AB_look)));
        Assert.Equal((1, 0), (Ovra.Services.RemoteConfig.GetInt("AB_Client"),
            Ovra.Services.RemoteConfig.GetInt("AB_Unknown", defaultValue: 5)));
    }

    [Fact]
    public void Two_and_a_half_minutes_on_a_floor_are_noted_in_three_parts()
    {
        List<string> told = [];
        AnalyticsManager.OnLogEvent += (name, fields) =>
        {
            if (name == "c_gp_Start_ReceptionFloor") told.Add(string.Join(" ", fields!.Values));
        };
        SceneList.Add("ReceptionFloor_1", typeof(Floor));
        host.Start("ReceptionFloor_1").Run(150).Start("None");
        Assert.Equal(["60 60", "60 120", "30 150"], told);
    }

    [SceneName("ReceptionFloor_1")]
    public sealed class Floor : Scene;

    [Fact]
    public void A_step_is_noted_once_for_each_player_and_a_purchase_each_time()
    {
        List<string> told = [];
        AnalyticsManager.OnLogEvent += (name, fields) => told.Add($"{name} {fields?.Values.First()}");
        for (var i = 0; i < 2; i++)
        {
            CustomAnalyticsService.SendMinigameStep(Scenes.Barber, AnalyticTutorialStep.Step1);
            CustomAnalyticsService.SendCompleteTutorialRoadStep(AnalyticTutorialStep.Sofa);
            CustomAnalyticsService.SendCrystalShopItem(AnalyticPurchaseType.doll, 30);
        }
        Assert.Equal(["Minigame_Complete_Step Step1", "Crystal_shoping None", "Crystal_shoping None"], told);
    }

    [Fact]
    public void The_first_five_minutes_of_a_new_player_have_four_marks()
    {
        List<string> told = [];
        AnalyticsManager.OnLogEvent += (name, _) => told.Add($"{name} {Time.RealNow:0}");
        CustomAnalyticsService.SetFirstApplicationLaunch(true);
        host.Run(310);
        Assert.Equal(["Timespend_30_sec 30", "Timespend_1_min 60", "Timespend_3_min 180", "Timespend_5_min 300"], told);
    }

    /// <summary>Two scenes count as one visit to the barber, and the diamonds won in both are added up.</summary>
    [Fact]
    public void A_visit_is_noted_from_its_beginning_to_its_end()
    {
        List<string> told = [];
        AnalyticsManager.OnLogEvent += (name, fields) =>
        {
            if (name.EndsWith("_location")) told.Add($"{name[5..]}: {string.Join(" ", fields!.Values)}");
        };
        foreach (var scene in new[] { "Barber", "IterationBarber", "ReceptionFloor_1", "Sauna", "FallingBlocks", "FittingScene", "PhotoRoom" })
            SceneList.Add(scene, typeof(Floor));
        host.Start("Barber").Run(5).Start("IterationBarber").Run(5.5f);
        var diamonds = ResourceSystem.GetResource(ResourceType.Diamonds);
        for (var i = 0; i < 2; i++) diamonds.Count += 20;
        diamonds.Count -= 5;
        AnalyticsFinishLocation.SendEvent(ExitType.COMPLETED);
        host.Start("ReceptionFloor_1").Start("FallingBlocks");
        AnalyticsFinishLocation.SendEvent(ExitType.COMPLETED);
        host.Start("Sauna").Run(3.5f).Start("ReceptionFloor_1");
        host.Start("FittingScene").Run(2.5f).Start("PhotoRoom");
        AnalyticsFinishLocation.SendEvent(ExitType.COMPLETED);
        host.Start("ReceptionFloor_1");
        Assert.Equal(
        [
            "Start_location: BARBER_Floor_1 1 default none", "Finish_location: BARBER_Floor_1 1 10 COMPLETED 2 40 0 None None",
            "Start_location: SAUNA_Floor_3 1 default BARBER_Floor_1", "Finish_location: SAUNA_Floor_3 1 3 EXIT 0 0 0 None None",
            "Start_location: FITTING_Floor_1 1 default SAUNA_Floor_3", "Finish_location: FITTING_Floor_1 1 2 COMPLETED 1 0 0 None None",
        ], told);
    }
}
