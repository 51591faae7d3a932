using Game.MiniGames.Fashion.Accessories;
using SkiaSharp;
using Walks;

namespace Tests.Game.MiniGames.Fashion;

public class AccessoriesTests
{
    readonly HeadlessHost host = new();
    readonly Child child;

    public AccessoriesTests()
    {
        Player.FinishLessons();
        child = new(host, 1);
        child.Start(Scenes.ReceptionFloor_1); // the first dolls are created here
    }

    static Node Root => World.Scene!.Root;

    static int Diamonds => ResourceSystem.GetResource(ResourceType.Diamonds).Count;

    static bool CanComplete => Root.GetBelow<CompleteStepButton>()!.IsShown;

    public static TheoryData<AccessoryType> Kinds => [.. AccessoryKind.All.Select(kind => kind.Type)];

    [Theory, MemberData(nameof(Kinds))]
    public void Each_kind_is_set_with_stones_that_suit_it_and_photographed(AccessoryType kind)
    {
        SceneLoaderParams.AccessoryType = kind;
        child.Start(Scenes.AccessoryCreation);
        Assert.True(CanComplete);
        child.Tap("Accessory5");
        child.Tap("Complete");
        Assert.False(CanComplete);
        var accessory = Root.GetBelow<AccessoryCustomization>()!.Accessory!;
        Assert.Equal(10, accessory.DecorationsData.Intersect(DecorationData.All).Count());
        Assert.All(accessory.Stones, stone => Assert.Null(stone.Picture));
        child.Tap("Decoration3");
        child.Tap("Decoration4");
        child.Wait(1);
        Assert.True(CanComplete);
        Assert.Equal(accessory.DecorationsData[4], accessory.Decoration);
        host.Tap("Decoration5");
        host.Tap("Complete");
        Assert.All(accessory.Stones, stone => Assert.NotNull(stone.Picture)); // the photo needs them
        child.Await(() => Root.Find("Gift") != null, "box");
        Assert.Equal(1, SpritesRepository.GetTextureCount(Enum.Parse<CollectionType>(kind.ToString())));
    }

    [Fact]
    public void In_a_full_collection_the_child_makes_room_and_the_visitor_who_waited_pays_more()
    {
        var picture = Picture.Load("ui/symbols/ok");
        for (var i = 0; i < 30; i++) SpritesRepository.AddToRepository(CollectionType.Bags, picture);
        Assert.Equal(30, SpritesRepository.GetTextureCount(CollectionType.Bags));
        new AccessoryTaskData(1, AccessoryType.Bags).BeginTask();
        child.AwaitScene(Scenes.AccessoryCreation);
        var before = Diamonds;
        child.Tap("Complete");
        child.Tap("Decoration1");
        child.Tap("Complete");
        child.PlayAlong();
        Assert.Equal((before + 20, 30), (Diamonds, SpritesRepository.GetTextureCount(CollectionType.Bags)));
    }

    [Fact]
    public void Another_look_loses_its_stones_and_stones_that_do_not_suit_change_nothing()
    {
        child.Start(Scenes.AccessoryCreation);
        var all = Root.GetBelow<AccessoryCustomization>()!;
        var (bag, strange) = (all.Accessory!, DecorationData.All.First(stone => !all.Accessory!.DecorationsData.Contains(stone)));
        bag.SetDecoration(bag.DecorationsData[0]);
        bag.SetDecoration(strange);
        Assert.Equal(bag.DecorationsData[0], bag.Decoration);
        all.SelectAccessory(new(AccessoryType.Bags, 1));
        Assert.Equal((bag, null), (all.Accessory, bag.Decoration));
        all.SelectAccessory(new(AccessoryType.Bags, AccessoryKind.Looks));
        Assert.NotEqual(bag, all.Accessory);
        Assert.False(bag.Node.Active);
    }

    [Theory, InlineData(Event.Halloween, true), InlineData(Event.None, false), InlineData(null, false)]
    public void A_feast_brings_an_accessory_and_a_stone_while_it_lasts(Event? today, bool isThere)
    {
        if (today is { } feast) Feasts.Begin(feast);
        SceneLoaderParams.AccessoryType = AccessoryType.Bags;
        child.Start(Scenes.AccessoryCreation);
        var all = Root.GetBelow<AccessoryCustomization>()!;
        var panel = child.Find("Accessory0").GetInParents<SelectableItemsPanel>()!;
        Assert.Equal(isThere ? [0, 14, 13, 12, 1, 2, 3, 4, 5] : [0, 1, 2, 3, 4, 5], panel.SelectButtons.Select(button => button.Id));
        Assert.Equal(0, panel.Selected?.Id);
        if (isThere)
        {
            child.Tap("Accessory14");
            Assert.True(all.Accessory!.Contains(new(AccessoryType.Bags, 12)));
        }
        child.Tap("Complete");
        var stones = Root.Find("Decoration0")!.GetInParents<SelectableItemsPanel>()!.SelectButtons;
        Assert.Equal(isThere ? 14 : 10, stones.Count);
        if (!isThere) return;
        stones[1].ForceSelect();
        Assert.Equal("bat", all.Accessory!.Decoration?.Name);
        child.Tap("Complete");
        child.Await(() => Root.Find("Gift") != null, "box");
        using var photo = SpritesRepository.GetFromRepository(CollectionType.Bags)[0];
        using var pixels = SKBitmap.FromImage(photo.Pixels(1));
        Assert.Equal(255, pixels.GetPixel(pixels.Width / 2, pixels.Height / 2).Alpha);
    }

    /// <summary>A visitor wishes for something to wear, and an egg is none.</summary>
    [Theory, InlineData(0, 10), InlineData(-2, 9)]
    public void Easter_offers_its_egg_to_everybody_but_visitors(int doll, int cards)
    {
        Feasts.Begin(Event.Easter);
        MainGameController.Instance!.currentDollSkin = doll;
        child.Start(Scenes.AccessorySelectType);
        child.Wait(2);
        Assert.Equal(cards, Root.GetBelow<AccessoriesListBank>()!.GetListLength());
    }

    [Fact]
    public void A_feast_adds_its_card_in_front_and_new_backs_and_leads_to_its_game()
    {
        child.Start(Scenes.AccessorySelectType);
        var bank = Root.GetBelow<AccessoriesListBank>()!;
        bank.UpdateBacks(["accessories/bags-0", "accessories/bags-1"]);
        bank.SetNewItem(new("", "icons/egg", AccessoryType.Eggs));
        Assert.Equal((10, AccessoryType.Eggs), (bank.GetListLength(), bank.GetListContent(0).AccessoryType));
        Assert.Equal("accessories/bags-1", bank.GetListContent(4).SpriteBack);
        Assert.StartsWith("accessories/bags-", bank.GetListContent(0).SpriteBack);
        child.Tap("CardsApply");
        child.AwaitScene(Scenes.EventScene);
    }
}
