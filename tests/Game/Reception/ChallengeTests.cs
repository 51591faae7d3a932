using Game.Reception.Hub.Challenge;
using Walks;

namespace Tests.Game.Reception;

public class ChallengeTests
{
    readonly HeadlessHost host = new();
    readonly Child child;

    public ChallengeTests()
    {
        Player.FinishLessons();
        foreach (var key in (string[])["TutorialStep", "TutorialFittinStep"])
            if (!Preferences.HasKey(key)) Preferences.SetInt(key, 1);
        child = new(host, 1);
    }

    static Node Root => World.Scene!.Root;

    static ChallengeButton Button => Root.GetBelow<ChallengeButton>()!;

    static bool IsOpen => Root.GetBelow<ChallengePopupDollsPresenter>()!._challengePopupPanel.IsShown;

    void FinishGame()
    {
        Root.GetBelow<MiniGameController>()!.CompleteMiniGame();
        child.LeaveWinPanel();
    }

    [Fact]
    public void A_rival_waits_after_the_first_game_stays_the_same_and_is_met_in_the_show()
    {
        child.Start(Scenes.ReceptionFloor_4);
        Assert.False(Button._exclamationMark.Active);
        child.Start(Scenes.CarbonatedDrinks);
        FinishGame();
        child.AwaitScene(Scenes.ReceptionFloor_Roof);
        child.Start(Scenes.ReceptionFloor_4);
        Assert.True(Button._exclamationMark.Active && Button._alertRoot.Active);
        child.Tap("Challenge");
        var rival = ChallengeSessionData.GetEnemyOutfit().ToList();
        child.Tap("CloseDuel");
        child.Wait(1); // the popup needs a moment to close
        child.Tap("Challenge");
        Assert.Equal((6, true), (rival.Count, ChallengeSessionData.GetEnemyOutfit().SequenceEqual(rival)));

        child.Tap("Accept");
        child.AwaitScene(Scenes.FashionShow);
        Assert.Equal(rival, Root.GetBelow<FashionShowEnemy>()!.PutOnData);
        child.Tap("Home"); // the same rival waits after an early end, and no later show leads back here
        child.AwaitScene(Scenes.ReceptionFloor_4);
        Assert.Equal((Scenes.None, true, true),
            (ChallengeSessionData.PreviousScene, ChallengeSessionData.IsChallengeActive, ChallengeSessionData.HasEnemyGenerated));

        child.Tap("Challenge");
        child.Tap("Accept");
        child.AwaitScene(Scenes.FashionShow);
        FinishGame();
        child.AwaitScene(Scenes.ReceptionFloor_4);
        Assert.False(Button._exclamationMark.Active || ChallengeSessionData.HasEnemyGenerated);
    }

    [Fact]
    public void A_show_that_is_the_first_game_of_a_run_brings_no_rival_and_another_can_still_be_had()
    {
        child.Start(Scenes.FashionShow);
        FinishGame();
        child.AwaitScene(Scenes.ReceptionFloor_Roof);
        Assert.Equal((false, true), (ChallengeSessionData.IsChallengeActive, ChallengeSessionData.HasTriggeredOnce));
        child.Tap("Challenge");
        Assert.False(Root.GetBelow<FashionShowEnemy>()!.Node.Active);
        child.Tap("Throw");
        child.AwaitScene(Scenes.FashionShow);
        Assert.Equal(Scenes.ReceptionFloor_Roof, ChallengeSessionData.PreviousScene);
    }

    [Theory]
    [InlineData(Scenes.ReceptionFloor_1, CabinetType.NONE, true)]
    [InlineData(Scenes.ReceptionFloor_2, CabinetType.NONE, false)]
    [InlineData(Scenes.ReceptionFloor_1, CabinetType.NAILS, false)]
    public void It_opens_by_itself_once_on_the_first_floor_but_not_after_a_game(Scenes floor, CabinetType from, bool opens)
    {
        Preferences.DeleteKey(ChallengeButton.FIRSTSHOW_KEY);
        MainGameController.Instance!.currentLocation = from;
        child.Start(floor);
        child.Wait(3);
        Assert.Equal((opens, opens), (IsOpen, ChallengeButton.IsFirsShow()));
        if (!opens) return;
        host.Press(Key.Escape).Run(1);
        Assert.False(IsOpen);
        child.Start(floor);
        child.Wait(3);
        Assert.False(IsOpen);
    }

    [Fact]
    public void It_does_not_follow_right_after_the_daily_presents()
    {
        Preferences.DeleteKey(ChallengeButton.FIRSTSHOW_KEY);
        child.Start(Scenes.DailyReward);
        child.Tap("Home");
        child.AwaitScene(Scenes.ReceptionFloor_1);
        child.Wait(3);
        Assert.False(IsOpen);
    }

    [Fact]
    public void It_never_opens_by_itself_over_something_that_the_child_has_opened()
    {
        Preferences.DeleteKey(ChallengeButton.FIRSTSHOW_KEY);
        child.Start(Scenes.ReceptionFloor_1);
        var panel = Root.Add("Panel");
        panel.Add(new ClosesOnBack(panel.Destroy));
        child.Wait(4);
        Assert.False(IsOpen);
        panel.Destroy();
        child.Wait(3);
        Assert.True(IsOpen);
    }

    [Theory, InlineData("1", "TutorialNothing"), InlineData("2", "TutorialStep"), InlineData("2", "TutorialElevatorFinish")]
    public void It_hides_while_it_is_switched_off_or_a_lesson_is_left(string value, string missing)
    {
        FBRemoteConfig.SetValue(ConfigKey.AB_Fashion_Challenge, value);
        Preferences.DeleteKey(missing);
        Assert.False(ChallengeButton.IsAllTutorialsCompleted_AB_Fashion_Challenge());
    }
}
