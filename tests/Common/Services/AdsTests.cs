using Tests.Engine;

namespace Tests.Common.Services;

public class AdsTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly List<string> told = [];

    public AdsTests()
    {
        AdsManager.OnRewardedComplete += () => told.Add("complete");
        AdsManager.OnRewardedClosed += () => told.Add("closed");
        AdsManager.OnInterstitialClosed += () => told.Add("interstitial closed");
    }

    bool Ask() => AdsManager.ShowRewardedAd(() => told.Add("reward"), () => told.Add("fail"));

    [Fact]
    public void Without_adverts_a_reward_comes_at_the_next_frame_and_once()
    {
        Assert.True(Ask());
        AdsManager.ShowInterstitial();
        Assert.Empty(told);
        host.Run(0.2f);
        Assert.Equal(["reward", "complete", "closed", "interstitial closed"], told);
    }

    [Theory]
    [InlineData("reward, complete, closed", AdMoment.Completed, AdMoment.Closed)]
    [InlineData("fail, closed", AdMoment.Closed)]
    [InlineData("fail, closed", AdMoment.FailedToShow)]
    public void A_film_ends_in_one_way(string expected, params AdMoment[] moments)
    {
        var ads = FakeAds.Begin(host);
        Assert.True(Ask());
        Assert.True(AdsInterop.isFullscreenAdVisible);
        ads.Tell(AdType.Rewarded, moments);
        Assert.False(AdsInterop.isFullscreenAdVisible);
        host.Run(0.2f);
        Assert.Equal(expected, string.Join(", ", told));
    }

    [Fact]
    public void Whoever_gets_no_film_is_told_at_the_next_frame()
    {
        var ads = FakeAds.Begin(host);
        AdsManager.ShowInterstitial();
        Assert.False(Ask());
        Assert.Empty(told);
        host.Run(0.1f);
        Assert.Equal(["fail"], told);
        Assert.True(AdsInterop.isFullscreenAdVisible);
        ads.Tell(AdType.Interstitial, AdMoment.Closed);
        ads.Ready.Clear();
        Assert.False(Ask());
        host.Run(0.1f);
        Assert.Equal(["fail", "interstitial closed", "fail", "closed"], told);
    }

    [Fact]
    public void The_banner_keeps_to_its_scenes_and_gives_way_to_panels()
    {
        var ads = FakeAds.Begin(host);
        void Go(Scenes scene)
        {
            ads.Ready.Clear();
            SceneLoader.SwitchToScene(scene);
            host.RunUntil(() => SceneLoaderBase.IsSceneActive(scene.ToString())).Run(2);
        }
        Go(Scenes.IterationBarber);
        Assert.True(ads.IsBannerVisible);
        var panel = WarningPanel.Show("Hello", layer_above_fade: false);
        Assert.False(ads.IsBannerVisible);
        panel.HideMessage();
        host.Run(1);
        Assert.True(ads.IsBannerVisible);
        AdsManager.HideSmallBanner();
        Assert.False(ads.IsBannerVisible);
        Go(Scenes.MainMenu);
        Assert.False(ads.IsBannerVisible);
        AdsManager.ShowSmallBanner(AdPosition.TopLeft);
        Assert.Equal((true, AdPosition.TopLeft), (ads.IsBannerVisible, ads.BannerPosition));
    }

    /// <summary>The adverts are the plates that developers see in their place.</summary>
    [Fact]
    public void The_next_scene_waits_until_the_advert_between_is_closed()
    {
        Phone.SwitchOn(true);
        host.Run(40);
        SceneLoader.SwitchToScene(Scenes.MainMenu);
        host.RunUntil(() => AdsInterop.isFullscreenAdVisible).Run(5);
        Assert.False(SceneLoaderBase.IsSceneActive("MainMenu"));
        host.Tap("Close the advert").RunUntil(() => SceneLoaderBase.IsSceneActive("MainMenu"), 5);
        Assert.Equal(["interstitial closed"], told);
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void Adverts_that_are_switched_off_leave_nobody_waiting()
    {
        Phone.SwitchOn(true);
        host.Run(40);
        Assert.True(Ask());
        Assert.True(AdsInterop.isFullscreenAdVisible);
        Phone.SwitchOn(false);
        Assert.Equal(["fail", "closed"], told);
        Assert.Equal((false, 1), (AdsInterop.isFullscreenAdVisible, Time.Scale));
    }

    [Fact]
    public void The_hidden_menu_tries_every_kind_and_says_how_it_ended()
    {
        Phone.SwitchOn(true);
        host.Run(8).Start("HiddenMenu").Run(0.5f);
        Try("Interstitial", "Close the advert", "Completed");
        Try("Rewarded", "Close the advert", "Reward failed");
        host.Run(2);
        Try("Rewarded", "Watch to the end", "Reward received");

        void Try(string kind, string ending, string outcome)
        {
            host.Run(0.6f).Find(kind).Require<Button>().OnPointerClick(default!);
            host.Run(0.2f).Find("Advert");
            host.Tap(ending).Run(0.2f);
            Assert.Contains(host.Scene.Root.AllBelow<Label>(inactiveToo: false), label => label.Text == outcome);
        }
    }
}
