using Game.Reception.Activities.Fixtures;
using Game.Reception.Activities.Items;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Salon.Furniture;

namespace Tests.Game.Reception;

public class FurnitureTests
{
    readonly HeadlessHost host;
    readonly PersonageController Ann, Bea;

    public FurnitureTests()
    {
        host = new HeadlessHost(1600, 900);
        host.Start("Furniture").Run(1);
        (Ann, Bea) = (Doll("Ann", 1), Doll("Bea", 2));
        foreach (var doll in host.Find("Persons").AllBelow<PersonageMovementController>()) doll.SetSpeed(0.001f);
    }

    PersonageController Doll(string name, int look)
    {
        var doll = host.Find("Persons").AllBelow<PersonageController>().First(doll => doll.GetSkinIndex() == look);
        doll.Node.Name = name;
        return doll;
    }

    CoffeGameController Machine => host.Find("coffee-machine").Require<CoffeGameController>();

    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    T Below<T>(string node) where T : class =>
        host.Find(node).GetBelow<T>() ?? throw new InvalidOperationException($"{node} has no {typeof(T).Name}.");

    void PressDrink(int index) => host.Tap(HeadlessHost.PlaceOf(Machine.Drinks[index].Node));

    [Fact]
    public void A_drink_from_the_machine_pays_only_the_wish_for_it()
    {
        var before = Diamonds;
        PressDrink(8);
        host.Run(1);
        PressDrink(4); // exchanges the bottle that stands there
        PressDrink(0); // too early
        for (var i = 0; i < 6; i++) host.Tap(HeadlessHost.PlaceOf(Machine.Sugar.Node)).Run(0.5f);
        Assert.Equal((ActivityType.DRINK_GLASS, 1, 5), (Machine.Cup.ActivityType, Machine.Cup.ID, Machine.sugarCount));

        Ann.WishesController.SetWishedActivity(Machine.Cup);
        host.Drag(HeadlessHost.PlaceOf(Machine.Cup.Node), HeadlessHost.PlaceOf(Ann.Node)).Run(2.5f);
        PressDrink(0); // what she drinks stays hers
        host.Run(1);
        Assert.Equal((before, ActivityType.DRINK_GLASS), (Diamonds, Machine.Cup.ActivityType));
        host.Run(1);
        Assert.Equal(before + 5, Diamonds);

        host.Run(1); // and the next one has come up
        Assert.Equal(ActivityType.CUP_COFFE, Machine.Cup.ActivityType);
        host.Drag(HeadlessHost.PlaceOf(Machine.Cup.Node), HeadlessHost.PlaceOf(Ann.Node)).Run(1);
        PressDrink(4);
        host.Tap(HeadlessHost.PlaceOf(Machine.Close.Node) + new Vector2(20)).Run(5); // rather not; something stands before its middle
        Assert.Equal((before + 5, false), (Diamonds, Machine.gameStarted));

        PressDrink(8);
        host.Run(1).Drag(HeadlessHost.PlaceOf(Machine.Cup.Node), HeadlessHost.PlaceOf(host.Find("trash-reception"))).Run(0.5f);
        Assert.False(Machine.gameStarted);
    }

    [Fact]
    public void A_seat_takes_one_doll_and_gives_it_back()
    {
        var (seat, place) = (Below<Place>("armchair"), HeadlessHost.PlaceOf(host.Find("armchair"))); // measured before buttons surround it
        host.Drag("Ann", "armchair").Run(1).Drag(HeadlessHost.PlaceOf(host.Find("Bea")), place).Run(1);
        Assert.Same(Ann.ActivityComponent, seat.CurrentActivity);
        Assert.Equal((PersonagePosition.SIT, PersonagePosition.STAY), (Ann.CurrentPosition, Bea.CurrentPosition));
        Bea.Node.WorldPosition = new(7, 15.2f); // the buttons would hide her beside the armchair
        host.Drag(HeadlessHost.PlaceOf(Ann.Node) + new Vector2(0, 90), HeadlessHost.PlaceOf(host.Find("trash-reception"))).Run(1);
        Assert.Null(seat.CurrentActivity);
        Assert.False(Ann.IsOnTaker);
        host.Drag("Bea", "armchair").Run(1);
        Assert.Same(Bea.ActivityComponent, seat.CurrentActivity);
    }

    [Fact]
    public void A_bath_ball_is_meant_for_the_water_whoever_sits_in_it()
    {
        var bath = Below<BathTaker>("bath-chair");
        host.Drag("Ann", "bath-chair").Run(1.5f);
        Assert.Same(Ann.ActivityComponent, bath.CurrentActivity);
        var before = bath.Water[0].Tint;
        host.Drag("bubbles-2", "Ann").Run(1);
        Assert.NotEqual(before, bath.Water[0].Tint);
    }

    [Fact]
    public void Somebody_always_drops_the_next_piece_until_the_flies_come()
    {
        var (bin, garbage) = (Below<TrashTaker>("trash"),
            host.Scene.Root.AllBelow<ItemActivity>().First(thing => thing.ActivityType == ActivityType.GARBAGE));
        for (var i = 1; i <= TrashTaker.trashCount; i++)
        {
            host.Press(HeadlessHost.PlaceOf(garbage.Node)).Run(0.1f);
            host.Move(HeadlessHost.PlaceOf(bin.Node)).Run(0.3f);
            host.Release(HeadlessHost.PlaceOf(bin.Node)).Run(0.3f);
            Assert.Equal((false, i == TrashTaker.trashCount), (garbage.Collider!.Enabled, bin.Flies!.IsRunning));
            host.RunUntil(() => garbage.Collider.Enabled, 45).Run(0.5f);
        }
    }

    [Fact]
    public void A_fruit_beside_the_jug_fills_it_and_they_leave_while_it_is_carried()
    {
        var (jug, place) = (host.Find("decanter-1").Require<ItemActivity>(), HeadlessHost.PlaceOf(host.Find("decanter-1")));
        host.Tap("kiwi-fruit").Run(0.3f);
        Assert.Equal(2, jug.ID);
        host.Press(place).Move(place + new Vector2(-200, 90)).Run(0.3f);
        Assert.False(host.Find("Juices").Active);
        host.Release(place + new Vector2(-200, 90)).Run(0.6f);
        Assert.True(host.Find("Juices").Active);
        Assert.Throws<ArgumentException>(() => jug.Node.Require<DecanterPanel>().ChangeLiquidColor(9));
    }

    [Fact]
    public void A_thing_that_is_carried_has_no_shadow()
    {
        var (place, shadow) = (HeadlessHost.PlaceOf(host.Find("fan")), host.Find("fan/Shadow").Require<Sprite>());
        host.Press(place).Move(place + new Vector2(0, 90)).Run(0.1f);
        Assert.InRange(shadow.Tint.A, 0.01f, 0.9f);
        host.Run(0.12f);
        Assert.Equal(0, shadow.Tint.A);
        host.Release(place + new Vector2(0, 90)).Run(0.42f);
        Assert.Equal(1, shadow.Tint.A);
    }

    [Fact]
    public void Things_come_home_used_refused_or_dropped()
    {
        var things = (string[])["cookie", "bubbles-2", "fan"];
        var homes = things.Select(name => host.Find(name).WorldPosition).ToArray();
        host.Drag("cookie", "Ann").Drag("bubbles-2", "Bea").Drag("fan", "lamp-on");
        Assert.True(Ann.IsPlayActivity);
        Assert.False(Bea.IsPlayActivity);
        host.Run(4);
        Assert.False(Ann.IsPlayActivity);
        Assert.Equal(homes, things.Select(name => host.Find(name).WorldPosition));
        Assert.All(things, name => Assert.True(host.Find(name).Require<Sprite>().Enabled));
    }

    [Fact]
    public void A_doll_that_only_holds_a_thing_keeps_its_wish_and_the_thing_can_be_taken_from_it()
    {
        // Removes all other dolls, so that nobody talks with her.
        foreach (var other in host.Find("Persons").AllBelow<PersonageController>().Where(doll => doll != Ann).ToArray())
            other.Node.Active = false;
        var spoon = host.Find("fan").Require<ItemActivity>();
        spoon.ActivityType = ActivityType.SAUNA_SPOON;
        Ann.WishesController.SetWishedActivity(Machine.Cup);
        Ann.WishesController.ShowWishCloud(WishActivityType.DRINK);
        host.Drag("fan", "Ann").Run(1);
        Assert.True(Ann.IsHasBackgroundActivity);
        var place = HeadlessHost.PlaceOf(spoon.Node);
        host.Press(place).Move(place + new Vector2(0, 90)).Run(0.1f);
        Assert.Equal((true, false, false), (spoon.isThisObject, Ann.IsOnDraging, Ann.IsHasBackgroundActivity));
        host.Release(place + new Vector2(0, 90)).Run(1).Drag("fan", "Ann").Run(4);
        Assert.Equal((false, true, true),
            (Ann.IsHasBackgroundActivity, Ann.WishesController.IsHasWishActivity, Ann.ControllerCloud.isShowed));
        host.Run(Ann.WishesController.wishResetDelay + 1);
        Assert.Equal((false, false), (Ann.WishesController.IsHasWishActivity, Ann.ControllerCloud.isShowed));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_doll_eats_goes_to_its_mouth(bool isSeated)
    {
        var food = host.Find("fan").Require<ItemActivity>();
        food.ActivityType = ActivityType.FOOD;
        if (isSeated) host.Drag("Ann", "armchair").Run(1);
        host.Drag("fan", "Ann");
        host.RunUntil(() => Ann.SkinsController.Doll.Shown("mouth") is var (_, mouth)
            && Vector2.Distance(food.MainSprite!.WorldBounds.Center, mouth.Translation) < 0.5f, 2);
    }

    [Fact]
    public void A_doll_that_is_given_something_to_hold_on_its_way_to_a_seat_still_sits_down()
    {
        var spoon = host.Find("fan").Require<ItemActivity>();
        spoon.ActivityType = ActivityType.SAUNA_SPOON;
        Ann.GoTo(Below<Place>("armchair"));
        host.Run(0.2f);
        Ann.TakerComponent.SetActivity(spoon);
        Assert.Equal((Whereabouts.OnItsWay, Occupation.CarriesThing), (Ann.Where, Ann.Doing));
        host.RunUntil(() => Ann.Where == Whereabouts.AtPlace, 6);
        Assert.Equal(PersonagePosition.SIT, Ann.CurrentPosition);
    }

    [Fact]
    public void Who_sits_gets_up_for_what_nobody_does_on_a_seat()
    {
        host.Find("fan").Require<ItemActivity>().ActivityType = ActivityType.WEIGHT;
        host.Drag("Ann", "armchair").Run(1).Drag("fan", "Ann").Run(1.2f);
        Assert.Equal("weight", Ann.SkinsController.Doll.Playing()?.Animation);
        Assert.Equal((false, PersonagePosition.STAY), (Ann.IsOnTaker, Ann.CurrentPosition));
    }

    [Theory]
    [InlineData(WishActivityType.DRINK)]
    [InlineData(WishActivityType.EAT)]
    public void A_doll_that_is_lifted_while_it_gets_up_goes_on_wishing(WishActivityType wish)
    {
        var wishes = Ann.WishesController;
        host.Drag("Ann", "armchair").Run(0.5f);
        wishes.SetWishedActivity(wish == WishActivityType.EAT ? host.Find("cookie").Require<ItemActivity>() : Machine.Cup);
        wishes.ShowWishCloud(wish);
        host.Drag("cookie", "Ann").RunUntil(() => !Ann.IsPlayActivity, 5).Run(0.5f).Drag("Ann", "lamp-on").Run(0.5f);
        Assert.Equal((wish == WishActivityType.DRINK, wish == WishActivityType.DRINK),
            (wishes.IsHasWishActivity, Ann.ControllerCloud.isShowed));
        host.RunUntil(() => wishes.IsCanWish || wishes.ActivityObject?.WishActivityType is { } next && next != wish, wishes.wishResetDelay + 20);
    }

    [Fact]
    public void Machines_go_on_and_off_as_a_child_expects()
    {
        var kettle = Below<Fixture>("kettle-off");
        host.Tap("kettle-off").Run(4.5f);
        Assert.True(kettle.isActive);
        host.Run(1);
        Assert.False(kettle.isActive);

        var television = Below<TVController>("tv");
        host.Tap("tv").Run(0.1f);
        var first = Array.FindIndex(television.pictures, picture => picture.Active);
        host.Run(2);
        Assert.Equal(first + 1, Array.FindIndex(television.pictures, picture => picture.Active));

        var basin = Below<WashChairTaker>("wash-chair");
        foreach (var (tap, runs) in ((int, bool)[])[(0, false), (1, true), (0, true), (1, false)])
        {
            host.Tap(HeadlessHost.PlaceOf(basin.Faucets[tap].Node)).Run(0.1f);
            Assert.Equal(runs, basin.Water[0].Active);
            host.Run(0.3f);
            Assert.Equal(basin.Faucets[tap].isActive, basin.Levers[tap].Rotation > 45);
        }

        foreach (var isOn in (bool[])[false, true])
        {
            host.Drag("remote-tv", "tv").Run(0.5f);
            Assert.Equal(isOn, television.isActive);
            host.Tap("remote-tv").Run(1);
            Assert.Equal(!isOn, television.isActive);
            host.Tap("remote-tv").Run(1);
        }
    }

    [Fact]
    public void Chalk_lines_follow_the_finger_and_fade_together_after_the_last_one()
    {
        Trail[] Lines() => [.. host.Find("blackboard").AllBelow<Trail>()];
        var board = HeadlessHost.PlaceOf(host.Find("blackboard").Find("Surface")!);
        var end = board + new Vector2(50, 10);
        host.Drag("chalk", "blackboard").Run(29).Drag(board, end); // the board itself is for drawing, too
        var drawn = Lines()[^1].Points.Select(Camera.Main!.ToScreen).ToList();
        Assert.All([(board, drawn[^1]), (end, drawn[0])], ends => Assert.InRange(Vector2.Distance(ends.Item1, ends.Item2), 0, 5));
        host.Run(29);
        Assert.Equal(2, Lines().Length);
        host.Run(1.5f);
        Assert.Empty(Lines());
    }

    /// <summary>A wrong name in a table would only be noticed when a child tries that very thing.</summary>
    [Fact]
    public void Dolls_know_all_that_the_tables_ask_for()
    {
        var (animations, doll) = (PersonageAnimations.Usual, Ann.SkinsController.Doll);
        var uses = Enum.GetValues<ActivityType>().Select(type => ItemKinds.Find(type)?.Use).OfType<ItemUse>().ToList();
        var places = Enum.GetValues<TakerType>().Select(PlaceKinds.Find).OfType<PlaceKind>().ToList();
        var played = uses.SelectMany(use => use.Standing(animations).Concat(use.Seated?.Invoke(animations) ?? []))
            .Concat(places.SelectMany(place => place.Animation?.Invoke(animations) ?? []));
        Assert.All(played, name => Assert.True(doll.Data.Find(name, doll.View).Duration > 0, name));
        Assert.All(uses.Select(use => use.Sound).Concat(places.Select(place => place.Sound)).Where(name => name != ""),
            name => Assert.True(SoundClip.Find(name) != null, name));
    }

    /// <summary>A cup must be in the hand that the doll lifts.</summary>
    [Fact]
    public void Dolls_hold_things_in_the_hand_that_they_use()
    {
        var doll = Ann.SkinsController.Doll;
        foreach (var type in Enum.GetValues<ActivityType>())
        {
            if (ItemKinds.Find(type)?.Use is not { } use || DollProp.For(use.Prop ?? type) is not { } prop) continue;
            var needs = doll.Data.Find(use.Standing(PersonageAnimations.Usual)[0], doll.View).Needs;
            foreach (var hand in (string[])["near", "far"])
                if (needs.Count > 0) Assert.True(needs.ContainsKey(hand) == prop.Slots.Contains($"prop_{hand}"), $"{type}: {hand}");
        }
    }
}
