using System.Globalization;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Common.Infrastructure;

/// <summary>
/// Lets a configuration name days that come every year: "15 June", or "14 days before Easter". For each pair "NAME_from", "NAME_to" it puts
/// in the dates of the next such time that isn't over. Whole dates, such as "2027-06-15", stay.
/// </summary>
public static partial class YearlyDates
{
    const string From = "_from", To = "_to";

    public static void Resolve(JsonObject config, DateTime now)
    {
        foreach (var name in config.Select(entry => entry.Key).Where(key => key.EndsWith(From)).Select(key => key[..^From.Length]).ToList())
        {
            var (from, to) = (Text(name + From), Text(name + To));
            for (var year = now.Year - 1; year <= now.Year + 1; year++)
            {
                if (Day(from, year) is not { } first || Day(to, year) is not { } last) break;
                if (last < first) last = Day(to, year + 1) ?? last.AddYears(1);      // the feast lasts over New Year
                var end = last.AddDays(1).AddSeconds(-1);
                if (end < now) continue;
                (config[name + From], config[name + To]) = (Write(first), Write(end));
                break;
            }
        }

        string Text(string key) => config[key] is JsonValue value && value.TryGetValue<string>(out var text) ? text : "";
    }

    /// <summary>Returns null for a text that names no yearly day.</summary>
    static DateTime? Day(string text, int year)
    {
        if (DistanceFromEaster().Match(text) is { Success: true } match)
            return EasterSunday(year)
                .AddDays(int.Parse(match.Groups[1].Value, CultureInfo.InvariantCulture) * (match.Groups[2].Value == "before" ? -1 : 1));
        return DateTime.TryParseExact($"{text} {year}", "d MMMM yyyy", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)
            ? day : null;
    }

    [GeneratedRegex(@"^(\d{1,3}) days (before|after) Easter$")]
    private static partial Regex DistanceFromEaster();

    /// <summary>The first Sunday after the first full moon of spring, as the Gregorian calendar reckons it.</summary>
    public static DateTime EasterSunday(int year)
    {
        var (golden, century) = (year % 19, year / 100);
        var epact = (century - century / 4 - (8 * century + 13) / 25 + 19 * golden + 15) % 30;
        var fullMoon = epact - epact / 28 * (1 - 29 / (epact + 1) * ((21 - golden) / 11));
        var weekday = (year + year / 4 + fullMoon + 2 - century + century / 4) % 7;
        return new DateTime(year, 3, 28).AddDays(fullMoon - weekday);
    }

    static string Write(DateTime moment) => moment.ToString("s", CultureInfo.InvariantCulture);
}
