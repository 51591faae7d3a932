/*
 * Checks the perfume workshop at two levels. Meet adds a customer and a recipe service to the bare
 * stage, which is enough for wishes, rewards and animations. StartAt opens the real game at a
 * numbered mission, for tests that tap and drag on its board, bowl and flask. The last test plays
 * a whole round through the walk-through and reads the logged steps.
 */
using Game.MiniGames.Workshops.Perfume;
using Game.MiniGames.Workshops.Perfume.Customer;
using Game.MiniGames.Workshops.Perfume.Instruments;
using Tests.Engine;
using Walks;

namespace Tests.Game.MiniGames.Workshops;

/// <summary>Tests of the perfume and its customer. The walk-through tests the whole game.</summary>
public class PerfumesCreationTests
{
    const string Game = "PerfumesCreation";

    readonly HeadlessHost host = Stage.Start();

    Node Root => host.Scene.Root;

    void StartAt(int mission)
    {
        host.StartAt(Game, mission);
        // Waits for the mission's node to go live, then three seconds more, so that the test acts
        // on a scene that has settled.
        host.RunUntil(() => Root.GetBelow<MissionController>()!.GetCurrentMission().Node.IsLive, 60).Run(3);
    }

    (PerfumeCharacter Customer, RecipeHandleService Recipe) Meet()
    {
        // The recipe service gets the same customer that is returned, so a test can drive either
        // one and see the effect on the other.
        var customer = PerfumeCharacter.AddTo(Root);
        return (customer, Root.Add(new RecipeHandleService(customer, DefaultHintService.Of(Root))));
    }

    /// <summary>Each letter stands for a choice, a capital one for the wished thing: flower, bottle, colour, sticker.</summary>
    [Theory, InlineData("fbcs", 0), InlineData("Fbcs", 8), InlineData("FbcS", 15), InlineData("fBCS", 22), InlineData("FBCS", 30)]
    public void Each_wish_that_is_met_pays(string choices, int reward)
    {
        var (_, recipe) = Meet();
        var buttons = Enumerable.Range(0, 3).ToDictionary(id => id, id => Root.Add($"Button{id}"));
        // Zip pairs the letters with the enum values in their order, so the kinds must stay in the
        // order flower, bottle, colour, sticker.
        foreach (var (kind, choice) in Enum.GetValues<PerfumeItemKind>().Zip(choices))
        {
            recipe.ChoseRecipe(kind, buttons);
            // The next id modulo 3 is always another one: a wish for 2 gives 0 as the wrong
            // choice.
            var (right, wrong) = (recipe.WishOf(kind)!.Id, (recipe.WishOf(kind)!.Id + 1) % 3);
            // The wrong thing is chosen first in each case, so for a capital letter the later,
            // right choice has to replace it.
            recipe.SetChosen(kind, wrong);
            if (char.IsUpper(choice)) recipe.SetChosen(kind, right);
            if (kind == PerfumeItemKind.Flower) recipe.SetChosen(kind, wrong); // the right flower stays on the board
            host.Run(0.1f);
            recipe.Apply(kind);
            host.Run(5);
        }
        // The sums add up by kind: the flower brings 8, and the sticker 7 more makes 15. Bottle,
        // colour and sticker bring 22, and with the flower 30.
        Assert.Equal(reward, recipe.Reward);
    }

    [Fact]
    public void A_wish_on_the_way_is_told_on_arrival_and_what_is_cut_off_is_over()
    {
        var (customer, _) = Meet();
        var doll = customer.Node.GetBelow<Skeleton>()!;
        string Playing() => doll.Playing()!.Animation;
        customer.MoveToColorSelectPoint();
        // Short enough that she is still walking when the wish and the success are asked for. The
        // wish waits for her arrival, while the success is complete at once and leaves the walk
        // running.
        host.Run(0.8f);
        var wish = customer.PlayRecipeWishAnimation(Picture.Load("effects/heart"));
        Assert.True(customer.PlaySuccessAnimation().IsCompleted, "it was not only heard");
        Assert.StartsWith("walk", Playing());
        host.Run(1);
        var told = Playing();
        Assert.Contains(told, new[] { "want", "talk" });

        customer.MoveToMixPoint();
        host.Run(1.7f);
        // Walking off cuts the wish short, yet its task must complete, or code awaiting it would
        // hang.
        Assert.True(wish.IsCompleted);
        var joy = customer.PlaySuccessAnimation();
        // Having arrived, she really plays her joy, so this time the task takes a while and ends
        // in an idle pose.
        Assert.False(joy.IsCompleted);
        host.RunUntil(() => joy.IsCompleted, 6).Run(0.1f);
        Assert.StartsWith("idle", Playing());
    }

    [Fact]
    public void Hasty_taps_fill_the_board_and_each_flower_comes_once()
    {
        StartAt(1);
        // The second 0 is dropped as a duplicate, 0, 2 and 5 fill the three places, and 7 finds
        // none left. The taps follow each other after 0.1 seconds, without waiting for a flower to
        // arrive.
        foreach (var flower in new[] { 0, 0, 2, 5, 7 }) host.Tap($"Flower{flower}").Run(0.1f);
        host.Run(5);
        Assert.Equal([0, 2, 5], Root.GetBelow<PerfumeBoard>()!.Flowers.Select(flower => flower.Kind));
    }

    [Fact]
    public void A_petal_that_misses_the_bowl_is_back_on_its_flower_and_a_few_are_enough()
    {
        StartAt(2);
        var (bowl, apply) = (Root.GetBelow<PerfumeBowl>()!, host.Find("Apply").Require<ApplyButton>());
        var flower = Root.GetBelow<PerfumeBoard>()!.Flowers[0];
        var (petal, all) = (flower.FreePetals[^1], flower.FreePetals.Count);
        var home = petal.Node.WorldPosition;
        // The petal is let go 250 away, outside the bowl, and gets a second to return. It must
        // count as free again as well as lie in its old place.
        host.Drag(HeadlessHost.PlaceOf(petal.Node), HeadlessHost.PlaceOf(petal.Node) + new Vector2(0, 250)).Run(1);
        Assert.True(Vector2.Distance(home, petal.Node.WorldPosition) < 0.01f);
        Assert.Equal(all, flower.FreePetals.Count);
        host.Run(2.5f);
        Assert.True(Root.Find("Hand") is { Active: true }); // the hand shows again what to do

        var heart = HeadlessHost.PlaceOf(flower.Node);
        host.Press(heart).Run(0.1f);
        // While the finger is down just one petal hangs on it; the others of the handful follow on
        // release.
        Assert.Single(flower.FreePetals, one => one.DragToZone.DragNDrop.IsDragged);
        host.Release(heart).Run(1);
        Assert.Equal(all - 3, flower.FreePetals.Count); // a tap brings a handful
        Assert.False(apply.IsShown);

        // Somewhat off the middle of the bowl, but still accepted. A dragged petal also brings
        // three, so six are gone, and six are enough for the button where three were not.
        var aboveBowl = HeadlessHost.PlaceOf(bowl.PetalsZone.Node) + new Vector2(-60, 90);
        host.Drag(HeadlessHost.PlaceOf(flower.FreePetals[^1].Node), aboveBowl).Run(1);
        Assert.Equal(all - 6, flower.FreePetals.Count);
        Assert.True(apply.IsShown);
        host.Run(1).Tap("Apply").Run(0.2f);
        Assert.Equal("PetalsMixInBowlState", Root.GetBelow<MissionController>()!.GetCurrentMissionType().Name);
    }

    [Fact]
    public void A_finger_that_never_lifts_takes_petals_of_one_flower_only()
    {
        StartAt(2);
        var flowers = Root.GetBelow<PerfumeBoard>()!.Flowers;
        var (flower, bowl) = (HeadlessHost.PlaceOf(flowers[0].Node), HeadlessHost.PlaceOf(host.Find("Bowl")));
        var others = flowers.Skip(1).Select(other => other.FreePetals.Count).ToArray();
        host.Press(flower);
        // The cosine swings the finger smoothly between flower and bowl: 0 at the start, 1 after
        // about 1.57 seconds, 0 again after 3.14. Ten seconds make about three rounds, enough to
        // empty the first flower.
        for (var time = 0f; time < 10; time += host.FrameSeconds)
            host.Move(Vector2.Lerp(flower, bowl, 0.5f - 0.5f * MathF.Cos(2 * time))); // over the other two, to and fro
        Assert.Equal([0, .. others], flowers.Select(one => one.FreePetals.Count));
        Assert.True(host.Find("Apply").Require<ApplyButton>().IsShown);
    }

    /// <summary>Short strokes begin and end the swirl again and again.</summary>
    [Fact]
    public void However_often_the_child_stirs_each_piece_goes_one_way_and_sinks_in_the_end()
    {
        StartAt(6);
        var pieces = Root.GetBelow<FlaskPiecesAnimator>()!;
        Node[] all = [.. pieces.Node.Children.Where(child => child.Name.StartsWith("mash"))];
        // The places are noted before the first stir, as the pieces have to come back to just
        // these.
        Vector2[] rest = [.. all.Select(piece => piece.Position)];
        for (var i = 0; i < 5; i++)
        {
            pieces.StartPiecesMoving();
            host.Run(0.1f);
            pieces.StopPiecesMoving();
        }
        host.Run(2.5f);
        // Assert.All also passes on an empty list, so this makes sure that pieces were found by
        // their name.
        Assert.True(all.Length > 5);
        Assert.All(all.Zip(rest), pair => Assert.Equal(0, Vector2.Distance(pair.First.Position, pair.Second), 0.01f));
    }

    [Fact]
    public void The_steps_are_noted_in_the_order_of_play()
    {
        List<string> steps = [];
        var walk = WalkThrough.Of("perfume");
        var child = walk.Begin();
        AnalyticsManager.OnLogEvent += (name, fields) =>
        {
            if (name == "Minigame_Complete_Step") steps.Add((string)fields!.Values.First());
        };
        var report = walk.RunRound(child);
        Assert.True(report.IsGood, report.ToString());
        // The numbers are the enum's values, which differ from the order of play in one spot: 9 is
        // noted before 8.
        Assert.Equal([0, 1, 2, 3, 4, 5, 6, 7, 9, 8, 10], steps.Select(step => (int)Enum.Parse<PerfumeAnalyticsStep>(step)));
    }
}
