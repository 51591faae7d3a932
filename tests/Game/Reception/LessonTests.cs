using Common.Kit.Lessons;
using Game.Reception.Activities;
using Game.Reception.Hub;
using Game.Reception.Lessons;
using Walks;

namespace Tests.Game.Reception;

public class LessonTests
{
    readonly HeadlessHost host = new();
    readonly Child child;

    public LessonTests()
    {
        Player.BeginsLessons();
        child = new(host, seed: 1) { FollowsOnlyHand = true };
    }

    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;
    static NewFingerTutorial Lesson => World.Scene!.Root.GetBelow<NewFingerTutorial>()!;
    static bool HasRoom(CabinetType room) => SaveManager.ActiveCabinet((int)room);

    void PlayUntil(TutorialSteps step) => child.PlayAlong(() => NewFingerTutorial.Saved == step);

    /// <summary>The program is killed or the floor is left. The price of everything bought until then must be given back.</summary>
    [Fact]
    public void Who_breaks_the_first_lesson_off_begins_it_anew_with_the_same_doll_and_is_no_poorer()
    {
        child.Start(Scenes.ReceptionFloor_1);
        ResourceSystem.GetResource(ResourceType.Diamonds).Count = 130;
        foreach (var step in (TutorialSteps[])[TutorialSteps.CompleteSkin, TutorialSteps.SwipeToWishPosition,
            TutorialSteps.SwipeAvatarToPositionInFirstZone])
        {
            PlayUntil(step);
            var doll = OnlyDoll();
            child.Start(Scenes.ReceptionFloor_1);
            Assert.Equal((TutorialSteps.ShowBottomPanel, step == TutorialSteps.CompleteSkin ? 0 : 1, 130, false),
                (Lesson.CurrentStep, SaveManager.GetSkinCount(), Diamonds, HasRoom(CabinetType.NAILS)));
            Assert.Equal(doll, OnlyDoll());
        }
        Assert.Empty(Directory.GetFiles(DataFolder.Root, "Save.json.kept*"));
        var told = new List<object>();
        AnalyticsManager.OnLogEvent += (name, fields) =>
        {
            if (name == "game_tutorial") told.Add(fields!["message"]);
        };
        PlayUntil(TutorialSteps.Finish);
        Assert.Equal(["0", "6", "8", "9", "10"], told);
        child.Start(Scenes.ReceptionFloor_1); // at once, before the lesson's game has begun
        Assert.Equal((1, true), (SaveManager.GetSkinCount(), HasRoom(CabinetType.NAILS)));

        // The player's own or the one being dressed. Two more stand in the shop, ready to be bought.
        static string[] OnlyDoll() => Assert.Single(SaveManager.GetSkinsList(), look => look.ID >= -3).Skins;
    }

    /// <summary>
    /// This must also hold if the saved game was copied to a computer on which the first lesson was begun and left, or on which nobody has
    /// played. An empty house gets its eight friends.
    /// </summary>
    [Theory]
    [InlineData(true, false, true)]
    [InlineData(false, true, true)]
    [InlineData(false, false, false)]
    public void Who_played_before_there_were_lessons_keeps_everything_and_has_none(bool isKnown, bool hasBegunLesson, bool hasDolls)
    {
        if (isKnown) MainGameController.Instance!.SaveTutorial();
        if (hasBegunLesson) Preferences.SetInt(NewFingerTutorial.TutorialKey, (int)TutorialSteps.TapToSkin);
        if (hasDolls) FirstDolls.Welcome();
        SaveManager.SetActiveCabinet((int)CabinetType.BARBER);
        child.Start(Scenes.ReceptionFloor_1);
        Assert.Equal((8, true, true), (SaveManager.GetSkinCount(), HasRoom(CabinetType.BARBER), TutorialForFittingRoom.IsFinished));
        Assert.Null(World.Scene!.Root.GetBelow<NewFingerTutorial>());
    }

    static HeadlessHost Begin()
    {
        var host = new HeadlessHost();
        Player.BeginsLessons();
        Preferences.SetInt(NewFingerTutorial.TutorialKey, (int)TutorialSteps.TapToSkin);
        return host;
    }

    /// <summary>
    /// One doll and one room may come from the lesson itself. If they are from another computer, the doll stays, and the room is set aside.
    /// </summary>
    [Fact]
    public void A_small_old_save_that_meets_a_lesson_broken_off_is_set_aside_once()
    {
        using var data = new Engine.Storage.FreshData();
        Begin();
        SaveManager.SetSkinVariant(global::Common.Characters.ReadyDolls.Look(0));
        SaveManager.SetActiveCabinet((int)CabinetType.BARBER);
        SafeFile.Finish();
        var old = File.ReadAllText(DataFolder.PathOf("Save.json"));
        for (var start = 1; start <= 3; start++)
        {
            Begin().Start(nameof(Scenes.ReceptionFloor_1));
            Assert.Equal((1, false), (SaveManager.GetSkinCount(), HasRoom(CabinetType.BARBER)));
            SafeFile.Finish();
        }
        Assert.Equal(old, File.ReadAllText(Assert.Single(Directory.GetFiles(DataFolder.Root, "Save.json.kept*"))));
    }

    /// <summary>
    /// The game was killed right after the purchase. With a lesson that never ends, dolls couldn't walk about or wish for anything.
    /// </summary>
    [Fact]
    public void An_open_fitting_room_needs_no_lesson_and_the_next_one_begins()
    {
        Preferences.SetInt(NewFingerTutorial.TutorialKey, 256 + (int)TutorialSteps.Finish);
        SaveManager.SetActiveCabinet((int)CabinetType.FITTING);
        child.Start(Scenes.ReceptionFloor_1);
        Assert.True(TutorialForFittingRoom.IsFinished && MainGameController.Instance!.IsTutorialFinidhed());
        child.PlayAlong(() => TutorialForElevator.IsFinished);
    }

    /// <summary>The window is minimised after the purchase, and the elevator's lesson must follow.</summary>
    [Fact]
    public void The_fitting_lesson_ends_when_the_game_is_put_aside()
    {
        Preferences.SetInt(NewFingerTutorial.TutorialKey, (int)TutorialSteps.Finish);
        SaveManager.SetSkinVariant(global::Common.Characters.ReadyDolls.Look(0));
        child.Start(Scenes.ReceptionFloor_1);
        host.Minimise().Minimise(false);
        Assert.False(TutorialForFittingRoom.IsFinished);
        child.PlayAlong(() => HasRoom(CabinetType.FITTING));
        host.Minimise().Minimise(false);
        Assert.True(TutorialForFittingRoom.IsFinished);
        child.PlayAlong(() => TutorialForElevator.IsFinished);
    }

    [Fact]
    public void The_first_doll_may_be_bought_as_she_is()
    {
        child.Start(Scenes.ReceptionFloor_1);
        PlayUntil(TutorialSteps.ClickToRandomSkin);
        host.Run(1).Tap("Buy uncommon").Run(1);
        Assert.Equal(0, SaveManager.GetSkinCount());
        host.Tap("Buy common").Run(1);
        Assert.Equal(1, SaveManager.GetSkinCount());
        PlayUntil(TutorialSteps.Finish);
    }

    /// <summary>Who carries the doll straight from the row to the sofa leaves the row open, over which the view doesn't move on.</summary>
    [Fact]
    public void Nobody_sees_the_doll_vanish_from_the_sofa()
    {
        child.Start(Scenes.ReceptionFloor_1);
        PlayUntil(TutorialSteps.SwipeAvatarToWorld);
        host.Run(4); // until the doll has got her card
        var sofa = World.Scene!.Root.AllBelow<ActivityTaker>().Where(place => place.WishTakerType == WishTakerType.SIT)
            .Select(place => place.Node.Require<Collider>().Bounds.Center)
            .MinBy(place => MathF.Abs(place.X - Camera.Main!.Node.X));
        host.Drag(HeadlessHost.PlaceOf(ScriptsController.Instance!.dollListController.Dolls[0].Node), Camera.Main!.ToScreen(sofa), 0.7f);
        child.Await(() => LessonStage.Doll is { IsOnTaker: true }, "doll on the sofa");
        child.Await(() => LessonStage.Doll == null, "doll at home");
        Assert.False(Camera.Main!.View.Contains(sofa));
    }

    /// <summary>The hand comes back only when the doll is where it points. From the far end of the hall she would walk for half a minute.</summary>
    [Fact]
    public void A_doll_that_was_carried_far_away_is_back_soon()
    {
        child.Start(Scenes.ReceptionFloor_1);
        PlayUntil(TutorialSteps.SwipeAvatarToPositionInFirstZone);
        bool IsSet() => World.Scene!.Root.AllBelow<LessonStage>().Any(stage => stage is { Enabled: true, Place: not null, IsSet: true });
        child.Await(() => LessonStage.Doll != null && IsSet(), "doll beside the nail table");
        var home = LessonStage.Doll!.Node.WorldPosition;
        var (hand, edge) = (Camera.Main!.ToScreen(home + Vector2.UnitY), new Vector2(5, Screen.Height / 2f));
        host.Press(hand).Move(edge).Run(10).Release(edge);
        Assert.True(Vector2.Distance(home, LessonStage.Doll.Node.WorldPosition) > 30);
        host.RunUntil(IsSet, 9);
    }

    /// <summary>The way into the game opens just when the lesson would fetch back a doll that has strayed.</summary>
    [Fact]
    public void Who_sits_at_the_nail_table_stays_there_on_a_slow_computer_too()
    {
        child.Start(Scenes.ReceptionFloor_1);
        PlayUntil(TutorialSteps.SwipeAvatarToPositionInFirstZone);
        host.FrameSeconds = 0.2f;
        child.PlayAlong(() => LessonStage.Doll?.GetCurrentTaker() != null);
        for (var time = 0f; time < 3; time += host.FrameSeconds)
        {
            host.Step();
            Assert.Equal(CabinetType.NAILS, LessonStage.Doll!.GetCurrentTaker()?.CabinetType);
        }
    }

    /// <summary>In the other variant, tapped faces lead straight into the game, and the camera doesn't fly past the rooms.</summary>
    [Fact]
    public void The_other_variant_leads_through_both_lessons_too()
    {
        FBRemoteConfig.SetValue(ConfigKey.AB_QuickEntryGames, "2");
        FBRemoteConfig.SetValue(ConfigKey.AB_look, "1");
        FBRemoteConfig.SetValue(ConfigKey.AB_Elevator_Guidance, "1");
        child.Start(Scenes.ReceptionFloor_1);
        child.AwaitScene(Scenes.ReceptionFloor_1);
        child.PlayAlong(() => World.Scene!.Name == nameof(Scenes.Prepare));
        Assert.Equal(TutorialSteps.Finish, NewFingerTutorial.Saved);
        child.Start(Scenes.ReceptionFloor_1);
        child.PlayAlong(() => World.Scene!.Name == nameof(Scenes.FittingScene));
        child.Start(Scenes.ReceptionFloor_1);
        Assert.True(host.Find("Home").GetBelow<Button>()!.Interactable);
    }
}
