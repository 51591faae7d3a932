using System.Text.Json;

namespace Game.MiniGames.Kitchen.Soda;

/// <summary>A taste: its button, the colour that it gives the drink, and the pieces that fall into the glass.</summary>
sealed record CarbonatedDrinksTasteData(string Button, Color DrinkColor, TasteIngredient[] Ingredients)
{
    static readonly Lazy<CarbonatedDrinksTasteData[]> all = new(Read);

    /// <summary>All tastes in the order of the panel, from <c>tastes.json</c> beside the pictures.</summary>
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

/// <param name="Size">The width in pixels of the art.</param>
/// <param name="Turn">The angle at which the piece floats, in degrees.</param>
sealed record TasteIngredient(string Picture, float Size, float Turn)
{
    /// <summary>Reads a list of the picture (or the name of an icon), the size, and the clockwise turn.</summary>
    public static TasteIngredient Read(JsonElement values)
    {
        var picture = values[0].GetString()!;
        return new(picture.EndsWith(".svg") ? CarbonatedDrinksScene.Art[picture[..^4]] : "icons/" + picture, values[1].GetSingle(),
            -values[2].GetSingle());
    }
}
