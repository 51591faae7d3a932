using System.Text.Json;
using static Ovra.Languages;

namespace Ovra;

public sealed record LocalTextData(string key, string text);

/// <summary>The texts of one language.</summary>
public sealed class LocalizationText
{
    /// <summary>Stands where a text is missing.</summary>
    public const string empty = "####";

    public Language loaded_lang { get; set; }

    public List<LocalTextData> data { get; init; } = [];

    public string this[string key, string default_text = ""]
    {
        get
        {
            if (data.Find(entry => entry.key == key) is { } entry) return entry.text;
            if (default_text != "") return default_text;
            OvraDebug.Localization.Error($"Text with key '{key}'  does not exist .");
            return empty;
        }
    }

    /// <summary>Null for what is no table, or in a format that isn't read.</summary>
    public static LocalizationText? TryParse(string content, TextFormat format)
    {
        if (format is not (TextFormat.JsonSingleRoot or TextFormat.JsonSeveralRoot)) return null;
        try
        {
            var table = JsonSerializer.Deserialize<LocalizationText>(content);
            return table?.data is { } data && data.TrueForAll(entry => entry is { key: not null, text: not null }) ? table : null;
        }
        catch (JsonException exception)
        {
            OvraDebug.Localization.Exception("The table of texts can't be read:", exception);
            return null;
        }
    }
}
