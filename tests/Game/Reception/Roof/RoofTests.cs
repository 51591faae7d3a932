using Game.Reception.Activities;
using Game.Reception.Activities.Items;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls;
using Game.Reception.Dolls.Wishes;
using Game.Reception.Hub;
using Game.Reception.Roof.Day;
using Game.Reception.Roof.Foam;
using Game.Reception.Roof.Lights;

namespace Tests.Game.Reception.Roof;

public class RoofTests
{
    const string Roof = "ReceptionFloor_Roof";

    static PersonageController Served => ScriptsController.Instance!.floorController.GetCurrentDoll()!;
    static Camera View => Camera.Main!;
    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    readonly HeadlessHost host = new();

    HeadlessHost Enter()
    {
        MainGameController.Instance!.currentDollSkin = 2;
        return host.Start(Roof).Run(0.5f);
    }

    static Vector2 Body(PersonageController doll) => View.ToScreen(doll.Node.WorldPosition + new Vector2(0, 1.3f));

    /// <summary>Carries the served doll to a place, which it may have wished for.</summary>
    ActivityTaker Put(WishTakerType wish, bool isWished)
    {
        var place = host.Scene.Root.AllBelow<ActivityTaker>().First(place => place.WishTakerType == wish);
        Served.KillAllMovements();
        Served.Node.WorldPosition = new(place.Node.WorldPosition.X + 5, 16);
        View.Node.X = place.Node.WorldPosition.X + 3;
        host.Run(0.1f);
        if (isWished) Served.WishesController.SetWishedTaker(place);
        host.Drag(Body(Served), HeadlessHost.PlaceOf(place.Node));
        return place;
    }

    /// <summary>This is the place of a new game: its number stands nowhere in the floor's plan.</summary>
    [Fact]
    public void Dolls_wish_for_a_game_that_has_no_part_of_the_roof_for_itself()
    {
        var root = Enter().Scene.Root;
        foreach (var other in root.AllBelow<Place>()) other.Node.Active = false;
        foreach (var thing in root.AllBelow<ItemActivity>()) thing.Node.Active = false;
        var place = root.Add("New game", Served.Node.WorldPosition).Add(new Place
        {
            TakerType = TakerType.ENTRY_STAND, WishTakerType = WishTakerType.FOUNTAIN_SELFIE, CabinetType = (CabinetType)200,
        });
        root.GetBelow<PersonsWishesController>()!.LoadAllActivitiesAndTakers();
        var dolls = ScriptsController.Instance!.floorController.GetAllDolls();
        host.RunUntil(() => dolls.Exists(doll => doll.WishesController.IsItWishedTaker(place)), 120);
    }

    [Theory, InlineData("Seller", 2.4f), InlineData("Pin", 1)]
    public void A_hand_shows_the_way_to_a_tapped_seller_and_to_the_pin_of_a_game(string tapped, float height)
    {
        Enter();
        var counter = host.Scene.Root.AllBelow<ActivityTaker>().First(place => place.WishTakerType == WishTakerType.CARBONATED_DRINKS);
        View.Node.X = counter.Node.WorldPosition.X;
        host.Run(0.1f).Tap(View.ToScreen(counter.Node.Parent!.Find(tapped)!.WorldPosition + new Vector2(0, height))).Run(1.2f);
        Assert.Contains(host.Scene.Root.AllBelow<Canvas>().SelectMany(canvas => canvas.Node.Children),
            child => child is { Name: "Hand", IsLive: true });
    }

    [Fact]
    public void The_time_of_the_day_changes_at_a_touch_and_stays_for_the_next_visit()
    {
        Enter();
        var button = host.Find("Day time").Require<Button>();
        Sprite Sky() => host.Find("Heaven").Require<Sprite>();
        Assert.Equal("roof/sky-day", Sky().Picture!.Name);
        host.Tap("Day time").Run(2.5f);
        Assert.False(button.Interactable);
        host.Run(0.7f);
        Assert.True(button.Interactable);
        host.Tap("Day time").Start(Roof).Run(0.1f);
        Assert.Equal("roof/sky-night", Sky().Picture!.Name);
        Preferences.SetString(DayTimeChangeService.LastSavedDaytimeKey, "noon");
        host.Start(Roof).Run(0.1f);
        Assert.Equal("roof/sky-day", Sky().Picture!.Name);
    }

    [Fact]
    public void A_lamp_that_is_tapped_twice_at_once_stays_dark()
    {
        Enter();
        var lamp = host.Scene.Root.AllBelow<LightLamp>().First(lamp => lamp.Node.Get<SimpleLight>() != null);
        lamp.TurnOn();
        host.Run(0.5f);
        lamp.TurnOff();
        host.Run(2.1f);
        for (var i = 0; i < 10; i++)
        {
            host.Run(0.3f);
            Assert.Equal(0, lamp.Glow, 3);
        }
    }

    [Fact]
    public void A_guest_of_the_soda_counter_is_paid_plays_and_comes_back_to_it()
    {
        Enter();
        var before = Diamonds;
        var counter = Put(WishTakerType.CARBONATED_DRINKS, isWished: true).Node.WorldPosition.X;
        Assert.Equal(before + 5, Diamonds);
        host.Run(1);
        Assert.Equal(3.5f, View.Size, 1);
        host.Tap("Enter").RunUntil(() => host.Scene.Name == "CarbonatedDrinks", 10);
        host.Start(Roof).Run(1);
        Assert.InRange(Served.Node.WorldPosition.X, counter - 2, counter + 2);
        host.RunUntil(() => Served.MovementController.IsMoving, 30);
    }

    [Fact]
    public void With_quick_entry_a_face_leads_straight_into_the_game()
    {
        FBRemoteConfig.SetValue(ConfigKey.AB_QuickEntryGames, "2");
        try
        {
            Enter().Tap("Quick play").Run(0.2f);
            var doll = ScriptsController.Instance!.floorController.ActiveDollsInReception[1].SkinIndex;
            host.Tap("Player 2").RunUntil(() => host.Scene.Name == "CarbonatedDrinks", 5);
            Assert.Equal(doll, MainGameController.Instance!.currentDollSkin);
        }
        finally
        {
            FBRemoteConfig.SetValue(ConfigKey.AB_QuickEntryGames, "1");
        }
    }

    [Fact]
    public void A_model_stays_on_the_stage_and_is_paid_once()
    {
        Enter();
        var before = Diamonds;
        var stage = Put(WishTakerType.ROOF_PODIUM_WALK, isWished: true);
        var area = stage.Node.Require<Sprite>().WorldBounds;
        for (var i = 0; i < 30; i++)
        {
            host.Run(1);
            Assert.True(area.Contains(Served.Node.WorldPosition));
            Assert.Equal(i < 7 ? before : before + 5, i == 7 ? before + 5 : Diamonds);
        }
        View.Node.X = (Served.Node.WorldPosition.X + area.Max.X) / 2;
        host.Run(0.1f).Drag(Body(Served), View.ToScreen(area.Max + new Vector2(1.5f, 2))).Run(0.5f);
        Assert.NotSame(Served.ActivityComponent, stage.CurrentActivity); // another doll may have taken the stage at once
    }

    [Fact]
    public void A_model_eats_up_and_goes_on()
    {
        Enter();
        var (stage, corn) = (Put(WishTakerType.ROOF_PODIUM_WALK, isWished: false), host.Find("pop-corn-1"));
        host.Run(1);
        corn.WorldPosition = Served.Node.WorldPosition + new Vector2(3, -1); // the stand is too far away for one drag
        View.Node.X = Served.Node.WorldPosition.X;
        host.Run(0.05f).Drag(HeadlessHost.PlaceOf(corn), Body(Served), 0.2f).Run(0.2f);
        Assert.True(Served.IsPlayActivity);
        host.Run(7);
        var place = Served.Node.WorldPosition;
        host.Run(5);
        Assert.Equal((false, stage), (Served.IsPlayActivity, Served.GetCurrentTaker()));
        Assert.NotEqual(place, Served.Node.WorldPosition);
    }

    [Theory]
    [InlineData("ice-cream-1", 3.6f)]
    [InlineData("pop-corn-1", 5.6f)]
    [InlineData("shaved-ice-1", 2.8f)]
    public void Snacks_last_as_long_as_they_are_good(string snack, float seconds)
    {
        Enter();
        var food = host.Find(snack);
        Served.KillAllMovements();
        Served.Node.WorldPosition = food.WorldPosition with { Y = 15.6f } + new Vector2(3, 0);
        View.Node.X = food.WorldPosition.X;
        host.Run(0.1f).Drag(HeadlessHost.PlaceOf(food), Body(Served)).Run(seconds - 0.3f);
        Assert.True(Served.IsPlayActivity);
        host.Run(0.6f);
        Assert.False(Served.IsPlayActivity);
    }

    [Fact]
    public void The_cannon_sprays_at_a_tap_and_while_it_is_held_and_never_turns_round()
    {
        Enter();
        var cannon = host.Find("foam-cannon");
        var spray = cannon.GetBelow<Particles>()!;
        View.Node.X = cannon.WorldPosition.X + 4;
        host.Run(0.1f);
        var (place, view) = (HeadlessHost.PlaceOf(cannon), View.Node.X);
        for (var i = 0; i < 3; i++) host.Tap(place).Run(0.3f);
        Assert.True(spray.IsRunning);
        host.Run(0.5f);
        Assert.False(spray.IsRunning);
        host.Press(place).Move(place + new Vector2(150, 250)).Run(0.7f);
        Assert.True(spray.IsRunning);
        Assert.InRange(host.Find("foam-cannon-barrel").Rotation, 20, 80);
        host.Release(place + new Vector2(150, 250)).Run(0.1f);
        Assert.False(spray.IsRunning);
        Assert.Equal(view, View.Node.X);
        Assert.Equal((-20f, 140f, 90f),
            (FoamCannon.ClampAngleBetweenBounds(-90), FoamCannon.ClampAngleBetweenBounds(-170), FoamCannon.ClampAngleBetweenBounds(90)));
    }

    [Fact]
    public void Whoever_walks_through_the_foam_is_full_of_it()
    {
        Enter();
        Served.KillAllMovements();
        var foam = Served.ParticleController.Foam[0];
        Served.Node.WorldPosition = host.Find("Foam zone").WorldPosition;
        host.Run(0.2f);
        Assert.True(foam.IsRunning);
        Served.Node.WorldPosition += new Vector2(0, -1.5f);
        host.Run(0.2f);
        Assert.False(foam.IsRunning);
    }

    /// <summary>She steps out of the foam with the gun, and shoots where the child who has brought it sees it.</summary>
    [Fact]
    public void Who_gets_the_bubble_gun_at_the_far_end_of_the_roof_shoots_there()
    {
        Enter();
        var place = Put(WishTakerType.FOAM_PLAY, isWished: false).Node.WorldPosition;
        host.Run(2);
        Assert.True(Served.IsOnTaker);
        var gun = host.Scene.Root.AllBelow<ItemActivity>(inactiveToo: false).First(thing => thing.ActivityType == ActivityType.BUBBLE_GUN);
        Served.TakerComponent.SetActivity(gun);
        host.Run(1.2f);
        Assert.Equal("carry", Served.AnimationController.Animator.Current);
        host.RunUntil(() => Served.AnimationController.Animator.Current == "bubbles", 6);
        Assert.InRange(Served.Node.WorldPosition.X, place.X - 6, place.X + 6);
    }
}
