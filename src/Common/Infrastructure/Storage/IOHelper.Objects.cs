using System.Text.Json;

namespace Common.Infrastructure;

/// <summary>
/// Stores objects as bytes: their fields and properties by name, as JSON. The reader names the type that it expects, so that no file can
/// make the game create another one.
/// </summary>
public static partial class IOHelper
{
    static readonly JsonSerializerOptions format = new() { IncludeFields = true };

    public static byte[] ToBinary<T>(T blueprint) =>
        JsonSerializer.SerializeToUtf8Bytes(blueprint ?? throw new ArgumentNullException(nameof(blueprint), "should not be null!"), format);

    public static T FromBinary<T>(byte[]? data) => data is { Length: > 0 }
        ? JsonSerializer.Deserialize<T>(data, format) ?? throw new InvalidDataException($"This is no {typeof(T).Name}.")
        : throw new ArgumentException("should not be null or empty!", nameof(data));

    /// <summary>Returns false, and logs a warning, for data that holds no such object.</summary>
    public static bool TryFromBinary<T>(byte[]? data, out T? result) => Try(() => FromBinary<T>(data), out result);

    public static T ReadBinary<T>(string absolutePath) => FromBinary<T>(ReadBytes(absolutePath));

    /// <summary>Returns false, and logs a warning, if the file is missing or holds no such object.</summary>
    public static bool TryReadBinary<T>(string absolutePath, out T? result) => Try(() => ReadBinary<T>(absolutePath), out result);

    public static void WriteBinary<T>(T blueprint, string absolutePath) => WriteBinary(ToBinary(blueprint), absolutePath);

    /// <summary>Returns false, and logs a warning, if the object can't be packed or the file can't be written.</summary>
    public static bool TryWriteBinary<T>(T blueprint, string absolutePath) =>
        TryWrite(() => WriteBinary(blueprint, absolutePath), absolutePath);

    public static byte[] CompressGZip<T>(T blueprint) => CompressGZip(ToBinary(blueprint));

    public static T DecompressGZip<T>(byte[] data) => FromBinary<T>(DecompressGZip(data));

    public static byte[] CompressDeflate<T>(T blueprint) => CompressDeflate(ToBinary(blueprint));

    public static T DecompressDeflate<T>(byte[] data) => FromBinary<T>(DecompressDeflate(data));

    static bool Try<T>(Func<T> read, out T? result)
    {
        try
        {
            result = read();
            return true;
        }
        catch (Exception exception)
        {
            Log.Warning(exception.Message);
            result = default;
            return false;
        }
    }
}
