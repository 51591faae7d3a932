using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine.Sound.Synth;

/// <summary>A text file from which a sound is made: an <see cref="Effect"/>, a <see cref="Babble"/> or a <see cref="Tune"/>.</summary>
abstract record Recipe
{
    static readonly JsonSerializerOptions json = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        ReadCommentHandling = JsonCommentHandling.Skip,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        Converters = { new JsonStringEnumConverter(JsonNamingPolicy.CamelCase, allowIntegerValues: false) },
    };

    /// <summary>
    /// The length in seconds of a sound that repeats without a seam, 0 for one that ends. It is known before the sound is made.
    /// </summary>
    [JsonIgnore]
    public abstract float LoopLength { get; }

    /// <summary>The length in seconds, or null if it isn't known before the sound is made.</summary>
    [JsonIgnore]
    public virtual float? KnownLength => LoopLength > 0 ? LoopLength : null;

    public abstract Samples Make(Instruments instruments);

    /// <summary>Reads a recipe or a table of them. An unknown field is an error that names the file.</summary>
    public static T Read<T>(string text, string file)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text, json) ?? throw new JsonException("it is empty");
        }
        catch (JsonException exception)
        {
            throw new InvalidDataException($"{file}: {exception.Message}", exception);
        }
    }
}
