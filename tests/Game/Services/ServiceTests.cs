using Game.Services;
using Game.Services.Notifications;
using Tests.Engine;

namespace Tests.Game.Services;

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

    /// <summary>Whatever static event a game has, nobody has to reset it by hand.</summary>
    [Fact]
    public void A_static_event_forgets_its_listeners_with_the_run()
    {
        NotificationHandler.Schedule = _ => true;
        var calls = 0;
        AdsManager.OnInterstitialClosed += () => calls++;
        var next = new HeadlessHost().Start("None");
        Assert.Null(NotificationHandler.Schedule);
        AdsManager.ShowInterstitial();
        next.Run(0.1f);
        Assert.Equal(0, calls);
    }

    [Fact]
    public void A_reward_comes_at_the_next_frame_and_once()
    {
        List<string> told = [];
        AdsManager.OnRewardedClosed += () => told.Add("closed");
        AdsManager.ShowRewardedAd(() => told.Add("reward"), () => told.Add("fail"));
        AdsManager.ShowInterstitial();
        Assert.Empty(told);
        host.Run(0.2f);
        Assert.Equal(["reward", "closed"], told);
    }

    [Fact]
    public void A_step_is_noted_once_for_each_player_and_a_purchase_each_time()
    {
        Preferences.DeleteAll();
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
}
