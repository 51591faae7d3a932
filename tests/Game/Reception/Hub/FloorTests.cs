using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Items;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls;
using Game.Reception.Hub;
using Game.Reception.Hub.Cabinets;
using Game.Reception.Salon;
using Game.Reception.Salon.Furniture;
using Tests.Engine;

namespace Tests.Game.Reception.Hub;

public class FloorTests
{
    const string Salon = "ReceptionFloor_1", Roof = "ReceptionFloor_Roof";

    static ScriptsController Floor => ScriptsController.Instance!;
    static MainGameController Game => MainGameController.Instance!;
    static PersonageController Served => Floor.floorController.GetCurrentDoll()!;
    static Vector2 View => Camera.Main!.Node.WorldPosition;

    /// <summary>Enters a hall with no doll but the served one, and with all rooms open.</summary>
    static HeadlessHost Enter(CabinetType from = CabinetType.NONE)
    {
        var host = new HeadlessHost();
        FirstDolls.Welcome();
        foreach (var doll in SaveManager.GetSkinsForReception().ToArray()) SaveManager.RemoveSkinForReception(doll);
        foreach (var room in SalonLayout.Rooms) SaveManager.SetActiveCabinet((int)room.Cabinet);
        (Game.currentLocation, Game.currentDollSkin) = (from, 2);
        return host.Start(Salon).Run(0.5f);
    }

    static Vector2 OnScreen(Vector2 world) => Camera.Main!.ToScreen(world);

    static Vector2 Body(PersonageController doll) => OnScreen(doll.Node.WorldPosition + new Vector2(0, 1.3f));

    /// <summary>Drags the served doll to the place of a cabinet, to the pin over it, or to other furniture.</summary>
    static void Seat(HeadlessHost host, CabinetType cabinet, bool onPin = false, string? at = null)
    {
        var place = host.Scene.Root.AllBelow<ActivityTaker>(inactiveToo: false)
            .First(place => place.CabinetType == cabinet
                && place.TakerType is TakerType.ENTRY_CHAIR or TakerType.ENTRY_STAND or TakerType.WASH_CHAIR);
        Served.KillAllMovements();
        Served.Node.WorldPosition = place.Node.WorldPosition + new Vector2(3, -1);
        Camera.Main!.Node.X = place.Node.WorldPosition.X;
        host.Run(0.1f).Drag(Body(Served), HeadlessHost.PlaceOf(at != null ? host.Find(at) : onPin ? place.Node.GetBelow<GamePin>()!.Node.Find("Picture")! : place.Node));
    }

    [Theory]
    [InlineData(CabinetType.NAILS, false)]
    [InlineData(CabinetType.FITTING, false)]
    [InlineData(CabinetType.FITTING, true)]
    public void A_doll_that_is_let_go_on_the_pin_of_a_game_goes_to_its_place(CabinetType cabinet, bool isPinHidden)
    {
        var host = Enter();
        if (isPinHidden)
        {
            Floor.floorController.SetDoll(3, default, byDrag: false, needInitialization: true, default);
            var pin = StandBehindPin(host, new(0, 0.4f), Floor.floorController.GetAllDolls()[^1]);
            Assert.Equal(0, pin.Node.Require<Sprite>().Tint.A);
        }
        Seat(host, cabinet, onPin: true);
        Assert.Equal(cabinet, Served.GetCurrentTaker()?.CabinetType);
    }

    [Fact]
    public void A_doll_that_is_let_go_in_the_cabin_goes_to_the_podium_before_it()
    {
        var host = Enter();
        Seat(host, CabinetType.FITTING, at: "fitting-room");
        Assert.Equal(CabinetType.FITTING, Served.GetCurrentTaker()?.CabinetType);
    }

    [Fact]
    public void Who_is_let_go_from_the_row_against_the_wall_is_seen_on_the_floor_below()
    {
        Enter();
        Camera.Main!.Node.X = -15.4f;
        Floor.floorController.SetDoll(3, OnScreen(new(-15.4f, 20.1f)), byDrag: true, needInitialization: true, default);
        Assert.False(Floor.floorController.GetAllDolls()[^1].MovementController.IsHidden);
    }

    /// <summary>Lets a doll, usually the served one, stand still behind the pin of the fitting room.</summary>
    static GamePin StandBehindPin(HeadlessHost host, Vector2 beside, PersonageController? doll = null)
    {
        var pin = host.Find("entry-stand").GetBelow<GamePin>()!;
        doll ??= Served;
        doll.KillAllMovements();
        doll.MovementController.SetOnPosition(pin.Node.GetInParents<ActivityTaker>()!.InActivityPosition!.WorldPosition + beside);
        doll.StandIdle();
        Camera.Main!.Node.X = pin.Node.WorldPosition.X;
        host.Run(0.6f);
        return pin;
    }

    [Fact]
    public void The_pin_of_a_game_leaves_taps_to_the_face_for_which_it_has_given_way()
    {
        var host = Enter();
        foreach (var isBehind in (bool[])[true, false])
        {
            var pin = StandBehindPin(host, isBehind ? new(0, 0.4f) : new(3, 0.4f));
            Served.StartFillCompleteIndicator(5); // a busy doll isn't lifted by a tap
            Assert.Equal(isBehind ? 0 : 1, pin.Node.Require<Sprite>().Tint.A);
            host.Tap(HeadlessHost.PlaceOf(pin.Node)).Run(0.1f);
            Assert.Equal(!isBehind, pin.isActive);
        }
    }

    [Fact]
    public void A_tap_on_the_pin_of_a_game_means_the_pin_and_a_pull_what_lies_behind_it()
    {
        var host = Enter();
        var pin = host.Find("entry-chair-make-up").GetBelow<GamePin>()!;
        Camera.Main!.Node.X = pin.Node.WorldPosition.X;
        host.Run(0.1f);
        var place = HeadlessHost.PlaceOf(pin.Node);
        host.Press(place).Run(0.1f).Move(place - new Vector2(30, 0));
        Assert.Equal("lipstick", Floor.hitChecker.targetToDrag?.Node.Name);
        host.Release(place).Run(1).Tap(place).Run(0.1f);
        Assert.True(pin.isActive);
    }

    [Fact]
    public void A_hand_that_trembles_at_the_edge_takes_the_view_along_until_it_turns_back()
    {
        var host = Enter();
        Served.KillAllMovements();
        Served.Node.WorldPosition = View with { Y = Served.Node.WorldPosition.Y };
        host.Run(0.1f).Press(Body(Served));
        var (edge, from) = (new Vector2(Screen.Width - 20, 360), View.X);
        Tremble();
        Assert.True(View.X > from + 3);
        (edge.X, from) = (edge.X - 30, View.X);
        Tremble(frames: 15);
        Assert.InRange(View.X, from, from + 0.2f);

        void Tremble(int frames = 120)
        {
            for (var i = 0; i < frames; i++) host.Move(edge + new Vector2(i % 3 * 3, i % 2 * 3));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_thing_that_hides_the_feet_of_a_doll_is_taken_and_not_the_doll(bool hasJustLeft)
    {
        var host = Enter();
        var thing = host.Find("color-bottle-1").Get<MovableActivity>()!;
        Served.KillAllMovements();
        var middle = thing.SeenMiddle;
        var feet = middle - new Vector2(0, 0.2f);
        Served.Node.WorldPosition = hasJustLeft ? feet - new Vector2(1, 0) : feet;
        Camera.Main!.Node.X = middle.X;
        host.Run(1);
        if (hasJustLeft)
        {
            Served.MovementController.StartMovingTo(feet + new Vector2(4, 0));
            host.RunUntil(() => Served.Node.X - middle.X > 0.75f, 3);
            Assert.True(Served.ActivityComponent.WasSeenAt(middle));
        }
        host.Press(OnScreen(middle));
        Assert.Same(thing, Floor.hitChecker.targetToDrag);
    }

    /// <summary>The middle of one who stands behind her is nearer to the finger, but can't be seen there.</summary>
    [Fact]
    public void On_the_face_of_a_doll_that_doll_is_meant_and_not_who_stands_behind_her()
    {
        var host = Enter();
        var front = Served;
        Floor.floorController.SetDoll(3, default, byDrag: false, needInitialization: true, default);
        var behind = Floor.floorController.GetAllDolls().Find(doll => doll != front)!;
        var cookie = host.Scene.Root.AllBelow<ItemActivity>(inactiveToo: false).First(item => item.ActivityType == ActivityType.COOKIE);
        Camera.Main!.Node.X = cookie.Node.WorldPosition.X;
        Stand();
        host.Press(Face());
        Assert.Equal(front.ActivityComponent, Floor.hitChecker.targetToDrag);
        host.Release(Face());

        Stand();
        host.Press(OnScreen(cookie.Node.WorldPosition)).Move(Face()).Release(Face());
        Assert.Equal(front.Node, cookie.currentTaker?.Node);

        Vector2 Face() => OnScreen(front.SkinsController.Face.Center);

        void Stand()
        {
            foreach (var (doll, at) in ((PersonageController, Vector2)[])[(front, new(1.5f, 15.6f)), (behind, new(1.7f, 16.8f))])
            {
                doll.KillAllMovements();
                doll.Node.WorldPosition = at with { X = cookie.Node.WorldPosition.X + at.X };
            }
            host.Run(2);
        }
    }

    [Fact]
    public void The_pin_of_a_game_does_not_flicker_beside_a_face()
    {
        var host = Enter();
        for (var way = -0.4f; way < 0.8f; way += 0.1f) // first below and above the pin, then at its side
            foreach (var place in (Vector2[])[new(0, way), new(way / 4 - 1, 0.4f)])
            {
                var look = StandBehindPin(host, place).Node.Require<Sprite>();
                var (before, changes) = (look.Tint.A, 0);
                for (var i = 0; i < 60; i++)
                {
                    host.Run(0.05f);
                    if (look.Tint.A is 0 or 1 && look.Tint.A != before) (before, changes) = (look.Tint.A, changes + 1);
                }
                Assert.True(changes < 2, $"{changes} changes for a doll at {place}");
            }
    }

    [Theory, InlineData(CabinetType.NAILS), InlineData(CabinetType.BARBER)]
    public void The_pin_of_a_game_steps_back_only_while_the_doll_and_the_master_talk_before_it(CabinetType game)
    {
        var host = Enter(from: game);
        var master = Floor.floorController.GetMaster(game)!;
        var pin = host.Scene.Root.AllBelow<GamePin>().First(pin => pin.Node.GetInParents<ActivityTaker>()!.CabinetType == game);
        var seen = new List<float>();
        host.RunUntil(() =>
        {
            if (pin.Node.Require<Sprite>().Tint.A is (0 or 1) and var alpha && (seen.Count == 0 || seen[^1] != alpha)) seen.Add(alpha);
            return !master.IsOnDialog;
        }, 20);
        Assert.Equal([0], seen);
        Served.ControllerCloud.ShowWish(WishTakerType.SIT); // may stay for long
        host.Run(0.5f);
        Assert.True(Served.ControllerCloud.Cloud.Area.Overlaps(pin.Node.Require<Sprite>().WorldBounds));
        Assert.Equal(1, pin.Node.Require<Sprite>().Tint.A);
    }

    [Fact]
    public void The_floor_stays_under_the_finger_that_drags_it_and_nobody_walks()
    {
        var host = Enter();
        Served.KillAllMovements();
        var (doll, finger) = (Served.Node.WorldPosition, new Vector2(1000, 60));
        var touched = Camera.Main!.ToWorld(finger);
        host.Press(finger);
        for (var x = 980; x >= 400; x -= 20)
        {
            host.Move(new(x, 60));
            Assert.Equal(touched.X, Camera.Main.ToWorld(new(x, 60)).X, 2);
        }
        host.Release(new(400, 60)).Run(0.1f);
        Assert.Equal(doll, Served.Node.WorldPosition);
        for (var i = 0; i < 12; i++) host.Drag(new Vector2(1000, 60), new(100, 60), 0.2f);
        host.Run(2);
        Assert.Equal(SalonLayout.Hall.Right, Camera.Main.View.Max.X, 1);
    }

    [Fact]
    public void A_tap_on_the_floor_sends_the_served_doll_there()
    {
        var host = Enter();
        var goal = new Vector2(3, 16);
        host.Run(1).Tap(OnScreen(goal));
        host.RunUntil(() => Vector2.Distance(Served.Node.WorldPosition, goal) < 0.6f, 8);
    }

    [Theory]
    [InlineData("bell", 3)]
    [InlineData("lamp-on", 1)]
    public void Quick_taps_ring_the_bell_each_time_but_do_not_switch_a_lamp_off_and_on_again(string name, int answers)
    {
        var host = Enter();
        var (thing, heard) = (host.Find(name), 0);
        thing.Require<Fixture>().Switched += _ => heard++;
        Camera.Main!.Node.X = thing.WorldPosition.X;
        host.Run(1);
        for (var i = 0; i < 3; i++) host.Tap(HeadlessHost.PlaceOf(thing)).Run(0.05f);
        Assert.Equal(answers, heard);
    }

    [Fact]
    public void The_glow_of_the_chandelier_leaves_taps_to_the_television_below()
    {
        var host = Enter();
        var television = host.Find("tv");
        Camera.Main!.Node.X = television.WorldPosition.X;
        host.Run(0.1f).Tap(OnScreen(television.WorldPosition + new Vector2(0, 0.8f)));
        Assert.True(television.Require<TVController>().isActive);
    }

    [Theory]
    [InlineData(CabinetType.NAILS, 6)]
    [InlineData(CabinetType.FITTING, 6)]
    [InlineData(CabinetType.BARBER, 13)]
    public void After_the_masters_greeting_a_doll_enters_the_cabinet_and_comes_back_to_its_door(CabinetType cabinet, float talk)
    {
        var host = Enter();
        var game = SceneByCabinetData.GetSceneByCabinetType(cabinet).ToString();
        SceneList.Add(game, typeof(Stage));
        Seat(host, cabinet);
        Assert.DoesNotContain("ex_thoughtful", string.Join(' ', Sound.Voices.Select(voice => voice.Clip.Name))); // she is not thoughtful
        host.Run(0.5f + talk);
        Assert.Equal(Salon, host.Scene.Name);
        host.RunUntil(() => host.Scene.Name == game, 3);
        Assert.Equal((cabinet, 2, "Common"), (Game.currentLocation, Game.currentDollSkin, Preferences.GetString("avatar_name_buy")));

        host.Start(Salon).Run(1);
        var room = SalonLayout.Room(cabinet);
        Assert.InRange(Served.Node.WorldPosition.X, room.Left, room.Left + 9.6f);
        Assert.InRange(View.X, room.Left, room.Left + 9.6f);
        host.RunUntil(() => Served is { IsOnDialog: false, MovementController.IsMoving: true }, 30);
    }

    [Fact]
    public void Nobody_can_choose_a_floor_while_a_game_is_about_to_begin()
    {
        var host = Enter();
        host.Tap("Elevator button").Run(0.5f);
        Seat(host, CabinetType.NAILS);
        Assert.True(Floor.floorController.elevatorController!.FloorsButtonsPanel.IsShown);
        host.Run(1);
        Assert.False(Floor.floorController.elevatorController.FloorsButtonsPanel.IsShown);
    }

    [Fact]
    public void An_open_row_of_dolls_neither_hides_them_nor_the_end_of_the_hall()
    {
        var host = Enter();
        host.Tap("Dolls").Run(0.8f);
        var (low, machine) = (View.Y, host.Scene.Root.GetBelow<CoffeGameController>()!);
        Assert.True(low < SalonLayout.Hall.World.Center.Y - 1);
        Camera.Main!.Node.X = machine.Node.WorldPosition.X + 1;
        host.Run(0.1f).Tap(HeadlessHost.PlaceOf(machine.Drinks[0].Node)).Run(2);
        Assert.Equal(low, View.Y, 2);
        Served.WishesController.SetWishedTaker(host.Scene.Root.GetBelow<ArmchairWithUITaker>()!);
        Served.WishCloudClick();
        host.Run(2);
        Assert.Equal(low, View.Y, 2);
        Seat(host, CabinetType.NAILS);
        host.Run(2);
        Assert.False(Floor.dollListController!.Panel.IsShowPanel);
        Assert.InRange(Camera.Main.View.Min.Y, SalonLayout.Hall.World.Min.Y - 0.01f, 100);
    }

    [Fact]
    public void The_drinks_machine_has_the_screen_for_itself_from_a_tap_on_it_to_the_next_one_elsewhere()
    {
        var host = Enter();
        Served.Node.WorldPosition = new(8, 16);
        var machine = host.Scene.Root.GetBelow<CoffeMashineBlockerController>()!;
        host.Tap("coffee-machine").Run(0.1f);
        Assert.Equal(machine.Node.WorldPosition.X, View.X, 1);
        host.Drag(new Vector2(300, 60), new(700, 60)).Run(0.3f);
        Assert.Equal(machine.Node.WorldPosition.X, View.X, 1);
        Assert.False(host.Find("Home/Home").IsLive);
        host.Tap(new Vector2(1200, 60)).Run(0.1f);
        Assert.True(host.Find("Home/Home").IsLive);
    }

    [Fact]
    public void A_floor_leads_to_its_furniture_as_soon_as_there_is_other()
    {
        var host = Enter();
        Assert.False(host.Find("To RECEPTION_CUSTOMIZATION_I_FLOOR").IsLive);
        Walks.Player.FinishStartUp();
        host.Start(Salon).Run(0.5f).Tap("To RECEPTION_CUSTOMIZATION_I_FLOOR")
            .RunUntil(() => host.Scene.Name == nameof(Scenes.ReceptionFloor_1_Customization), 5);
    }

    [Fact]
    public void Who_goes_home_during_a_ride_finds_the_doors_open()
    {
        var host = Enter();
        host.Tap("Elevator button").Run(0.5f).Tap("Floor 5").Run(1).Tap("Home/Home").RunUntil(() => host.Scene.Name == "MainMenu").Run(3);
        Assert.Equal("MainMenu", host.Scene.Name);
        host.Start(Salon).Run(1);
        Assert.True(Floor.floorController.elevatorController!.Doors.IsOpen);
    }

    [Fact]
    public void A_master_answers_every_tap()
    {
        var host = Enter();
        var (master, answers) = (host.Scene.Root.GetBelow<MasterActivity>()!, 0);
        MasterActivity.OnTap += () => answers++;
        for (var i = 0; i < 4; i++)
        {
            Camera.Main!.Node.X = master.Node.WorldPosition.X;
            host.Run(0.1f).Tap(OnScreen(master.Node.WorldPosition + new Vector2(0, 1.3f))).Run(0.5f);
        }
        Assert.Equal(4, answers);
    }

    [Fact]
    public void A_master_who_says_goodbye_is_not_disturbed()
    {
        var host = Enter(CabinetType.NAILS);
        var master = Floor.floorController.GetMaster(CabinetType.NAILS)!;
        var cleaner = HeadlessHost.PlaceOf(host.Find("vacuum-cleaner"));
        host.Run(2.7f).Drag(cleaner, Master()).Run(0.3f);
        Assert.Equal((true, false), (master.IsOnDialog, master.IsWithActivity));
        host.RunUntil(() => !master.IsOnDialog, 10).Drag(cleaner, Master()).Run(0.3f);
        Assert.True(master.IsWithActivity);

        Vector2 Master() => OnScreen(master.Node.WorldPosition + new Vector2(0, 1.3f));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_doll_rides_the_elevator_and_steps_out(bool isGrabbed)
    {
        var host = Enter();
        host.Drag(Body(Served), HeadlessHost.PlaceOf(host.Find("Cabin"))).Run(0.5f);
        Assert.True(Served.IsOnElevator);
        host.Tap("Floor 5").RunUntil(() => host.Scene.Name == Roof, 8);
        Game.currentLocation = CabinetType.RECEPTION_FLOOR_ROOF; // back down from the roof
        host.Start(Salon).Run(2);
        Assert.Equal((2, true), (Served.GetSkinIndex(), Served.IsOnElevator));
        if (isGrabbed) host.Drag(Body(Served), Body(Served) + new Vector2(200, -150));
        else host.Run(1.5f);
        Assert.False(Served.IsOnElevator);
        host.Run(1.5f);
        Assert.Equal((false, false), (Game.isFromElevator, Served.IsOnStartOnScene));
        if (!isGrabbed) host.RunUntil(() =>
            MathF.Abs(Served.Node.WorldPosition.X - Floor.floorController.elevatorController!.Node.WorldPosition.X) > 2, 2,
            "Stepping aside");
        host.RunUntil(() => Served.MovementController.IsMoving, 12);
    }

    [Fact]
    public void An_empty_cabin_takes_somebody_along_when_a_floor_is_chosen()
    {
        var host = Enter();
        Served.Node.WorldPosition = new(5, 16);
        host.Tap("Cabin").Run(0.5f).Tap("Floor 5").RunUntil(() => host.Scene.Name == Roof, 8);
        Assert.Equal(2, Game.currentDollSkin);
    }

    [Fact]
    public void Who_comes_from_the_row_rides_when_the_elevator_is_called()
    {
        var host = Enter();
        host.Tap("Dolls").Run(0.8f);
        var card = HeadlessHost.PlaceOf(host.Scene.Root.GetBelow<TestDollList>()!.Dolls[1].Slot.Node);
        host.Drag(card, card + new Vector2(0, 300)).Run(0.5f).Tap("Dolls").Run(0.8f);
        Assert.Equal(1, Served.GetSkinIndex());
        host.Tap("Elevator button").Run(0.6f).Tap("Floor 5").RunUntil(() => host.Scene.Name == Roof, 8);
        Assert.Equal(1, Game.currentDollSkin);
    }
}
