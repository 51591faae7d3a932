using Tests.Engine;

namespace Tests.Common.Kit;

/// <summary>Tests of a panel with a locked coconut (30 diamonds), a kiwi, a lemon and a prize that can only be won.</summary>
public class ChoiceTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly Resource diamonds = ResourceSystem.GetResource(ResourceType.Diamonds);
    readonly List<int> put = [];
    SelectableItemsPanel panel;

    public ChoiceTests() => panel = AddPanel();

    SelectableItemsPanel AddPanel() => SelectableItemsPanel.AddTo(host.Scene.Root.AddCanvas().Node,
    [
        ChoiceItem.Paid(0, "icons/coconut", "coconut"),
        new(1, "icons/kiwi-fruit"),
        new(2, "icons/lemon"),
        new(3, "icons/trophy") { Lock = LockType.SidekickLockedVip, SidekickID = 7 },
    ], "Item");

    Task<int> Open(float secondsToPut = 0)
    {
        host.Step();
        var choice = panel.Choose(async id =>
        {
            await Delay.Seconds(secondsToPut);
            put.Add(id);
        });
        host.Run(0.8f);
        return choice;
    }

    void AssertPut(int diamondsLeft, params int[] ids)
    {
        Assert.Equal(ids, put);
        Assert.Equal(diamondsLeft, diamonds.Count);
    }

    [Fact]
    public void A_locked_item_is_bought_and_chosen_by_one_tap_and_stays_open()
    {
        diamonds.Count = 59;
        Open();
        AssertPut(59, [1]);
        host.Tap("Item0").Tap("Item0").Run(0.1f);
        AssertPut(29, [1, 0]);
        host.Run(1.6f);
        Assert.Null(panel.SelectButtons[0].Node.Find("Price"));

        panel.Node.Destroy();
        host.Step();
        panel = AddPanel();
        Open();
        AssertPut(29, [1, 0, 0]);
    }

    [Fact]
    public void A_price_is_golden_only_while_it_can_be_paid_also_if_the_money_went_elsewhere_meanwhile()
    {
        diamonds.Count = 30;
        Open();
        string Tag() => panel.SelectButtons[0].Node.Find("Price")!.Require<Image>().Picture!.Name;
        Assert.EndsWith("price-tag", Tag());
        panel.Node.Active = false;
        diamonds.Count = 29;
        panel.Node.Active = true;
        Assert.EndsWith("price-tag-off", Tag());
        diamonds.Count = 30;
        Assert.EndsWith("price-tag", Tag());
    }

    [Fact]
    public void A_hasty_tap_on_a_panel_that_just_opens_buys_nothing()
    {
        diamonds.Count = 59;
        panel.Choose(put.Add);
        host.Run(0.1f).Tap("Item0").Run(0.1f).Tap("Item0");
        AssertPut(59, [1]);
    }

    [Fact]
    public void A_tap_that_cannot_buy_changes_nothing()
    {
        diamonds.Count = 29;
        Open();
        host.Tap("Item0").Tap("Item3").Run(0.1f);
        foreach (var item in (int[])[0, 3]) Assert.NotEqual(default, panel.SelectButtons[item].Node.Sway.Position); // they shake
        AssertPut(29, [1]);
        Assert.True(panel.SelectButtons[1].IsSelected);
    }

    [Fact]
    public async Task The_last_choice_wins_and_is_confirmed_once_it_stands_there()
    {
        var choice = Open(secondsToPut: 2);
        host.Tap("Item2").Run(1.1f);
        host.Tap("ItemApply").Tap("ItemApply").Run(0.2f);
        Assert.False(choice.IsCompleted);
        host.Run(4);
        Assert.Equal([1, 2], put);
        Assert.True(choice.IsCompleted);
        Assert.Equal(2, await choice);
        Assert.False(panel.Mover.IsShown || panel.Apply!.IsShown);
    }

    [Fact]
    [ExpectError("no kiwi")]
    public async Task What_fails_to_appear_cannot_be_confirmed()
    {
        var isLate = false;
        var choice = panel.Choose(async id =>
        {
            if (isLate) await Delay.Seconds(2);
            if (id == 1) throw new InvalidOperationException("no kiwi");
        });
        host.Run(2).Tap("ItemApply").Run(0.5f);
        Assert.False(choice.IsCompleted);
        isLate = true;
        host.Tap("Item1").Run(1.5f).Tap("ItemApply").Run(2);
        Assert.False(choice.IsCompleted);
        host.Tap("Item2").Run(2.5f).Tap("ItemApply").Run(0.5f);
        Assert.True(choice.IsCompleted);
        Assert.Equal(2, await choice);
    }

    [Fact]
    public void A_tap_that_slips_chooses_and_buys()
    {
        diamonds.Count = 59;
        Open();
        foreach (var item in new[] { 2, 0 })
        {
            var place = HeadlessHost.PlaceOf(panel.SelectButtons[item].Node);
            host.Drag(place, place + new Vector2(22, 20), 0.1f).Run(0.5f);
        }
        AssertPut(29, [1, 2, 0]);
        var slot = panel.SelectButtons[1].Node;
        var edge = Interface.PlaceOnScreen(slot, new(8 - slot.Frame.Area.Width / 2, 0));
        host.Drag(edge, edge - new Vector2(18, 0), 0.45f).Run(0.5f); // slowly, and out of the slot
        AssertPut(29, [1, 2, 0, 1]);
    }

    /// <summary>Who tries to scroll a panel that shows everything, or pulls at a locked thing, hasn't meant its price.</summary>
    [Theory]
    [InlineData(60)]
    [InlineData(12)]
    public void No_stroke_buys_in_any_direction_nor_out_and_back_but_a_long_tap_that_slips_does(int framesPerSecond)
    {
        diamonds.Count = 59;
        Open();
        host.FrameSeconds = 1f / framesPerSecond;
        var slot = panel.SelectButtons[0].Node;
        var place = HeadlessHost.PlaceOf(slot);
        foreach (var way in (Vector2[])[new(56, 0), new(0, -56), new(-40, 40), new(-300, 0)])
            foreach (var end in (Vector2[])[place, place + way])
            {
                host.Press(place).Move(place + way).Release(end).Step();
                Assert.True(slot.Find("Price")!.Sway.Scale != default, $"no answer to {way}");
                host.Run(1);
            }
        AssertPut(59, [1]);
        host.Press(place).Run(1).Move(place + new Vector2(23, -23)).Release(place + new Vector2(23, -23)).Run(0.1f);
        AssertPut(29, [1, 0]);
    }

    /// <summary>Children pull at a slant, which scrolls the list until the thing comes along. Quick ones are gone within a frame.</summary>
    [Theory]
    [InlineData(0.3f, false)]
    [InlineData(0, false)]
    [InlineData(0.3f, true)]
    public void A_list_stays_where_it_is_when_something_is_pulled_at(float seconds, bool isLocked)
    {
        panel = SelectableItemsPanel.AddTo(host.Scene.Root.AddCanvas().Node, [.. Enumerable.Range(0, 24)
            .Select(i => i == 6 && isLocked ? ChoiceItem.Paid(i, "icons/coconut", "coconut") : new(i, "icons/lemon"))], "Many");
        Open();
        var place = HeadlessHost.PlaceOf(panel.SelectButtons[6].Node);
        var goal = place + new Vector2(-400, 180);
        if (seconds > 0) host.Drag(place, goal, seconds);
        else host.Press(place).Release(goal);
        host.Run(1);
        AssertPut(diamonds.Count, isLocked ? [0] : [0, 6]);
        Assert.True(Vector2.Distance(place, HeadlessHost.PlaceOf(panel.SelectButtons[6].Node)) < 1);
    }

    /// <summary>A child that can pay, but only wants to see more, isn't told that it is too poor.</summary>
    [Theory]
    [InlineData(false, 60)]
    [InlineData(false, 12)]
    [InlineData(true, 60)]
    [InlineData(true, 12)]
    public void Short_strokes_along_a_list_buy_nothing_and_only_the_price_jumps(bool canBePulled, int framesPerSecond)
    {
        diamonds.Count = 89;
        ChoiceItem[] items = [.. Enumerable.Range(0, 24).Select(i => ChoiceItem.Paid(i, "icons/coconut", $"nut-{i}"))];
        var canvas = host.Scene.Root.AddCanvas().Node;
        if (canBePulled)
        {
            DragNDrop2DInputSystem.AddTo(host.Scene.Root, host.Scene.Root.Add("Camera").Add<Camera>());
            _ = PullPanel.AddTo(canvas, items, name: "Nut").Bring([DragZoneObject.AddTo(host.Scene.Root, new(-5, 2))]);
        }
        else
        {
            panel = SelectableItemsPanel.AddTo(canvas, items, "Nut");
            Open();
        }
        host.Run(1);
        host.FrameSeconds = 1f / framesPerSecond;
        var slot = host.Find("Nut4");
        foreach (var way in (Vector2[])[new(0, 15), new(0, -25), new(8, 33), new(20, -24)])
        {
            var place = HeadlessHost.PlaceOf(slot);
            host.Press(place);
            Pointer.Move(place + way);
            host.Release(place + way).Step();
            Assert.Equal((true, false), (slot.Find("Price")!.Sway.Scale != default, slot.Sway.Position != default));
            host.Run(1);
        }
        var start = HeadlessHost.PlaceOf(slot);
        host.Press(start).Move(start + new Vector2(0, 20)).Release(start).Run(1); // there and back
        Assert.Equal(89, diamonds.Count);
        var border = (HeadlessHost.PlaceOf(slot) + HeadlessHost.PlaceOf(host.Find("Nut5"))) / 2;
        host.Tap(border - new Vector2(6, 0)).Run(0.1f).Drag(border + new Vector2(6, 0), border + new Vector2(31, 0), 0.1f); // a double tap
        Assert.Equal(59, diamonds.Count);
    }

    [Fact]
    public void Every_category_keeps_its_choice_and_the_whole_is_confirmed_once()
    {
        var bar = CategoryBar.AddTo(host.Scene.Root.AddCanvas().Node,
        [
            new("icons/artist-palette", [.. Enumerable.Range(0, 12).Select(i => ChoiceItem.Colour(i, Color.White))]),
            new("icons/crown", [new(0, "icons/crown"), new(1, "icons/tulip")]) { Preselects = false },
        ], "Look");
        List<(int, int)> chosen = [];
        host.Step();
        var choice = bar.Choose((category, item) => chosen.Add((category, item)));
        host.Run(0.5f).Tap("Look0-3").Tap("Look1").Run(0.5f).Tap("Look1-1").Tap("Look0").Run(0.5f).Tap("Look1").Run(1.5f);
        Assert.Equal([(0, 0), (0, 3), (1, 1), (0, 3), (1, 1)], chosen);
        host.Drag(HeadlessHost.PlaceOf(host.Find("Look0")), new(500, 300)).Run(0.5f);
        Assert.Equal(0, bar.Current); // a category can be pulled out, too
        var (first, second) = (HeadlessHost.PlaceOf(host.Find("Look0")), HeadlessHost.PlaceOf(host.Find("Look1")));
        host.Tap(Vector2.Lerp(first, second, 0.8f)).Run(0.2f).Tap(Vector2.Lerp(first, second, 0.2f)).Run(0.5f);
        Assert.Equal(0, bar.Current); // a quick hand looks into one and goes back
        Assert.False(choice.IsCompleted);
        host.Tap("LookApply").Tap("LookApply").Run(1);
        Assert.True(choice.IsCompleted);
        Assert.Equal(-1, bar.Current);
        Assert.DoesNotContain(bar.Panels, panel => panel.Mover.IsShown);
    }

    /// <summary>A thing that is pulled out onto the stage is chosen there; one that is locked stays where it is.</summary>
    [Fact]
    public void An_item_can_be_pulled_out_of_the_panel()
    {
        diamonds.Count = 59;
        Open();
        foreach (var item in (string[])["Item0", "Item2"]) host.Drag(HeadlessHost.PlaceOf(host.Find(item)), new(300, 300)).Run(0.5f);
        AssertPut(59, [1, 2]);
    }

    /// <summary>What gets the thing may stand far below the panel.</summary>
    [Theory, InlineData(4), InlineData(24)]
    public void A_thing_can_be_pulled_steeply_down_to_its_place(int count)
    {
        panel = SelectableItemsPanel.AddTo(host.Scene.Root.AddCanvas().Node,
            [.. Enumerable.Range(0, count).Select(i => new ChoiceItem(i, "icons/lemon"))], "Lemon");
        Open();
        var place = HeadlessHost.PlaceOf(panel.SelectButtons[2].Node);
        host.Drag(place, place + new Vector2(-250, -300), 0.4f).Run(1);
        AssertPut(diamonds.Count, 0, 2);
        Assert.True(Vector2.Distance(place, HeadlessHost.PlaceOf(panel.SelectButtons[2].Node)) < 1);
    }

    /// <summary>Who reaches for the chosen thing on stage, instead of confirming, gets an answer.</summary>
    [Fact]
    public void A_touch_of_the_stage_shows_the_button_that_confirms()
    {
        Open();
        host.Run(2).Press(new Vector2(300, 300)).Run(0.1f);
        Assert.NotEqual(default, panel.Apply!.Node.Sway.Scale);
    }

    /// <summary>On a slow computer the finger is out of the slot and gone within a frame. Each pull gives one sticker, not two.</summary>
    [Theory]
    [InlineData(-500)]
    [InlineData(-24)]
    public void A_quick_pull_chooses_once(float way)
    {
        Open();
        List<int> stickers = [];
        panel.OnSelected += id =>
        {
            stickers.Add(id);
            panel.Selected!.SetSelected(false);
        };
        var rim = HeadlessHost.PlaceOf(host.Find("Item2")) - new Vector2(55, 0);
        host.Press(rim).Release(rim + new Vector2(way, 0)).Run(0.5f);
        Assert.Equal([2], stickers);
    }

    [Fact]
    public void The_hand_points_at_nothing_that_is_cut_by_the_panels_edge_or_takes_off()
    {
        panel = SelectableItemsPanel.AddTo(host.Scene.Root.AddCanvas().Node,
            [new(0, "icons/lemon"), new(-1, "ui/symbols/close"), .. Enumerable.Range(1, 22).Select(i => new ChoiceItem(i, "icons/lemon"))],
            "Many");
        Open();
        var window = panel.VisionMask.Node.PointToWorld(panel.VisionMask.Area.Min).Y;
        Assert.Contains(panel.SelectButtons, button => button.Node.WorldPosition.Y - window is > 0 and < 60);
        for (var i = 0; i < 60; i++) Assert.True(panel.PickForHint() is { Id: >= 0 } pick && pick.Node.WorldPosition.Y > window + 60);
    }
}
