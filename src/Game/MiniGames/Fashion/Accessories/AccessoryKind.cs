namespace Game.MiniGames.Fashion.Accessories;

/// <summary>One of the nine kinds of accessories, each with two shapes in three looks.</summary>
/// <param name="Velvet">The colour of the board on which it is made.</param>
/// <param name="Refused">The stones that don't suit the first and the second shape.</param>
sealed record AccessoryKind(AccessoryType Type, string Velvet, params string[] Refused)
{
    public const int Shapes = 2, Looks = 3;

    public static readonly AccessoryKind[] All =
    [
        new(AccessoryType.Tiaras, "#8459D6", "leaf cherries", "bow moon"),
        new(AccessoryType.Bags, "#5E8BE0", "snowflake moon", "heart leaf"),
        new(AccessoryType.Hats, "#9A63D8", "drop moon", "pearls leaf"),
        new(AccessoryType.Glasses, "#46B3A6", "leaf cherries", "heart leaf"),
        new(AccessoryType.Bows, "#6A6FDC", "bow leaf", "bow flower"),
        new(AccessoryType.Shoes, "#D978B4", "moon drop", "pearls drop"),
        new(AccessoryType.Belts, "#5AA0DC", "cherries leaf", "heart cherries"),
        new(AccessoryType.Bandages, "#5FB58C", "drop moon", "bow moon"),
        new(AccessoryType.Bottles, "#A968CF", "bow pearls", "drop bow"),
    ];

    public static AccessoryKind Of(AccessoryType type) => Array.Find(All, kind => kind.Type == type) ?? All[0];

    public Accessory MakeAccessory(int shape)
    {
        var refused = Refused[shape].Split(' ');
        return new()
        {
            Kind = this, FirstLook = shape * Looks, Pictures = [.. Enumerable.Range(shape * Looks, Looks).Select(Picture)],
            DecorationsData = [.. DecorationData.All.Where(decoration => !refused.Contains(decoration.Name)),
                .. EventAccessories.AllDecorations],
        };
    }

    /// <summary>Creates an accessory that a feast has brought. All stones suit it.</summary>
    public Accessory MakeAccessory(EventShape shape) => new()
    {
        Kind = this, FirstLook = shape.FirstLook, Pictures = shape.Pictures,
        DecorationsData = [.. DecorationData.All, .. EventAccessories.AllDecorations],
    };

    public string Picture(int number) => $"accessories/{Type.ToString().ToLowerInvariant()}-{number}";
}
