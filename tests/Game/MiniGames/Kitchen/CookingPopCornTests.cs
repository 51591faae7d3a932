/*
 * Plays the popcorn game from a chosen step and checks the microwave, the spoon, the toppings, the
 * bucket and the Apply button. Tests that play call StartAt first, which opens an empty stage and
 * then loads the game at the given mission; the two id tests at the end need no scene. Root, Heap
 * and Apply are looked up anew at each use, so they follow a change of scene or bucket. Take
 * leaves its category open, so Apply must be tapped before another Take.
 */
using Game.MiniGames.Kitchen.Popcorn;
using Game.MiniGames.Kitchen.Popcorn.Bucket;
using Game.MiniGames.Kitchen.Popcorn.Items;
using Tests.Engine;

namespace Tests.Game.MiniGames.Kitchen;

/// <summary>Tests of the popcorn game, which begin at one of its steps.</summary>
public class CookingPopCornTests
{
    const string Game = "CookingPopCorn";

    readonly HeadlessHost host = new();

    Node Root => host.Scene.Root;

    PopCornHeap Heap => Root.GetBelow<PopCornHeap>()!;

    ApplyButton Apply => Root.GetBelow<ApplyButton>()!;

    void StartAt(int mission)
    {
        SceneList.Add("Empty", typeof(Stage));
        host.Start("Empty");
        host.StartAt(Game, mission);
    }

    /// <summary>Opens a category and takes things from it, without going back.</summary>
    void Take(PopCornCustomType type, params int[] items)
    {
        // The category's number names its button, and its enum name followed by the item number
        // names the thing, as in "Candy2". Without items this only opens the category.
        host.Run(1).Tap($"Category{(int)type}").Run(1);
        foreach (var item in items) host.Tap($"{type}{item}").Run(0.7f);
    }

    string[] Seen(Node below) =>
        [.. below.AllBelow<Sprite>(inactiveToo: false).Select(sprite => Path.GetFileName(sprite.Picture!.Name))];

    [Fact]
    public void The_microwave_lights_a_lamp_each_second_while_the_corn_pops()
    {
        StartAt(1);
        var (microwave, pot) = (Root.GetBelow<Microwave>()!, Root.GetBelow<CornPot>()!);
        host.Run(0.5f).Tap("StartButton").Run(0.8f);
        Assert.All(pot.Corns, corn => Assert.False(corn.IsPopped));
        Assert.Equal(pot.LidContainer, Root.GetBelow<CornPotLid>()!.Node.Parent);
        // Two more taps in a row must not upset the run: the lamps below still have to count from
        // 1 to 4.
        host.Tap("StartButton").Tap("StartButton").Run(0.3f);
        Assert.All(pot.Corns, corn => Assert.False(corn.IsPopped));
        host.Run(0.5f);
        for (var second = 1; second <= 4; second++)
        {
            // The first wait is shorter so that each reading falls inside a lamp's second and not
            // on the moment it changes.
            host.Run(second == 1 ? 0.3f : 1);
            Assert.Equal(second, microwave.TimerDisplay.Lit);
        }
        Assert.All(pot.Corns, corn => Assert.True(corn.IsPopped));
        host.RunUntil(() => Root.GetBelow<MissionController>()!.GetCurrentMissionIndex() == 2, 4);
    }

    [Fact]
    public void Begun_with_the_bucket_the_pot_is_full_and_empties_by_thirds()
    {
        StartAt(2);
        var pot = Root.GetBelow<CornPot>()!;
        var all = pot.Corns.Count;
        host.Run(4);
        Assert.All(pot.Corns, corn => Assert.True(corn.IsPopped));
        for (var spoonful = 1; spoonful <= 3; spoonful++)
        {
            host.Drag("CornSpoon", "CornPot/Zone").Run(1.2f).Drag("CornSpoon", "BucketStand/Zone").Run(1.4f);
            // Each trip takes as many corns out of the pot as the spoon has slots, and after the
            // third the pot must be hidden and the heap at full size.
            Assert.Equal(all - spoonful * CornSpoon.Slots, pot.Corns.Count);
        }
        Assert.True(pot.Retractable.IsHidden);
        Assert.Equal(1, Heap.Node.WorldScale.X, 2);
    }

    [Fact]
    public void The_green_button_takes_its_time_and_leads_back_before_it_ends_the_game()
    {
        StartAt(3);
        host.Run(4.8f);
        // The button must still be hidden at 4.8 and shown by 5.3, which pins its delay between
        // the two. The waits after the later taps do the same for an opened category and for the
        // way back.
        Assert.False(Apply.IsShown);
        host.Run(0.5f);
        Assert.True(Apply.IsShown);
        host.Tap("Category0").Run(2.8f);
        Assert.False(Apply.IsShown);
        host.Run(0.8f).Tap("Apply").Run(0.9f);
        Assert.False(Apply.IsShown);
        host.Run(0.8f);
        Assert.Null(Root.Find("OK"));
        host.Tap("Apply").RunUntil(() => Root.Find("OK")?.IsLive == true, 6, "the win panel");
    }

    [Fact]
    public void A_new_bucket_comes_full_and_keeps_what_lay_on_the_popcorn()
    {
        StartAt(3);
        Take(PopCornCustomType.Berry, 2);
        host.Run(3).Tap("Apply");
        Take(PopCornCustomType.Syrup, 1);
        host.Run(4).Tap("Apply");
        Take(PopCornCustomType.Bucket, 0, 3);
        var bucket = Heap.Node.GetInParents<PopCornBucket>()!;
        // The heap is read after two changes of bucket, so its size, syrup and berries must have
        // passed to the bucket that is now in place.
        Assert.Equal(("bucket-3", Vector2.One, 1), (bucket.Data.Picture, Heap.Node.WorldScale, Heap.Syrup));
        Assert.Contains("berry-2", Seen(Heap.Node));
        Assert.DoesNotContain("bucket-0", Seen(Root.Find("BucketStand")!));
    }

    [Fact]
    public void Sweets_of_one_kind_are_a_group_and_take_each_others_place()
    {
        StartAt(3);
        Take(PopCornCustomType.Candy, 2, 3);
        var group = Assert.Single(Root.AllBelow<PopCornCandyPowderByCandyType>());
        Assert.Equal((long)CandyType.Heart, group.Data.AdditionID);
        Assert.Equal(2, group.Node.AllBelow<PopCornCandyPowder>().Count());
        // Both candies are hearts, so they share one group with two members, of which only the
        // last taken is seen. Candy 3 shows "candy-1-1", and taking Candy 2 again below brings
        // back "candy-1-0" and hides Candy 5 of the other group.
        Assert.Equal(["candy-1-1"], Seen(group.Node).Distinct());
        host.Tap("Candy5").Run(1).Tap("Candy2").Run(1);
        Assert.Equal(2, Root.AllBelow<PopCornCandyPowderByCandyType>().Count());
        Assert.Equal(["candy-1-0"], Seen(Heap.Node).Where(picture => picture.StartsWith("candy")).Distinct());
    }

    /// <summary>The second syrup must replace the first, and nothing of the first may go on.</summary>
    [Fact]
    public void Another_syrup_can_be_taken_while_one_pours()
    {
        StartAt(3);
        Take(PopCornCustomType.Syrup, 0);
        host.Run(0.9f).Tap("Syrup4").Run(0.2f);
        Assert.Single(Root.AllBelow<PopCornSyrup>(inactiveToo: false));
        // Counted with the inactive ones, exactly one bottle is switched off and upright: the
        // interrupted one must have been put back, not left tilted.
        Assert.Single(Root.AllBelow<PopCornSyrup>(), bottle => bottle.Node is { Active: false, Rotation: 0 });
        host.Run(3.5f);
        Assert.Empty(Root.AllBelow<PopCornSyrup>(inactiveToo: false));
        Assert.Equal((4, null), (Heap.Syrup, Root.Find("Stream")));
    }

    [Fact]
    public void The_bucket_can_be_changed_while_syrup_pours_and_the_game_waits_for_the_last_drop()
    {
        StartAt(3);
        // Only opens the category. The syrup is tapped later, so that it is still pouring when the
        // bucket changes.
        Take(PopCornCustomType.Syrup);
        host.Run(2.6f).Tap("Syrup0").Run(0.3f).Tap("Apply").Run(0.4f).Tap("Category0").Run(0.4f).Tap("Bucket1");
        host.Run(0.3f);
        Assert.Single(Root.AllBelow<PopCornSyrup>(inactiveToo: false));
        host.Run(3);
        Assert.Empty(Root.AllBelow<PopCornSyrup>(inactiveToo: false));
        Assert.Null(Root.Find("Stream"));
        host.Run(1).Tap("Apply").Run(1.6f).Tap("Apply").RunUntil(() => Root.Find("OK")?.IsLive == true, 6, "the win panel");
    }

    [Fact]
    public void Nothing_hums_or_pours_on_when_the_child_has_left()
    {
        StartAt(1);
        host.Run(3).Tap("StartButton").Run(1.2f);
        // Without this check the last one would also pass if the microwave had never made a sound.
        Assert.Contains(Sound.Voices, voice => voice.Clip.Name.Contains("microwave-loop"));
        host.Start("Empty").Run(1);
        Assert.DoesNotContain(Sound.Voices, voice => voice.Clip.Name.StartsWith("popcorn/"));
    }

    /// <summary>
    /// The ids are digits in a row: category, number, kind. Syrup is category 3, so number 2 gives
    /// 32, and kind 2 makes it 322. Bucket is category 0, whose leading zero vanishes, so number 5
    /// gives 5 and then 51.
    /// </summary>
    [Theory]
    [InlineData(PopCornCustomType.Bucket, 5, (int)BucketType.Circle, 5, 51)]
    [InlineData(PopCornCustomType.Bucket, 50, (int)BucketType.Square, 50, 500)]
    [InlineData(PopCornCustomType.Candy, 3, (int)CandyType.Heart, 23, 231)]
    [InlineData(PopCornCustomType.Syrup, 2, 2, 32, 322)]
    internal void Things_are_known_by_their_category_number_and_kind(PopCornCustomType type, int id, int kind, long self, long full)
    {
        var thing = new PopCornCustomItemData(type, id, kind, "");
        Assert.Equal((self, full), (thing.SelfID, thing.FullID));
    }

    [Fact]
    public void No_two_things_are_taken_for_one_another()
    {
        var all = PopCornCustomItemData.All.SelectMany(group => group).ToArray();
        Assert.Equal(all.Length, all.Select(item => item.FullID).Distinct().Count());
        var kinds = PopCornCustomItemData.All[PopCornCustomType.Candy].Select(item => (CandyType)item.AdditionID);
        // The order counts too: each candy kind needs at least one item, and the kinds must first
        // appear in the order of the enum's values.
        Assert.Equal(Enum.GetValues<CandyType>(), kinds.Distinct());
    }
}
