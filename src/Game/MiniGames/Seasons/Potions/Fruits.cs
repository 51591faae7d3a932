/*
 * Keeps the fruits in one table, which is read by card number when a card is picked, and by type
 * when the blender needs a picture or a juice colour.
 */
using ItemType = Common.Kit.FreshBar.ItemType;

namespace Game.MiniGames.Seasons.Potions;

/// <summary>The fruits that a witch has at home, in the order of their cards.</summary>
static class Fruits
{
    /// <summary>
    /// The index is the card's number, so reordering changes which fruit a card gives.
    /// </summary>
    static readonly (ItemType Type, string Name, string Juice)[] all =
    [
        (ItemType.Pumpkin, "pumpkin", "#FF9F40"), (ItemType.Apple, "apple", "#F56A7E"), (ItemType.Orange, "orange", "#FFB836"),
        (ItemType.Raspberry, "raspberry", "#F0609E"), (ItemType.Blueberry, "blueberry", "#8D84F0"),
        (ItemType.Kiwi_fruit, "kiwi", "#9BD84A"),
    ];

    public static int Count => all.Length;

    public static ItemType Of(int card) => all[card].Type;

    public static string PictureOf(ItemType type) => HalloweenDrinkScene.Art["fruit-" + Find(type).Name];

    public static Color JuiceOf(ItemType type) => Color.Hex(Find(type).Juice);

    /// <summary>
    /// Throws if the type isn't in the table.
    /// </summary>
    static (ItemType Type, string Name, string Juice) Find(ItemType type) => all.First(fruit => fruit.Type == type);
}
