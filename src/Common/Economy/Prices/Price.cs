using System.Text.Json.Nodes;

namespace Common.Economy.Prices;

/// <summary>The prices that can be changed without a new version of the game. A price that was never delivered is 0.</summary>
public sealed class Price
{
    readonly Dictionary<string, int> values = [];

    public int FirstEntry => this[nameof(FirstEntry)];
    public int Wishes => this[nameof(Wishes)];
    public int DailyReward => this[nameof(DailyReward)];

    /// <summary>The price by its name, or by its group and name, such as "balls.Rare".</summary>
    public int this[string name] => values.GetValueOrDefault(name);

    /// <summary>Takes over the given prices and keeps all others. No price falls below 0.</summary>
    public void Overwrite(JsonObject prices)
    {
        foreach (var (name, value) in prices)
        {
            if (value is not JsonObject group) Set(name, value);
            else foreach (var (member, price) in group) Set($"{name}.{member}", price);
        }
    }

    void Set(string name, JsonNode? value)
    {
        if (value is JsonValue number && number.TryGetValue<int>(out var price)) values[name] = Math.Max(0, price);
        else Log.Error($"The price {name} is {value?.ToJsonString() ?? "empty"}, which is no whole number; the old one stays.");
    }
}
