using SkiaSharp;

namespace Common.Kit.Photos;

/// <summary>
/// Stores the pictures that the player makes, in one file for each collection, the newest last. A damaged file is set aside and the
/// collection begins anew. While the file can't be read or written, because another program has locked it, each new picture waits in a file
/// of its own, is shown with the others, and moves into the collection at its next change. Files are written on a worker thread, and readers
/// wait for that.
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
    /// <returns>
    /// The number of pictures in the collection; 1 if the new one has to wait, because no other can make room for it then; 0 if the disk
    /// doesn't take it yet.
    /// </returns>
    internal static async Task<int> AddToRepository(CollectionType collection, Func<byte[]> encode)
    {
        var (png, isWaiting, count) = (new Lazy<byte[]>(encode), false, 0);
        try
        {
            await Change(collection, before =>
            {
                count = before.Count + 1;
                return [.. before, png.Value];
            }, otherwise: _ =>
            {
                SafeFile.Write(Path.Join(WaitingFolder(collection), $"{Guid.CreateVersion7()}.png"), png.Value);
                isWaiting = true;
            }).ConfigureAwait(false);
            return count;
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"writing {collection}");
            return isWaiting ? 1 : 0;
        }
    }

    /// <summary>Changes a collection, and moves the waiting pictures into it.</summary>
    /// <param name="otherwise">Called if the collection can't be changed now, while others still wait for it.</param>
    static Task Change(CollectionType collection, Func<List<byte[]>, IReadOnlyList<byte[]>?> change, Action<List<byte[]>> otherwise)
    {
        var waiting = new Lazy<List<(string File, byte[] Picture)>>(() => GetWaiting(collection));
        return IOHelper.ChangeAlbum(GetPath(collection), before => change(Join(before, waiting.Value)),
            done: () => waiting.Value.ForEach(one => StopWaiting(one.File)),
            otherwise: before => otherwise(Join(before, waiting.Value)));
    }

    /// <summary>Deletes a waiting picture. If another program holds it, it goes with the next change of the collection.</summary>
    static void StopWaiting(string file)
    {
        try
        {
            SafeFile.Delete(file);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{file} can't be deleted yet: {exception.Message}");
        }
    }

    static string WaitingFolder(CollectionType collection) => DataFolder.PathOf($"waiting/{collection}");

    /// <summary>The waiting pictures, the oldest first, which their names tell.</summary>
    static List<(string File, byte[] Picture)> GetWaiting(CollectionType collection) =>
        [.. from file in SafeFile.List(WaitingFolder(collection), ".png")
            let picture = SafeFile.Read(file, content => content).Value
            where picture != null
            select (file, picture)];

    /// <summary>
    /// Adds the waiting pictures to those of the album. If the game ended just after they had moved there, the album has them already.
    /// </summary>
    static List<byte[]> Join(List<byte[]> album, List<(string File, byte[] Picture)> waiting) =>
        [.. album, .. waiting.Select(one => one.Picture).Where(picture => !album.Exists(old => old.AsSpan().SequenceEqual(picture)))];

    public static int GetTextureCount(CollectionType collection) => Read(collection).Count;

    /// <summary>All pictures of a collection. The caller has to dispose them.</summary>
    public static Picture[] GetFromRepository(CollectionType collection) =>
        [.. Read(collection).Select(bytes => Picture.From(bytes, NameOf(bytes)) ?? Unreadable(bytes))];

    static Picture Unreadable(byte[] file) => Picture.From(SKImage.FromPixelCopy(new SKImageInfo(1, 1), new byte[4]), NameOf(file));

    /// <summary>A name by which a picture is found again until the game ends, wherever it lies in the collection by then.</summary>
    static string NameOf(byte[] file)
    {
        var content = new HashCode();
        content.AddBytes(file);
        return $"{file.Length}-{content.ToHashCode()}";
    }

    /// <summary>Small copies of the oldest pictures, which take little memory. The caller has to dispose them.</summary>
    /// <param name="side">The longer side of the copies, in pixels.</param>
    internal static Picture[] GetPrints(CollectionType collection, int most, int side) =>
        [.. Read(collection).Take(most).AsParallel().AsOrdered().Select(bytes => Shrink(bytes, side) ?? Unreadable(bytes))];

    static Picture? Shrink(byte[] file, int side)
    {
        using var photo = file.Length == 0 ? null : SKImage.FromEncodedData(file);
        if (photo == null) return null;
        var scale = Math.Min(1, (float)side / Math.Max(photo.Width, photo.Height));
        var size = new SKSizeI((int)MathF.Ceiling(photo.Width * scale), (int)MathF.Ceiling(photo.Height * scale));
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        surface.Canvas.DrawImage(photo, SKRect.Create(size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return Picture.From(surface.Snapshot(), NameOf(file));
    }

    /// <summary>Removes a picture on a worker thread, if there is one with this number. Who reads the collection waits for it.</summary>
    /// <param name="shown">
    /// The picture that the player saw under this number. It is the one that goes, even if it has another number by now: while another
    /// program holds the album, some pictures are missing.
    /// </param>
    /// <returns>False if there is none, or if the collection can't be changed now.</returns>
    public static async Task<bool> RemoveAt(CollectionType collection, Index index, Picture? shown = null)
    {
        byte[]? gone = null;
        List<byte[]>? Without(List<byte[]> before)
        {
            var at = shown == null ? index.GetOffset(before.Count) : before.FindIndex(picture => NameOf(picture) == shown.Name);
            if (at < 0 || at >= before.Count) return null;
            gone = before[at];
            return [.. before[..at], .. before[(at + 1)..]];
        }
        var isWaiting = false;
        try
        {
            await Change(collection, Without, otherwise: before =>
            {
                if (gone == null && Without(before) == null) return;
                var file = GetWaiting(collection).Find(one => one.Picture.AsSpan().SequenceEqual(gone)).File;
                isWaiting = file != null;
                if (isWaiting) StopWaiting(file!);
            }).ConfigureAwait(false);
            return gone != null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error(exception, $"removing from {collection}");
            return isWaiting;
        }
    }

    /// <summary>Reads the album before the waiting pictures, since it waits for those that are being written.</summary>
    static List<byte[]> Read(CollectionType collection) =>
        Join(IOHelper.ReadAlbum(GetPath(collection)).Value ?? [], GetWaiting(collection));
}
