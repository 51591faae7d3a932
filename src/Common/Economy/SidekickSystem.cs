using System.Text.Json;
using System.Text.Json.Serialization;

namespace Common.Economy;

public enum Rarity { None = 0, Common = 1, Uncommon = 2, Rare = 3 }

/// <summary>A card of the ball machines, and the thing in a game that it opens.</summary>
/// <param name="ID">The card's number in the player's data, which must never change.</param>
/// <param name="Thing">The name of the thing's picture, on the card as well as on its button in the game.</param>
/// <param name="Game">The game in which the thing is chosen.</param>
/// <param name="IsOnlyWon">Whether the thing can only be won, not bought with diamonds.</param>
/// <param name="Card">Another picture for the card, if the thing's outline isn't clear enough.</param>
public sealed record SidekickItemInfo(int ID, Rarity Rarity, string Thing, Scenes Game, bool IsOnlyWon = false, string? Card = null);

/// <summary>All sidekicks, and which of them the player has won.</summary>
public static class SidekickSystem
{
    /// <summary>Players' files have this before the number of each card, whatever the class is called.</summary>
    const string SAVE_KEY = "SidekickSystem-";

    const string File = "data/sidekicks.json";

    static readonly JsonSerializerOptions format = new()
    {
        PropertyNameCaseInsensitive = true, ReadCommentHandling = JsonCommentHandling.Skip, Converters = { new JsonStringEnumConverter() },
    };

    static readonly Lazy<SidekickItemInfo[]> itemsData = new(() => Assets.ReadJson<SidekickItemInfo[]>(File, [], format));

    public static IReadOnlyList<SidekickItemInfo> GetAllItemsInfo() => itemsData.Value;

    public static IEnumerable<int> GetAllItems() => itemsData.Value.Select(item => item.ID);

    public static IEnumerable<int> GetAllLockedItems() => GetAllItems().Where(id => !IsUnlocked(id));

    public static IEnumerable<SidekickItemInfo> GetAllItemsByRarity(Rarity rarity) => itemsData.Value.Where(item => item.Rarity == rarity);

    public static IEnumerable<SidekickItemInfo> GetSidekickItemInfo(IReadOnlyCollection<int> ids) =>
        itemsData.Value.Where(item => ids.Contains(item.ID));

    public static SidekickItemInfo? GetItemInfo(int id) => Array.Find(itemsData.Value, item => item.ID == id);

    /// <summary>The sidekick that opens the thing with this picture.</summary>
    public static SidekickItemInfo? FindFor(string thing) => Array.Find(itemsData.Value, item => item.Thing == thing);

    /// <summary>The card's rarity; <see cref="Rarity.None"/> if there is no such card.</summary>
    public static Rarity GetRarity(int id) => GetItemInfo(id)?.Rarity ?? Rarity.None;

    public static bool IsExist(int id) => GetItemInfo(id) != null;

    public static bool IsUnlocked(int id) => Preferences.GetInt(SAVE_KEY + id) == 1;

    public static int GetUnlockedNumber() => GetAllItems().Count(IsUnlocked);

    public static void SetUnlocked(int id)
    {
        Preferences.SetInt(SAVE_KEY + id, 1);
        Preferences.Save();
    }
}
