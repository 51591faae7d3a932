using System.Globalization;
using System.Text.RegularExpressions;

namespace Ovra;

/// <summary>Reads a table whose cells are separated by commas, and whose first line names the columns.</summary>
public static partial class CSVReader
{
    [GeneratedRegex("\r\n|\n\r|\n|\r")]
    static partial Regex LineEnd { get; }

    /// <summary>Matches a comma between two cells, but not one between quotes, which belongs to its cell.</summary>
    [GeneratedRegex(",(?=(?:[^\"]*\"[^\"]*\")*(?![^\"]*\"))")]
    static partial Regex Separator { get; }

    /// <summary>
    /// Reads each row as a dictionary by the names of the columns, with numbers as numbers. Rows that begin with an empty cell are left
    /// out.
    /// </summary>
    public static List<Dictionary<string, object>> Read(string text)
    {
        var lines = LineEnd.Split(text);
        var columns = Separator.Split(lines[0]);
        List<Dictionary<string, object>> rows = [];
        foreach (var cells in lines.Skip(1).Select(line => Separator.Split(line)))
        {
            if (cells[0] == "") continue;
            var row = new Dictionary<string, object>();
            foreach (var (column, cell) in columns.Zip(cells)) row[column] = ToValue(cell.Trim('"').Replace("\\", ""));
            rows.Add(row);
        }
        return rows;
    }

    static object ToValue(string cell) =>
        int.TryParse(cell, CultureInfo.InvariantCulture, out var whole) ? whole
        : float.TryParse(cell, CultureInfo.InvariantCulture, out var number) ? number
        : cell;
}
