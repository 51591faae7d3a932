namespace Game.MiniGames.Fashion.Photo;

/// <summary>
/// The album with the latest photos of earlier visits, and an empty page for the next one. The empty page is always a left one, because the
/// right one is covered in the end.
/// </summary>
sealed class Album(Book book) : Component
{
    const int MostPages = 7;
    const float FastTurn = 0.3f;

    List<Picture?> photos = [];
    int free;
    Task<Picture[]>? work;
    bool isFast;

    /// <summary>Starts to unpack the photos on a worker thread, long before anybody sees them.</summary>
    protected override void OnPlaced() => work ??= Task.Run(Unpack);

    static Picture[] Unpack()
    {
        var all = SpritesRepository.GetFromRepository(CollectionType.PhotoRoom);
        foreach (var old in all.SkipLast(MostPages)) old.Dispose();
        Picture[] latest = [.. all.TakeLast(MostPages)];
        foreach (var photo in latest) photo.Pixels(1);
        return latest;
    }

    public void Init()
    {
        SetListPhotos(work is { IsCompletedSuccessfully: true } ? work.Result : []);
        book.OpenAt(0);
    }

    public void SetListPhotos(IReadOnlyList<Picture?> list)
    {
        photos = [.. list];
        free = Math.Max(0, list.Count - 1) / 2 * 2;
        photos.Insert(free, null);
        book.Pages = photos;
    }

    public void Left() => book.TurnBack().Forget();

    public void Right() => book.TurnOn().Forget();

    /// <summary>Turns the pages quickly up to the end.</summary>
    public void ShowSpeedAnimation()
    {
        isFast = true;
        Run(async () =>
        {
            while (isFast && book.HasNext) await book.TurnOn(FastTurn);
        });
    }

    public void StopSpeedAnimation() => isFast = false;

    /// <summary>Opens the last, empty page. Returns the place and the scale of a photo on it.</summary>
    public (Vector2 Place, float Scale) MakeRoomFor(Picture photo)
    {
        StopSpeedAnimation();
        if (!book.IsTurning) book.OpenAt(free);
        return (book.LeftPicture.WorldPosition, book.ScaleFor(photo));
    }

    public void Put(Picture photo)
    {
        photos[free] = photo;
        book.OpenAt(free);
    }

    protected override void OnDestroy()
    {
        foreach (var photo in photos) photo?.Dispose();
    }
}
