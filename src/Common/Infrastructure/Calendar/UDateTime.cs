using System.Globalization;

namespace Common.Infrastructure;

/// <summary>A date as data files write it, such as 12/24/2024 00:00:00. A text that is no date gives the year 1.</summary>
public readonly record struct UDateTime(DateTime Value)
{
    public UDateTime(string text) : this(DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date : DateTime.MinValue) { }

    public override string ToString() => Value.ToString(CultureInfo.InvariantCulture);

    public static implicit operator DateTime(UDateTime date) => date.Value;

    public static implicit operator UDateTime(DateTime date) => new(date);
}
