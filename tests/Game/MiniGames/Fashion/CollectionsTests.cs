using Game.MiniGames.Fashion.Collections;
using Game.Reception.Hub;
using Walks;

namespace Tests.Game.MiniGames.Fashion;

public class CollectionsTests
{
    readonly HeadlessHost host = new();

    [Theory]
    [InlineData(0, 5, 1)]
    [InlineData(3, 5, 3)]
    [InlineData(7, 7, 5)]
    public void Short_collections_are_filled_up_and_only_the_middle_picture_can_go(int pictures, int tiles, int frames)
    {
        var child = new Child(host, 1);
        child.Start(Scenes.ReceptionFloor_1);
        var picture = Picture.Load("ui/symbols/ok");
        for (var i = 0; i < pictures; i++) SpritesRepository.AddToRepository(CollectionType.Hats, picture);
        StaticData.SelectedCollection = CollectionType.Hats;
        child.Start(Scenes.Collections);

        var (list, bank) = (World.Scene!.Root.GetBelow<CollectionsList>()!, World.Scene.Root.GetBelow<CollectionsListBank>()!);
        child.Await(() => bank.GetListLength() > 0, "collection");
        host.Step();
        Assert.Equal((tiles, frames), (bank.GetListLength(), list.Items.Count(item => item.Node.IsLive)));
        Assert.Equal(Math.Min(1, pictures), list.Items.Count(item => item.DeleteButton.Node.IsLive));
        Assert.Equal(Math.Max(0, pictures - 1), list.Centred); // the newest picture
        host.Drag(new Vector2(700, 400), new(1100, 400), 0.5f).Run(1);
        Assert.Equal(pictures == 0 ? tiles - 1 : pictures - 2, list.Centred);
        Assert.Equal(Math.Min(1, pictures), list.Items.Count(item => item.DeleteButton.Node.IsLive));
    }

    [Fact]
    public void Away_from_the_floors_a_button_leads_straight_to_its_collection()
    {
        var child = new Child(host, 1);
        child.Start(Scenes.ReceptionFloor_1);
        child.Start(Scenes.AccessorySelectType);
        var button = World.Scene!.Root.AddCanvas().Node.AddButton("ui/buttons/round-neutral", name: "Gallery");
        button.Node.Add(new TransitionButton { _collectionType = CollectionType.Tiaras });
        host.Step();
        button.Click();
        child.AwaitScene(Scenes.Collections);
        Assert.Equal(CollectionType.Tiaras, StaticData.SelectedCollection);
    }

    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(2, 0, 0)]
    [InlineData(2, 1, 0)]
    [InlineData(3, 1, 0)]
    [InlineData(3, 2, 1)]
    [InlineData(7, 0, 0)]
    [InlineData(7, 3, 2)]
    [InlineData(7, 6, 5)]
    public void The_picture_before_a_deleted_one_comes_to_the_middle(int pictures, int deleted, int next)
    {
        var child = new Child(host, 1);
        child.Start(Scenes.ReceptionFloor_1);
        for (var i = 0; i < pictures; i++) SpritesRepository.AddToRepository(CollectionType.Hats, Picture.Load($"minigames/salon/nails/polish-{i}"));
        StaticData.SelectedCollection = CollectionType.Hats;
        child.Start(Scenes.Collections);
        var root = World.Scene!.Root;
        var (list, bank) = (root.GetBelow<CollectionsList>()!, root.GetBelow<CollectionsListBank>()!);
        child.Await(() => bank.DataLenght == pictures, "collection");
        list.Node.Require<CircularList>().Place = deleted;
        list.GetCenteredBox().DeleteButton.Click();
        root.Find("Yes")!.Require<Button>().Click();
        child.Await(() => bank.DataLenght == pictures - 1, "the others");
        Assert.Equal((next, next), (list.Centred, list.GetCenteredBox().ContentID));
        host.Run(0.4f);
        foreach (var item in list.Items) item.Node.Require<Button>().Click(); // a finger that still drums on the bin
        host.Run(1);
        Assert.Equal(next, list.Centred);
    }

    [Fact]
    public void A_hasty_second_press_deletes_no_second_picture()
    {
        var child = new Child(host, 1);
        child.Start(Scenes.ReceptionFloor_1);
        for (var i = 0; i < 3; i++) SpritesRepository.AddToRepository(CollectionType.Hats, Picture.Load("ui/symbols/ok"));
        StaticData.SelectedCollection = CollectionType.Hats;
        child.Start(Scenes.Collections);
        var root = World.Scene!.Root;
        var (list, bank) = (root.GetBelow<CollectionsList>()!, root.GetBelow<CollectionsListBank>()!);
        child.Await(() => bank.GetListLength() > 0, "collection");
        host.Drag(new Vector2(700, 400), new(1100, 400), 0.5f).Run(1);
        list.GetCenteredBox().DeleteButton.Click();
        for (var press = 0; press < 2; press++)
        {
            root.Find("Yes")!.Require<Button>().Click();
            list.GetCenteredBox().DeleteButton.Click(); // the deleted picture is still shown
        }
        child.Await(() => bank.DataLenght == 2, "the others");
        host.Run(0.3f); // the question fades
        Assert.False(root.Find("Delete?")!.Active);
        Assert.Equal(2, SpritesRepository.GetTextureCount(CollectionType.Hats));
    }
}
