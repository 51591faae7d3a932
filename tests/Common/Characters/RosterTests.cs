using Game.Reception.Hub;

namespace Tests.Common.Characters;

public class RosterTests
{
    static TestDollList Roster(HeadlessHost host) => host.Scene.Root.GetBelow<TestDollList>()!;

    static Resource Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds);

    /// <summary>Opens a hall whose player has that many dolls, with the row of dolls open.</summary>
    static HeadlessHost Open(int dolls, params int[] inReception)
    {
        var host = new HeadlessHost(1920, 1080);
        for (var id = 0; id < dolls; id++) SaveManager.SetSkinVariant(new(id, ReadyDolls.Look(id).Skins) { SiblingIndex = id });
        SaveManager.AddSkinsForReception([.. inReception]);
        return Enter(host);
    }

    static HeadlessHost Enter(HeadlessHost host)
    {
        host.Start("RosterYard").Run(0.2f);
        return host.Tap("Dolls").Run(0.8f);
    }

    static Vector2 PlaceOf(HeadlessHost host, int doll) => HeadlessHost.PlaceOf(Roster(host).Dolls[doll].Slot.Node);

    static HeadlessHost Pull(HeadlessHost host, int doll, Vector2 by) =>
        host.Drag(PlaceOf(host, doll), PlaceOf(host, doll) + by, 0.2f).Run(0.4f);

    static int InHall(HeadlessHost host) => Roster(host).Floor.ActiveDollsInReception.Count;

    [Theory]
    [InlineData(0, 66, 1)]
    [InlineData(0, 65, 0)]
    [InlineData(-300, 60, 0)]
    [InlineData(-300, 170, 1)]
    public void A_doll_comes_out_of_its_card_with_the_finger_and_the_row_moves_otherwise(int x, int y, int inHall)
    {
        var host = Open(20);
        var before = PlaceOf(host, 3).X;
        Pull(host, 3, new(x, y));
        Assert.Equal(inHall, InHall(host));
        Assert.Equal(x != 0, PlaceOf(host, 3).X < before - 100);
        Assert.Equal(inHall == 0, Roster(host).Dolls[3].Node.Active);
    }

    /// <summary>Small pulls often begin sideways, too, or end low.</summary>
    [Theory]
    [InlineData(20, 500, 50, 0)] // the row is at its end, so the finger leaves the card
    [InlineData(20, 500, -100, 0)]
    [InlineData(20, 300, 90, 0)]
    [InlineData(20, 300, 170, 1)]
    [InlineData(20, 100, 90, 1)]
    [InlineData(3, 300, 90, 1)] // there is nothing to scroll
    public void A_drag_that_begins_sideways_takes_a_doll_out_only_if_it_rises(int dolls, int x, int y, int inHall)
    {
        var host = Open(dolls);
        var place = PlaceOf(host, 1);
        host.Press(place).Move(place + new Vector2(x, 0)).Move(place + new Vector2(x, y)).Run(0.1f);
        Assert.Equal(inHall == 1, Roster(host).Lifted.Doll != null);
        host.Release(place + new Vector2(x, y)).Run(0.4f);
        Assert.Equal(inHall, InHall(host));
    }

    [Fact]
    public void A_finger_that_stops_the_gliding_row_may_tremble_before_it_scrolls_on()
    {
        var host = Open(20);
        var place = PlaceOf(host, 3);
        host.Drag(place, place - new Vector2(500, 0), 0.15f).Run(0.1f);
        host.Press(place).Move(place + new Vector2(2, 4)).Move(place + new Vector2(-200, 10));
        Assert.Equal((null, true), (Roster(host).Lifted.Doll, Roster(host).Panel.Scroll.IsDragged));
    }

    [Theory]
    [InlineData(-40, 0)]
    [InlineData(0, 40)]
    public void A_tap_that_slips_chooses_a_doll_and_the_row_stays(int x, int y)
    {
        var host = Open(20);
        var before = PlaceOf(host, 3);
        Pull(host, 3, new(x, y));
        Assert.True(Roster(host).Dolls[3].DeleteButton.Node.Active);
        Assert.InRange(Vector2.Distance(before, PlaceOf(host, 3)), 0, 40);
    }

    [Fact]
    public void A_full_hall_says_so_once_and_the_row_still_scrolls()
    {
        var host = Open(12);
        for (var i = 0; i < 5; i++) Pull(host, i, new(0, 500));
        var said = 0;
        MaxPersonInScene.OnMaxPersonInSceneReached += () => said++;
        var panel = host.Find("Full");

        Pull(host, 6, new(500, 10)); // beyond the row's end
        Pull(host, 6, new(-400, 10));
        Assert.Equal((0, false), (said, panel.Active));
        var place = PlaceOf(host, 7);
        host.Press(place).Move(place + new Vector2(0, 60)).Move(place + new Vector2(0, 300)).Run(0.2f);
        Assert.Equal((1, true), (said, panel.Active));
        Assert.InRange(panel.Scale.X, 1.1f, 1.2f);
        host.Release(place + new Vector2(0, 300)).Run(3);
        Assert.Equal((1, false, 5), (said, panel.Active, InHall(host)));
    }

    /// <summary>The row is hidden, for example, when another doll sits down to play.</summary>
    [Fact]
    public void A_doll_in_the_hand_goes_home_if_the_row_is_hidden_meanwhile()
    {
        var host = Open(5);
        var place = PlaceOf(host, 2);
        host.Press(place).Move(place + new Vector2(0, 60)).Move(place + new Vector2(0, 400)).Run(0.2f);
        var row = Roster(host).Node;
        row.Active = false;
        host.Release(place + new Vector2(0, 400)).Run(0.2f);
        row.Active = true;
        host.Run(0.5f);
        Assert.Equal((null, 0), (Roster(host).Lifted.Doll, InHall(host)));
        host.Tap("Dolls").Run(0.8f);
        Assert.False(Roster(host).Panel.IsShowPanel);
    }

    [Fact]
    public void A_tapped_doll_goes_home_though_the_row_closes_at_once()
    {
        var host = Open(5);
        host.Tap(PlaceOf(host, 2)).Tap("Dolls").Run(1.5f);
        Assert.Null(Roster(host).Lifted.Doll);
    }

    [Fact]
    public void A_doll_put_back_into_the_row_stays_there_when_the_floor_is_entered_again()
    {
        var host = Open(5);
        Pull(host, 1, new(0, 450));
        Pull(host, 2, new(300, 450));
        Assert.Equal([1, 2], SaveManager.GetSkinsForReception());
        host.Run(1);
        var doll = Roster(host).Floor.ActiveDollsInReception[0];
        var held = Camera.Main!.ToScreen(doll.Doll.PointToWorld("hold"));
        host.Drag(held, held with { Y = 120 }).Run(0.5f);
        Assert.True(Roster(host).Dolls[1].Node.Active);

        MainGameController.Instance!.SaveTutorial();
        Enter(host);
        Roster(host).LoadDollsForReception();
        Assert.Equal([2], Roster(host).Floor.ActiveDollsInReception.Select(there => there.SkinIndex));
    }

    /// <summary>Tests this in a real hall, where one doll is always served.</summary>
    [Fact]
    public void Somebody_else_is_served_when_the_served_doll_lies_in_the_row_or_is_no_more()
    {
        var host = new HeadlessHost();
        MainGameController.Instance!.currentDollSkin = 0;
        host.Start("ReceptionFloor_1").Run(0.5f).Tap("Dolls").Run(0.8f);
        int[] Hall() => [.. ScriptsController.Instance!.floorController.ActiveDollsInReception.Select(doll => doll.SkinIndex).Order()];

        var doll = ScriptsController.Instance!.floorController.GetCurrentDoll()!.SkinsController;
        var held = Camera.Main!.ToScreen(doll.Doll.PointToWorld("hold"));
        host.Drag(held, held with { Y = 100 }).Run(0.5f);
        Assert.Equal([1, 2, 3], Hall());
        host.Start("ReceptionFloor_1").Run(0.5f);
        Assert.Equal([1, 2, 3], Hall());

        Roster(host).DeleteDoll(MainGameController.Instance.currentDollSkin);
        Assert.NotNull(ScriptsController.Instance!.floorController.GetCurrentDoll());
        MainGameController.Instance.currentDollSkin = 0; // as after a new start of the program
        SaveManager.DeleteSkinVariant(0);
        host.Start("ReceptionFloor_1").Run(0.5f);
        Assert.NotNull(ScriptsController.Instance!.floorController.GetCurrentDoll());
    }

    [Fact]
    public void The_halls_of_all_floors_together_remember_the_newest_dolls()
    {
        var host = Open(8, 0, 1, 2, 3, 4);
        MainGameController.Instance!.SaveTutorial();
        Pull(host, 6, new(0, 450));
        Assert.Equal(5, SaveManager.GetSkinsForReception().Count);
        Assert.Contains(6, SaveManager.GetSkinsForReception());
    }

    [Fact]
    public void Escape_closes_what_is_open_before_it_leaves_the_floor()
    {
        var host = new HeadlessHost();
        host.Start("ReceptionFloor_1").Run(0.5f).Tap("Dolls").Run(0.8f);
        host.Tap(HeadlessHost.PlaceOf(Roster(host).Slots.First(slot => slot.IsEmpty).Node)).Run(0.5f);
        var maker = host.Find("Creation");
        Assert.True(maker.IsLive);
        host.Press(Key.Escape).Run(1);
        Assert.Equal(("ReceptionFloor_1", false), (host.Scene.Name, maker.IsLive));
        host.Press(Key.Escape).Run(1);
        Assert.Equal(("ReceptionFloor_1", false), (host.Scene.Name, Roster(host).Panel.IsShowPanel));
        host.Press(Key.Escape).RunUntil(() => host.Scene.Name == "MainMenu", 5);
    }

    [Theory]
    [InlineData(100, true)]
    [InlineData(330, false)]
    public void A_doll_of_the_floor_hangs_before_the_open_row_and_goes_home_if_it_is_let_go_there(int height, bool goesHome)
    {
        var host = new HeadlessHost();
        host.Start("ReceptionFloor_1").Run(0.5f).Tap("Dolls").Run(0.8f);
        var doll = Roster(host).Floor.ActiveDollsInReception[1];
        var inCard = Roster(host).Dolls.First(card => card.Index == doll.SkinIndex).Doll;
        var own = inCard.GetCurrentSkinByItemType(ItemType.Dress);
        doll.Equip("outfit/swimsuit_1", ItemType.Dress);
        var held = Camera.Main!.ToScreen(doll.Doll.PointToWorld("hold"));
        host.Press(held).Move(held with { Y = 100 }).Run(0.4f);
        Assert.Equal("outfit/swimsuit_1", inCard.GetCurrentSkinByItemType(ItemType.Dress));
        Assert.Equal((doll.SkinIndex, false), (Roster(host).Lifted.Doll?.SkinIndex, doll.Doll.Enabled));
        host.Move(held with { Y = height }).Run(0.2f).Release(held with { Y = height }).Run(0.5f);
        Assert.Equal((null, true), (Roster(host).Lifted.Doll, doll.Doll.Enabled));
        Assert.Equal(own, inCard.GetCurrentSkinByItemType(ItemType.Dress));
        Assert.Equal(goesHome, Roster(host).Dolls.First(card => card.Index == doll.SkinIndex).Node.Active);
        Assert.Equal(!goesHome, SaveManager.GetSkinsForReception().Contains(doll.SkinIndex));
    }

    [Theory]
    [InlineData(2, new[] { 0, 1, 3, 4, 2 })]
    [InlineData(7, new[] { 0, 1, 2, 3, 7 })]
    [InlineData(99, new[] { 0, 1, 2, 3, 4 })]
    public void A_starting_floor_holds_five_with_the_doll_that_is_served(int served, int[] expected)
    {
        var host = Open(9, 0, 1, 2, 3, 4, 5);
        MainGameController.Instance!.SaveTutorial();
        MainGameController.Instance.currentDollSkin = served;
        Roster(host).LoadDollsForReception();
        Roster(host).LoadCurrentDollForReception(hide: false);
        Assert.Equal(expected, Roster(host).Floor.ActiveDollsInReception.Select(there => there.SkinIndex));
    }

    [Fact]
    public void Three_dolls_always_stay_and_a_fourth_goes_only_after_a_question()
    {
        var host = Open(4);
        var delete = Roster(host).Dolls[3].DeleteButton;
        Swimwear.Remember(3, Swimwear.All[5]);
        host.Tap(PlaceOf(host, 3)).Run(0.3f).Tap(HeadlessHost.PlaceOf(delete.Node)).Run(0.6f).Tap("Keep").Run(0.6f);
        Assert.Equal((4, false), (SaveManager.GetSkinCount(), delete.Node.Active));
        host.Tap(PlaceOf(host, 3)).Run(0.3f).Tap("Dolls").Run(0.8f).Tap("Dolls").Run(0.8f);
        Assert.False(delete.Node.Active); // the button is gone, so nobody is deleted by mistake
        host.Tap(PlaceOf(host, 3)).Run(0.3f).Tap(HeadlessHost.PlaceOf(delete.Node)).Run(0.6f).Tap("Throw away").Run(0.6f);
        Assert.Equal([0, 1, 2], SaveManager.GetAllUserSkinsIndexes());
        Assert.True(Roster(host).Slots[3].IsEmpty);
        Assert.NotEqual(Swimwear.All[5], Swimwear.Of(3, "outfit/outfit_4")); // the next doll gets this number

        host.Tap(PlaceOf(host, 0)).Run(0.3f);
        Assert.False(Roster(host).Dolls[0].DeleteButton.Node.Active);
    }

    [Fact]
    public void Who_moves_up_in_the_row_when_others_are_thrown_away_is_seen_at_once()
    {
        var host = Open(16);
        for (var doll = 0; doll < 4; doll++) Roster(host).DeleteDoll(doll);
        host.Run(0.3f);
        var seen = Roster(host).Dolls.Where(doll => HeadlessHost.PlaceOf(doll.Slot.Node).X is > 0 and < 1920);
        Assert.DoesNotContain(seen, doll => !doll.Window.Active);
    }

    [Fact]
    public void Every_doll_that_is_paid_for_gets_a_card_of_its_own()
    {
        var host = Open(2);
        Diamonds.Count = 300;
        host.Tap(HeadlessHost.PlaceOf(Roster(host).Slots[3].Node)).Run(0.5f).Tap("Dice").Run(0.2f).Tap("Buy common").Run(3);
        Assert.Equal((250, "250"), (Diamonds.Count, host.Find("DiamondsCounter/Count").Require<Label>().Text));
        Roster(host).SetNewSiblingIndex(Roster(host).Slots[3]);
        host.Run(0.5f).Tap("Buy uncommon").Run(3);
        Assert.Equal((150, "150"), (Diamonds.Count, host.Find("Buy uncommon/Price").Require<Label>().Text));
        Assert.Equal([0, 1, 3, 2], Roster(host).Dolls.Select(doll => doll.Slot.ID));
        Assert.Equal([DollTypeBuy.Common, DollTypeBuy.Uncommon], [SaveManager.GetDollTypeBuy(2), SaveManager.GetDollTypeBuy(3)]);

        Diamonds.Count = 49;
        Roster(host).SetNewSiblingIndex(Roster(host).Slots[5]);
        host.Run(0.5f).Tap("Buy common").Run(3);
        Assert.Equal((49, 4), (Diamonds.Count, SaveManager.GetSkinCount()));
    }

    [Fact]
    public void The_doll_that_is_being_dressed_waits_until_she_is_bought()
    {
        var host = Open(4);
        Diamonds.Count = 500;
        host.Tap(HeadlessHost.PlaceOf(Roster(host).Slots[4].Node)).Run(0.5f);
        var usual = Worn();
        host.Tap("Dice").Run(0.2f);
        var dressed = Worn();
        Assert.NotEqual(usual, dressed);
        foreach (var leave in (Action[])[() => host.Tap("Creation/Board/Close"), () => host.Tap("Buy uncommon").Run(3), () => Enter(host)])
        {
            leave();
            host.Run(0.5f);
            Reopen();
            Assert.Equal(dressed, Worn());
        }

        host.Tap("Buy common").Run(0.5f).Tap("Dice").Run(3); // the bought one is still there for a moment
        Assert.Equal(dressed, string.Join(' ', SaveManager.GetSkinVariant(5).Skins));
        Assert.Equal(6, SaveManager.GetSkinCount());
        Reopen();
        Assert.Equal(usual, Worn());

        string Worn() => string.Join(' ', host.Scene.Root.GetBelow<TestDollCreate>()!.Doll.GetSkinVariant().Skins);
        void Reopen()
        {
            Roster(host).SetNewSiblingIndex(Roster(host).Slots[10]);
            host.Run(0.5f);
        }
    }

    /// <summary>Who saves up for a ready doll finds the same one, also after another floor or the next start.</summary>
    [Fact]
    public void The_ready_dolls_wait_until_they_are_bought_or_diced_anew()
    {
        var host = Open(4);
        Diamonds.Count = 500;
        OpenShop();
        var (rare, uncommon) = (Worn("rare"), Worn("uncommon"));
        Enter(host);
        OpenShop();
        Assert.Equal((rare, uncommon), (Worn("rare"), Worn("uncommon")));

        host.Tap("Rare dice").Run(1).Tap("Buy uncommon").Run(0.2f);
        var diced = Worn("rare");
        Assert.NotEqual(rare, diced);
        Enter(host); // at once: whoever was bought must not be for sale any more
        OpenShop();
        Assert.Equal((diced, false), (Worn("rare"), Worn("uncommon") == uncommon));
        Assert.Equal(5, SaveManager.GetSkinCount());

        SaveManager.SetSkinVariant(new(-4, ["body/brown", "outfit/of-another-version"]));
        Enter(host);
        OpenShop();
        host.Tap("Buy rare").Run(3);
        Assert.Equal((6, "body/brown"), (SaveManager.GetSkinCount(), SaveManager.GetSkinVariant(5)[LookEntry.Body]));

        void OpenShop()
        {
            Roster(host).SetNewSiblingIndex(Roster(host).Slots[10]);
            host.Run(0.5f);
        }

        string Worn(string kind)
        {
            var doll = host.Find("Stage " + kind).GetBelow<Skeleton>()!;
            return string.Join(' ', doll.Data.DefaultSkin.Keys.Select(doll.Worn));
        }
    }

    /// <summary>The rows scroll towards the doll, so only what reaches her was pulled.</summary>
    [Fact]
    public void Things_can_be_pulled_out_of_their_rows_onto_the_doll()
    {
        var host = Open(4);
        Roster(host).SetNewSiblingIndex(Roster(host).Slots[10]);
        host.Run(1);
        var creation = host.Scene.Root.GetBelow<TestDollCreate>()!;
        string Worn() => creation.Doll.GetCurrentSkinByItemType(ItemType.Dress);
        CreatePersonController.Item Other() =>
            creation.Creator.Items[ItemType.Dress].First(item => item.Skin != Worn() && ((FingerPlace)item.ItemButton.Node).IsReachable);
        Vector2 PlaceOf(CreatePersonController.Item item) => HeadlessHost.PlaceOf(item.ItemButton.Node);
        var (dress, doll) = (Other(), HeadlessHost.PlaceOf(host.Find("Stage common")));
        host.Drag(PlaceOf(dress), doll).Run(0.5f);
        Assert.Equal(dress.Skin, Worn());
        host.Drag(PlaceOf(Other()), Vector2.Lerp(PlaceOf(Other()), doll, 0.5f)).Run(0.5f);
        Assert.Equal(dress.Skin, Worn());
    }

    /// <summary>The rows open at what the doll wears, which may be far from their beginning.</summary>
    [Fact]
    public void Who_left_a_doll_half_dressed_sees_all_things_around_hers_at_once()
    {
        var host = Open(4);
        Reopen().Tap("Dice").Run(0.5f);
        Enter(host).WaitsForWorkers = true;
        Reopen().Run(0.2f);
        foreach (var row in host.Find("Things").AllBelow<ScrollView>())
        {
            var inSight = row.Content.Node.Children
                .Where(slot => MathF.Abs(row.Node.FromWorld(slot.WorldPosition).X) < row.Node.Frame.FullSize.X / 2);
            Assert.All(inSight, slot => Assert.True(slot.Find("Picture")!.Active, slot.Path));
        }

        HeadlessHost Reopen()
        {
            Roster(host).SetNewSiblingIndex(Roster(host).Slots[10]);
            return host.Run(0.5f);
        }
    }

    [Theory]
    [InlineData("Buy common", "Common", 50)]
    [InlineData("Buy rare", "Rare", 150)]
    public void A_doll_is_paid_for_once_however_often_its_price_is_pressed(string price, string kind, int cost)
    {
        var host = Open(2);
        Diamonds.Count = 500;
        var noted = new List<object>();
        AnalyticsManager.OnLogEvent += (name, fields) =>
            noted.AddRange(name is "Crystal_shoping" ? [fields!["Purchase_type"], fields["Cost"]] : name is "c_gp_create_avatar"
            ? fields!.Values : []);
        host.Tap(HeadlessHost.PlaceOf(Roster(host).Slots[3].Node)).Run(0.5f);
        for (var i = 0; i < 8; i++) host.Tap(price).Run(0.25f);
        host.Run(2);
        Assert.Equal((500 - cost, 3), (Diamonds.Count, Roster(host).Dolls.Count));
        Assert.Equal([kind, cost, "doll", cost], noted);
    }

    [Theory]
    [InlineData(29, true)]
    [InlineData(30, false)]
    public void Thirty_dolls_are_enough(int dolls, bool opens)
    {
        var host = Open(dolls);
        Roster(host).SetNewSiblingIndex(Roster(host).Slots[29]);
        Assert.Equal(opens, host.Find("Creation").Active);
    }

    [Fact]
    public void Dolls_drawn_by_lot_fit_together()
    {
        var looks = Enumerable.Range(0, 100)
            .Select(_ => DollDataAsset.Uncommon.GetRandomSkin([(DollPartType.hats, true), (DollPartType.hats, false)], isFront: true))
            .ToList();
        Assert.All(looks, look =>
            Assert.Equal($"front_head/front_{look[(int)DollPartType.body].Split('/')[1]}_head", look[(int)DollPartType.head]));
        Assert.All(looks, look => Assert.Equal("null", look[(int)DollPartType.hats]));
        Assert.InRange(looks.Count(look => look[(int)DollPartType.earrings] == "null"), 30, 70);
    }
}
