/*
 * Checks the arcade floor of the reception as a child would use it: dolls are dragged onto places,
 * things are tapped, and the view is moved. Most tests go through Put, which stands one doll
 * beside a place with Stand and then pulls her onto it with Drag. Dolls, view and diamonds are
 * read anew from shared instances at each use, so they follow a change of scene, whereas a doll
 * held in a variable does not. Movement is stopped before each drag because the dolls otherwise
 * stroll about by themselves.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Items;
using Game.Reception.Activities.Places;
using Game.Reception.Arcade;
using Game.Reception.Dolls;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Hub;
using Game.Reception.Hub.Transition;
using Tests.Game.Reception.Workshops;

namespace Tests.Game.Reception.Arcade;

public class ArcadeTests
{
    const string Floor = "ReceptionFloor_2";

    readonly HeadlessHost host = new HeadlessHost(1600, 900).Start(Floor).Run(0.5f);

    static List<PersonageController> Dolls => ScriptsController.Instance!.floorController.GetAllDolls();
    /// <summary>
    /// Simply the first doll of the current scene. After a scene change this may be another one, so
    /// tests that leave the floor remember her skin index.
    /// </summary>
    static PersonageController Ann => Dolls[0];
    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;
    static float View { get => Camera.Main!.Node.X; set => Camera.Main!.Node.X = value; }

    T[] All<T>() where T : class => [.. host.Scene.Root.AllBelow<T>()];

    /// <summary>
    /// First throws if the floor has no place of this type, so a missing one fails the test right
    /// here.
    /// </summary>
    ActivityTaker Place(TakerType type) => All<ActivityTaker>().First(place => place.TakerType == type);

    /// <summary>Puts a doll at a place, and all others at the end of the floor.</summary>
    void Stand(PersonageController doll, Vector2 at)
    {
        foreach (var other in Dolls)
        {
            // Stopped before being placed, or a movement still under way would carry the doll off
            // again.
            other.KillAllMovements();
            other.Node.WorldPosition = other == doll ? at : new(-27, 15.5f);
        }
        doll.StandIdle();
        doll.EnableMainCollider(true);
    }

    void Drag(Vector2 from, Vector2 to)
    {
        // The camera must stop following first, or it would pull the view away from the middle set
        // next. From the middle both ends of the drag are in sight.
        ScriptsController.Instance!.cameraFollow.Stop();
        View = (from.X + to.X) / 2;
        // The screen points are worked out after the short run, when the camera already stands at
        // its new place.
        host.Run(0.1f).Drag(Camera.Main!.ToScreen(from), Camera.Main.ToScreen(to)).Run(0.4f);
    }

    void Put(PersonageController doll, ActivityTaker place)
    {
        var at = place.Collider().Bounds.Center;
        // She starts 2.6 to the right of the place, at floor height. The grip is 1.3 above her
        // position, since that point is at her feet.
        Stand(doll, at with { X = at.X + 2.6f, Y = 15.6f });
        Drag(doll.Node.WorldPosition + new Vector2(0, 1.3f), at);
    }

    [Theory]
    [InlineData(TakerType.TREADMILL, "treadmill")]
    [InlineData(TakerType.BIKE, "bike")]
    [InlineData(TakerType.LADDER_GYM, "ladder")]
    [InlineData(TakerType.TRAMPOLINE, "trampoline")]
    [InlineData(TakerType.STEP, "step")]
    [InlineData(TakerType.YOGA_STAND, "yoga")]
    public void Who_wished_to_train_is_glad_of_the_machine_and_walks_on(TakerType type, string animation)
    {
        var (place, before) = (Place(type), Diamonds);
        // The wish makes the visit worth five diamonds, which are checked below once she has left
        // the machine.
        Ann.WishesController.SetWishedTaker(place);
        Put(Ann, place);
        Assert.Equal((place, animation), (Ann.GetCurrentTaker(), Ann.AnimationController.Animator.Playing()?.Animation));
        host.Run(4.5f);
        Assert.Equal((before + 5, null), (Diamonds, Ann.GetCurrentTaker()));
        host.RunUntil(() => Ann.MovementController.IsMoving, 12);
    }

    [Fact]
    public void The_dance_floor_leaves_the_dolls_time_for_wishes()
    {
        const int minutes = 20;
        var wishes = 0;
        void CountThing(Activity? wished) => wishes += wished == null ? 0 : 1;
        void CountPlace(ActivityTaker? wished) => wishes += wished == null ? 0 : 1;
        WishController.wishedActivityFree += CountThing;
        WishController.wishedTakerFree += CountPlace;
        // Twenty minutes of 600 steps at 0.1 seconds each, 12000 in all. At least 20 wishes are
        // expected, one a minute on average.
        for (var i = 0; i < minutes * 600; i++) host.Step(0.1f);
        // The events are static and would keep calling these counters after the test.
        WishController.wishedActivityFree -= CountThing;
        WishController.wishedTakerFree -= CountPlace;
        Assert.InRange(wishes, minutes, int.MaxValue);
    }

    [Fact]
    public void Food_can_be_taken_from_the_fridge_while_it_is_open()
    {
        // A fixture with contents is what can be opened here; its first item is the food to be
        // taken.
        var door = All<Fixture>().First(fixture => fixture.Contents.Length > 0);
        var (food, before) = (door.Contents[0], Diamonds);
        Stand(Ann, new(food.Node.WorldPosition.X - 4, 16));
        Ann.WishesController.SetWishedActivity(food);
        // The first try is with the door closed and must not start an activity.
        Drag(food.MainSprite!.WorldBounds.Center, Ann.Node.WorldPosition + new Vector2(0, 1.3f));
        Assert.False(Ann.IsPlayActivity);
        // The drag has moved the view to the middle between food and doll, so it is set back to
        // the door before the tap.
        View = door.Node.WorldPosition.X;
        host.Run(0.1f).Tap(Camera.Main!.ToScreen(door.MainSprite!.WorldBounds.Center)).Run(0.3f);
        // Placed again, as she may have walked off while the door was being opened.
        Stand(Ann, new(food.Node.WorldPosition.X - 4, 16));
        Drag(food.MainSprite.WorldBounds.Center, Ann.Node.WorldPosition + new Vector2(0, 1.3f));
        host.Run(1.5f);
        Assert.Equal((true, before), (Ann.IsPlayActivity, Diamonds)); // she is still eating
        host.Run(2);
        Assert.Equal(before + 5, Diamonds);
    }

    [Fact]
    public void A_ball_comes_to_rest_where_it_was_or_where_it_was_thrown()
    {
        var ball = host.Find("fitness-ball");
        var rest = ball.WorldPosition;
        View = rest.X;
        host.Run(0.1f);
        var middle = HeadlessHost.PlaceOf(ball);
        // Taps come faster than the ball settles. It has to return to the first resting place,
        // even though each new bounce begins in the air.
        for (var i = 0; i < 5; i++) host.Tap(middle).Run(0.15f);
        Assert.NotEqual(rest, ball.WorldPosition);
        host.Run(3);
        Assert.Equal(rest, ball.WorldPosition);

        // A throw to the left and up. Unlike a tap it moves the resting place: the ball lands 1 to
        // 10 farther left, within the strip where dolls walk.
        host.Drag(middle, middle + new Vector2(-200, 250), 0.3f).Run(0.1f);
        Assert.True(ball.WorldPosition.Y > rest.Y + 1.5f);
        host.Run(4);
        var landed = ball.WorldPosition;
        Assert.InRange(landed.X, rest.X - 10, rest.X - 1);
        Assert.InRange(landed.Y, ArcadeLayout.Hall.WalkBottom, ArcadeLayout.Hall.WalkTop + 0.01f);
        host.Run(2);
        Assert.Equal(landed, ball.WorldPosition);
        // No two item activities may share a node, or one thing would answer twice.
        Assert.Distinct(All<ItemActivity>().Select(thing => thing.Node));
    }

    [Theory]
    [InlineData(CabinetType.GAME_ROOM)]
    [InlineData(CabinetType.FRESH_BAR)]
    public void A_doll_before_a_game_is_asked_which_one_and_comes_back_to_the_room(CabinetType room)
    {
        // The scene is built anew on the way back, so she is recognised by her skin index.
        var id = Ann.GetSkinIndex();
        Put(Ann, All<ActivityTaker>().First(place => place.CabinetType == room && place.TakerType == TakerType.ENTRY_CHAIR));
        host.RunUntil(() => host.Scene is TransitionScene, 20).Run(1).Tap("Home").RunUntil(() => host.Scene.Name == Floor, 5).Run(1);
        var zone = ArcadeLayout.Zones.First(zone => zone.cabinetType == room);
        // She may stand anywhere in the zone of the room she left from, hence a range of X.
        Assert.InRange(Dolls.First(doll => doll.GetSkinIndex() == id).Node.WorldPosition.X, zone.posxMin, zone.posxMax);
    }

    [Theory]
    [InlineData("falling-blocks", CabinetType.FALLING_BLOCKS)]
    [InlineData("connect-pair", CabinetType.CONNECT_PAIR)]
    [InlineData("pachinko", CabinetType.PACHINKO)]
    [InlineData("pinball", CabinetType.PINBALL)]
    public void A_doll_that_is_let_go_on_a_machine_plays_it(string machine, CabinetType game)
    {
        var area = host.Find(machine).Require<Sprite>().WorldBounds;
        // A quarter of the height above the middle, in the upper half of the machine, where she is
        // let go.
        var screen = area.Center + new Vector2(0, area.Height / 4);
        Stand(Ann, new(screen.X + 3, 15.6f));
        Drag(Ann.Node.WorldPosition + new Vector2(0, 1.3f), screen);
        // The cast gives null for another kind of place or none, so the comparison fails instead
        // of throwing.
        Assert.Equal(game, (Ann.GetCurrentTaker() as Place)?.Game);
    }

    /// <summary>
    /// One point on each side of the table's middle; being the first there, she begins the game
    /// from either.
    /// </summary>
    [Theory]
    [InlineData(-1)]
    [InlineData(0.5f)]
    public void Who_is_let_go_on_the_hockey_table_first_begins_the_game(float aside)
    {
        var table = host.Find("air-hockey").Require<Sprite>().WorldBounds.Center + new Vector2(aside, -0.5f);
        Stand(Ann, new(table.X + 4, 15.6f));
        Drag(Ann.Node.WorldPosition + new Vector2(0, 1.3f), table);
        Assert.Equal(CabinetType.AIR_HOCKEY, (Ann.GetCurrentTaker() as Place)?.Game);
    }

    [Fact]
    public void An_armchair_leads_wherever_its_guest_wants_even_one_with_a_wish()
    {
        var (chair, id) = (All<ArmchairWithUITaker>()[0], Ann.GetSkinIndex());
        Put(Ann, chair);
        // The wish appears while the choice is open, and the second icon must still take the tap.
        Ann.ControllerCloud.ShowWish(WishTakerType.SIT);
        host.Run(0.5f).Tap(HeadlessHost.PlaceOf(chair.iconButtons[1].Node)).RunUntil(() => host.Scene is TransitionScene, 5);
        // Both the chosen room and the doll who goes there have to reach the main controller.
        Assert.Equal((CabinetType.FRESH_BAR, id),
            (MainGameController.Instance!.currentLocation, MainGameController.Instance.currentDollSkin));
    }

    [Fact]
    public void Who_is_only_touched_in_an_armchair_can_still_choose_where_to_go()
    {
        var chair = All<ArmchairWithUITaker>()[0];
        Put(Ann, chair);
        // A mere touch must not lift her out: she keeps the chair, and the choice stays open at
        // full size.
        host.Tap(Camera.Main!.ToScreen(Ann.ActivityComponent.Collider!.Bounds.Center)).Run(1);
        Assert.Equal((chair, true, Vector2.One), (Ann.GetCurrentTaker(), chair.canvas.Active, chair.canvas.Scale));
    }

    [Fact]
    public void Nobody_who_strolls_across_the_dance_floor_can_resist()
    {
        Stand(Ann, new(0, 17));
        Ann.MovementController.SetSpeed(0.05f); // slow enough not to sit down elsewhere
        Ann.ActivateMoving(0);
        // First the dance floor must take her, seen by a dance_0 animation on her place, and only
        // then is the dance itself awaited.
        host.RunUntil(() => Ann.GetCurrentTaker()?.Animation?.Contains("dance_0") == true, 300);
        host.RunUntil(() => Ann.AnimationController.Animator.Playing()?.Animation.StartsWith("dance") == true, 20);
    }

    [Fact]
    public void The_row_of_faces_leads_from_doll_to_doll_and_each_one_waves()
    {
        var panel = All<ChangeDoll>()[0];
        Assert.Equal("4/4", panel.visualText.Text);
        // The row wraps around: from 4/4 next leads to 1/4, previous goes back to 4/4 and then to
        // 3/4.
        foreach (var (button, shown) in ((string, string)[])[("Next doll", "1/4"), ("Previous doll", "4/4"), ("Previous doll", "3/4")])
        {
            host.Tap(button).Run(0.2f);
            Assert.Equal(shown, panel.visualText.Text);
        }
        host.Run(1);
        // The row counts from 1, so 3/4 is index 2. The list holds skins controllers, through
        // which the doll herself is found.
        var doll = Dolls.First(doll => doll.SkinsController == ScriptsController.Instance!.floorController.ActiveDollsInReception[2]);
        Stand(doll, new(12, 16));
        host.Tap("Doll shown").RunUntil(() => doll.AnimationController.Animator.Playing()?.Animation == "wave", 2);
        Assert.Equal(12, View, 1);

        // Moved away from her, so that a view of 12 proves that the tap brought it there.
        View = 0;
        host.Tap("Dolls").Run(1); // over the open row her face leads to her, too
        var card = ScriptsController.Instance!.dollListController.Dolls.First(card => card.Index == doll.GetSkinIndex());
        host.Tap(HeadlessHost.PlaceOf(card.Slot.Node)).Run(1);
        Assert.Equal(12, View, 1);
        host.Tap("Dolls").Run(1);

        // In an armchair she must not be disturbed: after the tap she still has her seat, and the
        // panel has let go of its target.
        var seated = Place(TakerType.ARMCHAIR);
        Put(doll, seated);
        View = 0;
        host.Tap("Doll shown").Run(1);
        Assert.Equal((seated, null), (doll.GetCurrentTaker(), panel.TargetDoll));
    }
}
