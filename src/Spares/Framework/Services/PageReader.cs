namespace Spares.Framework;

/// <summary>Reads values from a web page, one after the other.</summary>
sealed class PageReader(string page)
{
    int at;

    /// <summary>
    /// Reads the text between the last of these marks and the end mark. Each mark is searched for after the previous one. Returns null, and
    /// stays at its place, if one is missing.
    /// </summary>
    public string? Take(string end, params string[] marks)
    {
        var from = at;
        foreach (var mark in marks)
        {
            from = page.IndexOf(mark, from, StringComparison.Ordinal);
            if (from < 0) return null;
            from += mark.Length;
        }
        var to = page.IndexOf(end, from, StringComparison.Ordinal);
        if (to < 0) return null;
        at = from;
        return page[from..to];
    }

    /// <summary>Reads a version number, which begins with the digit before the first full stop.</summary>
    public string? TakeVersion() =>
        Take(".", ">Current Version<") is { Length: > 0 } before && Take("<", before) is { } rest ? before[^1] + rest : null;
}
