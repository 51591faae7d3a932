using System.Text.Json;

namespace Engine.Storage;

/// <summary>What the game stores as text.</summary>
public static class JsonText
{
    /// <summary>
    /// The object in a file, with or without a byte order mark, which some editors add. Null for one without any content: a backup knows
    /// more.
    /// </summary>
    public static JsonElement? Read(ReadOnlySpan<byte> content)
    {
        if (content.StartsWith("\uFEFF"u8)) content = content[3..];
        var root = JsonSerializer.Deserialize<JsonElement>(content);
        return root.ValueKind == JsonValueKind.Object && root.EnumerateObject().Any() ? root : null;
    }
}
