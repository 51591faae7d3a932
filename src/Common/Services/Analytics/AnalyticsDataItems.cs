namespace Common.Services;

/// <summary>Things that belong to the present visit, each once.</summary>
public sealed class AnalyticsDataItems
{
    public static readonly AnalyticsDataItems Bought = new(), Used_ReceptionCustomization = new();

    readonly List<string> items = [];

    AnalyticsDataItems() => World.RunEnded += Clear;

    /// <param name="id">Negative for a thing without a number.</param>
    public void AddItem(int id, string name)
    {
        var item = $"{Math.Max(id, -1)}_{name.Replace("(Clone)", "")}";
        if (name != "" && !items.Contains(item)) items.Add(item);
    }

    public bool Contains(int id, string name) => items.Contains($"{id}_{name}");

    public string GetItemsString() => items.Count == 0 ? "None" : string.Join(", ", items);

    public void Clear() => items.Clear();
}
