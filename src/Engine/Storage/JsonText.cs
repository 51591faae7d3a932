using System.Text.Json;

namespace Engine.Storage;

/// <summary>Reads the game's stored data from JSON text.</summary>
public static class JsonText
{
    /// <summary>
    /// Reads the object in a file, with or without a byte order mark, which some editors add. Null for an empty file, so that its backup is
    /// read instead.
    /// </summary>
    public static JsonElement? Read(ReadOnlySpan<byte> content)
    {
        if (content.StartsWith("\uFEFF"u8)) content = content[3..];
        var root = JsonSerializer.Deserialize<JsonElement>(content);
        return root.ValueKind == JsonValueKind.Object && root.EnumerateObject().Any() ? root : null;
    }
}
