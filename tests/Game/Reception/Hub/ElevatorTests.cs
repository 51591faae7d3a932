using Game.Reception.Activities;
using Game.Reception.Dolls;
using Game.Reception.Hub;
using Game.Reception.Lessons;

namespace Tests.Game.Reception.Hub;

public class ElevatorTests
{
    readonly HeadlessHost host = new();

    static ReceptionController Floor => ScriptsController.Instance!.floorController;
    static PersonageController Served => Floor.GetCurrentDoll()!;
    static Vector2 Body(PersonageController doll) => Camera.Main!.ToScreen(doll.Node.WorldPosition + new Vector2(0, 1.3f));

    void Enter(Scenes floor, CabinetType from = CabinetType.NONE)
    {
        FirstDolls.Welcome();
        SaveManager.SetActiveCabinet((int)CabinetType.NAILS);
        (MainGameController.Instance!.currentLocation, MainGameController.Instance.currentDollSkin) = (from, 2);
        host.Start(floor.ToString()).Run(0.5f);
    }

    [Fact]
    public void A_doll_rides_to_every_floor_and_steps_out_before_the_doors()
    {
        Enter(Scenes.ReceptionFloor_1);
        var floors = SceneFloors.All.Select((scene, index) => (Name: scene.ToString(), index)).ToArray();
        foreach (var (name, index) in floors[1..].Concat(floors.Reverse().Skip(1)))
        {
            host.Tap("Elevator button").Run(0.6f).Tap($"Floor {index + 1}").RunUntil(() => host.Scene.Name == name, 6);
            host.RunUntil(() => Floor.IsPresentActiveDoll() && Served.IsOnElevator, 4);
            Assert.Equal(2, Served.GetSkinIndex());
            host.RunUntil(() => Floor.elevatorController!.Passenger == null, 5).Run(0.9f);
            Assert.True(Served.IsVisible());
            Assert.InRange(Vector2.Distance(Served.Node.WorldPosition, Floor.elevatorController!.Node.WorldPosition), 0, 4);
            Assert.Equal(ElevatorMoveDirection.None, ElevatorFloorsDataService.LastMoveDirection);
            if (host.Scene.Root.Find("Swimsuit board") is { } board) // the swimsuit has to be chosen first
                host.RunUntil(() => board.IsLive, 10).Run(0.5f).Tap("swimsuit_1").Run(0.4f).Tap("Wear it").Run(0.5f);
        }
    }

    [Theory]
    [InlineData(0.8f)]
    [InlineData(1.3f)]
    [InlineData(1.9f)]
    public void Who_is_in_a_hurry_is_sent_on_before_the_doll_has_stepped_out(float after)
    {
        Enter(Scenes.ReceptionFloor_1);
        host.Tap("Cabin").Run(0.6f).Tap("Floor 2").RunUntil(() => host.Scene.Name == "ReceptionFloor_2", 6).Run(after);
        host.Tap("Elevator button").Run(0.4f).Tap("Floor 4").RunUntil(() => host.Scene.Name == "ReceptionFloor_4", 6);
        host.RunUntil(() => Floor.IsPresentActiveDoll() && Served.IsOnElevator, 4);
    }

    [Fact]
    public void Escape_closes_the_panel_of_floors_before_it_leaves_the_floor()
    {
        Enter(Scenes.ReceptionFloor_1);
        host.Tap("Elevator button").Run(0.6f);
        var panel = Floor.elevatorController!.FloorsButtonsPanel;
        Assert.True(panel.IsShown);
        host.Press(Key.Escape).Run(2);
        Assert.Equal(("ReceptionFloor_1", false), (host.Scene.Name, panel.IsShown));
        host.Press(Key.Escape).RunUntil(() => host.Scene.Name == "MainMenu", 6);
    }

    [Theory, InlineData(true), InlineData(false), InlineData(false, true)]
    public void Who_sits_on_a_wished_seat_is_paid_when_the_player_leaves_the_floor(bool rides, bool quits = false)
    {
        Enter(Scenes.ReceptionFloor_1);
        var seat = host.Scene.Root.AllBelow<ActivityTaker>(inactiveToo: false).First(place => place.TakerType == TakerType.SOFT_CHAIR);
        var before = ResourceSystem.GetResource(ResourceType.Diamonds).Count;
        var doll = Floor.GetAllDolls().First(doll => doll == Served == rides);
        doll.WishesController.SetWishedTaker(seat);
        doll.ActivityComponent.IsCanBeSet(seat);
        seat.SetActivity(doll.ActivityComponent);
        host.Run(0.5f);
        if (quits) host.Close();
        else host.Tap("Elevator button").Run(0.4f).Tap("Floor 2").RunUntil(() => host.Scene.Name == "ReceptionFloor_2", 6);
        Assert.Equal(before + PersonageController.WishReward, ResourceSystem.GetResource(ResourceType.Diamonds).Count);
    }

    [Fact]
    public void The_first_doll_can_change_floors_without_a_ride()
    {
        Enter(Scenes.ReceptionFloor_1);
        var first = Floor.GetAllDolls()[0].GetSkinIndex();
        Floor.elevatorController!.RequestFloorChange(3);
        host.RunUntil(() => host.Scene.Name == "ReceptionFloor_4", 6);
        Assert.Equal(first, MainGameController.Instance!.currentDollSkin);
    }

    void TakeOutInLastMoment()
    {
        Enter(Scenes.ReceptionFloor_1);
        host.Drag(Body(Served), HeadlessHost.PlaceOf(host.Find("Cabin"))).Run(0.6f).Tap("Floor 5").Run(0.1f);
        host.Drag(Body(Served), Body(Served) + new Vector2(250, -160), 0.3f).Run(4);
    }

    [Fact]
    public void A_doll_that_is_taken_out_in_the_last_moment_stays()
    {
        TakeOutInLastMoment();
        Assert.Equal("ReceptionFloor_1", host.Scene.Name);
        Assert.False(Floor.elevatorController!.IsRiding);
        host.Tap("Cabin").Run(0.6f).Tap("Floor 5").RunUntil(() => host.Scene.Name == "ReceptionFloor_Roof", 6);
    }

    [Fact]
    public void After_a_ride_that_was_given_up_who_taps_on_still_chooses_nothing_in_the_next_scene()
    {
        TakeOutInLastMoment();
        var home = HeadlessHost.PlaceOf(host.Find("Home").GetBelow<Button>()!.Node);
        for (var time = 0f; time < 4; time += 0.35f) host.Tap(home).Run(0.22f);
        host.Run(1);
        Assert.Equal(("MainMenu", false), (host.Scene.Name, host.Scene.Root.GetBelow<SettingsPanel>() is { isVisible: true }));
    }

    /// <summary>
    /// The hand shows each step. A doll that is put elsewhere, or taken out of the elevator, leads back to the step before.
    /// </summary>
    [Theory]
    [InlineData(CabinetType.NAILS)]
    [InlineData(CabinetType.NONE)]
    public void Who_comes_back_from_a_game_or_from_the_menu_is_taught_the_elevator(CabinetType from)
    {
        foreach (var lesson in (string[])[TutorialForElevator.TutorialKey, TutorialForElevator.ElevatorFingerCompleteKey])
            Preferences.DeleteKey(lesson);
        Enter(Scenes.ReceptionFloor_1, from);
        host.RunUntil(() => TutorialForElevator.Instance?.CurrentStep == ElevatorTutorialStep.DragDollToElevator, 60);
        var view = Camera.Main!.Node.X;
        host.Run(1).Drag(new Vector2(900, 60), new(400, 60)).Run(1).Tap("Next doll").Run(0.5f);
        Assert.Equal(view, Camera.Main.Node.X, 1);
        ScriptsController.Instance!.cameraFollow.StartMove(view + 20, 0, useTween: true, useClamp: true);
        host.Run(3);
        Assert.Equal(view, Camera.Main.Node.X, 1);
        host.Run(6);
        Assert.All(Floor.GetAllDolls(), doll => // nobody distracts from the lesson; a talk out of sight doesn't
            Assert.Equal(doll == Served, Camera.Main.View.Contains(doll.Node.WorldPosition)
                || doll is { IsOnDialog: false, WishesController.Cloud.isShowed: true }));
        host.Drag(Body(Served), Body(Served) + new Vector2(-150, 0)).Run(1);
        host.Drag(Body(Served), HeadlessHost.PlaceOf(host.Find("Cabin"))).Run(1.5f);
        Assert.Equal(ElevatorTutorialStep.SelectSecondFloor, TutorialForElevator.Instance!.CurrentStep);
        host.Tap("Floor 5").Run(3);
        Assert.Equal("ReceptionFloor_1", host.Scene.Name);
        host.Tap("Floor 2").Run(0.3f).Drag(Body(Served), Body(Served) + new Vector2(250, -160), 0.3f).Run(4);
        Assert.Equal((false, ElevatorTutorialStep.DragDollToElevator),
            (TutorialForElevator.IsFinished, TutorialForElevator.Instance.CurrentStep));
        host.Drag(Body(Served), HeadlessHost.PlaceOf(host.Find("Cabin"))).Run(1.5f);
        host.Tap("Floor 2").RunUntil(() => host.Scene.Name == "ReceptionFloor_2", 6);
        Assert.True(TutorialForElevator.IsFinished);
        host.RunUntil(() => TutorialForElevator.Instance!.CurrentStep == ElevatorTutorialStep.ShowElevatorUIPanel, 3).Run(7.5f);
        bool HasHand() => host.Scene.Root.GetBelow<Finger>(inactiveToo: false) != null;
        Assert.True(HasHand());
        host.Tap(new Vector2(560, 60)).Run(9.5f);
        Assert.False(HasHand()); // the child plays
        host.Run(1);
        Assert.True(HasHand());
        host.Tap("Elevator button").Run(0.3f);
        Assert.Null(TutorialForElevator.Instance);
        Assert.Equal(1, Preferences.GetInt(TutorialForElevator.ElevatorFingerCompleteKey));
    }

    /// <summary>
    /// A doll stays on her seat for more than a minute, in which the child could neither ride nor leave the floor, however often it tapped
    /// the house. But no lesson fetches her from the barber, who talks for long before the game begins.
    /// </summary>
    [Theory]
    [InlineData(TakerType.SOFT_CHAIR, true)]
    [InlineData(TakerType.WASH_CHAIR, false)]
    public void A_doll_that_was_seated_before_the_lesson_is_fetched_for_it(TakerType kind, bool isFetched)
    {
        Preferences.DeleteKey(TutorialForElevator.TutorialKey);
        SaveManager.SetActiveCabinet((int)CabinetType.BARBER);
        Enter(Scenes.ReceptionFloor_1);
        var seat = host.Scene.Root.AllBelow<ActivityTaker>().First(place => place.TakerType == kind);
        Served.ActivityComponent.IsCanBeSet(seat);
        seat.SetActivity(Served.ActivityComponent);
        for (var taps = 0; taps < 4; taps++)
        {
            Assert.Equal((seat, false), (Served.GetCurrentTaker(), TutorialForElevator.IsTeaching));
            host.Run(3).Tap("Home/Home");
        }
        host.RunUntil(() => TutorialForElevator.IsTeaching || host.Scene.Name != "ReceptionFloor_1", 4);
        Assert.Equal(isFetched, TutorialForElevator.IsTeaching);
    }

    /// <summary>Without a doll, the child could neither use the elevator nor leave the floor.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(8)]
    public void A_hand_brings_a_doll_back_if_all_were_sent_home(float after)
    {
        Preferences.DeleteKey(TutorialForElevator.TutorialKey);
        Enter(Scenes.ReceptionFloor_1);
        host.Run(after);
        foreach (var doll in Floor.GetAllDolls())
        {
            doll.Node.Require<VisualAvatarController>().Hide();
            host.Run(0.1f);
        }
        Assert.False(Floor.IsPresentActiveDoll());
        new Walks.Child(host, 1) { FollowsOnlyHand = true }.PlayAlong(() => TutorialForElevator.IsFinished);
    }

    /// <summary>The child has moved the view away, opened the row of dolls, and then the place where dolls are made.</summary>
    [Fact]
    public void A_hand_leads_out_of_whatever_was_opened_and_back_to_the_elevator()
    {
        Preferences.DeleteKey(TutorialForElevator.TutorialKey);
        Enter(Scenes.ReceptionFloor_1);
        host.RunUntil(() => TutorialForElevator.Instance?.CurrentStep == ElevatorTutorialStep.DragDollToElevator, 60);
        var floor = ScriptsController.Instance!;
        floor.cameraFollow.StartMove(Camera.Main!.Node.X + 30, 0, useTween: false, useClamp: true);
        host.Tap("Dolls").Run(0.3f);
        floor.dollListController.FreeSlot!.Click();
        new Walks.Child(host, 1) { FollowsOnlyHand = true }.PlayAlong(() => TutorialForElevator.IsFinished);
    }

    /// <summary>The way back to the menu stays closed until then, too.</summary>
    [Fact]
    public void Before_its_lesson_the_elevator_is_closed()
    {
        Preferences.DeleteKey(TutorialForElevator.TutorialKey);
        Preferences.DeleteKey(TutorialForFittingRoom.TutorialKey); // the fitting room's lesson comes first
        Enter(Scenes.ReceptionFloor_1);
        host.Tap("Cabin").Run(0.6f);
        host.Drag(Body(Served), HeadlessHost.PlaceOf(host.Find("Cabin"))).Run(0.6f);
        host.Tap(HeadlessHost.PlaceOf(host.Find("Elevator button"))).Tap("Home/Home").Run(1);
        Assert.Equal((null, false, "ReceptionFloor_1"),
            (Floor.elevatorController!.Passenger, Floor.elevatorController.FloorsButtonsPanel.IsShown, host.Scene.Name));
    }

    [Fact]
    public void A_closed_elevator_opens_with_its_key()
    {
        Enter(Scenes.ReceptionFloor_1);
        Assert.True(Floor.elevatorController!.Doors.IsOpen);
        Assert.False(host.Scene.Root.Find("Elevator key")!.IsLive);

        host.Start("Furniture").Run(0.5f);
        var (elevator, key) = (Floor.elevatorController!, host.Find("Elevator key"));
        Camera.Main!.Node.X = elevator.Node.X;
        foreach (var closed in (string[])["Elevator/Lock", "Elevator/Cabin", "Elevator/Numbers", "Elevator button"])
        {
            host.Tap(HeadlessHost.PlaceOf(host.Find(closed))).Run(0.5f);
            Assert.Equal((false, false, true), (elevator.Doors.IsOpen, elevator.FloorsButtonsPanel.IsShown, key.IsLive));
        }
        host.Tap("Elevator key").RunUntil(() => elevator.Doors.IsOpen, 2).Run(0.5f);
        Assert.False(key.IsLive);
        host.Tap("Cabin").Run(0.5f);
        Assert.True(elevator.FloorsButtonsPanel.IsShown);
    }
}
