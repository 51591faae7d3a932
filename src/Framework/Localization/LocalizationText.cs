/*
 * Turns a JSON, XML or comma-separated table into key and text pairs, and looks texts up by key.
 * TryParse picks the reader by format and checks its entries before it builds a LocalizationText.
 * Parsing leaves loaded_lang unset; LocalizationManager fills it in when it takes the table over.
 */
using System.Globalization;
using System.Text.Json;
using System.Xml;
using System.Xml.Linq;
using static Ovra.Languages;

namespace Ovra;

public sealed record LocalTextData(string key, string text);

/// <summary>The texts of one language.</summary>
public sealed class LocalizationText
{
    /// <summary>The text that is shown where one is missing.</summary>
    public const string empty = "####";

    public Language loaded_lang { get; set; }

    public List<LocalTextData> data { get; init; } = [];

    public string this[string key, string default_text = ""]
    {
        get
        {
            // The search runs from the start of the list, so the first of two equal keys wins. An
            // entry with an empty text counts as found, and the default is not used.
            if (data.Find(entry => entry.key == key) is { } entry) return entry.text;
            if (default_text != "") return default_text;
            OvraDebug.Localization.Error($"Text with key '{key}'  does not exist .");
            return empty;
        }
    }

    /// <summary>Reads a table; null if the content is none.</summary>
    /// <param name="language">The name of the language's column, in a table of several languages.</param>
    public static LocalizationText? TryParse(string content, TextFormat format, string language = "")
    {
        try
        {
            var data = format switch
            {
                TextFormat.JsonSingleRoot or TextFormat.JsonSeveralRoot => JsonSerializer.Deserialize<LocalizationText>(content)?.data,
                TextFormat.XmlSingleRoot or TextFormat.XmlSeveralRoot => ReadXml(content),
                TextFormat.Obsolete => ReadColumns(content, language),
                _ => null,
            };
            // One entry without a key or text rejects the whole table, while an empty list passes
            // and gives a table without entries.
            return data?.TrueForAll(entry => entry is { key: not null, text: not null }) == true ? new() { data = data } : null;
        }
        catch (Exception exception) when (exception is JsonException or XmlException)
        {
            OvraDebug.Localization.Exception("The table of texts can't be read:", exception);
            return null;
        }
    }

    /// <summary>Reads entries such as <c>&lt;String key="play_btn" text="Play" /></c>.</summary>
    static List<LocalTextData>? ReadXml(string content)
    {
        // The element names come from the class and its property, so renaming either changes which
        // XML files are accepted.
        var table = XDocument.Parse(content).Element(nameof(LocalizationText))?.Element(nameof(data));
        if (table == null) return null;
        // A missing attribute becomes null here, which the check in TryParse then rejects.
        return [.. table.Elements("String")
            .Select(entry => new LocalTextData(entry.Attribute("key")?.Value!, entry.Attribute("text")?.Value!))];
    }

    static List<LocalTextData>? ReadColumns(string content, string language)
    {
        var rows = CSVReader.Read(content);
        return rows.Count > 0 ? [.. rows.Select(row => new LocalTextData(Text(row, "Keys"), Text(row, language)))] : null;

        // CSVReader returns numeric cells as numbers; the invariant culture writes 1.5 with a
        // point on every computer. A missing column gives null, so TryParse returns null.
        static string Text(Dictionary<string, object> row, string column) =>
            row.TryGetValue(column, out var cell) ? Convert.ToString(cell, CultureInfo.InvariantCulture)!.Trim() : null!;
    }
}
