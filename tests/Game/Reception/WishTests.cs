using Game.Reception.Activities;
using Game.Reception.Activities.Items;
using Game.Reception.Dolls;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Hub;
using Game.Reception.Indicators;
using Visitor = Game.Reception.Visits.Visitor;

namespace Tests.Game.Reception;

/// <summary>Wishes that wait for a child who needs time to find what is meant.</summary>
public class WishTests
{
    static List<PersonageController> Dolls => ScriptsController.Instance!.floorController.GetAllDolls();

    static Box View => Camera.Main!.View;

    static HeadlessHost Enter(Scenes floor, int width = 1280, int height = 720)
    {
        var host = new HeadlessHost(width, height);
        Walks.Player.OpenRooms();
        return host.Start(floor.ToString()).Run(4);
    }

    /// <summary>Lets a doll wish for something that is to be had where she is.</summary>
    static ItemActivity LetWish(PersonageController doll)
    {
        var thing = World.Scene!.Root.AllBelow<ItemActivity>(inactiveToo: false)
            .First(thing => thing is { IsForAvatarUsed: true, WishActivityType: not WishActivityType.NONE }
                && thing.CabinetType == doll.CabinetPositionChecker.CabinetTypeIn);
        doll.WishesController.SetWishedActivity(thing);
        doll.WishesController.ShowWishCloud(thing.WishActivityType);
        return thing;
    }

    static void LookElsewhere(HeadlessHost host)
    {
        for (var i = 0; i < 3; i++) host.Drag(new Vector2(1150, 60), new(150, 60), 0.3f);
    }

    [Theory, InlineData(1), InlineData(4)]
    public void Who_wishes_for_something_is_not_called_after_the_view_unless_it_would_stay_empty(int wishing)
    {
        var host = Enter(Scenes.ReceptionFloor_Roof);
        var places = Dolls.Take(wishing).ToDictionary(doll => doll, doll => doll.Node.X);
        Assert.Equal(wishing, places.Count);
        foreach (var doll in places.Keys)
        {
            doll.KillAllMovements();
            LetWish(doll);
        }
        LookElsewhere(host);
        host.RunUntil(() => Dolls.Exists(doll => doll.IsVisible()), 4).Run(1);
        var called = places.Where(place => MathF.Abs(place.Key.Node.X - place.Value) > 5).ToArray();
        Assert.Equal(wishing == Dolls.Count ? 1 : 0, called.Length);
        Assert.All(places.Keys.Except(called.Select(place => place.Key)), doll => Assert.False(doll.WishesController.IsHasNoWish));
    }

    /// <summary>A finger that catches the gliding view ends its way without a word.</summary>
    [Fact]
    public void Company_also_comes_to_where_a_finger_has_caught_the_gliding_view()
    {
        var host = Enter(Scenes.ReceptionFloor_Roof);
        LookElsewhere(host);
        host.Tap(new Vector2(700, 60)).RunUntil(() => Dolls.Exists(doll => doll.IsVisible()), 5);
    }

    [Fact]
    public void Nobody_wishes_for_what_is_switched_on_already()
    {
        var host = Enter(Scenes.ReceptionFloor_1);
        foreach (var name in (string[])["tv", "wind"]) host.Find(name).Require<StationaryActivity>().Toggle();
        for (var second = 0; second < 300; second++)
        {
            host.Run(1);
            Assert.DoesNotContain(Dolls, doll => doll.WishesController.WishedActivityType == WishActivityType.TV
                || doll.WishesController.ActivityObject is StationaryActivity);
        }
    }

    [Fact]
    public void A_wish_waits_anew_when_the_player_has_pressed_it_at_the_edge_of_the_screen()
    {
        var host = Enter(Scenes.ReceptionFloor_1);
        var (doll, wishes) = (Dolls[0], Dolls[0].WishesController);
        ScriptsController.Instance!.personsWishesController!.StopGenerate();
        doll.KillAllMovements();
        doll.MovementController.IsCanMove = false;
        LetWish(doll);
        Camera.Main!.Node.X = doll.Node.X + View.Width;
        host.Run(wishes.wishResetDelay - 5);
        var sign = World.Scene!.Root.AllBelow<AvatarWishIndicatorController>(inactiveToo: false).Single(sign => sign.Slot != null);
        host.Tap(HeadlessHost.PlaceOf(sign._button.Node)).Run(wishes.wishResetDelay - 5);
        Assert.False(wishes.IsHasNoWish);
    }

    [Theory]
    [InlineData(1280, 800)]
    [InlineData(1024, 768)]
    [InlineData(1680, 720)]
    public void The_wish_of_a_doll_at_the_side_lies_beside_the_buttons_and_glides_with_the_view(int width, int height)
    {
        var host = Enter(Scenes.ReceptionFloor_Roof, width, height);
        var doll = Dolls[0];
        doll.KillAllMovements();
        doll.MovementController.IsCanMove = false;
        doll.Node.WorldPosition = new(5, ScriptsController.Instance!.floorController.yPersMAX);
        LetWish(doll);
        foreach (var side in (int[])[-1, 1])
        {
            Camera.Main!.Node.X = doll.Node.X;
            host.Run(1);
            var (cloud, before) = (doll.ControllerCloud.Cloud, doll.ControllerCloud.Cloud.Area.Center.X - View.Center.X);
            while (side * (doll.Node.X - View.Center.X) < View.Width / 2 - 0.3f)
            {
                Camera.Main.Node.X -= side * 0.05f;
                host.Step();
                var place = cloud.Area.Center.X - View.Center.X;
                Assert.InRange(side * (place - before), -0.001f, 0.051f);
                before = place;
            }
            foreach (var button in World.Scene!.Root.AllBelow<Button>(inactiveToo: false))
            {
                var seen = Camera.Main.ToWorld(Interface.PlaceOnScreen(button.Node));
                Assert.False(Box.Around(cloud.Area.Center, new(1.3f)).Contains(seen), button.Node.Name);
            }
        }
    }

    [Fact]
    public void The_wishes_of_two_dolls_at_the_side_do_not_move_onto_each_other()
    {
        var host = Enter(Scenes.ReceptionFloor_Roof);
        var (outer, inner) = (Dolls[0], Dolls[1]);
        foreach (var (doll, aside) in new[] { (outer, 0.3f), (inner, 2.4f) })
        {
            doll.KillAllMovements();
            doll.MovementController.IsCanMove = false;
            doll.Node.WorldPosition = new(View.Min.X + aside, ScriptsController.Instance!.floorController.yPersMAX);
            LetWish(doll);
        }
        host.Run(1);
        Assert.InRange(inner.ControllerCloud.Cloud.Area.Center.X - outer.ControllerCloud.Cloud.Area.Center.X, 1.85f, 3);
    }

    [Fact]
    public void A_wish_at_the_side_does_not_move_below_that_of_a_visitor()
    {
        var host = Enter(Scenes.ReceptionFloor_1);
        var doll = Dolls[0];
        doll.KillAllMovements();
        doll.MovementController.IsCanMove = false;
        doll.Node.WorldPosition = new(View.Min.X + 0.3f, ScriptsController.Instance!.floorController.yPersMAX);
        LetWish(doll);
        var visitor = Visitor.AddTo(World.Scene!.Root, doll.Node.WorldPosition + new Vector2(2.1f, 0), 1, SkinVariant.Default, () => { });
        host.Run(1);
        var between = visitor.WishCloud.wishCloudView.Area.Center.X - doll.ControllerCloud.Cloud.Area.Center.X;
        Assert.InRange(between, 1.85f, 2.1f);
    }

    [Fact]
    public void Who_wishes_to_sit_down_leaves_it_to_the_player()
    {
        var host = Enter(Scenes.ReceptionFloor_1);
        var doll = Dolls[0];
        var seat = World.Scene!.Root.AllBelow<ActivityTaker>(inactiveToo: false).First(place => place.TakerType == TakerType.SOFT_CHAIR);
        Camera.Main!.Node.X = seat.Node.WorldPosition.X;
        foreach (var wishes in (bool[])[true, false])
        {
            doll.KillAllMovements();
            doll.MovementController.SetOnPosition(seat.Node.WorldPosition + new Vector2(-2, -0.5f));
            doll.MovementController.Rotate(true);
            if (wishes) doll.WishesController.SetWishedTaker(seat);
            else doll.WishesController.StartRestartWish(false);
            doll.StartCheckActivities(true);
            host.Run(1.5f);
            Assert.Equal(!wishes, doll.IsOnTaker);
        }
    }
}
