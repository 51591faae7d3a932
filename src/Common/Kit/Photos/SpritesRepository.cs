using SkiaSharp;

namespace Common.Kit.Photos;

/// <summary>
/// Stores the pictures that the player makes, in one file for each collection, the newest last. A damaged file is set aside and the
/// collection begins anew; a file that another program has locked is left alone. Files are written on a worker thread, and readers wait for
/// that.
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

    /// <summary>Adds a picture to a collection, even if the scene ends meanwhile.</summary>
    /// <param name="encode">Encodes the PNG; called on a worker thread.</param>
    /// <returns>The number of pictures in the collection; 0 if the file can't be written yet.</returns>
    internal static async Task<int> AddToRepository(CollectionType collection, Func<byte[]> encode)
    {
        var count = 0;
        try
        {
            await IOHelper.ChangeAlbum(GetPath(collection), before =>
            {
                count = before.Count + 1;
                return [.. before, encode()];
            }).ConfigureAwait(false);
            return count;
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"writing {collection}");
            return 0;
        }
    }

    public static int GetTextureCount(CollectionType collection) => Read(collection).Count;

    /// <summary>All pictures of a collection. The caller has to dispose them.</summary>
    public static Picture[] GetFromRepository(CollectionType collection) =>
        [.. Read(collection).Select((bytes, i) => Picture.From(bytes, $"{collection}-{i}") ?? Unreadable)];

    static Picture Unreadable => Picture.From(SKImage.FromPixelCopy(new SKImageInfo(1, 1), new byte[4]), "unreadable");

    /// <summary>Small copies of the oldest pictures, which take little memory. The caller has to dispose them.</summary>
    /// <param name="side">The longer side of the copies, in pixels.</param>
    internal static Picture[] GetPrints(CollectionType collection, int most, int side) =>
        [.. Read(collection).Take(most).AsParallel().AsOrdered().Select(bytes => Shrink(bytes, side) ?? Unreadable)];

    static Picture? Shrink(byte[] file, int side)
    {
        using var photo = SKImage.FromEncodedData(file);
        if (photo == null) return null;
        var scale = Math.Min(1, (float)side / Math.Max(photo.Width, photo.Height));
        var size = new SKSizeI((int)MathF.Ceiling(photo.Width * scale), (int)MathF.Ceiling(photo.Height * scale));
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        surface.Canvas.DrawImage(photo, SKRect.Create(size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return Picture.From(surface.Snapshot(), "print");
    }

    /// <summary>Removes a picture on a worker thread, if there is one with this number. Who reads the collection waits for it.</summary>
    /// <returns>False if there is none.</returns>
    public static async Task<bool> RemoveAt(CollectionType collection, Index index)
    {
        var isThere = false;
        await IOHelper.ChangeAlbum(GetPath(collection), before =>
        {
            var at = index.GetOffset(before.Count);
            isThere = at >= 0 && at < before.Count;
            return isThere ? [.. before[..at], .. before[(at + 1)..]] : null;
        }).ConfigureAwait(false);
        return isThere;
    }

    static List<byte[]> Read(CollectionType collection) => IOHelper.ReadAlbum(GetPath(collection)).Value ?? [];
}
