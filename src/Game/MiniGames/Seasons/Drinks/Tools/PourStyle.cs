namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>The way in which something is poured.</summary>
/// <param name="Picture">The name of the vessel's picture.</param>
/// <param name="Time">The seconds from the moment when the vessel begins to tip until the stream ends.</param>
/// <param name="Rest">The seconds for which the vessel stays tipped after that.</param>
sealed record PourStyle(string Picture, Color Color, float Angle = 46.8f, float Time = 4, float Rest = 1)
{
    public float Width { get; init; } = 0.28f;
    public string Sound { get; init; } = "sfx_puring_drink";

    /// <summary>Whether the content runs out in grains.</summary>
    public bool IsPowder { get; init; }

    public static readonly PourStyle
        Milk = new("milk", Liquid.Milk),
        Water = new("water", Liquid.Water),
        Tea = new("teapot", Color.Hex("#C4622A")),
        Juice = new("juice", Color.Hex("#F4557C")),
        Chocolate = new("chocolate", Color.Hex("#5F3426")) { Width = 0.4f },
        Coffee = new("coffee-tin", Color.Hex("#7A4630"), Angle: 100) { IsPowder = true, Sound = "kitchen-sugar" },
        Caramel = new("caramel", Color.Hex("#DE862C"), Angle: 138, Time: 3, Rest: 0.8f) { Width = 0.2f },
        Cream = new("whipper", Color.Hex("#FFFBF2"), Angle: 150, Time: 3.5f) { Width = 0.5f, Sound = "sfx_paint_lips" },
        Kettle = new("kettle", Color.Hex("#8A5030"), Rest: 0.8f),
        Blended = new("", Color.White);
}
