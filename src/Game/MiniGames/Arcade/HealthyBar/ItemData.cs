/*
 * Maps each ingredient to its pictures and juice colour through one table that is indexed by the
 * number of the ItemType. PictureOf and JuiceOf read a row directly. PieceOf first looks for a
 * prepared form and otherwise falls back to PictureOf. For cut fruit it builds the art key from
 * the enum member's name in lower case, so Mango gives "cut-mango", and renaming such a member
 * changes which picture is looked up.
 */
using ItemType = Common.Kit.FreshBar.ItemType;

namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>The look of each ingredient, and the colour that it gives to a drink.</summary>
static class ItemData
{
    /// <summary>
    /// Row order is the key: the type with value 7 reads the eighth row, "icons/glass-of-milk" with
    /// "#FFF7EC". A row inserted in the middle shifts the look of all types after it, so the rows
    /// must stay in step with the enum.
    /// </summary>
    static readonly (string Picture, string Juice)[] all =
    [
        ("icons/cucumber", "#A9D98A"), ("item-spinach", "#6DB84F"), ("icons/lemon", "#FFE45C"), ("icons/carrot", "#FF9A3D"),
        ("icons/pineapple", "#FFD24A"), ("icons/tangerine", "#FFA62E"), ("item-pumpkin", "#F9A04B"), ("icons/glass-of-milk", "#FFF7EC"),
        ("item-cinnamon", "#D9A273"), ("item-tomatoes", "#F2604B"), ("icons/bell-pepper", "#7CC25A"), ("icons/broccoli", "#78B85A"),
        ("item-celery", "#B5DF7C"), ("icons/honey-pot", "#FFC14A"), ("item-parsley", "#6FB955"), ("item-beet", "#C23A78"),
        ("icons/banana", "#FFE99A"), ("icons/pear", "#DDE684"), ("icons/kiwi-fruit", "#9BD04F"), ("icons/ice", "#D3F0FF"),
        ("icons/melon", "#C9E59A"), ("item-apricot", "#FFB765"), ("icons/red-apple", "#F3D277"), ("icons/peach", "#FFB08A"),
        ("icons/mango", "#FFB52E"), ("icons/avocado", "#C3DB7A"), ("icons/olive", "#A8B85A"), ("icons/cheese-wedge", "#FFD25E"),
        ("icons/leafy-green", "#8DC95E"), ("icons/onion", "#EBD3A0"), ("icons/salt", "#FFFFFF"), ("item-white-meat", "#FFD0C2"),
        ("item-crackers", "#EFC37F"), ("item-parmesan", "#FFE7A6"), ("icons/egg", "#FFE0A8"), ("item-shrimps", "#FFA98C"),
        ("item-cabbage", "#C4E3A4"), ("item-salmon", "#FF9C7E"), ("item-creamy-cheese", "#FFF9EE"), ("item-mozzarella", "#FFFCF5"),
        ("item-basil", "#6BBB57"), ("item-radish", "#F2A6C6"), ("icons/bread", "#EBC287"), ("item-tuna", "#F0B1A8"),
        ("item-raspberry", "#F0558C"), ("icons/blueberries", "#8B7CE8"), ("item-nuts", "#D8AC78"), ("icons/poultry-leg", "#E9B57A"),
        ("icons/tomato", "#F2543F"), ("icons/watermelon", "#FF6B78"), ("item-grapefruit", "#FF8A7A"), ("item-zucchini", "#B8D58A"),
        ("item-oil", "#E5CF55"), ("item-sauce", "#FFF0D2"), ("item-carrot-1", "#FF9A3D"),
    ];

    /// <summary>
    /// Values from 0 to Count - 1 have a row; others make the lookups throw an
    /// IndexOutOfRangeException.
    /// </summary>
    public static int Count => all.Length;

    /// <summary>
    /// The row holds only a key; the scene's Art turns it into the name that Picture.Load takes.
    /// </summary>
    public static string PictureOf(ItemType type) => HealthyBarScene.Art[all[(int)type].Picture];

    /// <summary>
    /// Returns the picture of an ingredient on the plate and in the blender: peeled and cut, or in the vessel from which it is poured.
    /// </summary>
    public static string PieceOf(ItemType type) => type switch
    {
        ItemType.Milk => HealthyBarScene.Art["item-milk"],
        ItemType.Carrot => HealthyBarScene.Art["item-carrot-1"],
        ItemType.Kiwi_fruit => HealthyBarScene.Art["cut-kiwi"],
        ItemType.Banana or ItemType.Orange or ItemType.Grapefruit or ItemType.Pineapple or ItemType.Mango or ItemType.Melon
            or ItemType.Watermelon or ItemType.Pumpkin or ItemType.Apple or ItemType.Pear or ItemType.Peach or ItemType.Apricot =>
            HealthyBarScene.Art["cut-" + $"{type}".ToLowerInvariant()],
        _ => PictureOf(type),
    };

    /// <summary>
    /// Parses the hex text on each call. For a mixed drink, the menu passes just the last juice.
    /// </summary>
    public static Color JuiceOf(ItemType type) => Color.Hex(all[(int)type].Juice);
}
