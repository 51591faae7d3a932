using Game.MiniGames.Rewards.Sidekick;

namespace Tests.Game.MiniGames.Rewards;

public class SidekickSceneTests
{
    readonly HeadlessHost host = new();

    static Resource Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds);

    static bool IsRevealing => World.Scene!.Root.Find("View") is { IsLive: true };

    Banner Machine(Rarity rarity) => host.Scene.Root.AllBelow<Banner>().Single(banner => banner.Rarity == rarity);

    string Price(Rarity rarity) => host.Find("Buy" + rarity).Find("Price")!.Require<Label>().Text;

    int[] Cards(Rarity rarity) => [.. Machine(rarity).ItemViews.Select(card => card.ID)];

    void Open() => host.Start("Sidekick").Run(3);

    void Buy(Rarity rarity)
    {
        host.Tap("Buy" + rarity).RunUntil(() => IsRevealing, 5).RunUntil(() => !IsRevealing, 6).Run(0.3f);
    }

    /// <summary>The machine for these balls must be in the middle, count them down, and ask for diamonds only afterwards.</summary>
    [Fact]
    public void Balls_that_were_given_pay_first()
    {
        BannersStash.AddToStash(Rarity.Uncommon, 2);
        Open();
        var (before, first) = (Diamonds.Count, Cards(Rarity.Uncommon));
        Assert.Equal("x2", Price(Rarity.Uncommon));
        Buy(Rarity.Uncommon);
        Assert.Equal("x1", Price(Rarity.Uncommon));
        Buy(Rarity.Uncommon);
        Assert.Equal(("60", before), (Price(Rarity.Uncommon), Diamonds.Count));
        Assert.All(first, id => Assert.True(SidekickSystem.IsUnlocked(id)));
        Buy(Rarity.Uncommon);
        Assert.Equal(before - 60, Diamonds.Count);
    }

    [Theory, InlineData(1, 18), InlineData(3, 40)]
    public void Who_taps_on_opens_all_presents_and_pays_for_no_ball(int presents, int taps)
    {
        BannersStash.AddToStash(Rarity.Common, presents);
        Open();
        var (before, place) = (Diamonds.Count, HeadlessHost.PlaceOf(host.Find("BuyCommon")));
        for (var tap = 0; tap < taps; tap++) host.Tap(place).Run(0.22f);
        Assert.Equal(("30", before, false), (Price(Rarity.Common), Diamonds.Count, IsRevealing));
        host.Run(0.7f).Tap(place).Run(0.5f);
        Assert.Equal(before - 30, Diamonds.Count);
    }

    [Fact]
    public void What_was_bought_in_its_game_has_a_tick()
    {
        Open();
        var card = Cards(Rarity.Common)[1];
        bool HasTick() => Machine(Rarity.Common).ItemViews[1].Node.Find("Owned")!.Active;
        Assert.False(HasTick());
        ContentItem.Give(SidekickSystem.GetItemInfo(card)!.Thing);
        Open();
        Assert.Equal((card, true), (Cards(Rarity.Common)[1], HasTick()));
    }

    [Fact]
    public void What_cannot_be_paid_changes_nothing()
    {
        Open();
        Diamonds.Count = 4;
        var cards = Cards(Rarity.Common);
        host.Tap("BuyCommon").Tap("ShuffleCommon").Run(2);
        Assert.Equal((4, 0, false), (Diamonds.Count, SidekickSystem.GetUnlockedNumber(), IsRevealing));
        Assert.Equal(cards, Cards(Rarity.Common));
    }

    [Theory, InlineData(30, 0, true), InlineData(29, 0, false), InlineData(0, 1, true)]
    public void A_button_moves_while_its_ball_can_be_paid(int diamonds, int presents, bool moves)
    {
        if (presents > 0) BannersStash.AddToStash(Rarity.Common, presents);
        Open();
        Diamonds.Count = diamonds;
        host.Run(2);
        Assert.Equal(moves, host.Find("BuyCommon").Require<TweenEffectObject>().IsPlaying);
    }

    /// <summary>The way is in pixels of a screen 720 high. Farther than a finger slips, it leads to the next machine.</summary>
    [Theory, InlineData(14), InlineData(-25), InlineData(34)]
    public void A_tap_that_slips_sideways_buys(int way)
    {
        Open();
        var (before, place) = (Diamonds.Count, HeadlessHost.PlaceOf(host.Find("BuyCommon")));
        host.Drag(place, place + new Vector2(way, 0), 0.15f).Run(1);
        Assert.Equal(before - 30, Diamonds.Count);
        Diamonds.Count = 29;
        Assert.True(host.Find("BuyCommon").Require<AlphaGroup>().Alpha < 1);
    }

    [Theory, InlineData("BuyCommon"), InlineData("ShuffleCommon")]
    public void A_stroke_over_a_price_out_and_back_pays_nothing(string price)
    {
        Open();
        var (before, place) = (Diamonds.Count, HeadlessHost.PlaceOf(host.Find(price)));
        host.Press(place).Move(place + new Vector2(0, 60)).Release(place).Run(1);
        Assert.Equal(before, Diamonds.Count);
    }

    [Fact]
    public void Shuffling_brings_other_cards_after_a_second_and_hasty_taps_pay_once()
    {
        Open();
        var (before, cards) = (Diamonds.Count, Cards(Rarity.Common));
        host.Tap("ShuffleCommon").Tap("ShuffleCommon").Tap("BuyCommon").Run(0.7f);
        Assert.Equal(cards, Cards(Rarity.Common));
        host.Run(0.6f);
        Assert.NotEqual(cards, Cards(Rarity.Common));
        Assert.Equal((before - 5, 0), (Diamonds.Count, SidekickSystem.GetUnlockedNumber()));
        cards = Cards(Rarity.Common);
        Open();
        Assert.Equal(cards, Cards(Rarity.Common)); // the machine keeps its cards
    }

    /// <param name="way">The length of the drag in pixels of a screen 1280 wide, on which a unit is 67.</param>
    [Theory]
    [InlineData(-50, Rarity.Common)]
    [InlineData(-80, Rarity.Uncommon)]
    [InlineData(-600, Rarity.Uncommon)]
    public void A_drag_leads_to_the_next_machine(int way, Rarity middle)
    {
        Open();
        host.Drag(new Vector2(640, 650), new Vector2(640 + way, 650), 0.2f).Run(0.7f);
        Assert.Equal([middle], host.Scene.Root.AllBelow<Banner>().Where(banner => banner.IsInteractable).Select(banner => banner.Rarity));
        Assert.All(host.Scene.Root.AllBelow<Banner>(), banner => Assert.Equal(banner.Rarity == middle, banner.ItemViews[0].IsFace));
    }

    [Theory, InlineData(0.2f), InlineData(0.7f)]
    public void A_second_tap_on_the_next_machine_leads_no_farther(float later)
    {
        Open();
        var next = HeadlessHost.PlaceOf(Machine(Rarity.Uncommon).Node);
        host.Tap(next).Run(later).Tap(next).Run(1);
        Assert.True(Machine(Rarity.Uncommon).IsInteractable);
    }

    [Theory, InlineData(16), InlineData(-30)]
    public void A_tap_that_slips_leads_to_the_next_machine_too(int way)
    {
        Open();
        var next = HeadlessHost.PlaceOf(host.Find("BuyUncommon"));
        host.Drag(next, next + new Vector2(way, 0), 0.15f).Run(1);
        Assert.True(Machine(Rarity.Uncommon).IsInteractable);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_room_behind_the_machines_comes_from_a_pack_or_stays_plain(bool hasPack)
    {
        if (!hasPack) ContentPack.All = [];
        host.Start("Sidekick").Run(1);
        var room = host.Find("Background").Require<Image>();
        Assert.Equal((hasPack ? "sidekick/room" : null, hasPack ? 1 : 0), (room.Picture?.Name, room.Tint.A));
    }

    [Fact]
    public void Touches_come_back_with_the_last_lock()
    {
        Open();
        var locker = host.Scene.Root.GetBelow<InputsLocker>()!;
        locker.DisableInputsForTime(2);
        locker.DisableInputsForTime(0.5f);
        host.Run(1);
        Assert.All(locker.Receivers, receiver => Assert.False(receiver.Interactable));
        host.Run(1.2f);
        Assert.All(locker.Receivers, receiver => Assert.True(receiver.Interactable));
    }

    [Fact]
    public void A_draw_with_an_unknown_sidekick_is_drawn_anew()
    {
        Preferences.SetInt("SidekickRareBanner0", 9999);
        Open();
        Assert.Equal([Rarity.Rare, Rarity.Uncommon, Rarity.Rare], Cards(Rarity.Rare).Select(SidekickSystem.GetRarity));
        Assert.Equal(3, Cards(Rarity.Rare).Distinct().Count());
    }
}
