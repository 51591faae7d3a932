using SkiaSharp;
using Tests.Engine;
using Tests.Engine.Storage;

namespace Tests.Common.Kit;

public class AlbumTests
{
    const CollectionType Album = CollectionType.Dresses;

    readonly HeadlessHost host = Stage.Start();

    /// <summary>Steps once, so that writing belongs to the game's scene. Tasks of the test itself would make it wait for them.</summary>
    void Begin() => host.Step();

    static Picture Make(int width) => Picture.From(SKSurface.Create(new SKImageInfo(width, 10)).Snapshot());

    static int[] Widths => [.. SpritesRepository.GetFromRepository(Album).Select(picture => (int)picture.Size.X)];

    /// <param name="shown">The picture that the player saw at this place.</param>
    static bool Remove(int at, Picture? shown = null) => SpritesRepository.RemoveAt(Album, at, shown).Result;

    /// <summary>Adds a picture, and returns what the repository answers: 1 for a picture that has to wait.</summary>
    static int Add(Picture picture) => SpritesRepository.AddToRepository(Album, SavedPicture.Encoder(picture)).Result;

    [Fact]
    public void Pictures_keep_their_order_and_each_collection_is_its_own()
    {
        Begin();
        Assert.Empty(Widths);
        foreach (var width in (int[])[30, 40, 50]) SpritesRepository.AddToRepository(Album, Make(width));
        Assert.Equal([30, 40, 50], Widths);
        Assert.False(Remove(3));
        Assert.True(Remove(1));
        Assert.Equal([30, 50], Widths);
        Assert.Equal(0, SpritesRepository.GetTextureCount(CollectionType.Hats));
        Assert.True(Remove(0) && Remove(0));
        Assert.Equal((0, true), (SpritesRepository.GetTextureCount(Album), File.Exists(SpritesRepository.GetPath(Album))));
    }

    [Fact, ExpectError("Dresses.dat")]
    public void A_damaged_collection_is_set_aside_and_begins_anew()
    {
        Begin();
        var path = SpritesRepository.GetPath(Album);
        File.WriteAllText(path, "no pictures at all");
        Assert.Equal(0, SpritesRepository.GetTextureCount(Album));
        SpritesRepository.AddToRepository(Album, Make(20));
        Assert.Equal([20], Widths);
        Assert.Equal("no pictures at all", File.ReadAllText(path + ".damaged"));
    }

    [Fact]
    public void A_picture_that_is_damaged_or_empty_costs_no_other()
    {
        Begin();
        byte[][] pictures = [SavedPicture.Encoder(Make(20))(), [], [1, 2, 3], SavedPicture.Encoder(Make(30))()];
        IOHelper.WriteAlbum(pictures, SpritesRepository.GetPath(Album));
        Assert.Equal([20, 1, 1, 30], Widths);
        Assert.Equal([20, 1, 1, 30], SpritesRepository.GetPrints(Album, most: 30, side: 100).Select(picture => (int)picture.Size.X));
    }

    /// <summary>A data folder that came from somebody else may hold a link to the player's own pictures, and may be one itself.</summary>
    [Theory]
    [InlineData("waiting", "own")]
    [InlineData("waiting", "nowhere")]
    [InlineData("waiting/Dresses", "own/Dresses")]
    [ExpectError("Dresses")]
    public void A_linked_folder_gives_the_album_no_pictures_and_gets_none(string link, string target)
    {
        if (OperatingSystem.IsWindows()) return; // links need a right there that few users have
        using var home = new FreshData();
        var own = Directory.CreateDirectory(Path.Join(home.Folder, "own/Dresses")).FullName;
        File.WriteAllBytes(Path.Join(own, "own.png"), SavedPicture.Encoder(Make(90))());
        Directory.CreateDirectory(Path.Join(home.Folder, "data", Path.GetDirectoryName(link)));
        Directory.CreateSymbolicLink(Path.Join(home.Folder, "data", link), Path.Join(home.Folder, target));
        Directory.CreateSymbolicLink(Path.Join(home.Folder, "moved"), Path.Join(home.Folder, "data"));
        FreshData.Use(Path.Join(home.Folder, "moved"));

        Add(Make(10));
        using (new FileStream(SpritesRepository.GetPath(Album), FileMode.Open, FileAccess.ReadWrite, FileShare.None)) Add(Make(20));
        Assert.Equal([10, 20], Widths);
        Add(Make(30));
        Assert.Equal([10, 20, 30], Widths);
        Assert.Equal(["own.png"], Directory.GetFiles(own).Select(Path.GetFileName));
    }

    /// <summary>The older pictures are then read from the backup, which lacks the newest of them, or not at all if there is only one.</summary>
    [Theory]
    [InlineData(1, new[] { 50 })]
    [InlineData(3, new[] { 10, 11, 50 })]
    [ExpectError("Dresses")]
    public void A_picture_made_while_another_program_holds_the_album_is_there_at_once_and_after_the_next_start(int old, int[] meanwhile)
    {
        Begin();
        int[] before = [.. Enumerable.Range(10, old)];
        foreach (var width in before) SpritesRepository.AddToRepository(Album, Make(width));
        SafeFile.Finish();
        Picture shown;
        using (new FileStream(SpritesRepository.GetPath(Album), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            // Nobody is asked which picture makes room, however full the album is, because none could.
            Assert.Equal(1, Add(Make(50)));
            SpritesRepository.AddToRepository(Album, Make(51));
            Assert.Equal([.. meanwhile, 51], Widths);
            Assert.True(old == 1 || !Remove(0));
            SpritesRepository.RemoveAt(Album, ^1); // who reads the collection waits for it
            Assert.Equal(meanwhile, Widths);
            SpritesRepository.AddToRepository(Album, Make(52));
            shown = SpritesRepository.GetFromRepository(Album)[^1];
            SafeFile.Finish();
        }
        Assert.True(Remove(meanwhile.Length, shown)); // this number means another picture by now
        Assert.Equal([.. before, 50], Widths);
        Assert.False(Remove(old + 1));
        Assert.True(Remove(0));
        SpritesRepository.AddToRepository(Album, Make(60));
        Assert.Equal([.. before[1..], 50, 60], Widths);
    }

    [Fact]
    public void A_single_picture_is_kept_under_its_name()
    {
        Begin();
        SavedPicture.Save("0_Dress", Make(20));
        SavedPicture.Save("0_Dress", Make(25));
        Assert.Equal(25, SavedPicture.Load("0_Dress")!.Size.X);
        SavedPicture.Delete("0_Dress");
        Assert.Null(SavedPicture.Load("0_Dress"));
    }

    [Fact]
    public async Task A_ring_of_cards_shows_many_things_in_few_boxes_and_confirms_the_middle_one()
    {
        var shown = new Dictionary<Node, int>();
        var cards = CardList.AddTo(host.Scene.Root.AddCanvas().Node, 20,
            (card, number) => shown[card.Node.Parent!] = number, new(400, 500));
        var choice = cards.Choose();
        host.Run(0.5f);
        Assert.Equal([0, 1, 2, 3, 17, 18, 19], shown.Values.Order());
        host.Tap(shown.First(one => one.Value == 19).Key.Name).Run(0.5f).Drag(new Vector2(640, 360), new(900, 360), 0.6f).Run(0.6f);
        host.Drag(new Vector2(640, 360), new(670, 360), 0.1f).Run(0.6f); // a swipe as short as a tap that slips
        Assert.Equal((18, false), (cards.Centred, choice.IsCompleted));
        host.Tap("CardsApply").Run(0.1f);
        Assert.True(choice.IsCompleted);
        Assert.Equal(18, await choice);

        cards.Count = 0;
        host.Run(0.5f);
        Assert.Equal((-1, false), (cards.Centred, host.Find("CardsApply").Active));
    }

    [Theory]
    [InlineData(2, 1)]
    [InlineData(6, 5)]
    public void Two_quick_taps_bring_a_card_to_the_middle_and_more_leaf_through_them(int taps, int centred)
    {
        var cards = CardList.AddTo(host.Scene.Root.AddCanvas().Node, 20, (_, _) => { }, new(400, 500));
        var choice = cards.Choose();
        host.Run(0.5f);
        var place = HeadlessHost.PlaceOf(host.Find("Cards1"));
        for (var i = 0; i < taps; i++) host.Tap(place).Run(0.3f);
        Assert.Equal((centred, false), (cards.Centred, choice.IsCompleted));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Cards_that_fly_in_lie_in_their_places_at_the_end_or_after_a_tap(bool isHasty)
    {
        var cards = CardList.AddTo(host.Scene.Root.AddCanvas().Node, 20, (_, _) => { }, new(400, 500));
        Vector2[] Places() => [.. Enumerable.Range(0, 7).Select(i => host.Find($"Cards{i}").Position)];
        var places = Places();
        host.Press(new Vector2(900, 600));
        cards.FlyIn().Forget();
        host.Run(0.3f).Release(new Vector2(900, 600)).Run(0.3f); // pressed before, so this is no tap
        Assert.False(host.Find("CardsApply").Active);
        Assert.NotEqual(places, Places());
        if (isHasty) host.Tap(new Vector2(640, 360));
        host.Run(isHasty ? 0.1f : 2.5f);
        Assert.Equal(places, Places());
        Assert.True(host.Find("CardsApply").Active);
        host.Run(2);
        Assert.Equal(places, Places());
    }

    [Fact]
    public async Task A_leaf_of_the_book_takes_its_two_pictures_along()
    {
        var book = Book.AddTo(host.Scene.Root);
        Picture[] pages = [.. Enumerable.Range(10, 5).Select(Make)];
        string Open() => string.Join(' ',
            ((Node[])[book.LeftPicture, book.RightPicture]).Select(place => place.Require<Sprite>().Picture?.Size.X.ToString() ?? "-"));
        book.Pages = pages;
        Assert.Equal("10 11", Open());
        book.TurnOn();
        host.Run(0.2f);
        Assert.Equal("10 13", Open());
        Assert.False(await book.TurnOn());
        host.Run(1);
        Assert.Equal("12 13", Open());
        book.TurnOn();
        host.Run(1);
        Assert.Equal(("14 -", false), (Open(), book.HasNext));
        book.TurnBack();
        host.Run(0.2f);
        Assert.Equal("12 -", Open());
        host.Run(1);
        Assert.Equal("12 13", Open());
    }
}
