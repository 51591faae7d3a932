using static Common.Kit.FreshBar.ItemType;
using ItemType = Common.Kit.FreshBar.ItemType;

namespace Game.MiniGames.Arcade.HealthyBar;

/// <summary>
/// One dish of the menu. A fresh juice has one ingredient. Those of a smoothie are blended one after the other, and the last one decides
/// the colour.
/// </summary>
/// <param name="ID">The dish's number within its kind.</param>
/// <param name="Base">The vessel or board of the dish: "bowl-0" and so on, or the board for sandwiches.</param>
/// <param name="Groups">The layers of a salad or a sandwich, in the order in which they are asked for.</param>
sealed record DishVariant(DishType Kind, int ID, ItemType[] Juices, string Base, ItemsInDish[] Groups);

/// <summary>An ingredient of a salad or a sandwich, with all its pieces.</summary>
/// <param name="Picture">The picture of a piece in the dish.</param>
/// <param name="Places">
/// The places of the pieces, from the dish's middle, in units. Pieces that can be exchanged have the same turn.
/// </param>
sealed record ItemsInDish(ItemType ItemType, string Picture, Vector2[] Places)
{
    public float Scale { get; init; } = 1;

    /// <summary>The picture that is carried, if it differs from that in the dish, such as a bottle of oil.</summary>
    public string? Piece { get; init; }
}

/// <summary>The menu: every kind of dish with its variants.</summary>
static class DishData
{
    const float LayerScale = 1.2f;

    /// <summary>The places in a bowl, from the middle of its rim: leaves behind, the rest in two rows in front of them.</summary>
    static readonly Vector2[]
        leaves = [new(-1.75f, 0.5f), new(1.75f, 0.5f), new(0, 0.72f)],
        left = [new(-2.25f, 0.12f), new(-1.25f, 0.02f)], right = [new(2.25f, 0.12f), new(1.25f, 0.02f)],
        middle = [new(-0.45f, 0.22f), new(0.5f, 0.2f)], front = [new(-0.65f, -0.22f), new(0.7f, -0.22f)], top = [new(0, 0.1f)];

    static readonly ItemsInDish
        oil = new(Olive_oil, "cut-olive-oil", top) { Scale = 1.3f, Piece = "item-oil" },
        sauce = new(Souce, "cut-sauce", top) { Scale = 1.3f, Piece = "item-sauce" },
        milk = new(Milk, "cut-milk", top) { Scale = 1.3f, Piece = "item-milk" };

    static readonly DishVariant[] all =
    [
        .. ((ItemType[])[Orange, Apple, Watermelon, Carrot, Pineapple, Grapefruit, Peach, Pear])
            .Select((fruit, i) => Drink(DishType.Fresh, i, fruit)),
        Drink(DishType.Smoothie, 0, Milk, Banana, Raspberry),
        Drink(DishType.Smoothie, 1, Ice, Spinach, Kiwi_fruit),
        Drink(DishType.Smoothie, 2, Apricot, Mango),
        Drink(DishType.Smoothie, 3, Milk, Banana, Blueberry),
        Drink(DishType.Smoothie, 4, Orange, Cinnamon, Pumpkin),
        Drink(DishType.Smoothie, 5, Broccoli, Melon, Celery),
        Salad(0, 0, new(Lettuce, "cut-lettuce", leaves), new(Tomato, "cut-tomato", left), new(Cucumber, "cut-cucumber", right),
            new(Cheese, "cut-cheese", middle), new(Olives, "cut-olives", front), oil),
        Salad(1, 1, new(Lettuce, "cut-lettuce", leaves), new(Chicken, "cut-chicken", left), new(Eggs, "cut-eggs", right),
            new(Tomatoes, "item-tomatoes", middle), new(Crackers, "item-crackers", front), sauce),
        Salad(2, 0, new(Spinach, "item-spinach", leaves), new(Banana, "cut-banana", left), new(Kiwi_fruit, "cut-kiwi", right),
            new(Raspberry, "item-raspberry", middle), new(Nuts, "item-nuts", front), new(Honey, "cut-honey", top) { Scale = 1.3f }),
        Salad(3, 2, new(Cabbage, "item-cabbage", leaves), new(Shrimps, "item-shrimps", left), new(Avocado, "cut-avocado", right),
            new(Lemon, "cut-lemon", middle), new(Raddish, "item-radish", front)),
        Salad(4, 1, new(Basil, "item-basil", leaves), new(Mozzarella, "item-mozzarella", left), new(Tomato, "cut-tomato", right),
            new(Beet, "item-beet", middle), new(Parmesan, "item-parmesan", front), oil),
        Salad(5, 2, new(Cabbage, "item-cabbage", leaves), new(Carrot_1, "item-carrot-1", left), new(Pepper, "cut-pepper", right),
            new(Blueberry, "cut-blueberry", middle), new(Parsley, "item-parsley", front)),
        Salad(6, 1, new(Apricot, "item-apricot", leaves), new(Banana, "cut-banana", left), new(Raspberry, "item-raspberry", right),
            new(Crackers, "item-crackers", middle), new(Nuts, "item-nuts", front), milk),
        Sandwich(0, (Bread, "bread"), (Lettuce, "lettuce"), (Tomato, "tomato"), (Cheese, "cheese"), (White_meat, "white-meat"),
            (Onion, "onion"), (Bread, "bread-top")),
        Sandwich(1, (Bread, "toast"), (Creamy_cheese, "creamy-cheese"), (Salmon, "salmon"), (Cucumber, "cucumber"), (Basil, "basil"),
            (Bread, "toast-top")),
        Sandwich(2, (Bread, "toast"), (Honey, "honey"), (Banana, "banana"), (Nuts, "nuts"), (Bread, "toast-top")),
        Sandwich(3, (Bread, "bread"), (Spinach, "spinach"), (Tuna, "tuna"), (Eggs, "eggs"), (Raddish, "radish"), (Lettuce, "lettuce"),
            (Bread, "bread-top")),
        Sandwich(4, (Bread, "bread"), (Chicken, "chicken"), (Pepper, "pepper"), (Mozzarella, "mozzarella"), (Zucchini, "zucchini"),
            (Bread, "bread-top")),
    ];

    /// <summary>Returns the dishes of a kind in the order of the menu; none for kinds that are made in other scenes.</summary>
    public static DishVariant[] Of(DishType kind) => [.. all.Where(dish => dish.Kind == kind)];

    static DishVariant Drink(DishType kind, int id, params ItemType[] juices) => new(kind, id, juices, "", []);

    static DishVariant Salad(int id, int bowl, params ItemsInDish[] groups) => new(DishType.Salads, id, [], $"bowl-{bowl}", groups);

    /// <summary>Builds a sandwich. Each layer lies on the one before, as high as its picture's notes say.</summary>
    static DishVariant Sandwich(int id, params (ItemType Type, string Layer)[] layers)
    {
        var height = 0.2f;
        var groups = new List<ItemsInDish>();
        foreach (var (type, layer) in layers)
        {
            var picture = "layer-" + layer;
            groups.Add(new(type, picture, [new(0, height)]) { Scale = LayerScale });
            height += HealthyBarScene.Art.Number(picture, "high") / 100 * LayerScale;
        }
        return new(DishType.Sandwich, id, [], "board", [.. groups]);
    }
}
