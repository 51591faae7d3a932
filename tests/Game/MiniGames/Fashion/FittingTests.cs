using Common.Characters.Fitting;
using Game.MiniGames.Fashion.Fitting;
using Game.MiniGames.Fashion.Photo;
using Walks;

namespace Tests.Game.MiniGames.Fashion;

public class FittingTests
{
    readonly HeadlessHost host = new();
    readonly Child child;

    public FittingTests()
    {
        Player.FinishLessons();
        child = new(host, 1);
        child.Start(Scenes.ReceptionFloor_1); // the first dolls are created here
    }

    static Node Root => World.Scene!.Root;

    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    void AwaitButton(string name) => child.Await(() => child.Find(name).Require<ApplyButton>().IsShown, name);

    static void Wear(LookEntry part, string skin)
    {
        var look = SaveManager.GetSkinVariant(MainGameController.Instance!.currentDollSkin);
        look.Skins[(int)part] = skin;
        SaveManager.SetSkinVariant(look);
    }

    [Fact]
    public void Hats_that_would_crush_the_hair_are_not_offered_and_none_comes_first()
    {
        Wear(LookEntry.Hair, "front_hair/front_hair_17");
        child.Start(Scenes.FittingScene);
        child.Tap("KindHat");
        var hats = Root.AllBelow<SkinItemButton>(inactiveToo: false).Where(item => item.ItemType == ItemType.Hat).ToList();
        Assert.Equal("Hat-none Hat-hat_0 Hat-hat_2", string.Join(' ', hats.Take(3).Select(hat => hat.Node.Name)));
        Assert.DoesNotContain(hats, hat => hat.Skin.EndsWith("hat_9"));

        var (doll, changes) = (Root.GetBelow<DollsSkinController>()!, 0);
        Root.GetBelow<ItemData>()!.OnEquipped += (_, _) => changes++;
        child.Tap("Hat-hat_0");
        child.Tap("Hat-hat_0");
        Assert.Equal((1, "hat_0"), (changes, doll.Doll.Worn("hat")));
        child.Tap("KindShoes");
        child.Tap("KindHat");
        Assert.True(child.Find("Hat-hat_0").Require<SelectedIconChanger>().IsSelected);
    }

    [Fact]
    public void A_list_is_where_the_child_has_left_it()
    {
        child.Start(Scenes.FittingScene);
        child.Tap("KindHat");
        var list = Root.Find("Hats")!.Require<ScrollView>();
        host.Wheel(HeadlessHost.PlaceOf(list.Node), -2).Run(2);
        var place = list.Content.Node.Position;
        Assert.True(place.Y > 300);
        foreach (var kind in (string[])["KindGlasses", "KindHat", "KindShoes", "KindHat"]) host.Tap(kind).Run(0.5f);
        Assert.Equal(place, list.Content.Node.Position);
    }

    /// <summary>A child that looks through a list wipes up and down, but hardly ever straight.</summary>
    [Theory, InlineData(60), InlineData(12)]
    public void Who_looks_through_a_list_puts_nothing_on(int framesPerSecond)
    {
        child.Start(Scenes.FittingScene);
        child.Tap("KindDress");
        host.Run(1).FrameSeconds = 1f / framesPerSecond;
        var worn = new List<Vector2>();
        var list = HeadlessHost.PlaceOf(Root.Find("Dresss")!);
        var way = Vector2.Zero;
        Root.GetBelow<ItemData>()!.OnEquipped += (_, _) => worn.Add(way);
        foreach (var side in (float[])[-1, 1])
            foreach (var aside in (float[])[30, 80, 120])
                foreach (var length in (float[])[50, 90, 250, -50, -90, -250])
                {
                    way = new(-side * aside, length);
                    var start = list + new Vector2(side * 60, -length / 2);
                    host.Drag(start, start + way, 0.25f).Run(0.6f);
                }
        Assert.Empty(worn);
    }

    [Fact]
    public void Kinds_and_clothes_can_be_pulled_onto_the_doll_but_not_for_money()
    {
        child.Start(Scenes.FittingScene);
        var (doll, before) = (Root.GetBelow<DollsSkinController>()!.Doll, Diamonds);
        Vector2 face = new(500, 400);
        Vector2 PlaceOf(string thing) => HeadlessHost.PlaceOf(host.Find(thing));
        void Pull(string thing, params ReadOnlySpan<Vector2> way)
        {
            host.Run(1).Press(PlaceOf(thing));
            foreach (var place in way) host.Run(0.2f).Move(place);
            host.Run(0.2f).Release(way[^1]).Run(0.5f);
        }

        Pull("KindHat", face);
        Pull("Hat-hat_2", face);
        Assert.Equal("hat_2", doll.Worn("hat"));
        Pull("Hat-hat_0", PlaceOf("Hat-hat_0") + new Vector2(0, 150), face); // scrolls first
        Assert.Equal("hat_0", doll.Worn("hat"));
        Pull("Hat-hat_2", face, PlaceOf("Hat-hat_0")); // back into the list
        Pull("Hat-hat_4", face);
        Assert.Equal(("hat_0", before), (doll.Worn("hat"), Diamonds));
        Pull("Hat-none", face);
        Assert.True(string.IsNullOrEmpty(doll.Worn("hat")));
    }

    /// <summary>On the second visit, the doll comes in what the hand pointed at on the first.</summary>
    [Theory]
    [InlineData(960, 1)]
    [InlineData(1280, 2)]
    [InlineData(1600, 2)]
    public void The_side_mirrors_show_her_whole_face_or_nothing(int width, int seenWithHerClothes)
    {
        host.Resize(width, 720);
        child.Start(Scenes.FittingScene);
        foreach (var kind in (string[])["KindDress", "KindHat", "KindGlasses", "KindShoes"])
        {
            child.Tap(kind);
            child.Wait(2);
            var images = Root.AllBelow<MirrorImage>().Select(image => image.Node.Require<DollsSkinController>())
                .Where(image => image.Doll.Tint.A > 0).ToList();
            Assert.Equal(kind == "KindDress" ? seenWithHerClothes : 0, images.Count);
            foreach (var face in images.Select(image => image.Face))
                foreach (var edge in (Vector2[])[new(face.Min.X, face.Center.Y), new(face.Max.X, face.Center.Y)])
                    Assert.Null(Interface.Touched(Camera.Main!.ToScreen(edge)));
        }
    }

    [Fact]
    public void The_hand_leads_to_the_photo_on_every_visit()
    {
        child.FollowsOnlyHand = true;
        for (var visit = 1; visit <= 2; visit++)
        {
            child.Start(Scenes.FittingScene);
            child.PlayAlong(() => World.Scene!.Name == nameof(Scenes.PhotoRoom));
        }
    }

    [Fact]
    public void Only_who_has_put_something_on_is_asked_before_leaving()
    {
        child.Start(Scenes.FittingScene);
        var game = Root.GetBelow<MiniGameController>()!;
        for (var i = 0; i < 4; i++)
            foreach (var kind in (string[])["KindHat", "KindShoes"]) host.Tap(kind).Run(0.2f);
        Assert.False(game.IsHalfMade);
        child.Start(Scenes.FittingScene);
        child.Tap("Glasses-glasses_1");
        Assert.True(Root.GetBelow<MiniGameController>()!.IsHalfMade);
        child.Tap("Complete");
        Assert.False(Root.GetBelow<MiniGameController>()!.IsHalfMade);
    }

    [Fact]
    public void A_feast_sells_its_hat_while_it_lasts_and_who_has_bought_it_keeps_it()
    {
        Node? Visit(Event today)
        {
            Feasts.Begin(today);
            child.Start(Scenes.FittingScene);
            return Root.Find("Hat-hat_hw_0");
        }
        Assert.Null(Visit(Event.None));
        ResourceSystem.GetResource(ResourceType.Pumpkin).Count = 122;
        Assert.Equal(1, Visit(Event.Halloween)?.SiblingIndex); // the first place is for "no hat"
        child.Tap("KindHat");
        child.Tap("Hat-hat_hw_0");
        Assert.Equal(("hat_hw_0", 2),
            (Root.GetBelow<DollsSkinController>()!.Doll.Worn("hat"), ResourceSystem.GetResource(ResourceType.Pumpkin).Count));
        Assert.NotNull(Visit(Event.None));

        bool IsFree(string shoes) => Root.Find("Shoes-" + shoes)!.Require<ContentItem>().IsAvailable;
        child.Tap("KindShoes");
        Assert.Equal((false, false), (IsFree("shoes_5"), IsFree("shoes_9")));
        Visit(Event.Summer);
        child.Tap("KindShoes");
        child.Wait(1);
        Assert.Equal((false, true), (IsFree("shoes_5"), IsFree("shoes_9")));
    }

    [Fact]
    public void What_a_doll_came_in_is_not_sold_to_her_and_a_late_tap_changes_nothing()
    {
        Wear(LookEntry.Hat, "front_hats/front_hat_4");
        child.Start(Scenes.FittingScene);
        var before = Diamonds;
        Wear(LookEntry.Hat, "front_hats/front_hat_0"); // on a later visit, the first hat is still hers
        child.Start(Scenes.FittingScene);
        child.Tap("KindHat");
        child.Tap("Hat-hat_4");
        var doll = Root.GetBelow<DollsSkinController>()!.Doll;
        Assert.Equal(("hat_4", before), (doll.Worn("hat"), Diamonds));
        child.Wait(3);
        host.Tap("Complete");
        host.Tap("Hat-hat_0");
        Assert.Equal("hat_4", doll.Worn("hat"));
    }

    [Fact]
    public void The_visitor_who_asked_for_new_clothes_pays_more()
    {
        new MiniGameTaskData(1, Scenes.FittingScene).BeginTask();
        child.AwaitScene(Scenes.FittingScene);
        var before = Diamonds;
        child.Wait(4);
        child.Tap("Complete");
        child.AwaitScene(Scenes.PhotoRoom);
        child.PlayAlong();
        Assert.Equal(before + 25, Diamonds);
    }

    [Fact]
    public void Whoever_goes_home_during_the_applause_gets_home()
    {
        child.Start(Scenes.FittingScene);
        child.Wait(4);
        child.Tap("Complete");
        child.Wait(2.2f);
        Assert.Equal("cheer", Root.GetBelow<DollsSkinController>()!.Doll.Current);
        child.Tap("Home");
        child.Wait(6);
        Assert.NotEqual(nameof(Scenes.PhotoRoom), World.Scene!.Name);
    }

    [Fact, ExpectError("PhotoRoom.dat")]
    public void Impatient_hands_get_four_poses_one_photo_and_one_reward_even_with_a_damaged_album()
    {
        File.WriteAllText(SpritesRepository.GetPath(CollectionType.PhotoRoom), "no pictures at all");
        child.Start(Scenes.PhotoRoom);
        var before = Diamonds;
        var poses = new HashSet<string>();
        var doll = Root.GetBelow<DollsSkinController>()!.Doll;
        host.Stepped += () => poses.Add(doll.Current ?? "");
        AwaitButton("BackgroundApply");
        child.Tap("BackgroundApply");
        child.Tap("Shoot");
        var button = HeadlessHost.PlaceOf(host.Find("Shoot"));
        for (var seen = 0; seen < 5; seen += Root.Find("Prints")!.Active ? 1 : 0) host.Tap(button).Run(0.2f);
        Assert.DoesNotContain(Root.AllBelow<Photo>(), print => print.Ignore); // none was chosen before it was seen
        host.Run(2).Drag("Print0", "Print1");
        host.Tap("Print3");
        AwaitButton("FrameApply");
        child.Tap("FrameApply");
        host.Tap(new Vector2(900, 300));
        child.Await(() => Root.Find("OK") is { IsLive: true }, "win panel");
        child.Wait(3);
        Assert.Equal(4, poses.Count(pose => pose.StartsWith("photo_")));
        Assert.Equal((10, 1), (Diamonds - before, SpritesRepository.GetTextureCount(CollectionType.PhotoRoom)));
    }

    [Fact]
    public void A_place_that_was_bought_is_there_at_once_and_stays_bought()
    {
        child.Start(Scenes.PhotoRoom);
        child.Wait(4);
        var before = Diamonds;
        child.Tap("Places1");
        child.Tap("Places2");
        child.Tap("Places3");
        child.Wait(0.5f);
        Assert.Null(Root.Find("Room3"));
        var price = child.Find("Places3").Find("Price")!;
        var place = HeadlessHost.PlaceOf(price);
        host.Press(place).Move(place + new Vector2(60, 0)).Release(place).Run(0.3f); // a stroke across it, which only makes it jump
        Assert.Equal((before, true), (Diamonds, price.Sway.Scale != default));
        child.Wait(1);
        host.Tap("Places3").Run(0.2f); // the picture, which only points at its price
        Assert.Equal((before, true), (Diamonds, price.Sway.Scale != default));
        child.Tap(price);
        child.Wait(0.5f);
        Assert.Equal((15, true, false), (before - Diamonds, child.Find("Room3").IsLive, Root.Find("Room2")!.Active));
        child.Start(Scenes.PhotoRoom);
        child.Wait(4);
        Assert.True(BackgroundTile.All()[3].IsFree);
        Assert.False(Root.Find("Places3")!.Find("Price")!.Active);
    }
}
