using Game.DevTools.Hidden;
using Game.Reception.Hub;
using FingerController = Common.Kit.Lessons.FingerController;

namespace Game.MainMenu;

/// <summary>The five-storey building in the evening. The big button leads inside.</summary>
public sealed class MainMenuScene : Scene
{
    /// <summary>Measured from the middle of the screen's lower edge, in the layout's pixels.</summary>
    public static readonly Vector2 TitlePlace = new(-555, 760);
    public const float TitleShare = 0.88f;
    static readonly Vector2 PlayPlace = new(-555, 292), PlaySize = new(320, 330);

    protected override void Build()
    {
        var street = TowerStreet.Build(Root);
        MenuSeason.PutUp(street, EventsDataProvider.GetCurrentEvent());
        BuildTitle(street.Lift);
        Root.AddSettings(new(120, -126));
        Root.Find("Canvas")!.AddFrame("Hidden", new(-60, -60), new(120), At.TopRight).Node.Add<HiddenInformation>();
        Root.Add<InfoPanelCaller>();
        NotificationHandler.Handle();
    }

    void BuildTitle(Lift lift)
    {
        var canvas = Root.AddCanvas();
        var emblem = canvas.Node.AddEmblem(TitlePlace, TitleShare, At.Bottom);
        var play = canvas.Node.AddButton("ui/menu/play", position: PlayPlace, size: PlaySize, at: At.Bottom, name: "Play");
        play.Image!.IsTouchedRound = true; // a feast's figure stands beside it
        var sounds = Root.Add<SoundsPlayer>();
        play.Node.Add<Common.Services.AppMetrics.AppMetricsClickButtonEvent>();
        play.Clicked += sounds.PlayBtnPlaySound;
        play.Clicked += () => Enter(TutorialForElevator.IsLearned ? SceneFloors.All[lift.Storey ?? 0] : Scenes.ReceptionFloor_1);
        Root.Add(new MenuOpening { Title = emblem, Play = play.Node, Sounds = sounds });
        if (!TutorialForElevator.IsLearned) ShowTheWayIn(play);
    }

    static void Enter(Scenes floor)
    {
        MainGameController.Instance?.nextScene = floor;
        SceneLoader.SwitchToScene(ShowsPresents() ? Scenes.DailyReward : floor);
    }

    /// <summary>
    /// The daily presents open by themselves once in a run, until the calendar's present of the day was taken, but not for new players.
    /// </summary>
    static bool ShowsPresents()
    {
        if (MainGameController.Instance is not { HasSeenPresents: false } game || !game.IsTutorialFinidhed()
            || !ClaimDataProvider.SubscribeClaimDataProvider.IsReady) return false;
        game.HasSeenPresents = true;
        if (!FBRemoteConfig.IsOn(ConfigKey.AB_aquired_skip) || !CustomAnalyticsService.IsFirstApplicationLaunch) return true;
        StartBalance.SendEvent();
        return false;
    }

    /// <summary>A finger points at the play button for players who haven't finished the first lessons.</summary>
    void ShowTheWayIn(Button play)
    {
        var hand = Root.Add<FingerController>();
        hand.AddStep(new(FingerAnimations.Tap, new FingerPlace(play.Node, new(70, -90)), timeToStart: 3));
        play.Clicked += () => hand.FinishState(0);
    }
}
