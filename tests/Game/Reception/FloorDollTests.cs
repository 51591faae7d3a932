using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Items;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Hub;

namespace Tests.Game.Reception;

public class FloorDollTests
{
    const string Floor = "ReceptionFloor_1";

    readonly HeadlessHost host = new HeadlessHost(seed: 3).Start(Floor);

    static ReceptionController Hall => ScriptsController.Instance!.floorController;

    List<PersonageController> Dolls => Hall.GetAllDolls();

    /// <summary>Moves the view to a doll or a thing, and returns its place on the screen.</summary>
    Vector2 Show(Node node)
    {
        ScriptsController.Instance!.cameraFollow.StartMove(node.WorldPosition.X, Hall.Hall.CameraY, useTween: false, useClamp: true);
        return Camera.Main!.ToScreen(node.WorldPosition + new Vector2(0, 1));
    }

    /// <summary>Moves the view to a piece of furniture, and returns a place on it that is well below its pin.</summary>
    Vector2 ShowBody(Node furniture)
    {
        Show(furniture);
        var area = furniture.Require<Sprite>().WorldBounds;
        return Camera.Main!.ToScreen(new(area.Center.X, float.Lerp(area.Min.Y, area.Max.Y, 0.3f)));
    }

    void Carry(PersonageController doll, Vector2 by)
    {
        var from = Show(doll.Node);
        host.Drag(from, from + by);
    }

    [Fact]
    public void Dolls_greet_stroll_at_their_own_pace_and_stay_on_the_floor()
    {
        host.Run(1.5f);
        Assert.All(Dolls, doll => Assert.False(doll.MovementController.IsMoving));
        host.Run(9);
        Assert.All(Dolls, doll => Assert.True(doll.MovementController.IsMoving || doll.IsOnDialog || doll.IsOnTaker));
        Assert.Equal(Dolls.Count, Dolls.Select(doll => doll.MovementController.Speed).Distinct().Count());
        for (var i = 0; i < 600; i++)
        {
            var before = Dolls.ToDictionary(doll => doll, doll => doll.Node.WorldPosition);
            host.Run(0.1f);
            foreach (var (doll, place) in before)
            {
                if (doll.IsOnTaker || doll.MovementController is not { IsMoving: true, Bounds: var bounds }) continue;
                Assert.InRange(Vector2.Distance(place, doll.Node.WorldPosition), 0, 0.4f);
                Assert.InRange(Vector2.Distance(doll.Node.WorldPosition, bounds.Clamp(doll.Node.WorldPosition)), 0, 0.4f);
            }
        }
    }

    /// <summary>A tapped pin moves the view to its place, which may leave all dolls behind.</summary>
    [Fact]
    public void The_hand_to_a_place_begins_where_it_can_be_seen()
    {
        host.Start("ReceptionFloor_4").Run(2);
        var place = ReceptionController.FindEntry(CabinetType.MASSAGE_ROOM)!;
        foreach (var doll in Dolls) doll.MovementController.SetOnPosition(place.Node.WorldPosition - new Vector2(14, 1));
        Hall.Run(BringingHint.Show(place));
        for (var i = 0; i < 40; i++)
        {
            host.Run(0.1f);
            if (host.Scene.Root.GetBelow<Finger>(inactiveToo: false) is { IsPressed: true } hand)
                Assert.InRange(Interface.PlaceOnScreen(hand.Node).X, 0, Screen.Width);
        }
    }

    [Fact]
    public void A_hand_shows_the_way_to_a_place_also_while_all_dolls_dance()
    {
        host.Start("ReceptionFloor_2").Run(2);
        var stage = host.Scene.Root.AllBelow<ActivityTaker>(inactiveToo: false).Where(place => place.TakerType == TakerType.RECORD_PLAYER);
        foreach (var (doll, place) in Dolls.Zip(stage)) place.SetActivity(doll.ActivityComponent);
        Assert.All(Dolls, doll => Assert.True(doll.IsOnTaker));
        Hall.Run(BringingHint.Show(ReceptionController.FindEntry(CabinetType.FRESH_BAR)!));
        host.Run(2);
        Assert.NotNull(host.Scene.Root.GetBelow<Finger>(inactiveToo: false));
    }

    [Theory]
    [InlineData("ReceptionFloor_2", "pinball", 5)]
    [InlineData("ReceptionFloor_3", "sauna-bench", 1)] // the second of two quick taps belongs to the first
    [InlineData("ReceptionFloor_4", "massage-chair", 1)]
    [InlineData("ReceptionFloor_3", "water-volleyball-float-front", 1)]
    [InlineData("ReceptionFloor_3", "water-aerobics-float-front", 1)]
    [InlineData("ReceptionFloor_3", "starting-block-3", 1)]
    public void Who_has_tapped_the_machine_or_the_seat_of_a_game_sees_how_to_bring_a_doll_there(string floor, string name, int least)
    {
        host.Start(floor).Run(2);
        var (thing, answers) = (host.Find(name), 0);
        var pin = host.Scene.Root.AllBelow<GamePin>().MinBy(pin => Vector2.Distance(pin.Node.WorldPosition, thing.WorldPosition))!;
        var place = pin.Node.GetInParents<ActivityTaker>()!;
        bool HasHand() => host.Scene.Root.GetBelow<Finger>(inactiveToo: false) != null;
        void Count(Activity _) => answers++;
        StationaryActivity.tapOn += Count;
        var finger = ShowBody(thing);
        for (var i = 0; i < 5; i++) host.Tap(finger).Run(0.1f);
        StationaryActivity.tapOn -= Count;
        Assert.Equal((true, false), (answers >= least, HasHand()));
        host.Run(2);
        Assert.True(HasHand());

        place.SetActivity(Dolls[0].ActivityComponent);
        host.RunUntil(() => !BringingHint.IsExplaining && !HasHand());
        host.Tap(ShowBody(thing)).Run(2);
        Assert.False(HasHand());
    }

    [Theory]
    [InlineData("ReceptionFloor_2", CabinetType.FRESH_BAR)]
    [InlineData("ReceptionFloor_3", CabinetType.SAUNA)]
    public void The_play_button_leaves_the_face_of_a_friend_on_the_next_seat_free(string floor, CabinetType game)
    {
        host.Start(floor).Run(1);
        var entry = ReceptionController.FindEntry(game)!;
        Show(entry.Node);
        var left = host.Scene.Root.AllBelow<Place>(inactiveToo: false).Where(place => place.CabinetType == game && place != entry
            && place.Node.WorldPosition.X < entry.Node.WorldPosition.X && place.TakerType == TakerType.CHAIR);
        foreach (var doll in Dolls) doll.KillAllMovements();
        left.MinBy(seat => Vector2.Distance(seat.Node.WorldPosition, entry.Node.WorldPosition))!.SetActivity(Dolls[0].ActivityComponent);
        host.Run(1.5f);
        entry.SetActivity(Dolls[1].ActivityComponent);
        var button = host.Scene.Root.Find("Play button")!;
        host.RunUntil(() => button.IsLive).Run(0.5f);
        var face = Dolls[0].SkinsController.Face;
        foreach (var corner in (Vector2[])[face.Min, face.Max, new(face.Min.X, face.Max.Y), new(face.Max.X, face.Min.Y)])
            Assert.NotEqual(button, Interface.Touched(Camera.Main!.ToScreen(corner))?.Parent);
    }

    [Fact]
    public void Who_pulls_the_room_along_right_after_a_tap_on_a_machine_is_not_called_back()
    {
        host.Start("ReceptionFloor_2").Run(2);
        host.Tap(Show(host.Find("pinball"))).Run(0.1f);
        host.Drag(new Vector2(1000, 60), new Vector2(300, 60), 0.3f).Run(0.2f);
        var view = Camera.Main!.Node.X;
        host.Run(2);
        Assert.InRange(Camera.Main.Node.X, view, float.MaxValue); // it may still glide on
    }

    [Fact]
    public void A_lifted_doll_hangs_from_the_finger_in_front_of_everything_and_walks_on_after_the_drop()
    {
        host.Run(3);
        var doll = Dolls[0];
        var finger = Show(doll.Node);
        host.Press(finger).Move(finger + new Vector2(30, 150)).Run(1);
        Assert.True(doll.IsOnDraging);
        Assert.InRange(Vector2.Distance(doll.SkinsController.Doll.PointToWorld("hold"), HitChecker.Finger), 0, 0.3f);
        Assert.All(Dolls, other => Assert.True(other == doll || other.Body.SortingOrder < doll.Body.SortingOrder));
        host.Release(finger + new Vector2(30, 150)).Run(1);
        Assert.False(doll.IsOnDraging || doll.MovementController.IsMoving);
        host.Run(6);
        Assert.True(doll.MovementController.IsMoving || doll.IsOnDialog || doll.IsOnTaker);
    }

    [Theory, InlineData(0, false), InlineData(30, true)]
    public void Only_a_doll_that_is_carried_begins_the_game_that_it_passes(float way, bool begins)
    {
        host.Start("ReceptionFloor_Roof").Run(3);
        var doll = Dolls[0];
        doll.KillAllMovements();
        doll.MovementController.SetOnPosition(ReceptionController.FindEntry(CabinetType.COOKING_POPCORN)!.NearActivityPosition!.WorldPosition);
        var finger = Show(doll.Node);
        host.Drag(finger, finger + new Vector2(way, 0)).Run(1);
        Assert.Equal(begins, doll.IsOnTaker);
    }

    [Fact]
    public void A_wish_shows_waits_and_fades_and_the_next_one_is_another()
    {
        host.RunUntil(() => Dolls.Exists(doll => doll.ControllerCloud.isShowed && !doll.IsOnDialog), 60);
        var doll = Dolls.Find(doll => doll.ControllerCloud.isShowed && !doll.IsOnDialog)!;
        var wishes = doll.WishesController;
        var (item, place) = (wishes.WishedActivityType, wishes.WishedTakerType);
        Assert.False(wishes.IsHasNoWish);
        host.RunUntil(() => wishes.IsHasNoWish, wishes.wishResetDelay + 15);
        Assert.False(doll.ControllerCloud.isShowed);
        host.RunUntil(() => !wishes.IsHasNoWish, 600);
        Assert.NotEqual((item, place), (wishes.WishedActivityType, wishes.WishedTakerType));
    }

    [Fact]
    public void Who_watches_the_wished_thing_in_the_hand_is_not_drawn_into_a_talk()
    {
        var places = ScriptsController.Instance!.freePlaces!;
        var thing = host.Scene.Root.AllBelow<ItemActivity>(inactiveToo: false)
            .First(item => item.WishActivityType == WishActivityType.READ);
        var watching = Alone(default);
        var other = Dolls[1];
        (watching.Node.WorldPosition, other.Node.WorldPosition) = Enumerable.Range(3, 30)
            .Select(away => new Vector2(thing.Node.WorldPosition.X + away, Hall.yPersMIN + 0.5f))
            .Select(place => (Right: place + new Vector2(2.5f, 0), Left: place))
            .First(pair => places.IsFree(pair.Right, watching.Node) && places.IsFree(pair.Left, other.Node));
        host.Run(1);
        watching.WishesController.SetWishedActivity(thing);
        Show(thing.Node);
        var finger = Camera.Main!.ToScreen(thing.Node.Require<Collider>().Bounds.Center);
        host.Press(finger).Move(finger + new Vector2(0, 60)).Run(0.2f);
        Assert.Same(thing, ScriptsController.Instance.hitChecker.targetToDrag);
        other.MovementController.Rotate(true);
        other.StartCheckActivities(true);
        host.Run(1.2f);
        Assert.False(watching.IsOnDialog);
        watching.Node.Active = false;
        watching.Node.Active = true;
        Assert.True(watching.IsFreeToTalk);
    }

    [Theory]
    [InlineData(0, "cookie")]
    [InlineData(0.55f, "magazine")]
    public void A_wished_thing_is_taken_by_a_finger_beside_it_but_not_by_one_right_on_its_neighbour(float aside, string expected)
    {
        ItemActivity Thing(WishActivityType wish) =>
            host.Scene.Root.AllBelow<ItemActivity>(inactiveToo: false).First(item => item.WishActivityType == wish);
        var (cookie, magazine) = (Thing(WishActivityType.EAT), Thing(WishActivityType.READ));
        foreach (var doll in Dolls) doll.MovementController.SetOnPosition(cookie.Node.WorldPosition + new Vector2(8, 0));
        host.Run(1);
        Dolls[0].WishesController.SetWishedActivity(magazine);
        Show(cookie.Node);
        var finger = Vector2.Lerp(cookie.Node.Require<Collider>().Bounds.Center, magazine.Node.Require<Collider>().Bounds.Center, aside);
        host.Press(Camera.Main!.ToScreen(finger)).Move(Camera.Main.ToScreen(finger + new Vector2(0, 0.5f)));
        Assert.Same(expected == "cookie" ? cookie : magazine, ScriptsController.Instance!.hitChecker.targetToDrag);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_wish_waits_while_the_player_holds_the_doll_or_what_it_wants(bool holdsDoll)
    {
        host.Run(5);
        foreach (var doll in Dolls)
        {
            doll.KillAllMovements();
            doll.MovementController.IsCanMove = false;
        }
        var thing = host.Scene.Root.AllBelow<ItemActivity>(inactiveToo: false)
            .First(item => item.WishActivityType == WishActivityType.READ);
        var wishes = Dolls[0].WishesController;
        wishes.SetWishedActivity(thing);
        var held = holdsDoll ? Dolls[0].Node : thing.Node;
        Show(held);
        host.Press(Camera.Main!.ToScreen(held.Require<Collider>().Bounds.Center)).Run(wishes.wishResetDelay + 5);
        Assert.True(wishes.IsHasWishActivity);
        host.Release(new(Screen.Width / 2f, Screen.Height * 0.8f)).Run(wishes.wishResetDelay - 5);
        Assert.True(wishes.IsHasWishActivity);
        host.Run(6);
        Assert.False(wishes.IsHasWishActivity);
    }

    /// <summary>Whether no other doll and no button covers the doll.</summary>
    bool IsEasyToReach(PersonageController doll) =>
        MathF.Abs(doll.Node.WorldPosition.X) < 20
        && Physics.At(doll.Node.WorldPosition + new Vector2(0, 1)).Owners<MovableActivity>().FirstOrDefault() == doll.ActivityComponent;

    [Fact]
    public void A_wish_shows_a_thing_with_its_parts() =>
        Assert.Equal(["floor1/wind-blades", "floor1/wind-grille"],
            WishPictures.For(WishActivityType.HOT, host.Find("wind"))!.Over.Select(part => part.Picture.Name));

    [Fact]
    public void Who_finds_a_seat_by_itself_no_longer_wishes_for_one()
    {
        host.Run(3);
        var doll = Dolls[0];
        var seat = host.Scene.Root.AllBelow<ActivityTaker>(inactiveToo: false)
            .First(place => place.WishTakerType == WishTakerType.SIT && place.IsCanUsed(doll.ActivityComponent));
        doll.WishesController.SetWishedTaker(seat);
        doll.WishesController.ShowWishCloud(seat.WishTakerType);
        var diamonds = TirelessChild.Diamonds;
        doll.GoTo(seat);
        host.RunUntil(() => doll.CurrentPosition == PersonagePosition.SIT, 20).Run(2);
        Assert.Equal((true, false, diamonds), (doll.WishesController.IsHasNoWish, doll.ControllerCloud.isShowed, TirelessChild.Diamonds));
    }

    [Theory, InlineData(ActivityType.COOKIE), InlineData(ActivityType.MAGAZINE)]
    public void Who_is_given_something_on_the_way_to_a_seat_ends_on_it_or_on_the_floor(ActivityType type)
    {
        var doll = Dolls[0];
        host.Run(3);
        doll.GoTo(host.Scene.Root.AllBelow<ActivityTaker>(inactiveToo: false).First(place => place.TakerType == TakerType.SOFT_CHAIR));
        host.Run(0.5f);
        doll.TakerComponent.SetActivity(host.Scene.Root.AllBelow<ItemActivity>(inactiveToo: false).First(thing => thing.ActivityType == type));
        host.Run(8);
        Assert.Equal(doll.GetCurrentTaker() != null, doll.IsOnTaker);
    }

    /// <summary>A tap leaves a doll to what it enjoys; a pull lifts it, and nothing of that goes on in the hand.</summary>
    [Fact]
    public void A_busy_doll_is_lifted_by_a_pull_and_has_its_reward()
    {
        var doll = Dolls[0];
        host.Run(3);
        var cookie = host.Scene.Root.AllBelow<ItemActivity>(inactiveToo: false).First(thing => thing.ActivityType == ActivityType.COOKIE);
        var (home, diamonds) = (cookie.Node.WorldPosition, ResourceSystem.GetResource(ResourceType.Diamonds).Count);
        doll.KillAllMovements();
        doll.WishesController.SetWishedActivity(cookie);
        Assert.True(doll.TakerComponent.IsCanUsed(cookie));
        doll.TakerComponent.SetActivity(cookie);
        host.Run(1);
        var place = Show(doll.Node);
        host.Run(0.1f).Tap(place).Run(0.2f);
        Assert.True(doll.IsPlayActivity);
        host.Press(place).Move(place + new Vector2(60, 0)).Run(0.5f);
        Assert.Equal((true, false, home), (doll.IsOnDraging, doll.IsEnjoying, cookie.Node.WorldPosition));
        host.Release(Pointer.Position).Run(5);
        Assert.Equal(diamonds + PersonageController.WishReward, ResourceSystem.GetResource(ResourceType.Diamonds).Count);
    }

    [Fact]
    public void On_a_taken_seat_the_guest_hops_and_who_was_brought_shakes_its_head()
    {
        host.Run(3);
        var (guest, brought) = (Dolls[0], Dolls[1]);
        var seat = Place(TakerType.CHAIR);
        seat.SetActivity(guest.ActivityComponent);
        brought.KillAllMovements();
        brought.Node.WorldPosition = seat.Node.WorldPosition + new Vector2(4, -1);
        host.Run(1);
        var from = Show(brought.Node);
        host.Drag(from, Camera.Main!.ToScreen(guest.ActivityComponent.Outline.Center)).Run(0.2f);
        Assert.Same(guest.ActivityComponent, seat.CurrentActivity);
        Assert.True(guest.MovementController.SkeletalBody.Y > 0.1f);
        Assert.Equal(brought.AnimationController.Animations.funAnimations[Feeling.No], brought.AnimationController.Animator.Playing()?.Animation);
    }

    [Fact]
    public void Who_comes_from_the_row_onto_a_taken_seat_stands_beside_the_guest_in_view()
    {
        var seat = Place(TakerType.CHAIR);
        var guest = Alone(seat.Node.WorldPosition);
        seat.SetActivity(guest.ActivityComponent);
        host.Move(Show(guest.Node)).Run(0.2f);
        var index = Enumerable.Range(0, 99).First(index => Hall.GetDollInReceptionByIndex(index) == null);
        Hall.SetDoll(index, Pointer.Position - new Vector2(0, 80), byDrag: true, needInitialization: true, DollTypeBuy.Common);
        host.Run(0.2f);
        var brought = Dolls.Find(doll => doll.GetSkinIndex() == index)!;
        Assert.Same(guest.ActivityComponent, seat.CurrentActivity);
        Assert.True(guest.MovementController.SkeletalBody.Y > 0.1f);
        Assert.Equal(brought.AnimationController.Animations.funAnimations[Feeling.No], brought.AnimationController.Animator.Playing()?.Animation);
        Assert.True(ScriptsController.Instance!.freePlaces!.IsFree(brought.Node.WorldPosition, brought.Node));
    }

    /// <summary>Beside the seat from which the player has just taken it, and beside the way into a game.</summary>
    [Theory, InlineData(Floor, TakerType.CHAIR), InlineData("ReceptionFloor_4", TakerType.COSMETIC_CHAIR)]
    public void A_doll_that_is_put_beside_a_seat_stays_on_the_floor(string floor, TakerType type)
    {
        host.Start(floor);
        var seat = Place(type);
        var doll = Alone(seat.Node.WorldPosition + new Vector2(3, -1));
        if (type == TakerType.CHAIR) seat.SetActivity(doll.ActivityComponent);
        host.Run(1).Press(Show(doll.Node));
        var beside = seat.Node.Require<Collider>().Bounds.Max.X + 0.5f;
        host.Move(Camera.Main!.ToScreen(new(beside, seat.Node.WorldPosition.Y + 2.5f))).Run(1).Release(Pointer.Position).Run(1);
        Assert.Null(doll.GetCurrentTaker());
    }

    ActivityTaker Place(TakerType type) =>
        host.Scene.Root.AllBelow<ActivityTaker>(inactiveToo: false).First(place => place.TakerType == type);

    /// <summary>Lets all dolls stand at the floor's end, and returns one that stands at a place.</summary>
    PersonageController Alone(Vector2 place)
    {
        host.Run(3);
        foreach (var doll in Dolls)
        {
            doll.KillAllMovements();
            doll.Node.WorldPosition = doll == Dolls[0] ? place : new(Hall.GetMaxPersXPosition(), Hall.yPersMIN);
        }
        return Dolls[0];
    }

    [Fact]
    public void A_seat_to_which_somebody_still_walks_is_free_for_the_doll_that_is_brought()
    {
        var seat = Place(TakerType.CHAIR);
        var brought = Alone(seat.Node.WorldPosition + new Vector2(2, -2));
        var walking = Dolls[1];
        walking.Node.WorldPosition = seat.Node.WorldPosition + new Vector2(-6, -1);
        walking.GoTo(seat);
        host.Run(0.5f);
        Assert.Same(walking.ActivityComponent, seat.CurrentActivity);
        host.Drag(Show(brought.Node), Camera.Main!.ToScreen(seat.HeartFor(brought.ActivityComponent)!.Value)).Run(1);
        Assert.Same(brought.ActivityComponent, seat.CurrentActivity);
        Assert.Null(walking.GetCurrentTaker());
        host.RunUntil(() => walking.MovementController.IsMoving, 10);
    }

    [Fact]
    public void The_seat_that_was_seen_lit_takes_the_doll_although_the_hand_slips_to_the_next()
    {
        var (seat, next) = (Place(TakerType.CHAIR), Place(TakerType.SOFT_CHAIR));
        var doll = Alone(seat.Node.WorldPosition + new Vector2(2, -2));
        var light = ScriptsController.Instance!.hitChecker.Light;
        host.Press(Show(doll.Node));
        var (from, to) = (Over(seat), Over(next));
        var share = 0f;
        host.Move(from).Run(1);
        while (light.Place == seat) host.Move(Vector2.Lerp(from, to, share += 0.04f)).Run(1);
        Assert.Same(next, light.Place);
        host.Move(from).Run(1).Move(Vector2.Lerp(from, to, share)).Release(Vector2.Lerp(from, to, share)).Run(1);
        Assert.Same(seat, doll.GetCurrentTaker());

        Vector2 Over(ActivityTaker place) => Camera.Main!.ToScreen(place.HeartFor(doll.ActivityComponent)!.Value + new Vector2(0, 1));
    }

    [Theory]
    [InlineData(0, 60, true)]
    [InlineData(60, 0, false)]
    public void A_pull_upwards_beside_a_doll_lifts_it_and_a_flat_one_moves_the_room(float x, float y, bool lifts)
    {
        var doll = Alone(new(0, Hall.yPersMIN + 0.5f));
        var finger = Show(doll.Node) + new Vector2(1.2f * Screen.Height / (2 * Camera.Main!.Size), 0);
        var view = Camera.Main.Node.X;
        host.Press(finger);
        for (var i = 1; i <= 10; i++) host.Move(finger + new Vector2(x, y) * i / 10);
        Assert.Equal((lifts, lifts), (doll.IsOnDraging, Camera.Main.Node.X == view));
    }

    [Fact]
    public void Two_dolls_that_meet_talk_by_turns_until_one_is_lifted()
    {
        host.RunUntil(() => Dolls.Exists(doll => doll.IsHeDialogStarted)
            && Dolls.TrueForAll(doll => !doll.IsOnDialog || (IsEasyToReach(doll) && !doll.MovementController.IsMoving)), 1200);
        host.Run(0.4f);
        var pair = Dolls.FindAll(doll => doll.IsOnDialog);
        Assert.Equal(2, pair.Count);
        Assert.Equal(pair[0].MovementController.Direction, -pair[1].MovementController.Direction);
        Assert.Single(pair, doll => doll.ControllerCloud.isShowed);
        Carry(pair.Find(doll => !doll.IsHeDialogStarted)!, new(0, 60));
        Assert.All(pair, doll => Assert.False(doll.IsHeDialogStarted));
        host.Run(8);
        Assert.All(pair, doll => Assert.True(doll.MovementController.IsMoving || doll.IsOnDialog || doll.IsOnTaker));
    }

    [Fact]
    public void For_one_doll_too_many_the_least_loved_one_goes_home()
    {
        host.Run(1);
        var next = 0;
        void Bring(int count)
        {
            while (Dolls.Count < count) Hall.SetDoll(next++, default, byDrag: false, needInitialization: true, DollTypeBuy.Common);
        }
        Bring(Hall.MaxDollsInScene);
        var neglected = Dolls[2];
        foreach (var doll in Dolls.Where(doll => doll != neglected)) doll.PriorityController.SetPriorityIndex(100_000);
        Bring(Hall.MaxDollsInScene + 1);
        Assert.Same(neglected, Assert.Single(Dolls, doll => doll.LifeTime.IsActive));
        host.Run(30).RunUntil(() => IsEasyToReach(neglected));
        var left = neglected.GetLifetime();
        Carry(neglected, new(0, 40));
        Assert.InRange(neglected.GetLifetime(), left + 3, left + 6);
        host.RunUntil(() => !neglected.Node.IsLive, 400);
        Assert.Equal(Hall.MaxDollsInScene, Dolls.Count);
        Assert.Null(Hall.GetDollInReceptionByIndex(neglected.GetSkinIndex()));
    }

    [Fact]
    public void What_is_let_go_in_the_air_lands_on_the_floor_below()
    {
        var floor = host.Scene.Root.Add("Ground", new(0, 17));
        floor.Add(new BoxCollider(30, 2) { IsTrigger = true });
        floor.Add(new FloorTaker());
        var ball = host.Scene.Root.Add("Ball", new(3, 23));
        ball.Add(new Body { GravityScale = 0 });
        var thrown = ball.Add(new DownChecker { DownPos = ball.Add("Foot", new(0, -0.5f)) });
        host.Run(1);
        Assert.Equal(23, ball.Y);
        thrown.StartCheck();
        host.Run(3);
        Assert.True(thrown.isDown);
        Assert.Equal(18.5f, ball.Y, 0.01f);
    }

    [Fact]
    public void Thirty_minutes_with_a_tireless_child_leave_nobody_stuck()
    {
        const int reward = 5, room = 2_000_000;
        List<int> payments = [];
        var (wishes, start) = (0, TirelessChild.Diamonds);
        void CountThing(Activity? wished) => wishes += wished == null ? 0 : 1;
        void CountPlace(ActivityTaker? wished) => wishes += wished == null ? 0 : 1;
        WishController.wishedActivityFree += CountThing;
        WishController.wishedTakerFree += CountPlace;
        ResourceSystem.GetResource(ResourceType.Diamonds).OnCountUpdate += (before, after) => payments.Add(after - before);

        var child = new TirelessChild(host, Floor);
        child.Play(10);
        var memory = child.MeasureMemory();
        child.Play(20);
        Assert.InRange(child.MeasureMemory(), 0, memory + room);

        WishController.wishedActivityFree -= CountThing;
        WishController.wishedTakerFree -= CountPlace;
        Assert.Empty(child.Errors);
        Assert.True(child.Stuck.Count == 0, string.Join("\n", child.Stuck));
        Assert.Equal(TirelessChild.Diamonds, start + payments.Sum());
        var earned = payments.FindAll(payment => payment > 0);
        Assert.All(earned, payment => Assert.Equal(reward, payment));
        Assert.InRange(earned.Count, child.WishesMet, wishes);
        Assert.InRange(child.WishesMet, 5, int.MaxValue);
    }
}
