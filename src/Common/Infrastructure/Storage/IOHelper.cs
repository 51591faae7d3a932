using System.IO.Compression;

namespace Common.Infrastructure;

/// <summary>
/// Reads and writes files. An album is a list of PNG files, packed into one file. An album that can't be read is set aside and never
/// overwritten.
/// </summary>
public static partial class IOHelper
{
    const int MostPictures = 10_000;
    const int LargestPicture = 64 << 20;
    const long LargestAlbum = 1L << 30;

    public static Reading<List<byte[]>> ReadAlbum(string absolutePath) => SafeFile.Read(absolutePath, UnpackAlbum);

    /// <summary>
    /// Reads an album, changes it by <paramref name="change"/> and writes it, on a worker thread. Throws an <see cref="IOException"/> when
    /// the album can't be read or written now.
    /// </summary>
    /// <param name="change">Gets an empty list if there is no album, and returns null to leave the file as it is.</param>
    /// <param name="done">Called when the album is on the disk, while others still wait for it.</param>
    /// <param name="otherwise">Called before the error, so that the change can be kept elsewhere. Gets the pictures that were read.</param>
    public static Task ChangeAlbum(string absolutePath, Func<List<byte[]>, IReadOnlyList<byte[]>?> change, Action done,
        Action<List<byte[]>> otherwise) =>
        SafeFile.ChangeAsync(absolutePath, UnpackAlbum, before => change(before ?? []) is { } after ? PackAlbum(after) : null, done,
            before => otherwise(before ?? []));

    public static void WriteAlbum(IReadOnlyList<byte[]> pictures, string absolutePath) => WriteBinary(PackAlbum(pictures), absolutePath);

    public static byte[] ReadBytes(string absolutePath)
    {
        if (File.Exists(Given(absolutePath))) return File.ReadAllBytes(absolutePath);
        var parts = absolutePath.Split('/', '\\');
        throw new FileNotFoundException($"File not found ({string.Join('/', parts[..^1])})!", parts[^1]);
    }

    /// <summary>Returns false if the file is missing or can't be read.</summary>
    public static bool TryReadBinary(string absolutePath, out byte[]? data)
    {
        data = SafeFile.Read(absolutePath, content => content).Value;
        return data != null;
    }

    public static void WriteBinary(byte[] data, string absolutePath) =>
        SafeFile.Write(Given(absolutePath), data ?? throw new ArgumentNullException(nameof(data), "should not be null!"));

    static string Given(string absolutePath) =>
        string.IsNullOrEmpty(absolutePath)
            ? throw new ArgumentException("should not be null or empty!", nameof(absolutePath)) : absolutePath;

    /// <summary>Returns false, and logs a warning, if the file can't be written.</summary>
    public static bool TryWriteBinary(byte[] data, string absolutePath) => TryWrite(() => WriteBinary(data, absolutePath), absolutePath);

    static bool TryWrite(Action write, string absolutePath)
    {
        try
        {
            write();
            return true;
        }
        catch (Exception exception)
        {
            Log.Warning($"{absolutePath} could not be written: {exception.Message}");
            return false;
        }
    }

    /// <summary>Writes the file on a worker thread, after earlier writes of the same file.</summary>
    public static Task WriteBinaryAsync(byte[] data, string absolutePath) => SafeFile.WriteAsync(absolutePath, data);

    public static byte[] PackAlbum(IReadOnlyList<byte[]> pictures)
    {
        var block = new MemoryStream();
        using var writer = new BinaryWriter(block);
        writer.Write(pictures.Count);
        foreach (var picture in pictures)
        {
            writer.Write(picture.Length);
            writer.Write(picture);
        }
        return CompressDeflate(block.ToArray());
    }

    static List<byte[]> UnpackAlbum(byte[] data)
    {
        using var reader = new BinaryReader(new MemoryStream(DecompressDeflate(data)));
        var pictures = new List<byte[]>();
        for (var left = ReadLength(reader, MostPictures); left > 0; left--)
        {
            var length = ReadLength(reader, LargestPicture);
            var picture = reader.ReadBytes(length);
            pictures.Add(picture.Length == length ? picture : throw new InvalidDataException("The album breaks off."));
        }
        return pictures;
    }

    static int ReadLength(BinaryReader reader, int most) =>
        reader.ReadInt32() is >= 0 and var length && length <= most ? length : throw new InvalidDataException("This is no album.");

    /// <summary>Hides the bytes from a passing glance, or brings them back with the same key. It is no protection.</summary>
    public static byte[] EncryptDecrypt(byte[] data, byte key)
    {
        var changed = data.ToArray();
        EncryptDecrypt(changed.AsSpan(), key);
        return changed;
    }

    /// <summary>Hides or brings back the bytes in place.</summary>
    public static void EncryptDecrypt(Span<byte> data, byte key)
    {
        foreach (ref var letter in data) letter ^= key;
    }

    /// <summary>Compresses to raw deflate data, without a header.</summary>
    public static byte[] CompressDeflate(byte[] data) => Compress(data, block => new DeflateStream(block, CompressionLevel.Optimal));

    public static byte[] DecompressDeflate(byte[] data) =>
        Decompress(new DeflateStream(new MemoryStream(data), CompressionMode.Decompress));

    public static byte[] CompressGZip(byte[] data) => Compress(data, block => new GZipStream(block, CompressionLevel.Optimal));

    public static byte[] DecompressGZip(byte[] data) => Decompress(new GZipStream(new MemoryStream(data), CompressionMode.Decompress));

    static byte[] Compress(byte[] data, Func<Stream, Stream> packer)
    {
        var block = new MemoryStream();
        using (var packing = packer(block)) packing.Write(data);
        return block.ToArray();
    }

    static byte[] Decompress(Stream unpacking)
    {
        using var _ = unpacking;
        var block = new MemoryStream();
        var part = new byte[81920];
        while (unpacking.Read(part) is > 0 and var length)
        {
            block.Write(part, 0, length);
            if (block.Length > LargestAlbum) throw new InvalidDataException("Too much data.");
        }
        return block.ToArray();
    }
}
