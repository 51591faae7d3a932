namespace Game.MiniGames.Fashion.Collections;

/// <summary>
/// A thing that the player has made, shown alone on the back of a frame. An empty frame shows what could be there, paler.
/// </summary>
sealed record CollectionData(Picture Back, Picture Item, Picture Logo, string Text, bool IsEmpty);

/// <summary>A portrait with new hair, in its frame.</summary>
sealed record HairData(Picture? Photo, Picture Frame, Picture PhotoBack);

/// <summary>A photo that brings its own frame.</summary>
sealed record PhotoRoomData(Picture Sprite);

/// <summary>Creates the contents of one collection from the stored pictures.</summary>
sealed class CollectionDataProvider(CollectionType type, string icon)
{
    const int FewestTiles = 5, Frames = 5;
    const float Fading = 0.5f;

    public static readonly CollectionDataProvider[] All =
    [
        new(CollectionType.PhotoRoom, "icons/framed-picture"), new(CollectionType.Dresses, "icons/dress"),
        new(CollectionType.Hair, "icons/hair-pick"),
        .. ((CollectionType[])[
            CollectionType.Tiaras, CollectionType.Bags, CollectionType.Hats, CollectionType.Glasses, CollectionType.Bows,
            CollectionType.Shoes, CollectionType.Belts, CollectionType.Bandages, CollectionType.Bottles,
        ]).Select(kind => new CollectionDataProvider(kind, $"accessories/{kind.ToString().ToLowerInvariant()}-0")),
    ];

    Picture[] pictures = [];

    public CollectionType CollectionType => type;

    /// <summary>The picture that stands for the collection, on its button and in empty frames.</summary>
    public string Icon => icon;

    /// <summary>The number of stored pictures.</summary>
    public int DataLength => pictures.Length;

    /// <summary>The number of frames. A short collection is filled up with empty ones.</summary>
    public int Length => Math.Max(FewestTiles, DataLength);

    /// <summary>Takes over pictures that were read on a worker thread.</summary>
    public void LoadData(Picture[] read)
    {
        UnloadData();
        pictures = read;
    }

    /// <summary>Gives the pictures back a moment later, because the question about one of them still fades.</summary>
    public void UnloadData()
    {
        var gone = pictures;
        pictures = [];
        DelayedCallHandler.DelayedCall(() =>
        {
            foreach (var picture in gone) picture.Dispose();
        }, Fading);
    }

    public bool IsContainElement(int index) => index >= 0 && index < DataLength;

    public Picture? PictureAt(int index) => IsContainElement(index) ? pictures[index] : null;

    public object GetContent(int index)
    {
        var picture = PictureAt(index);
        return type switch
        {
            CollectionType.PhotoRoom => new PhotoRoomData(picture ?? Load("photo-empty")),
            CollectionType.Hair => new HairData(picture, Load("hair-frame"), Load("hair-back")),
            _ => new CollectionData(Load("frame-" + index % Frames), picture ?? Picture.Load(icon), Load("logo"), Text, picture == null),
        };
    }

    string Text => LocalizationManager.GetString("collection_" + type, type.ToString());

    static Picture Load(string name) => Picture.Load(CollectionsScene.Art[name]);
}
