using Game.Reception.Activities.Items;
using Game.Reception.Dolls;
using Game.Reception.Hub;
using Game.Reception.Pool;

namespace Tests.Game.Reception.Pool;

public class PoolTests
{
    const string Floor = "ReceptionFloor_3";

    readonly HeadlessHost host = new();

    static PersonageController Served => ScriptsController.Instance!.floorController.GetCurrentDoll()!;

    /// <summary>Enters the pool. From a floor, the served doll steps out of the elevator; otherwise it is already there.</summary>
    HeadlessHost Enter(CabinetType from = CabinetType.NONE)
    {
        FirstDolls.Welcome();
        foreach (var doll in SaveManager.GetSkinsForReception().ToArray()) SaveManager.RemoveSkinForReception(doll);
        (MainGameController.Instance!.currentLocation, MainGameController.Instance.currentDollSkin) = (from, 2);
        return host.Start(Floor).Run(0.5f);
    }

    static Vector2 OnScreen(Vector2 world) => Camera.Main!.ToScreen(world);

    static Vector2 Body(PersonageController doll) => OnScreen(doll.Node.WorldPosition + new Vector2(0, 1.3f));

    /// <summary>Puts the served doll in front of the pool, and moves the view there.</summary>
    /// <param name="view">The middle of the view, between the doll and the place to which it will go.</param>
    void StandAtThePool(float view = 960)
    {
        Served.KillAllMovements();
        Served.MovementController.SetOnPosition(PoolLayout.At(PoolLayout.Pool + 700, 800));
        Camera.Main!.Node.X = PoolLayout.At(PoolLayout.Pool + view, 0).X;
        host.Run(0.1f);
    }

    [Fact]
    public void A_doll_from_the_elevator_waits_for_a_swimsuit_that_the_player_chooses()
    {
        Enter(CabinetType.RECEPTION_FLOOR_I).Run(7);
        var board = host.Find("Swimsuit board");
        host.RunUntil(() => board.IsLive, 10);
        var own = Served.SkinsController.GetCurrentSkinByItemType(ItemType.Dress);
        Assert.False(Served.MovementController.IsCanMove);
        host.Run(0.5f).Tap("swimsuit_1").Tap("swimsuit_4").Run(0.4f).Tap("Wear it").Run(0.2f);
        Assert.False(board.IsLive);
        Assert.Equal("outfit/swimsuit_4", Served.SkinsController.GetCurrentSkinByItemType(ItemType.Dress));
        Assert.Equal("outfit/swimsuit_4", MainGameController.Instance!.GetCurrentSwimsuitSkin());
        host.RunUntil(() => Served.MovementController.IsMoving, 15);
        Served.KillAllMovements();
        Served.MovementController.SetOnPosition(PoolLayout.Elevator + new Vector2(2, -3));
        Camera.Main!.Node.X = PoolLayout.Elevator.X;
        host.Run(0.1f).Drag(Body(Served), HeadlessHost.PlaceOf(host.Find("Cabin"))).Run(0.5f);
        Assert.Equal(own, Served.SkinsController.GetCurrentSkinByItemType(ItemType.Dress)); // her own dress, for the way home
        host.Drag(Body(Served), Body(Served) + new Vector2(200, -150)).Run(0.5f);
        Assert.Equal("outfit/swimsuit_4", Served.SkinsController.GetCurrentSkinByItemType(ItemType.Dress));
        host.RunUntil(() => Served.MovementController.IsMoving, 15);
    }

    [Theory]
    [InlineData(CabinetType.NONE)]
    [InlineData(CabinetType.SAUNA)]
    [InlineData(CabinetType.COLLECTIONS)]
    [InlineData(CabinetType.RECEPTION_FLOOR_I)]
    public void Friends_are_there_in_the_swimsuits_that_they_wore_last(CabinetType from)
    {
        FirstDolls.Welcome();
        for (var friend = 0; friend < 4; friend++) Swimwear.Remember(friend, Swimwear.All[friend + 1]);
        (MainGameController.Instance!.currentLocation, MainGameController.Instance.currentDollSkin) = (from, 3);
        host.Start(Floor).Run(0.1f);
        var friends = ScriptsController.Instance!.floorController.GetAllDolls().Where(doll => doll.GetSkinIndex() < 3)
            .OrderBy(doll => doll.GetSkinIndex());
        Assert.Equal(Swimwear.All.Skip(1).Take(3), friends.Select(doll => doll.SkinsController.GetCurrentSkinByItemType(ItemType.Dress)));
    }

    [Fact]
    public void Who_taps_beside_the_wardrobe_is_shown_its_green_button_and_Escape_keeps_the_last_swimsuit()
    {
        Swimwear.Remember(2, "outfit/swimsuit_3");
        Enter(CabinetType.RECEPTION_FLOOR_I);
        var board = host.Find("Swimsuit board");
        host.RunUntil(() => board.IsLive, 20).Run(0.5f);
        for (var tap = 0; tap < 10; tap++) host.Tap(new Vector2(40, 40 * tap)).Run(0.7f);
        Assert.True(board.IsLive);
        Assert.NotNull(host.Scene.Root.GetBelow<Finger>(inactiveToo: false));
        host.Press(Key.Escape).Run(0.5f);
        Assert.False(board.IsLive);
        Assert.Equal("outfit/swimsuit_3", Served.SkinsController.GetCurrentSkinByItemType(ItemType.Dress));
    }

    [Fact]
    public void A_doll_that_is_carried_to_the_cabin_chooses_another_swimsuit()
    {
        Enter();
        var (cabin, board) = (host.Find("swimsuit-cabin").WorldPosition, host.Find("Swimsuit board"));
        Served.KillAllMovements();
        Served.MovementController.SetOnPosition(cabin + new Vector2(3, -2));
        Camera.Main!.Node.X = cabin.X;
        host.Run(0.1f).Drag(Body(Served), OnScreen(cabin + new Vector2(0, 2))).Run(0.5f);
        Assert.True(board.IsLive);
        host.Tap("swimsuit_4").Run(0.4f).Tap("Wear it").Run(1);
        Assert.Equal("outfit/swimsuit_4", Served.SkinsController.GetCurrentSkinByItemType(ItemType.Dress));
        host.Tap(Body(Served)).Run(1); // she still stands before the cabin
        Assert.False(board.IsLive);
        host.RunUntil(() => Served.MovementController.IsMoving, 15);
    }

    [Theory]
    [InlineData(560, 760)] // between the lanes, away from all places
    [InlineData(1752, 740)]
    [InlineData(1640, 180)] // the top of the slide
    [InlineData(360, 400)] // the diving board
    public void Wherever_a_doll_gets_into_the_water_it_swims(float x, float y)
    {
        Enter();
        StandAtThePool((x + 700) / 2);
        var diamonds = ResourceSystem.GetResource(ResourceType.Diamonds).Count;
        host.Drag(Body(Served), OnScreen(PoolLayout.At(PoolLayout.Pool + x, y))).Run(4);
        var place = Served.GetCurrentTaker()!;
        Assert.Equal((TakerType.POOL, "swim"),
            (place.TakerType, Served.SkinsController.Doll.Playing()!.Animation is "swim" or "float" or ['p', 'o', 'o', 'l', ..]
            ? "swim" : ""));
        Assert.InRange(Served.Node.WorldPosition.Y, PoolLayout.At(0, 900).Y, PoolLayout.At(0, 700).Y);
        Assert.Equal(diamonds, ResourceSystem.GetResource(ResourceType.Diamonds).Count);
        host.Drag(Body(Served), OnScreen(PoolLayout.At(PoolLayout.Pool + 900, PoolLayout.PoolFront - 80))).Run(0.2f); // the feet hang lower
        Assert.False(place.isOccuped);
        host.RunUntil(() => Served.MovementController.IsMoving, 12);
    }

    [Fact]
    public void Who_is_called_out_of_the_water_stands_before_the_pool()
    {
        Enter();
        StandAtThePool();
        host.Drag(Body(Served), OnScreen(PoolLayout.At(PoolLayout.Pool + 560, 760))).Run(100);
        Assert.Equal(TakerType.POOL, Served.GetCurrentTaker()!.TakerType); // she is still in the water
        Served.BreakCurrentTaker();
        host.Run(0.8f);
        Assert.InRange(Served.Node.WorldPosition.Y, PoolLayout.Hall.WalkBottom, PoolLayout.Hall.Basins[0].Min.Y + 0.1f);
        host.RunUntil(() => Served.MovementController.IsMoving, 15);
    }

    [Fact]
    public void Dolls_walk_around_the_pool_and_never_through_it()
    {
        Enter();
        Served.KillAllMovements();
        Served.MovementController.SetOnPosition(PoolLayout.At(PoolLayout.Pool - 150, 730));
        Served.EnableObstaclesDetectionCollider(true);
        var basin = PoolLayout.Hall.Basins[0];
        var arrived = false;
        Served.MovementController.OnReachedPoint += () => arrived = true;
        Served.MovementController.StartPhysicMoveTo(PoolLayout.At(PoolLayout.Spa + 200, 730), needToStop: true);
        for (var i = 0; i < 300 && Served.Node.WorldPosition.X < basin.Max.X; i++)
        {
            host.Run(0.2f);
            var place = Served.Node.WorldPosition;
            if (place.X > basin.Min.X + 2 && place.X < basin.Max.X - 2)
                Assert.InRange(place.Y, PoolLayout.Hall.WalkBottom, basin.Min.Y + 0.1f);
        }
        Assert.True(Served.Node.WorldPosition.X >= basin.Max.X);
        host.RunUntil(() => arrived, 20);
    }

    [Fact]
    public void Water_on_hot_stones_makes_steam_and_the_spoon_comes_back()
    {
        Enter();
        Camera.Main!.Node.X = PoolLayout.Hall.Left + 9.6f;
        var spoon = host.Find("sauna-spoon");
        var home = spoon.WorldPosition;
        host.Run(0.1f).Drag("sauna-spoon", "sauna-bake").Run(0.6f);
        Assert.NotEqual(home, spoon.WorldPosition);
        host.Run(2);
        Assert.Equal(home, spoon.WorldPosition);
    }

    /// <summary>The test needs the ball on the floor, not the one on the sign for volleyball.</summary>
    [Fact]
    public void A_ball_on_the_floor_can_be_thrown_and_caught_in_the_air()
    {
        Enter();
        var ball = host.Scene.Root.AllBelow<BallActivity>().Single().Node;
        Camera.Main!.Node.X = ball.WorldPosition.X;
        host.Run(0.1f);
        var ground = OnScreen(ball.WorldPosition);
        host.Drag(ground, ground + new Vector2(0, 380)).Run(0.2f);
        var place = OnScreen(ball.WorldPosition);
        host.Press(place).Move(place + new Vector2(80, 60)).Run(1);
        Assert.Equal(default, ball.Require<Body>().Velocity);
        host.Release(place + new Vector2(80, 60)).Run(0.1f);
        Assert.InRange(OnScreen(ball.WorldPosition).Y, place.Y, place.Y + 60);
        host.Run(4);
        Assert.InRange(ball.WorldPosition.Y, PoolLayout.Hall.WalkBottom, PoolLayout.Hall.WalkTop);
    }
}
