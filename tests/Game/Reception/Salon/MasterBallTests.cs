using Game.Reception.Activities.Places;
using Game.Reception.Hub;
using Game.Reception.Salon;

namespace Tests.Game.Reception.Salon;

public class MasterBallTests
{
    static Resource Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds);

    static HeadlessHost Enter(int diamonds)
    {
        var host = new HeadlessHost();
        host.Start("ReceptionFloor_1").Run(0.5f);
        Diamonds.Count = diamonds;
        return host;
    }

    static HeadlessHost LookAtAndTap(HeadlessHost host, SalonRoom room)
    {
        Camera.Main!.Node.X = room.Middle;
        return host.Run(0.1f).Tap($"master-ball-{room.Art}-closed");
    }

    static MasterController Master(HeadlessHost host, SalonRoom room) =>
        host.Scene.Root.AllBelow<MasterController>().First(master => master.GetCabinetType() == room.Cabinet);

    [Theory]
    [InlineData(CabinetType.NAILS, 25, true)]
    [InlineData(CabinetType.FITTING, 10, true)]
    [InlineData(CabinetType.FITTING, 9, false)]
    [InlineData(CabinetType.MAKE_UP, 100, false)] // the nails have to be opened first
    public void The_nearest_ball_of_a_side_opens_its_room_for_good(CabinetType cabinet, int diamonds, bool opens)
    {
        var host = Enter(diamonds);
        var room = SalonLayout.Room(cabinet);
        LookAtAndTap(host, room).Run(0.3f);
        LookAtAndTap(host, room).Run(7);
        Assert.Equal(opens ? diamonds - 10 : diamonds, Diamonds.Count);
        Assert.Equal(opens, Master(host, room).Node.IsLive);
        host.Start("ReceptionFloor_1").Run(0.5f);
        Assert.Equal(opens, Master(host, room).Node.IsLive);
        Assert.Equal(opens, ScriptsController.Instance!.floorController.IsCabinetActive(cabinet));
    }

    [Fact]
    public void Only_a_tap_on_a_ball_costs_anything()
    {
        var (host, room) = (Enter(100), SalonLayout.Room(CabinetType.NAILS));
        Camera.Main!.Node.X = room.Middle;
        var ball = HeadlessHost.PlaceOf(host.Run(0.1f).Find($"master-ball-{room.Art}-closed"));
        host.Drag(ball, ball - new Vector2(300, 0)).Run(1);
        Assert.Equal(100, Diamonds.Count);
        LookAtAndTap(host, room).Run(1);
        Assert.Equal(90, Diamonds.Count);
    }

    [Fact]
    public void A_price_that_is_being_paid_stays_golden_also_if_no_diamond_is_left()
    {
        var room = SalonLayout.Room(CabinetType.NAILS);
        var host = LookAtAndTap(Enter(10), room).Run(0.5f);
        var tag = host.Scene.Root.AllBelow<MasterBallController>().First(ball => ball.Room == room).Node.GetBelow<PriceTag>()!;
        Assert.Equal((0, true), (Diamonds.Count, tag.Node.IsLive));
        Assert.EndsWith("price-tag", tag.Node.Require<Image>().Picture!.Name);
    }

    [Fact]
    public void The_view_stays_with_a_ball_that_opens()
    {
        var host = LookAtAndTap(Enter(10), SalonLayout.Room(CabinetType.NAILS)).Run(1.5f);
        var view = Camera.Main!.Node.X;
        host.Drag(new Vector2(1000, 60), new(400, 60)).Run(0.3f);
        Assert.Equal(view, Camera.Main.Node.X, 2);
    }

    [Fact]
    public void Dolls_may_walk_as_far_as_the_next_closed_room()
    {
        var host = Enter(10);
        var floor = ScriptsController.Instance!.floorController;
        var before = floor.GetMaxPersXPosition();
        LookAtAndTap(host, SalonLayout.Room(CabinetType.NAILS)).Run(7);
        Assert.Equal(SalonLayout.Room(CabinetType.MAKE_UP).Door - 1.5f, floor.GetMaxPersXPosition());
        Assert.True(floor.GetMaxPersXPosition() > before);
    }

    [Fact]
    public void The_view_stays_with_a_doll_that_is_pulled_towards_a_closed_room()
    {
        var host = Enter(10).Run(3);
        var doll = ScriptsController.Instance!.floorController.GetAllDolls()[0];
        ScriptsController.Instance.cameraFollow.StartMove(doll.Node.WorldPosition.X, 0, useTween: false, useClamp: true);
        var hand = Camera.Main!.ToScreen(doll.Node.WorldPosition + new Vector2(0, 1));
        host.Press(hand).Move(hand with { X = 1270 }).Run(8);
        Assert.True(doll.IsOnDraging);
        Assert.True(doll.IsVisible());
        host.Release(hand with { X = 1270 });
    }

    [Fact]
    public void From_an_armchair_dolls_go_to_open_cabinets_only()
    {
        var host = Enter(10);
        var (chair, doll) = (host.Scene.Root.GetBelow<ArmchairWithUITaker>()!,
            ScriptsController.Instance!.floorController.GetAllDolls()[0]);
        CabinetType[] Ways() => [.. chair.iconButtons.Where(button => button.Node.IsLive).Select(button => button.type)];
        chair.SetActivity(doll.ActivityComponent);
        Assert.Empty(Ways());
        LookAtAndTap(host, SalonLayout.Room(CabinetType.NAILS)).Run(7);
        doll.BreakCurrentTaker();
        host.Run(2);
        chair.SetActivity(doll.ActivityComponent);
        Assert.Equal([CabinetType.NAILS], Ways());
    }

    [Fact]
    public void Masters_stroll_and_rest_before_their_rooms()
    {
        var host = new HeadlessHost();
        foreach (var room in SalonLayout.Rooms) SaveManager.SetActiveCabinet((int)room.Cabinet);
        host.Start("ReceptionFloor_1").Run(4);
        var masters = host.Scene.Root.AllBelow<MasterController>().ToArray();
        var ways = masters.Select(_ => new HashSet<float>()).ToArray();
        for (var second = 0; second < 60; second++)
        {
            host.Run(1);
            for (var i = 0; i < masters.Length; i++)
            {
                var x = masters[i].Node.WorldPosition.X;
                ways[i].Add(x);
                var room = SalonLayout.Room(masters[i].GetCabinetType());
                Assert.InRange(x, room.Left, room.Left + 9.6f);
            }
        }
        Assert.All(ways, places => Assert.InRange(places.Count, 5, 45));
    }

    [Fact]
    public void A_master_stays_on_its_side_of_a_guest_who_sits()
    {
        var host = new HeadlessHost();
        foreach (var room in SalonLayout.Rooms) SaveManager.SetActiveCabinet((int)room.Cabinet);
        host.Start("ReceptionFloor_1").Run(0.5f);
        var master = Master(host, SalonLayout.Room(CabinetType.NAILS));
        var bath = master.Seats.First(seat => seat.TakerType == TakerType.BATH_CHAIR);
        void SitDown()
        {
            if (bath.CurrentActivity == null)
                bath.SetActivity(ScriptsController.Instance!.floorController.GetAllDolls()[0].ActivityComponent);
        }
        var places = new HashSet<float>();
        for (var second = 0; second < 90; second++)
        {
            SitDown();
            host.Run(1);
            places.Add(master.Node.WorldPosition.X);
        }
        var seat = bath.Node.WorldPosition;
        Assert.InRange(places.Max(), places.Min() + 1, seat.X - 0.5f);

        // Called to the other side, the master must walk behind the guest.
        SitDown();
        Camera.Main!.Node.X = seat.X;
        master.KillAllMovements();
        master.Node.WorldPosition = seat + new Vector2(-2, -0.5f);
        master.ComeTo(seat + new Vector2(2, -0.5f));
        var behind = 0;
        while (master.Node.WorldPosition != seat + new Vector2(2, -0.5f))
        {
            host.Step();
            if (MathF.Abs(master.Node.WorldPosition.X - seat.X) > 1) continue;
            Assert.True(master.Node.WorldPosition.Y > seat.Y);
            behind++;
        }
        Assert.NotEqual(0, behind);
    }
}
