/*
 * Covers the Halloween games, cauldron, pumpkin and drink, and the transition that leads to a
 * dish. The tests bring a scene to the stage they need, by taps as in Wish or by direct calls as
 * in Light, and then check what is shown and how many pumpkins were paid. Time is part of many
 * checks: one look shortly before the expected moment and one shortly after it enclose it. The
 * host's clock moves only when a test runs it, so these limits do not depend on the speed of the
 * machine.
 */
using Common.Kit.FreshBar;
using Game.MiniGames.Seasons.Cauldrons;
using Game.MiniGames.Seasons.Pumpkins;
using Game.Reception.Hub.Transition;

namespace Tests.Game.MiniGames.Seasons;

public class HalloweenTests
{
    readonly HeadlessHost host = new(day: new(2027, 10, 25));

    static int Pumpkins => ResourceSystem.GetResource(ResourceType.Pumpkin).Count;

    T Find<T>() where T : class => host.Scene.Root.GetBelow<T>()!;

    /// <summary>Starts the first cauldron and waits for its first wish.</summary>
    Cauldron Wish()
    {
        // The panel may not exist yet while the test waits, and the pattern is simply false for
        // null.
        host.Start("Cauldron").Run(1).Tap("CardsApply").RunUntil(() => Find<PullPanel>() is { Mover.IsShown: true }).Run(1);
        return Find<Cauldron>();
    }

    /// <param name="x">The way to the right from the cauldron's mouth, in units.</param>
    /// <param name="y">The way up from there.</param>
    HeadlessHost Drop(float x = 0, float y = 0)
    {
        var panel = Find<PullPanel>();
        // The distance is added to the position of the wish's zone in world units, and the sum is
        // turned into a screen position for the drag.
        var place = Find<GenerationRandomItem>().Zone.Node.WorldPosition + new Vector2(x, y);
        return host.Drag(HeadlessHost.PlaceOf(panel.Buttons[0].Node), Camera.Main!.ToScreen(place), 0.6f).Run(1.5f);
    }

    [Theory]
    [InlineData(0, 2.2f, 1)] // at the wish
    [InlineData(-2.5f, -3, 1)] // on the cauldron's belly
    [InlineData(-5, 0, 0)]
    public void A_candy_is_taken_at_its_wish_and_anywhere_on_the_cauldron(float x, float y, int candies)
    {
        var cauldron = Wish();
        Drop(x, y);
        Assert.Equal(candies, cauldron.CandiesInside.Count);
    }

    /// <summary>The panel must offer only the wished kind, and each wish must be another one.</summary>
    [Fact]
    public void After_five_candies_a_child_may_say_that_it_is_enough()
    {
        var cauldron = Wish();
        var before = Pumpkins;
        for (var given = 0; given < 5; given++)
        {
            Assert.False(Find<CompleteStepButton>().IsShown);
            // The wish is noted before the candy is dropped, because a taken candy brings the next
            // wish.
            var wish = Find<GenerationRandomItem>().CurentType;
            Drop();
            Assert.Equal(wish, cauldron.CandiesInside[given].Type);
            host.Run(1);
        }
        Assert.Equal(5, cauldron.CandiesInside.Select(candy => candy.Type).Distinct().Count());
        // The second tap on Enough must neither pay again nor disturb the end.
        host.RunUntil(() => Find<CompleteStepButton>().IsShown).Run(0.5f).Tap("Enough").Tap("Enough").Run(4);
        Assert.NotNull(Find<WinPanel>());
        Assert.Equal(before + 20, Pumpkins);
    }

    /// <summary>A child that leaves before the end gets nothing. One that leaves after it has been paid.</summary>
    [Theory]
    [InlineData("Pumpkin", 4.8f)]
    [InlineData("Cauldron", 2.2f)]
    [InlineData("HalloweenDrink", 2.1f)]
    public void The_reward_comes_once_before_the_work_is_admired(string game, float admired)
    {
        // The win panel must be missing after the given seconds and there two seconds later. For
        // the pumpkin this means between 4.8 and 6.8 seconds after the work is finished.
        host.Start(game).Run(1);
        if (game == "Pumpkin") Light();
        else host.Tap("CardsApply").Run(3);
        var before = Pumpkins;
        Find<StartGameManager>().Finish();
        // Finish is called twice in the same frame, and the 20 pumpkins must be there at once and
        // a single time.
        Find<StartGameManager>().Finish();
        Assert.Equal(before + 20, Pumpkins);
        host.Run(admired);
        Assert.Null(Find<WinPanel>());
        host.Run(2);
        Assert.Equal(before + 20, Pumpkins);
        Assert.NotNull(Find<WinPanel>());
    }

    /// <summary>
    /// Brings the pumpkin to a burning candle without its panels: it is set up, gets a face, is cut
    /// open and gets candle 1. These calls are awaited in turn, so the host has to run until
    /// CandleId tells that the last one is done.
    /// </summary>
    void Light()
    {
        var pumpkin = Find<Pumpkin>();
        host.Find("CardSelect").Active = false;
        pumpkin.Run(async () =>
        {
            await pumpkin.Init(2);
            pumpkin.SetItem(Items.Face, 6);
            await pumpkin.CutOpen();
            pumpkin.SetItem(Items.Candle, 1);
        });
        host.RunUntil(() => pumpkin.CandleId == 1);
    }

    /// <summary>
    /// With no way down the candle is merely touched and stays out. Pulled down by 2.5 units, it
    /// goes in and is lit.
    /// </summary>
    [Theory, InlineData(0, false), InlineData(-2.5f, true)]
    public void A_candle_that_is_pulled_down_goes_into_the_pumpkin(float y, bool isLit)
    {
        host.Start("Pumpkin").Run(1).Tap("CardsApply");
        foreach (var panel in (ReadOnlySpan<string>)["Colours", "Faces", "Candles"])
        {
            host.RunUntil(() => host.Scene.Root.Find(panel + "Apply")?.Get<ApplyButton>() is { IsShown: true }).Run(0.5f);
            // Colours and faces are applied as they are. The candles are left open, because the
            // pull itself has to choose one.
            if (panel != "Candles") host.Tap(panel + "Apply");
        }
        var candle = host.Find("candle-0").WorldPosition + new Vector2(0, 1);
        host.Drag(Camera.Main!.ToScreen(candle), Camera.Main.ToScreen(candle + new Vector2(0, y)), 0.5f).Run(4);
        Assert.Equal(isLit, Find<Pumpkin>().IsLit);
    }

    [Fact]
    public void The_drink_can_be_finished_two_and_a_half_seconds_after_the_glass_is_full()
    {
        host.Start("HalloweenDrink").Run(1).Tap("CardsApply").Run(2);
        var (glass, isFull) = (Find<Fresh>(), false);
        glass.IsFinished += () => isFull = true;
        glass.StartAnimation();
        var button = host.Find("StrawsApply").Require<ApplyButton>();
        // The button is still hidden after 2.4 seconds and shown after 2.6, which encloses the two
        // and a half.
        host.RunUntil(() => isFull).Run(2.4f);
        Assert.False(button.IsShown);
        host.Run(0.2f);
        Assert.True(button.IsShown);
    }

    /// <summary>The cauldron's tune comes with the feast's content. Without it, the kitchen has a tune of its own.</summary>
    [Theory, InlineData(true, "halloween_music_1"), InlineData(false, "witch-kitchen")]
    public void The_cauldron_has_a_tune(bool hasContent, string tune)
    {
        // The feast has to begin before the scene starts, since the tune is checked one second
        // after the start.
        if (hasContent) Feasts.Begin(Event.Halloween);
        host.Start("Cauldron").Run(1);
        Assert.True(AudioController.IsSoundPlaying(tune));
    }

    [Fact]
    public void A_dish_that_is_still_to_come_is_neither_noted_nor_opened()
    {
        host.Start("Transition").Run(1);
        var card = host.Scene.Root.AddCanvas("Cards").Node.AddButton("ui/panels/card", size: new(276, 330)).Node;
        var soon = card.Add(new HalloweenTransition { dishes = Dishes.None, scene = Scenes.EventScene });
        host.Run(0.1f);
        // With Dishes.None the card shows Soon. Nothing may be saved as the selected dish, and the
        // scene must stay.
        soon.GoTo();
        host.Run(1);
        Assert.NotNull(card.Find("Soon"));
        Assert.False(Preferences.HasKey(HalloweenDishKeys.SelectedDishKey));
        Assert.Equal("Transition", host.Scene.Name);
    }

    [Fact]
    public void Whoever_has_chosen_a_dish_gets_it_whatever_is_tapped_on_the_way()
    {
        host.Start("Transition").Run(1);
        var lantern = host.Scene.Root.Add("Lantern").Add(new HalloweenTransition { dishes = Dishes.Pumpkins, scene = Scenes.EventScene });
        var salad = host.Scene.Root.Add("Salad").Add(new TransitionSavePickDish { type = DishType.Salads, scene = Scenes.HealthyBar });
        host.Run(0.1f);
        lantern.GoTo();
        host.Run(0.1f);
        // The salad is chosen a tenth of a second after the lantern, while the change of scene is
        // under way. It must not replace the pumpkin.
        salad.SaveChoise();
        host.RunUntil(() => host.Scene.Name == "EventScene").Run(1);
        Assert.NotNull(Find<Pumpkin>());
    }
}
