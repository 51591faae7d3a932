using SkiaSharp;

namespace Common.Kit.Photos;

/// <summary>
/// The pictures that the player makes, in one file for each collection, the newest last. A damaged file is set aside and the collection
/// begins anew; one that another program holds is left alone. Writing happens on a worker thread, and whoever reads waits for it.
/// </summary>
public static class SpritesRepository
{
    public static string GetPath(CollectionType collection) => DataFolder.PathOf($"{collection}.dat");

    /// <summary>The collection that has changed last, or the photos if there is none yet.</summary>
    public static CollectionType Newest => Enum.GetValues<CollectionType>().Where(collection => File.Exists(GetPath(collection)))
        .OrderByDescending(collection => File.GetLastWriteTimeUtc(GetPath(collection))).FirstOrDefault(CollectionType.PhotoRoom);

    public static void AddToRepository(CollectionType collection, Picture? picture)
    {
        if (picture != null) AddToRepository(collection, SavedPicture.Encoder(picture));
    }

    /// <summary>Goes on whatever becomes of the scene.</summary>
    /// <param name="encode">Makes the PNG, on a worker thread.</param>
    /// <returns>Whether the picture is in the file: there was room for one more, and the disk took it.</returns>
    internal static async Task<bool> AddToRepository(CollectionType collection, Func<byte[]> encode, int most = int.MaxValue)
    {
        var hasRoom = false;
        try
        {
            await IOHelper.ChangeAlbum(GetPath(collection), before =>
            {
                hasRoom = before.Count < most;
                return hasRoom ? [.. before, encode()] : null;
            }).ConfigureAwait(false);
            return hasRoom;
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"writing {collection}");
            return false;
        }
    }

    public static int GetTextureCount(CollectionType collection) => Read(collection).Count;

    /// <summary>All pictures of a collection. The caller has to dispose them.</summary>
    public static Picture[] GetFromRepository(CollectionType collection) =>
        [.. Read(collection).Select((bytes, i) => Picture.From(bytes, $"{collection}-{i}")
            ?? Picture.From(SKImage.FromPixelCopy(new SKImageInfo(1, 1), new byte[4]), "unreadable"))];

    /// <summary>Removes a picture. Returns false if there is none with this number.</summary>
    public static bool RemoveAt(CollectionType collection, int index)
    {
        var pictures = Read(collection);
        if (index < 0 || index >= pictures.Count) return false;
        pictures.RemoveAt(index);
        Write(collection, () => pictures);
        return true;
    }

    static List<byte[]> Read(CollectionType collection) => IOHelper.ReadAlbum(GetPath(collection)).Value ?? [];

    static void Write(CollectionType collection, Func<List<byte[]>> pictures) =>
        SafeFile.WriteAsync(GetPath(collection), () => IOHelper.PackAlbum(pictures()))
            .Forget($"writing {collection}");
}
