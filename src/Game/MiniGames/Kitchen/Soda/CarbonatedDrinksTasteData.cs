using System.Text.Json;

namespace Game.MiniGames.Kitchen.Soda;

/// <summary>What colours the drink and falls into it.</summary>
sealed record CarbonatedDrinksTasteData(string Button, Color DrinkColor, TasteIngredient[] Ingredients)
{
    static readonly Lazy<CarbonatedDrinksTasteData[]> all = new(Read);

    /// <summary>In the order of the panel. They stand in <c>tastes.json</c> beside the pictures.</summary>
    public static IReadOnlyList<CarbonatedDrinksTasteData> All => all.Value;

    static CarbonatedDrinksTasteData[] Read()
    {
        using var json = JsonDocument.Parse(Assets.ReadText($"art/{CarbonatedDrinksScene.Art["tastes.json"]}"));
        return [.. json.RootElement.EnumerateArray().Select(taste => new CarbonatedDrinksTasteData(
            "icons/" + taste.GetProperty("button").GetString(),
            Color.Hex(taste.GetProperty("colour").GetString()!),
            [.. taste.GetProperty("ingredients").EnumerateArray().Select(TasteIngredient.Read)]))];
    }
}

/// <param name="Size">How wide it is, in pixels of the art.</param>
/// <param name="Turn">How it floats in the drink, in degrees.</param>
sealed record TasteIngredient(string Picture, float Size, float Turn)
{
    /// <summary>From its picture, or the name of an icon, its size, and its turn clockwise.</summary>
    public static TasteIngredient Read(JsonElement values)
    {
        var picture = values[0].GetString()!;
        return new(picture.EndsWith(".svg") ? CarbonatedDrinksScene.Art[picture[..^4]] : "icons/" + picture, values[1].GetSingle(),
            -values[2].GetSingle());
    }
}
