/*
 * Checks the coffee bar: choosing the cup, adding ingredients, pouring, handing out wishes and the
 * rules for recipes. The constructor opens the scene and finds the order, which tells the current
 * order, the cup and the ingredient needed next. Tests that play an order go through
 * AwaitOrderAndChooseCup first, since an ingredient is asked for only once the right cup stands
 * there. The others build what they need themselves, such as a single jug or a second bar, or call
 * the recipe code directly.
 */
using Game.MiniGames.Kitchen.Coffee.Data;
using Game.MiniGames.Kitchen.Coffee.Guests;
using Game.MiniGames.Kitchen.Coffee.Ingredients;
using Game.MiniGames.Kitchen.Coffee.Order;
using Walks;

namespace Tests.Game.MiniGames.Kitchen;

/// <summary>Tests of the coffee bar. Its walk-through tests the whole game.</summary>
public class MakingCoffeeTests
{
    readonly HeadlessHost host = new();
    readonly MakingCoffeeConstructorByReceipt order;
    readonly MakingCoffeeCharacter[] guests;

    public MakingCoffeeTests()
    {
        host.Start(nameof(Scenes.MakingCoffee));
        order = host.Scene.Root.GetBelow<MakingCoffeeConstructorByReceipt>()!;
        guests = [.. host.Scene.Root.AllBelow<MakingCoffeeCharacter>()];
    }

    /// <summary>
    /// Searches afresh at each use and leaves out inactive cups, so a cup that was swapped away
    /// does not count.
    /// </summary>
    CoffeeCup[] CupsOnCounter => [.. order.CoffeeCupConstructor.Node.AllBelow<CoffeeCup>(inactiveToo: false)];

    /// <summary>Waits for an order, taps another cup first, and then the right one twice in a row.</summary>
    CoffeeReceiptData AwaitOrderAndChooseCup()
    {
        host.RunUntil(() => order.CurrentOrder != null, 10, "the first order").Run(1);
        var wanted = order.CurrentOrder!.CoffeeCupData.CoffeeCupType;
        // The remainder keeps the number within 0 to 3 and always off the wanted cup: wanted 3
        // leads to cup0. The wrong cup does appear on the counter but must stay unoccupied.
        host.Tap($"cup{((int)wanted + 1) % 4}").Run(0.6f);
        Assert.False(Assert.Single(CupsOnCounter).IsOccuped);
        host.Tap($"cup{(int)wanted}").Tap($"cup{(int)wanted}").Run(1.5f);
        return order.CurrentOrder;
    }

    [Theory, InlineData(960), InlineData(1152), InlineData(1280), InlineData(1440), InlineData(1600)]
    public void The_edge_of_the_view_cuts_no_guest_while_another_one_is_served(int width)
    {
        // Every guest must stand more than this far from both edges, so each is either wholly in
        // view or wholly out of it. With the right edge at 5, a guest at 6 would be cut and one at
        // 6.4 would not.
        const float half = 1.3f;
        Screen.Resize(width, 720);
        var camera = host.Scene.Root.GetBelow<ActionCamera>()!;
        foreach (var guest in guests)
        {
            var view = camera.ViewOf(guest.CameraPreset.For(camera));
            Assert.All(guests.Select(other => other.Node.WorldPosition.X),
                x => Assert.True(MathF.Abs(x - view.Min.X) > half && MathF.Abs(x - view.Max.X) > half));
        }
    }

    [Fact]
    public void Only_the_right_cup_starts_the_order_and_a_second_tap_changes_nothing()
    {
        var coffee = AwaitOrderAndChooseCup();
        Assert.Equal((coffee.CoffeeCupData, true), (Assert.Single(CupsOnCounter).Data, order.CurrentCup.IsOccuped));
        Assert.Equal(coffee.GeneralIngredients[0], order.NeededIngredient);
    }

    [Fact]
    public void Only_the_wanted_ingredient_gets_into_the_cup_however_often_it_was_dropped_before()
    {
        var coffee = AwaitOrderAndChooseCup();
        var needed = coffee.GeneralIngredients[0];
        var other = needed == GeneralIngredientType.Cocoa ? GeneralIngredientType.Milk : GeneralIngredientType.Cocoa;
        var cup = HeadlessHost.PlaceOf(order.CurrentCup.IngredientsTarget.Node);
        // Works out the place at each call, because the panel scrolls between the drags and an old
        // place would miss the slot.
        Vector2 Slot(GeneralIngredientType type) => HeadlessHost.PlaceOf(host.Find($"ingredient{(int)type}"));
        // Twice the right ingredient is dropped 240 pixels beside the cup. It must not count, and
        // the slot must give it out again afterwards.
        host.Drag(Slot(needed), cup + new Vector2(240, 0)).Run(1);
        host.Drag(Slot(needed), cup + new Vector2(240, 0)).Run(1);
        Assert.Equal(needed, order.NeededIngredient);
        // Scrolls the wrong ingredient into view so that it can really be dragged onto the cup;
        // the refusal is then the order's doing, not a missed grip.
        order.PanelsController.CoffeeGeneralIngredientsPanel.ShowCurrentNeededIngredient(other);
        host.Run(0.5f).Drag(Slot(other), cup).Run(1);
        Assert.Equal(needed, order.NeededIngredient);
        order.PanelsController.CoffeeGeneralIngredientsPanel.ShowCurrentNeededIngredient(needed);
        host.Run(0.5f).Drag(Slot(needed), cup).Run(0.3f);
        Assert.Null(order.NeededIngredient);
    }

    [Fact]
    public void A_skip_in_the_middle_of_an_order_leads_to_the_end_with_nothing_left_open()
    {
        AwaitOrderAndChooseCup();
        host.Scene.Root.GetBelow<MakingCoffeeMiniGameController>()!.SkipMiniGame();
        host.RunUntil(() => host.Scene.Root.Find("OK")?.IsLive == true, 15, "the win panel").Run(1);
        Assert.False(order.PanelsController.CoffeeGeneralIngredientsPanel.PanelMover.IsShown);
    }

    [Fact]
    public void A_jug_pours_for_as_long_as_it_sounds()
    {
        var cup = order.CoffeeCupConstructor.Node.Add("Cup").Add(new CoffeeCup(CoffeeCupData.All[1]));
        var milk = IngredientKit.Make(GeneralIngredientType.Milk);
        host.Scene.Root.Add(milk.Node);
        // The jug's ready-made style gives way to a pour with known times, so that the moments
        // checked below can be reckoned.
        milk.Node.Get<IngredientStyle>()!.Destroy();
        host.Run(0.1f);
        milk.Node.Add(new PourGeneralIngredient
        {
            PouringTime = 1, RotateTime = 1, Angle = 60, PouringSound = "coffee-pour", Mouth = new(-1, 0.5f), Color = Color.White,
        });
        var coffee = cup.InitReceiptInside(CoffeeReceipts.All.First(one => one.GeneralIngredients.Contains(GeneralIngredientType.Milk)));
        var layer = coffee.Layers.First(one => one.Layer.Ingredient == GeneralIngredientType.Milk);
        var sound = AudioController.GetSound("coffee-pour")!.Length;
        // The coffee is told of the ingredient before the jug sets off, and its layer must not
        // count as poured until the jug is done.
        coffee.AddIngredient(GeneralIngredientType.Milk);
        milk.AddToCup(cup);
        host.Run(2);
        Assert.False(layer.IsPoured);
        host.Run(0.1f);
        Assert.True(layer.IsPoured);
        // The jug's stay depends on the sound's length. With a sound of 2 it is still there at 2 +
        // 0.1 + 1.4 + 1.4 = 4.9 and gone at 5.
        host.Run(0.7f * sound + 1.4f);
        Assert.True(milk.Node.Active);
        host.Run(0.1f);
        Assert.False(milk.Node.Active);
        var place = milk.Node.Position;
        host.Run(1);
        // Once the jug is gone nothing may move on: it keeps its place and the liquid stays at the
        // level of its layer.
        Assert.Equal((place, layer.Layer.Level), (milk.Node.Position, layer.Liquid.Level));
    }

    [Fact]
    public void Guests_without_a_recipe_stay_away_and_are_not_waited_for()
    {
        var bar = host.Scene.Root.Add("Bar");
        MakingCoffeeCharacter[] three = [
            .. guests.Select(guest => MakingCoffeeCharacter.AddTo(bar, default, "light", "treat-0", guest.CameraPreset))];
        // Only two recipes are offered to the new guests, so whoever gets none must be inactive.
        new MakingCoffeeInstaller([.. CoffeeReceipts.All.Take(2)], FashionChangeItemsBySkinsData.All,
            host.Scene.Root.GetBelow<MakingCoffeeWishService>()!, order).InstallCharacterVisitors(three);
        Assert.Equal(2, three.Count(guest => guest.Node.Active));
        // OfType drops the guest whose wish is null, and Distinct shows that the other two do not
        // share a recipe.
        Assert.Equal(2, three.Select(guest => guest.WantedCoffeeReceiptData).OfType<CoffeeReceiptData>().Distinct().Count());
    }

    /// <summary>
    /// The parts are joined as digits, so 1, 0, 3 give 103, while a leading 0 vanishes and 0, 2, 3
    /// give 23.
    /// </summary>
    [Theory]
    [InlineData(15, 1, 5)]
    [InlineData(103, 1, 0, 3)]
    [InlineData(23, 0, 2, 3)]
    public void Numbers_are_written_one_behind_the_other(int id, params int[] parts) =>
        Assert.Equal(id, CoffeeComponentData.GenerateID(parts));

    [Fact]
    public void A_recipe_that_nobody_could_finish_is_refused()
    {
        var coffee = CoffeeReceipts.All[0];
        // The real list must pass first. Each refusal below then comes from the one property
        // changed in a copy, which leaves the shared recipe as it was.
        CoffeeReceipts.Check(CoffeeReceipts.All);
        Assert.Throws<ArgumentException>(() =>
            CoffeeReceipts.Check([coffee with { GeneralIngredients = [GeneralIngredientType.Milk, GeneralIngredientType.Milk] }]));
        Assert.Throws<ArgumentException>(() => CoffeeReceipts.Check([coffee with { GeneralIngredients = [GeneralIngredientType.Milk] }]));
        Assert.Throws<ArgumentException>(() => CoffeeReceipts.Check([coffee with { Layers = [coffee.Layers[0]] }]));
    }

    /// <summary>Who has scrolled the needed ingredient away gets it back before the hand points at it.</summary>
    [Fact]
    public void The_hand_begins_at_the_needed_ingredient_wherever_the_list_was()
    {
        var needed = AwaitOrderAndChooseCup().GeneralIngredients[0];
        var slot = host.Find($"ingredient{(int)needed}");
        var list = slot.GetInParents<ScrollView>()!;
        // Moves the list to the end farther from where it stands: from 0.7 to 0, from 0.2 to 1.
        list.Place = new(0, list.Place.Y > 0.5f ? 0 : 1);
        // This child does only what the hand shows, so the order gets on only if the hand points
        // at a slot that can be reached.
        new Child(host, seed: 1) { FollowsOnlyHand = true }.PlayAlong(() => order.NeededIngredient != needed);
    }

    /// <summary>A wrong one is refused; the right one flies to the cup.</summary>
    [Fact]
    public void An_ingredient_can_be_tapped_and_a_wrong_one_gets_an_answer()
    {
        var needed = AwaitOrderAndChooseCup().GeneralIngredients[0];
        var refused = 0;
        order.OnRefused += () => refused++;
        var panel = order.PanelsController.CoffeeGeneralIngredientsPanel;
        var other = needed == GeneralIngredientType.Cocoa ? GeneralIngredientType.Milk : GeneralIngredientType.Cocoa;
        foreach (var type in (GeneralIngredientType[])[other, needed])
        {
            panel.ShowCurrentNeededIngredient(type);
            host.Run(0.5f).Tap($"ingredient{(int)type}").Run(1);
        }
        // The wrong one comes first and is refused once; the right one must still be taken after
        // it and clear the need.
        Assert.Equal((1, null), (refused, order.NeededIngredient));
    }
}
