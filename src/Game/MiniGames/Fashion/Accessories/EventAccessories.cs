namespace Game.MiniGames.Fashion.Accessories;

/// <summary>An accessory that comes with a feast.</summary>
/// <param name="FirstLook">The number of the first look, after those of the accessories that are always there.</param>
/// <param name="Pictures">The names of the pictures of the workshop's art, one for each look.</param>
sealed record EventShape(AccessoryType Type, int FirstLook, params string[] Pictures)
{
    /// <summary>The price of each look in diamonds; 0 for free ones.</summary>
    public int Price { get; init; }

    public string UniqueIDOf(int look) => $"accessory-{Type}-{look}";

    /// <summary>Whether at least one of the looks was bought.</summary>
    public bool IsBought => Pictures.Select((_, i) => UniqueIDOf(FirstLook + i)).Any(ContentItem.IsItemBought);
}

/// <summary>The things that one feast adds to the workshop. Bought ones stay when the feast is over.</summary>
sealed record EventAccessories(Event Event)
{
    const int Price = 15, BackCount = 3;

    public static readonly IReadOnlyList<EventAccessories> All =
    [
        Feast(Event.Easter, 6, ["egg", "chick"], AccessoryType.Bags, AccessoryType.Bandages),
        Feast(Event.Summer, 9, ["shell", "starfish"], AccessoryType.Bags, AccessoryType.Hats),
        Feast(Event.Halloween, 12, ["pumpkin", "bat"], AccessoryType.Bags, AccessoryType.Hats),
        Feast(Event.WinterHolidays, 15, ["cane", "snowman"], AccessoryType.Bows, AccessoryType.Hats),
    ];

    public static IEnumerable<DecorationData> AllDecorations => All.SelectMany(feast => feast.Decorations);

    public required IReadOnlyList<DecorationData> Decorations { get; init; }
    public required IReadOnlyList<EventShape> Shapes { get; init; }

    /// <summary>The backs of the cards on which the kinds are offered.</summary>
    public IReadOnlyList<string> Backs => [.. Enumerable.Range(0, BackCount).Select(i => $"{Event.Pack}/accessories/tile-{i}")];

    /// <param name="free">
    /// The kind that is free during the feast. The other kind is sold, and those who have bought it can make it all year.
    /// </param>
    static EventAccessories Feast(Event feast, int firstLook, string[] stones, AccessoryType free, AccessoryType sold) => new(feast)
    {
        Decorations = [.. stones.Select(stone =>
            new DecorationData(stone, new DecorationParams($"{feast.Pack}/accessories/stone-{stone}")))],
        Shapes = [Shape(feast, free, firstLook, 0), Shape(feast, sold, firstLook, Price)],
    };

    static EventShape Shape(Event feast, AccessoryType type, int firstLook, int price)
    {
        var looks = Enumerable.Range(firstLook, AccessoryKind.Looks);
        var name = type.ToString().ToLowerInvariant();
        return new(type, firstLook, [.. looks.Select(look => $"{feast.Pack}/accessories/{name}-{look}")]) { Price = price };
    }
}
