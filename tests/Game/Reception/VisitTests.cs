using Game.Reception.Hub;
using Game.Reception.Indicators;
using Game.Reception.Salon;
using Game.Reception.Visits;
using Game.Reception.Visits.Tasks;
using Walks;

namespace Tests.Game.Reception;

public class VisitTests
{
    const string Floor = "ReceptionFloor_1", State = "ReceptionStateKey";

    readonly HeadlessHost host = new();

    public VisitTests()
    {
        FirstDolls.Welcome();
        Player.FinishLessons();
        Player.OpenRooms();
    }

    static VisitorsController Visits => World.Scene!.Root.GetBelow<VisitorsController>()!;
    static Node? Sign => Visits.visitorIndication.Shown?.Node;

    static void LeaveAfterAWhile(bool leaves) => FBRemoteConfig.SetValue(ConfigKey.AB_Client, leaves ? "2" : "1");

    void AwaitVisitor(float from, float to)
    {
        host.Run(from - 0.5f);
        Assert.Null(Visits.CurrentVisitor);
        host.RunUntil(() => Sign != null, to - from + 4);
    }

    [Theory]
    [InlineData(true, 15, 40)]
    [InlineData(false, 10, 25)]
    public void A_visitor_walks_in_waits_at_the_desk_and_is_there_after_a_restart(bool leaves, float from, float to)
    {
        LeaveAfterAWhile(leaves);
        host.Start(Floor);
        AwaitVisitor(from, to);
        var (look, place) = (Visits.CurrentVisitor!.SkinController.GetSkinsList(), Visits.CurrentVisitor.Node.WorldPosition);
        Assert.Equal(SalonLayout.WayToDesk[^1], place);
        Assert.DoesNotContain(look[5],
            SaveManager.GetAllUserSkinsIndexes().Select(id => string.Join(' ', SaveManager.GetSkinVariant(id).Skins)));

        host.Start(Floor).Run(0.1f);
        Assert.Equal((place, true), (Visits.CurrentVisitor!.Node.WorldPosition, Sign != null));
        Assert.Equal(look, Visits.CurrentVisitor.SkinController.GetSkinsList());

        host.Run(75);
        Assert.Equal(leaves, Visits.CurrentVisitor == null);
        Assert.Equal(8, SaveManager.GetSkinCount());
    }

    /// <summary>Each visitor rings, but the narrator explains the first ring only, and one every ten minutes after that.</summary>
    [Fact]
    public void The_narrator_does_not_say_the_same_for_each_visitor()
    {
        var heard = new HashSet<Voice>();
        LeaveAfterAWhile(true);
        host.Start(Floor).Stepped += () => heard.UnionWith(Sound.Voices);
        int Times(string name) => heard.Count(voice => voice.Clip.Name == name);
        host.RunUntil(() => Times("bell") == 1).Run(0.1f);
        Assert.Equal(1, Times("narrator-25"));
        host.RunUntil(() => Times("bell") == 5, 600).Run(0.1f);
        Assert.Equal(1, Times("narrator-25"));
        host.RunUntil(() => Times("narrator-25") == 2, 360);
    }

    /// <summary>The announced visitor must be the one who comes, and nobody may come twice in a row.</summary>
    [Fact]
    public void The_next_visitor_is_drawn_once()
    {
        LeaveAfterAWhile(false);
        host.Start(Floor).Run(0.1f);
        var fabric = World.Scene!.Root.GetBelow<VisitorsFabric>()!;
        for (var visit = 0; visit < 12; visit++)
        {
            var before = Preferences.GetInt("LastVisitorID");
            fabric.GenerateNewVisitorID();
            Assert.NotEqual(before, Preferences.GetInt("LastVisitorID"));
            Assert.Equal(Preferences.GetInt("LastVisitorID"), fabric.GetLastVisitor().ID);
            fabric.DestroyLastVisitor();
        }
    }

    [Fact]
    public void While_a_room_is_closed_nobody_comes_and_the_ways_to_the_balls_are_shown()
    {
        SaveManager.ResetSaves();
        FirstDolls.Welcome();
        host.Start(Floor).Run(3);
        var balls = Visits.Node.GetBelow<BallsIndication>()!;
        Assert.Equal(2, balls.Shown.Count());
        var right = balls.Shown.Last().Node;
        host.Tap(HeadlessHost.PlaceOf(right.Find("first-there")!)).Run(1.5f); // the arrow beside the sign
        Assert.True(Camera.Main!.Node.X > 10);
        Assert.Equal(0, right.Require<AlphaGroup>().Alpha); // the ball itself is in view
        host.Run(40);
        Assert.Null(Visits.CurrentVisitor);
    }

    [Fact]
    public void The_ways_to_the_balls_lead_nobody_away_from_a_lesson_and_are_there_right_after_it()
    {
        SaveManager.ResetSaves();
        FirstDolls.Welcome();
        Preferences.DeleteKey(TutorialForElevator.TutorialKey);
        host.Start(Floor).Run(0.8f);
        var (view, sign) = (Camera.Main!.Node.X, HeadlessHost.PlaceOf(Visits.Node.GetBelow<BallsIndication>()!.Shown.Last().Node));
        host.Tap(sign).Run(0.5f);
        Assert.Equal(view, Camera.Main.Node.X, 0.1f);
        Preferences.SetInt(TutorialForElevator.TutorialKey, 1);
        host.Run(0.1f).Tap(sign).Run(0.5f);
        Assert.NotEqual(view, Camera.Main.Node.X, 1f);
    }

    [Fact]
    public void The_task_is_opened_changed_put_away_and_accepted()
    {
        Preferences.SetInt(State, 1);
        host.Start(Floor).Run(1).Tap("Visitor indicator").Run(1).Tap("Visitor indicator").Run(1);
        var panel = Visits.taskPanel;
        string Text() => Assert.Single(panel.Node.AllBelow<Label>(inactiveToo: false), label => label.Node.Name == "Text").Text;
        var first = Text();
        host.Tap("ShuffleTask").Run(0.3f);
        Assert.NotEqual(first, Text());
        Assert.Equal(TaskView.IconOf(Visits.taskController.Task.ID), Sign!.Find("Wish")!.Require<Image>().Picture!.Name);
        host.Tap("CloseTask").Run(2);
        Assert.False(panel.IsShown || panel._canvas.Active);
        host.Tap(Camera.Main!.ToScreen(Visits.CurrentVisitor!.Node.WorldPosition + Vector2.UnitY)).Run(1);
        Assert.True(panel.IsShown);
        host.Tap("CloseTask").Run(2).Tap(Interface.PlaceOnScreen(Sign!.Find("Wish")!, new(0, 50))).Run(1); // the cloud's upper half
        Assert.True(panel.IsShown);
        host.Tap("AcceptTask").Run(3);
        Assert.Equal((true, -2), (TaskInfo.TaskInProgress, MainGameController.Instance!.currentDollSkin));
    }

    [Fact]
    public void A_wish_come_true_brings_a_gift_and_a_farewell_and_an_abandoned_one_nothing()
    {
        Preferences.SetInt(State, 1);
        host.Start(Floor).Run(1);
        new MiniGameTaskData(2, Scenes.Makeup).BeginTask();
        host.Run(3).Start(Floor).Run(3);
        Assert.NotNull(Sign); // the task isn't done, so the visitor still waits

        new MiniGameTaskData(2, Scenes.Makeup).BeginTask();
        host.Run(3).Scene.Root.GetBelow<MiniGameController>()!.CompleteMiniGame();
        host.Start(Floor).Run(0.9f);
        var (box, visitor) = (Visits.box.Node, Visits.CurrentVisitor!);
        Assert.Equal((true, false, false), (box.Active, Sign != null, TaskInfo.TaskInProgress));
        Assert.True(Camera.Main!.View.Contains(visitor.Node.WorldPosition));
        Assert.All(ScriptsController.Instance!.floorController.GetAllDolls(), doll =>
        {
            var way = Vector2.Abs(doll.Node.WorldPosition - visitor.Node.WorldPosition);
            Assert.True(way.X >= 1 || way.Y >= 2, $"{doll.Node.WorldPosition} hides the visitor, or is hidden");
        });
        host.Run(0.7f);
        Assert.True(Vector2.Distance(box.WorldPosition, visitor.BonesContainer.HandRtAttach) < 0.5f);
        host.RunUntil(() => !visitor.IsAlive, 10);
        Assert.Equal(1, Preferences.GetInt(State)); // the next visitor is on the way
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(2, 2, 1)]
    [InlineData(3, 2, 3)]
    [InlineData(99, 2, 1)]
    public void The_wish_is_remembered_until_it_is_done(int current, int last, int expected)
    {
        LeaveAfterAWhile(false);
        Preferences.SetInt("TaskController_CurrentTask", current);
        Preferences.SetInt("TaskController_LastTask", last);
        var tasks = new TaskController { _tasksData = [.. VisitorTasks.All.Take(3)] };
        Assert.Equal((expected, expected), (tasks.Task.ID, Preferences.GetInt("TaskController_CurrentTask")));
    }

    [Theory]
    [InlineData("ReceptionFloor_1", 1280, 720)]
    [InlineData("ReceptionFloor_2", 960, 720)]
    public void Wishes_out_of_view_take_places_of_their_own_and_lead_to_the_doll(string floor, int width, int height)
    {
        host.Resize(width, height).Start(floor).Run(1);
        var dolls = ScriptsController.Instance!.floorController.GetAllDolls().Take(2).ToArray();
        var hall = ScriptsController.Instance.floorController.Hall;
        foreach (var doll in dolls)
        {
            doll.KillAllMovements();
            doll.Node.WorldPosition = new(Camera.Main!.View.Max.X + 4 + Array.IndexOf(dolls, doll) * 2, hall.WalkBottom);
            doll.ControllerCloud.ShowWish(WishTakerType.SIT);
        }
        host.Run(0.6f);
        var signs = World.Scene!.Root.AllBelow<AvatarWishIndicatorController>(inactiveToo: false)
            .Where(sign => sign.Slot != null).ToArray();
        Assert.Equal(2, signs.Select(sign => sign.Slot).Distinct().Count());
        host.Tap(HeadlessHost.PlaceOf(signs[0]._button.Node)).Run(1);
        Assert.True(Camera.Main!.View.Contains(dolls[0].Node.WorldPosition));
        Assert.Null(signs[0].Slot);
    }

    [Fact]
    public void A_wish_from_out_of_view_leaves_the_cloud_of_a_doll_in_view_alone()
    {
        host.Start("ReceptionFloor_2").Run(1);
        var dolls = ScriptsController.Instance!.floorController.GetAllDolls();
        foreach (var doll in dolls) doll.KillAllMovements();
        var (far, near) = (dolls[0], dolls[1]);
        far.Node.WorldPosition = new(Camera.Main!.View.Max.X + 4, far.Node.Y);
        far.ControllerCloud.ShowWish(WishTakerType.SIT);
        host.Run(0.6f);
        var sign = World.Scene!.Root.AllBelow<AvatarWishIndicatorController>(inactiveToo: false).Single(sign => sign.Slot != null).Node;
        float Seen() => sign.Components.OfType<AlphaGroup>().Min(group => group.Alpha);
        Assert.Equal(1, Seen());

        near.Node.WorldPosition += Camera.Main.ToWorld(Interface.PlaceOnScreen(sign)) - near.ControllerCloud.Cloud.Area.Center;
        near.ControllerCloud.ShowWish(WishTakerType.SIT);
        host.Run(0.5f);
        Assert.Equal(0, Seen());
    }
}
