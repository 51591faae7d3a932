using Game.Reception.Activities;
using Game.Reception.Dolls;
using Game.Reception.Hub;
using Game.Reception.Workshops.Bonsai;
using Game.Reception.Workshops.Massage;
using Game.Reception.Workshops.Perfume;
using Game.Reception.Workshops.Rocks;

namespace Tests.Game.Reception.Workshops;

public class WorkshopsTests
{
    const string Floor = "ReceptionFloor_4";

    readonly HeadlessHost host = new HeadlessHost(1600, 900).Start(Floor).Run(0.5f);

    static List<PersonageController> Dolls => ScriptsController.Instance!.floorController.GetAllDolls();
    static PersonageController Ann => Dolls[0];
    static PersonageController Bea => Dolls[1];
    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    T[] All<T>() where T : class => [.. host.Scene.Root.AllBelow<T>()];

    /// <summary>Puts a doll at a place, and all others at the end of the floor.</summary>
    void Stand(PersonageController doll, Vector2 at)
    {
        foreach (var other in Dolls.Where(other => other != doll && !other.IsOnTaker))
        {
            other.KillAllMovements();
            other.Node.WorldPosition = new(33, -4);
        }
        doll.KillAllMovements();
        doll.StandIdle();
        doll.Node.WorldPosition = at;
        doll.EnableMainCollider(true);
    }

    /// <summary>Drags between two places of the world, with both in view, as a child would do it.</summary>
    void Drag(Vector2 from, Vector2 to)
    {
        var view = Camera.Main!;
        ScriptsController.Instance!.cameraFollow.Stop();
        view.Node.X = (from.X + to.X) / 2;
        host.Run(0.1f).Drag(view.ToScreen(from), view.ToScreen(to)).Run(0.4f);
    }

    void Give(Activity thing, PersonageController doll) =>
        Drag(thing.MainSprite!.WorldBounds.Center, doll.Node.WorldPosition + new Vector2(0, 1.3f));

    void Put(PersonageController doll, ActivityTaker place)
    {
        var at = place.Collider().Bounds.Center;
        Stand(doll, at + new Vector2(3, -2));
        Drag(doll.Node.WorldPosition + new Vector2(0, 1.3f), at);
    }

    [Fact]
    public void A_flask_is_filled_recoloured_smelled_and_empty_again()
    {
        var (flasks, extractors, before) = (All<PerfumeReceptionFlask>(), All<PerfumeExtractor>(), Diamonds);
        var (flask, extractor) = (flasks[0], extractors[1]);
        var home = flask.Node.WorldPosition;
        Stand(Ann, new(-8, -3.6f));

        Give(flask, Ann);
        Assert.False(Ann.IsPlayActivity);
        Drag(flask.MainSprite!.WorldBounds.Center, extractor.Collider().Bounds.Center);
        Assert.False(flask.IsTakable);
        host.Run(1);
        Assert.True(flask is { IsTakable: true, IsFilledAlready: true });
        Assert.False(extractor.IsCanBeStanded(flasks[1]));

        var color = flask.HeldColor;
        host.Tap(HeadlessHost.PlaceOf(All<PerfumeValveContainer>()[1].Node));
        Assert.NotEqual(color, flask.HeldColor);

        Ann.WishesController.SetWishedActivity(flask);
        Give(flask, Ann);
        Assert.True(Ann.IsPlayActivity);
        Assert.True(extractor.IsCanBeStanded(flasks[1]));
        host.Run(4.5f);
        Assert.Equal((before + 5, home, false), (Diamonds, flask.Node.WorldPosition, flask.IsFilledAlready));
    }

    [Fact]
    public void Stones_carry_a_doll_across_the_sand_and_become_a_turtle_in_their_order()
    {
        var (path, before) = (All<RockJumpActivityTaker>()[0], Diamonds);
        Ann.WishesController.SetWishedTaker(path);
        Put(Ann, path);
        host.Run(2);
        Assert.False(Ann.MovementController.IsCanMove);
        host.Run(4.8f);
        Assert.Equal(path.EndJumpPoint.WorldPosition, Ann.Node.WorldPosition);
        host.Run(2);
        Assert.Equal(before + 5, Diamonds);
        host.RunUntil(() => Ann.MovementController.IsMoving, 10);

        Stand(Ann, new(30, -4));
        var turtle = All<RockPlaceActivity>()[0];
        foreach (var (rock, hint) in turtle.Stones)
        {
            Assert.Same(rock, Assert.Single(turtle.Stones, stone => stone.Rock.IsTakable).Rock);
            Drag(rock.MainSprite!.WorldBounds.Center, hint.WorldPosition);
            Assert.Equal(hint.WorldPosition, rock.Node.WorldPosition);
        }
        Assert.All(turtle.Stones, stone => Assert.False(stone.Rock.IsTakable));
    }

    [Fact]
    public void A_doll_on_the_stones_hops_into_the_hand_that_pulls_at_it()
    {
        Put(Ann, All<RockJumpActivityTaker>()[0]);
        host.Run(2);
        var finger = Camera.Main!.ToScreen(Ann.ActivityComponent.Outline.Center);
        host.Tap(finger).Run(0.2f);
        Assert.True(Ann.IsOnTaker);
        host.Press(finger).Move(finger + new Vector2(0, 40)).Run(0.7f);
        Assert.True(Ann.IsOnDraging);
    }

    [Fact]
    public void A_doll_that_hops_over_the_stones_rides_on_if_it_is_put_into_the_elevator_then()
    {
        Put(Ann, All<RockJumpActivityTaker>()[0]);
        host.RunUntil(() => Ann.MovementController.IsCanMove, 10);
        Put(Ann, Place(TakerType.ELEVATOR));
        host.Run(4);
        Assert.True(Ann.IsOnElevator);
    }

    [Fact]
    public void Each_oil_is_taken_by_its_own_bottle_and_leaves_a_massage_as_it_was()
    {
        var oils = All<MovableActivity>().Where(thing => thing.ActivityType == ActivityType.ASSENTIAL_OIL).ToArray();
        Assert.NotEmpty(oils);
        foreach (var oil in oils)
        {
            Camera.Main!.Node.X = oil.Node.WorldPosition.X;
            host.Run(0.1f).Press(Camera.Main.ToScreen(oil.MainSprite!.WorldBounds.Center));
            Assert.Same(oil, Assert.Single(oils, thing => thing.isThisObject));
            host.Release(Camera.Main.ToScreen(oil.MainSprite.WorldBounds.Center)).Run(0.5f);
        }

        Put(Ann, Place(TakerType.MASSAGE_COUCH));
        var massage = Ann.SkinsController.Doll.Playing()?.Animation;
        Give(oils[0], Ann);
        host.Run(5);
        Assert.Equal(massage, Ann.SkinsController.Doll.Playing()?.Animation);

        Stand(Bea, oils[1].Node.WorldPosition with { Y = -3.6f } + new Vector2(4, 0));
        Give(oils[1], Bea);
        var held = oils[1].MainSprite!.WorldBounds.Center;
        Drag(held, held + new Vector2(-4, 0));
        host.Run(0.5f);
        Assert.False(Bea.IsPlayActivity || Bea.IsHasBackgroundActivity);
    }

    ActivityTaker Place(TakerType type) => All<ActivityTaker>().First(place => place.TakerType == type);

    [Fact]
    public void Only_who_is_near_the_little_tree_can_look_after_it()
    {
        var (can, tree) = (All<MovableActivity>().First(thing => thing.ActivityType == ActivityType.WATERING_CAN),
            Floor4GameplayIndents.BonsaiCabinetPosition);
        var before = Diamonds;
        foreach (var (distance, accepts) in ((float, bool)[])[(5.01f, false), (4.95f, true)])
        {
            Stand(Ann, new(tree.X + MathF.Sqrt(distance * distance - 9), tree.Y - 3));
            Ann.WishesController.SetWishedActivity(can);
            Give(can, Ann);
            Assert.Equal((accepts, accepts), (Ann.IsPlayActivity, Ann.WishesController.IsHasNoWish));
        }
        host.Run(8);
        Assert.Equal(before + 5, Diamonds);
        Assert.Equal(Vector2.Zero, Ann.MovementController.SkeletalBody.Position);
    }

    [Theory]
    [InlineData(ActivityType.WATERING_CAN)]
    [InlineData(ActivityType.BONSAI_SPRAY)]
    [InlineData(ActivityType.SOIL_PACK)]
    public void Who_is_nearest_uses_what_is_brought_to_the_little_tree_unless_somebody_wishes_for_it(ActivityType type)
    {
        var (tool, tree) = (All<MovableActivity>().First(thing => thing.ActivityType == type), Floor4GameplayIndents.BonsaiCabinetPosition);
        var home = tool.Node.WorldPosition;
        foreach (var wishes in (bool[])[false, true])
        {
            Stand(Ann, tree + new Vector2(3.5f, -3));
            Stand(Bea, tree + new Vector2(-2.5f, -3));
            Ann.Node.WorldPosition = tree + new Vector2(3.5f, -3);
            if (wishes) Ann.WishesController.SetWishedActivity(tool);
            Drag(tool.MainSprite!.WorldBounds.Center, Floor4GameplayIndents.BonsaiWorldPosition);
            Assert.Equal((wishes, !wishes), (Ann.IsPlayActivity, Bea.IsPlayActivity));
            host.RunUntil(() => tool.Node.WorldPosition == home, 15).Run(0.5f);
        }
        Stand(Bea, tree + new Vector2(-2.5f, -3));
        Drag(tool.MainSprite!.WorldBounds.Center, home + new Vector2(0, 1));
        Assert.False(Bea.IsPlayActivity); // it was only lifted
    }

    /// <summary>Whoever has sat for so long would soon walk off, but not with the can in her hand.</summary>
    [Fact]
    public void A_doll_that_has_sat_before_the_little_tree_waters_it()
    {
        var can = All<MovableActivity>().First(thing => thing.ActivityType == ActivityType.WATERING_CAN);
        var seat = All<ActivityTaker>().Where(place => place.TakerType == TakerType.CHAIR)
            .MinBy(place => Vector2.Distance(place.Node.WorldPosition, Floor4GameplayIndents.BonsaiCabinetPosition))!;
        Put(Ann, seat);
        host.Run(12);
        Assert.Same(seat, Ann.GetCurrentTaker());
        var before = Diamonds;
        Ann.WishesController.SetWishedActivity(can);
        Give(can, Ann);
        host.Run(12);
        Assert.Equal(before + 5, Diamonds);
    }

    /// <summary>Nobody else is there who could come along.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Who_enjoys_its_wish_stays_and_is_paid_when_the_player_looks_on(bool sits)
    {
        foreach (var other in Dolls.Skip(1)) other.Node.Require<VisualAvatarController>().TakeAway();
        var before = Diamonds;
        if (sits)
        {
            var seat = Place(TakerType.SOFT_CHAIR);
            Ann.WishesController.SetWishedTaker(seat);
            Put(Ann, seat);
        }
        else
        {
            var can = All<MovableActivity>().First(thing => thing.ActivityType == ActivityType.WATERING_CAN);
            Stand(Ann, Floor4GameplayIndents.BonsaiCabinetPosition - new Vector2(0, 3));
            Ann.WishesController.SetWishedActivity(can);
            Give(can, Ann);
        }
        ScriptsController.Instance!.cameraFollow.GoTo(All<ActivityTaker>().MaxBy(place => Away(place.Node))!.Node);
        host.Run(2);
        Assert.Equal((true, sits, false), (Ann.IsEnjoying, Ann.IsOnTaker, Ann.IsVisible()));
        host.Run(10);
        Assert.Equal(before + 5, Diamonds);

        static float Away(Node node) => MathF.Abs(node.WorldPosition.X - Ann.Node.WorldPosition.X);
    }

    [Fact]
    public void Dancers_leave_with_the_music_and_the_massage_chair_leads_to_its_game()
    {
        var player = All<RecordPlayer>()[0];
        Camera.Main!.Node.X = player.Node.WorldPosition.X;
        host.Run(0.1f).Tap(HeadlessHost.PlaceOf(player.Node)).Run(0.5f);
        Put(Ann, player.Dancers[0]);
        Put(Bea, player.Dancers[2]);
        Assert.True(Ann.IsOnTaker && Bea.IsOnTaker);
        host.Tap(HeadlessHost.PlaceOf(player.Node)).Run(0.5f);
        Assert.False(Ann.IsOnTaker || Bea.IsOnTaker || player.DanceFloor.Active);
        for (var i = 0; i < 3; i++) host.Tap(HeadlessHost.PlaceOf(player.Node));
        host.Run(0.5f);
        Assert.True(player.DanceFloor.Active);

        Put(Ann, All<ActivityTaker>().First(place => place.TakerType == TakerType.MASSAGE_CHAIR));
        host.Run(1);
        Assert.Equal((new Vector2(-19, 1.28f), 4f), (Camera.Main!.Node.WorldPosition, Camera.Main.Size));
        Assert.True(host.Find("Play button").IsLive);
    }
}

static class Places
{
    public static Collider Collider(this ActivityTaker place) => place.Node.Require<Collider>();
}
