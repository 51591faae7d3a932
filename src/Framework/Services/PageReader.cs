namespace Ovra;

/// <summary>Takes values out of a page, one behind the other.</summary>
sealed class PageReader(string page)
{
    int at;

    /// <summary>
    /// What stands between the last of the marks, each found behind the one before, and the end. None, and nothing is read, if one is
    /// missing.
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

    /// <summary>Begins with the digit before the first full stop.</summary>
    public string? TakeVersion() =>
        Take(".", ">Current Version<") is { Length: > 0 } before && Take("<", before) is { } rest ? before[^1] + rest : null;
}
