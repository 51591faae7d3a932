namespace Game.MiniGames.Fashion.Photo;

/// <summary>Shows the finished photo, and lets it fly into the album, beside those of earlier visits.</summary>
sealed class AlbumManager : Component
{
    const float PrintSize = 0.62f, BookSize = 0.98f;
    const int VeilOrder = 490, BookOrder = 500, PrintOrder = 600;

    static readonly Vector2 middle = new(0, -0.3f), below = new(0, -8.5f);
    static readonly Color dusk = Color.Hex("#3B1F63");

    Image veil = null!;
    Sprite saved = null!;

    public Album PhotoInAlbumController { get; private set; } = null!;

    protected override void OnPlaced()
    {
        if (saved != null) return;
        var canvas = Node.AddWorldCanvas("Veil", default, new(2800, 1400), VeilOrder).Node;
        veil = canvas.AddCurtain(dusk.WithAlpha(0));
        veil.TakesTouches = false;
        var book = Book.AddTo(Node, below, BookOrder, "Album");
        book.Node.Scale = new(BookSize);
        PhotoInAlbumController = book.Node.Add(new Album(book));
        saved = Node.Add("Saved photo", middle).Add(new Sprite { SortingOrder = PrintOrder });
        saved.Node.Scale = default;
        book.Node.Active = false;
    }

    public void Init()
    {
        PhotoInAlbumController.Node.Active = true;
        PhotoInAlbumController.Init();
    }

    public void Deactivate() => PhotoInAlbumController.Node.Active = false;

    /// <summary>Adds a picture to the collection, however full that is.</summary>
    public static void AddNewPhoto(Picture photo) => SpritesRepository.AddToRepository(CollectionType.PhotoRoom, photo);

    /// <summary>Lets the photo fly into the album, which takes four and a half seconds.</summary>
    /// <param name="from">The place and the width of the photo before the flight.</param>
    /// <returns>The photo's place in the album.</returns>
    public async Task<Vector2> Take(Picture photo, (Vector2 Place, float Width) from)
    {
        var (print, book) = (saved.Node, PhotoInAlbumController.Node);
        saved.Picture = photo;
        veil.Tint = dusk.WithAlpha(0.45f);
        (print.WorldPosition, print.Scale) = (from.Place, new(from.Width / photo.Size.X * 100));
        print.MoveTo(middle, 1).With(Ease.InOutSine);
        await print.ScaleTo(PrintSize, 1).With(Ease.OutBack).AsTask();
        Particles.Show(Effects.Stars, print.WorldPosition + new Vector2(0, 2.6f), order: PrintOrder + 1);
        await Delay.Seconds(1);
        Init();
        book.MoveLocalTo(middle, 0.9f).With(Ease.OutBack);
        PhotoInAlbumController.ShowSpeedAnimation();
        await Delay.Seconds(1);
        AudioController.PlaySound("sfx_picture_in_a_book");
        var (place, scale) = PhotoInAlbumController.MakeRoomFor(photo);
        print.TurnBy(360, 1).With(Ease.InOutSine);
        print.ScaleTo(scale, 1).With(Ease.InOutSine);
        await print.MoveTo(place, 1).With(Ease.InOutSine).AsTask();
        PhotoInAlbumController.Put(photo);
        print.Active = false;
        await book.ScaleTo(0.94f * BookSize, 0.25f).Loop(2, LoopMode.BackAndForth).AsTask();
        return place;
    }
}
