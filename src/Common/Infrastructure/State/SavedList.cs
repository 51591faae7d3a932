using System.Text.Json;
using System.Text.Json.Serialization;

namespace Common.Infrastructure;

/// <summary>Reads a list entry by entry and value by value, so that one damaged value doesn't cost the others.</summary>
sealed class SavedList<T> : JsonConverter<List<T>>
{
    public override List<T> Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var list = JsonElement.ParseValue(ref reader);
        return list.ValueKind == JsonValueKind.Array ? [.. list.EnumerateArray().Select(entry => Entry(entry, options)).OfType<T>()] : [];
    }

    /// <summary>Whether this is a list of which no entry is dropped.</summary>
    public static bool IsWhole(JsonElement list, JsonSerializerOptions options) =>
        list.ValueKind == JsonValueKind.Array && list.EnumerateArray().All(entry => Entry(entry, options) is T);

    static object? Entry(JsonElement entry, JsonSerializerOptions options)
    {
        if (TryRead(entry, options, out var whole)) return whole;
        if (entry.ValueKind != JsonValueKind.Object) return null;
        var sound = entry.EnumerateObject().Where(member => IsSound(member, options)).DistinctBy(member => member.Name)
            .ToDictionary(member => member.Name, member => member.Value);
        return TryRead(JsonSerializer.SerializeToElement(sound), options, out var rest) ? rest : null;
    }

    /// <summary>Whether this value alone can be read. Errors because of missing other values don't count.</summary>
    static bool IsSound(JsonProperty member, JsonSerializerOptions options)
    {
        try
        {
            JsonSerializer.SerializeToElement(new Dictionary<string, JsonElement> { [member.Name] = member.Value }).Deserialize<T>(options);
            return true;
        }
        catch (JsonException exception)
        {
            return exception.Path is null or "$";
        }
    }

    static bool TryRead(JsonElement entry, JsonSerializerOptions options, out T? value)
    {
        try
        {
            value = entry.Deserialize<T>(options);
            return true;
        }
        catch (JsonException)
        {
            value = default;
            return false;
        }
    }

    public override void Write(Utf8JsonWriter writer, List<T> list, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(writer, list.AsEnumerable(), options);
}
