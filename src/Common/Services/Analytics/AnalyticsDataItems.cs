namespace Common.Services;

/// <summary>The things of the present visit, such as those bought. Each is listed once.</summary>
public sealed class AnalyticsDataItems
{
    readonly List<string> items = [];

    AnalyticsDataItems() { }

    public static AnalyticsDataItems Bought => field ??= new();
    public static AnalyticsDataItems Used_ReceptionCustomization => field ??= new();

    /// <param name="id">The thing's number; negative if it has none.</param>
    public void AddItem(int id, string name)
    {
        var item = $"{Math.Max(id, -1)}_{name.Replace("(Clone)", "")}";
        if (name != "" && !items.Contains(item)) items.Add(item);
    }

    public bool Contains(int id, string name) => items.Contains($"{id}_{name}");

    public string GetItemsString() => items.Count == 0 ? "None" : string.Join(", ", items);

    public void Clear() => items.Clear();
}
