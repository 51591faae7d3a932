using Game.Services;
using Game.Services.Notifications;

namespace Yard;

/// <summary>What the game would do on a phone, each thing under a button of its own. It answers in one line, or in the log.</summary>
public sealed class PhoneYard : Scene
{
    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#8FD3F4") });
        var canvas = Root.AddCanvas().Node;
        var grid = canvas.AddFrame("Grid", new(0, 60), new(1500, 800)).Node;
        grid.Add(new Grid { Columns = 3, Spacing = 16 });
        void Try(string name, Action show) => grid.AddButton("ui/buttons/pill-primary", text: name, size: new(480, 130), clicked: show);

        Try("Phone on or off", () => Phone.SwitchOn(!Phone.IsOn));
        Try("Film", () => AdsManager.ShowRewardedAd(() => Say("Reward"), () => Say("No reward")));
        Try("Advert", () => SceneLoader.SimulateTransition(() => Say("Back again"), show_ads: true));
        Try("Banner", () => SceneLoader.OverrideBannerSettings(!AdsManager.GetBannerVisible(), AdPosition.BottomCenter));
        Try("Thin banner", ShowThinBanner);
        Try("Scene's own rule", () => { });
        grid.Find("Scene's own rule")!.Add<ShowBanner>();
        Try("Stars", () => RateMeModule.ShowDialogue(show: true));
        Try("Review", RateMeModule.RateApplication);
        Try("Reminder", () => Say(PlanReminder() ? "Planned" : "Planned before, or no phone"));
        Try("Vibrate", () => Vibration.VibratePattern([0, 100, 50, 100]));
        Try("Vibrate no more", Vibration.Cancel);
        Try("Store", () => ApplicationInfo.UpdateCurrent(info => Say($"{info?.trackName} {info?.version}"), force: true));
        Try("Developer's page", () => new AccountInfo(StorePlatform.Android, id => Say($"The first game is {id}")).LoadMostImportantApp("store/apps/dev?id=1"));

        Root.Add("Place of the banner").Add(new BannerPannelCollider());
        var ball = Root.Add("Ball that rests on the banner", new(0, 4));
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
        LocalizedText = [(Languages.Language.English, "Sparkle Tower", "The dolls are up"), (Languages.Language.Russian, "Sparkle Tower", "Куклы проснулись")],
    }).Build();

    static void Say(string text) => ServiceMessage.Show(text, 2);
}
