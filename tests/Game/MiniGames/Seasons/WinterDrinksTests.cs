/*
 * Tests the winter drinks as a whole and by their tools: glass, jug, toppings, sugar, plate and
 * blender. PutGlass hides the cards and sets a glass down, so that a tool can be added to the
 * stage and used without playing up to it. What a tool does is a task that goes on while the host
 * runs. A test therefore starts it, runs some seconds with taps or drags, and then checks whether
 * it is completed.
 */
using Game.MiniGames.Seasons.Drinks;
using Game.MiniGames.Seasons.Drinks.Tools;
using Walks;
using DishType = Game.MiniGames.Seasons.Drinks.DishType;

namespace Tests.Game.MiniGames.Seasons;

public class WinterDrinksTests
{
    static int Snowflakes => ResourceSystem.GetResource(ResourceType.Snowflake).Count;

    /// <summary>Starts the game with a glass on the table, and without the cards.</summary>
    static (HeadlessHost Host, Node Stage, Glass Glass) PutGlass(int kind = 0)
    {
        var host = new HeadlessHost();
        var stage = host.Start("WinterDrinks").Run(1).Scene.Root;
        stage.Find("CardSelect")!.Active = false;
        var glass = stage.GetBelow<Glass>()!;
        // The task is not awaited, because it can go on only while the host runs. The second that
        // follows gives the glass time to arrive.
        glass.Take(kind).Forget();
        host.Run(1);
        return (host, stage, glass);
    }

    /// <summary>The walk-through has its own test, with the first drink.</summary>
    [Theory, InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8)]
    public void Every_drink_can_be_made(int seed)
    {
        // The seed is handed to the walk-through, which plays one round and reports a fault or the
        // errors it met.
        var walk = WalkThrough.Of("event-drink");
        var report = walk.RunRound(walk.Begin(seed));
        Assert.Null(report.Fault);
        Assert.Empty(report.Errors);
    }

    /// <summary>A card that is tapped twice must not skip the next choice.</summary>
    [Fact]
    public void A_card_counts_once()
    {
        var host = new HeadlessHost();
        host.Start("WinterDrinks").Run(1);
        // Three taps follow without a pause. One glass and the open choice of variants show that
        // just the first has counted, and the missing KettleDrink shows that no drink has begun.
        host.Tap("CardsApply").Tap("CardsApply").Tap("CardsApply").Run(2);
        Assert.Single(host.Scene.Root.AllBelow<Glass>());
        Assert.True(host.Find("Variants").IsLive);
        Assert.Null(host.Scene.Root.GetBelow<KettleDrink>());
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_reward_comes_once_and_at_once(bool leaves)
    {
        var host = new HeadlessHost();
        var game = host.Start("WinterDrinks").Run(1).Scene.Root.GetBelow<StartGameManager>()!;
        var before = Snowflakes;
        game.Finish();
        game.Finish();
        // Checked before the host runs on, so the reward must come within the call of Finish
        // itself.
        Assert.Equal(before + 20, Snowflakes);
        if (leaves) host.Start("ReceptionFloor_2");
        host.Run(4);
        Assert.Equal(before + 20, Snowflakes);
        // The win panel belongs to the game's scene, so who has left for the reception must not
        // see it there.
        Assert.Equal(!leaves, host.Scene.Root.GetBelow<WinPanel>() != null);
    }

    /// <summary>Near the glass the milk pours by itself. A jug that is let go before that goes back and can be taken again.</summary>
    [Theory, InlineData("tap the jug"), InlineData("tap the glass"),
        InlineData("drag to its mouth"), InlineData("drag to its foot"), InlineData("drag to its handle")]
    public void A_jug_that_is_let_go_on_the_way_goes_home(string then)
    {
        var (host, stage, glass) = PutGlass(kind: 2); // the widest one
        // The jug needs to know the liquid it fills and the level to reach before it is used. A
        // level of 0.5 is what the glass must hold at the end.
        var milk = PouringElement.AddTo(stage, PourStyle.Milk);
        (milk.Into, milk.Level) = (glass.Liquid, 0.5f);
        milk.Use(milk.Above(glass.Opening)).Forget();
        host.Run(1.5f);
        // Home and the jug's screen position are noted after it has settled, as both are used
        // again once it has gone back.
        var (home, jug) = (milk.Node.WorldPosition, HeadlessHost.PlaceOf(milk.Node));

        // This way is too short to reach the glass. The jug must be exactly at home again after
        // 1.2 seconds, with nothing poured.
        host.Drag(jug, jug + new Vector2(60, 40)).Run(1.2f);
        Assert.Equal(home, milk.Node.WorldPosition);
        Assert.Equal(0, glass.Liquid.Level);

        var foot = Camera.Main!.ToScreen(glass.Node.WorldPosition + new Vector2(0, 0.5f));
        var handle = Camera.Main.ToScreen(glass.Node.WorldPosition + new Vector2(3.1f, 2));
        // The theory's text selects the gesture: a tap on the jug or on the glass's foot, or a
        // drag to foot, handle or mouth. The mouth is reached by an offset from the jug, not by a
        // place on the glass.
        if (then.StartsWith("tap")) host.Tap(then.EndsWith("jug") ? jug : foot).Run(8);
        else host.Drag(jug, then.EndsWith("foot") ? foot : then.EndsWith("handle") ? handle : jug + new Vector2(-200, 260)).Run(8);
        Assert.Equal(0.5f, glass.Liquid.Level);
    }

    /// <summary>A child sees the topping first, and then finds a nicer one.</summary>
    [Fact]
    public void A_topping_can_be_exchanged_for_a_moment()
    {
        var host = new HeadlessHost();
        var stage = host.Start("WinterDrinks").Run(1).Scene.Root;
        stage.Find("CardSelect")!.Active = false;
        var toppings = new ContentItemsController(stage.AddCanvas().Node, DefaultHintService.Of(stage));
        List<int> put = [];
        // The callback notes each topping that is put and takes one second, in place of the real
        // movement.
        var take = toppings.Take(DishType.Lemon, number =>
        {
            put.Add(number);
            return Delay.Seconds(1);
        });
        host.Run(1.5f);
        var buttons = stage.AllBelow<SelectableItemsPanel>().Last().SelectButtons;
        // The second topping is tapped 2.3 seconds after the first, while Take still waits for a
        // change of mind.
        host.Tap(HeadlessHost.PlaceOf(buttons[0].Node)).Run(2.3f).Tap(HeadlessHost.PlaceOf(buttons[3].Node)).Run(2.3f);
        Assert.Equal([0, 3], put);
        // The exchange starts the wait anew: Take is still open 2.3 seconds after the second tap
        // and completed after 3.3.
        Assert.False(take.IsCompleted);
        host.Run(1);
        Assert.True(take.IsCompleted);
    }

    [Fact]
    public void Cream_comes_when_the_child_chooses_it_and_the_green_button_after_it()
    {
        var (host, stage, glass) = PutGlass();
        var toppings = new ContentItemsController(stage.AddCanvas().Node, DefaultHintService.Of(stage));
        List<int> put = [];
        var choice = toppings.Choose(DishType.Cream, number =>
        {
            put.Add(number);
            return glass.Put(DishType.Cream, number);
        });
        host.Run(4);
        var panel = stage.AllBelow<SelectableItemsPanel>().Last();
        // Choose puts nothing by itself. Even after four seconds the list is empty and the button
        // is hidden.
        Assert.Empty(put);
        Assert.False(panel.Apply!.IsShown);
        // The button CreamApply is tapped after the cream has had 2.5 seconds to come, and this
        // tap completes the choice.
        host.Tap(HeadlessHost.PlaceOf(panel.SelectButtons[0].Node)).Run(2.5f).Tap("CreamApply").Run(1);
        Assert.Equal([0], put);
        Assert.True(choice.IsCompleted);
    }

    /// <summary>The child takes the next cube while the one before is still falling, and begins with any of them.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Sugar_keeps_nobody_waiting(bool beginsWithLast)
    {
        var (host, stage, glass) = PutGlass();
        var above = glass.Opening + new Vector2(0, 1.2f);
        var sugar = Sugar.AddCup(stage, glass.Liquid);
        var use = sugar.Use(above);
        host.Run(1.2f);
        // The cubes are kept in an array, so that they can still be checked after they have become
        // inactive.
        var cubes = stage.AllBelow<Sugar>().ToArray();
        var place = glass.Node.Parent!.Add("Above", above);
        // The screen positions are read before the first drag, and the array can be reversed to
        // begin with the last cube.
        var places = cubes.Select(cube => HeadlessHost.PlaceOf(cube.Node)).ToArray();
        if (beginsWithLast) Array.Reverse(places);
        // A cube is carried every 0.4 seconds. The use is still open right after the last one,
        // which shows that the drags did not wait for the falling.
        foreach (var from in places) host.Drag(from, HeadlessHost.PlaceOf(place), 0.3f).Run(0.1f);
        Assert.False(use.IsCompleted);
        host.Run(1.2f);
        Assert.True(use.IsCompleted);
        Assert.All(cubes, cube => Assert.False(cube.Node.Active));
    }

    /// <summary>A quick child carries one piece after the other, while the last one is still falling.</summary>
    [Theory, InlineData(nameof(DrinkType.OrangeHotMocktail)), InlineData(nameof(DrinkType.Eggnog))]
    public void Pieces_keep_nobody_waiting(string type)
    {
        var (host, stage, glass) = PutGlass();
        var drink = Drink.Of(Enum.Parse<DrinkType>(type));
        // The drink gets its glass before Init starts it.
        drink.Glass = glass;
        stage.Add(drink).Init();
        // The plate comes some time after Init. The test waits for it and then gives its pieces
        // 1.2 seconds to settle before their positions are used.
        host.RunUntil(() => stage.AllBelow<Plate>().Any()).Run(1.2f);
        var pieces = stage.GetBelow<Plate>()!.Node.AllBelow<Element>().ToArray();
        var opening = Camera.Main!.ToScreen(stage.GetBelow<DrinkBlender>()!.Blender.Top);
        // Each piece is picked up where it lies at that moment and dropped at the blender's top,
        // 0.4 seconds after the one before. Three seconds later all must be inactive.
        foreach (var piece in pieces) host.Drag(HeadlessHost.PlaceOf(piece.Node), opening, 0.3f).Run(0.1f);
        host.Run(3);
        Assert.All(pieces, piece => Assert.False(piece.Node.Active));
    }

    [Theory, InlineData("stir"), InlineData("kitchen-blender")]
    public void What_lasts_is_silent_when_the_child_has_left(string sound)
    {
        var host = new HeadlessHost();
        var stage = host.Start("WinterDrinks").Run(1).Scene.Root;
        var glass = stage.GetBelow<Glass>()!;
        // The work runs as a task of the glass and is still going on when the scene is left.
        glass.Run(async () =>
        {
            await glass.Take(0);
            if (sound == "stir") await glass.Stir();
            else await DrinkBlender.AddTo(stage).Mix(Color.White);
        });
        // The sound must really have begun, or the silence after leaving would prove nothing.
        host.RunUntil(() => AudioController.IsSoundPlaying(sound));
        host.Start("ReceptionFloor_2").Run(1);
        Assert.False(AudioController.IsSoundPlaying(sound));
    }
}
