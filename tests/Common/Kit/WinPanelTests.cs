using Tests.Engine;

namespace Tests.Common.Kit;

public class WinPanelTests
{
    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    static bool IsOKThere(HeadlessHost host) => host.Scene.Root.Find("OK")?.IsLive == true;

    [Fact]
    public void A_finished_game_pays_once_and_OK_leads_to_its_floor()
    {
        var host = new HeadlessHost();
        SceneList.Add("ReceptionFloor_1", typeof(Stage));
        host.Start("Snack").Run(0.5f);
        var before = Diamonds;
        host.Tap("Teapot").Run(2.2f).Drag("Milk", "Cup").RunUntil(() => !host.Find("Milk").Active, 8);
        var cup = HeadlessHost.PlaceOf(host.Find("Cup"));
        host.Drag(cup, cup + new Vector2(60, 40), 2.2f).Run(2).Tap("FruitsApply").Run(1);
        var cookie = HeadlessHost.PlaceOf(host.Find("Cookie"));
        host.Drag(cookie, cookie + new Vector2(300, 0)).RunUntil(() => IsOKThere(host), 5);
        Assert.Equal(before + 30, Diamonds);
        Assert.Equal("30", host.Find("Count").Require<Label>().Text);
        Assert.Equal((30, true), (WinPanelAssistant.LastReward, WinPanelAssistant.IsLastRewardSet));
        Assert.Contains(Sound.Voices, voice => voice.Clip.Name.StartsWith("well-done"));

        host.Scene.Root.Require<MiniGameController>().CompleteMiniGame();
        host.Run(0.5f).Tap("OK").Tap("OK").RunUntil(() => host.Scene.Name == "ReceptionFloor_1", 5).Run(2);
        Assert.Equal(before + 30, Diamonds);
    }

    [Fact]
    public void The_panel_is_loaded_early_so_that_its_words_never_stand_there_alone()
    {
        var host = Stage.Start();
        var game = new MiniGameController { NextScene = Scenes.MainMenu };
        var early = PictureShelf.Note(() => host.Scene.Root.Add(game));
        game.CompleteMiniGame();
        Assert.All(["Paper", "Plate", "Reward", "Banner"], part => Assert.Contains(host.Find(part).Require<Image>().Picture, early));
    }

    /// <summary>A finger that has drummed since the last step would leave at once. Who begins to tap beside the panel has seen it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_goes_on_tapping_after_the_last_step_sees_the_reward(bool tapsSinceBefore)
    {
        var host = Stage.Start();
        SceneList.Add("ReceptionFloor_1", typeof(Stage));
        var place = new Vector2(0.75f, 0.22f) * new Vector2(Screen.Width, Screen.Height);
        if (tapsSinceBefore) host.Tap(place);
        WinPanelAssistant.LoadWinPanel<YouWinState>(Scenes.ReceptionFloor_1, 7, WinPanelType.Nails);
        host.Run(0.2f);
        while (!IsOKThere(host)) host.Tap(place).Run(0.2f);
        Assert.Same(host.Find("OK"), Interface.Touched(place));
        for (var i = 0; i < 4; i++) host.Tap(place).Run(0.2f);
        host.Run(3);
        Assert.Equal(!tapsSinceBefore, host.Scene.Name == "ReceptionFloor_1");
    }

    sealed class BreaksOnceScene : Scene
    {
        internal static bool IsWhole;

        protected override void Build()
        {
            if (!IsWhole) throw new InvalidOperationException("the floor broke");
        }
    }

    [Fact, ExpectError("the floor broke")]
    public void If_the_floor_cannot_be_loaded_OK_works_once_more()
    {
        var host = Stage.Start();
        SceneList.Add("ReceptionFloor_1", typeof(BreaksOnceScene));
        BreaksOnceScene.IsWhole = false;
        WinPanelAssistant.LoadWinPanel<YouWinState>(Scenes.ReceptionFloor_1, 7, WinPanelType.Nails);
        host.RunUntil(() => IsOKThere(host), 5).Run(1).Tap("OK").Run(3);
        BreaksOnceScene.IsWhole = true;
        host.Tap("Accept").Run(1).Tap("OK").RunUntil(() => host.Scene.Name == "ReceptionFloor_1", 5);
    }

    /// <summary>The child has finished its work. Nothing that happens while it is admired may cost the reward.</summary>
    [Fact, ExpectError("it fell over")]
    public void What_is_admired_is_paid_already_and_the_panel_comes_even_if_that_fails()
    {
        var host = Stage.Start();
        var before = Diamonds;
        host.Scene.Root.Add(new MiniGameController { NextScene = Scenes.MainMenu }).CompleteMiniGame(async () =>
        {
            await Delay.Seconds(2);
            throw new InvalidOperationException("it fell over");
        });
        Assert.Equal(before + 30, Diamonds);
        host.Run(1.5f);
        Assert.False(IsOKThere(host));
        host.RunUntil(() => IsOKThere(host), 5);
        Assert.Equal(before + 30, Diamonds);
    }

    [Theory]
    [InlineData(WinPanelType.Easter, false)]
    [InlineData(WinPanelType.Nails, true)]
    [InlineData((WinPanelType)99, true)]
    public void Every_type_has_its_panel_and_only_diamonds_fly_in_on_the_floor(WinPanelType type, bool isRecorded)
    {
        var host = Stage.Start();
        WinPanelAssistant.LoadWinPanel<YouWinState>(Scenes.MainMenu, 7, type);
        Assert.Equal(isRecorded, WinPanelAssistant.IsLastRewardSet);
        Assert.Equal(isRecorded ? 7 : 0, WinPanelAssistant.LastReward);
        host.RunUntil(() => IsOKThere(host), 5);
        Assert.Equal(("7", "You win!"), (host.Find("Count").Require<Label>().Text, host.Find("Inscription").Require<Label>().Text));
    }

    [Fact]
    public void Who_gets_nothing_sees_a_photo_of_the_work_instead_of_a_zero()
    {
        var host = Stage.Start();
        host.Scene.Root.Add(new Camera());
        WinPanelAssistant.LoadWinPanel<WellDoneState>(Scenes.MainMenu, 0, WinPanelType.Floor_4_Shared);
        host.RunUntil(() => IsOKThere(host), 5);
        Assert.Equal((true, false), (host.Find("Work").IsLive, host.Scene.Root.Find("Count")!.IsLive));
    }

    [Theory]
    [InlineData(WinPanelType.Floor_2_Shared, ResourceType.Diamonds)]
    [InlineData(WinPanelType.Winter, ResourceType.Snowflake)]
    public void A_game_pays_in_the_currency_of_its_panel(WinPanelType type, ResourceType currency)
    {
        var host = Stage.Start();
        var (before, diamonds) = (ResourceSystem.GetResource(currency).Count, Diamonds);
        host.Scene.Root.Add(new MiniGameController { NextScene = Scenes.MainMenu, WinPanelType = type, RewardCount = 20 })
            .CompleteMiniGame();
        Assert.Equal(before + 20, ResourceSystem.GetResource(currency).Count);
        Assert.Equal(currency == ResourceType.Diamonds ? 20 : 0, Diamonds - diamonds);
    }

    [Fact]
    public void Who_plays_what_a_visitor_wants_gets_15_more_until_the_task_is_closed()
    {
        var host = new HeadlessHost();
        foreach (var name in (string[])["Makeup", "Prepare", "ReceptionFloor_1"]) SceneList.Add(name, typeof(Stage));
        host.Start("ReceptionFloor_1");
        int Play(Scenes game)
        {
            var before = Diamonds;
            host.Run(2);
            if (host.Scene.Name != game.ToString()) SceneLoader.SwitchToScene(game);
            host.RunUntil(() => host.Scene.Name == game.ToString(), 5).Run(1);
            host.Scene.Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_1, VisitorTask = game }).CompleteMiniGame();
            SceneLoader.SwitchToScene(Scenes.ReceptionFloor_1);
            host.RunUntil(() => host.Scene.Name == "ReceptionFloor_1", 5).Run(1);
            return Diamonds - before;
        }
        Assert.Equal(30, Play(Scenes.Makeup));
        var wish = new MiniGameTaskData(1, Scenes.Makeup);
        wish.BeginTask();
        Assert.Equal(45, Play(Scenes.Makeup));
        Assert.True(TaskInfo.IsTaskWasComplete());

        wish.BeginTask();
        Assert.Equal(30, Play(Scenes.Prepare));
        Assert.False(TaskInfo.IsTaskWasComplete());
        TaskInfo.TaskInProgress = false;
        Assert.Equal(30, Play(Scenes.Makeup));
    }

    [Fact]
    public void A_game_that_ends_while_the_player_leaves_pays_nothing()
    {
        var host = Stage.Start();
        var game = host.Scene.Root.Add(new MiniGameController { NextScene = Scenes.MainMenu });
        var before = Diamonds;
        SceneLoader.SwitchToScene(Scenes.DebugScene);
        host.Run(0.1f);
        game.CompleteMiniGame();
        Assert.Equal(before, Diamonds);
        Assert.Null(host.Scene.Root.Find("WinPanel"));
    }
}
