namespace Game.MiniGames.Seasons.Sweets;

/// <summary>A thing of the panel, by its number among those of its type.</summary>
readonly record struct SweetsItem(SweetType SweetsType, int Number)
{
    /// <summary>The number of things of each type.</summary>
    public const int Count = 8;

    static readonly Color[] coatings =
    [
        Color.Hex("#6B3A28"), Color.Hex("#FF7FA8"), Color.Hex("#5B55D6"), Color.Hex("#7FE0C4"), Color.Hex("#FFF8EC"), Color.Hex("#F0A040"),
        Color.Hex("#5CC4FF"), Color.Hex("#FF9CC4"),
    ];

    string Name => $"{(SweetsType == SweetType.Fluid ? "coat" : SweetsType.ToString().ToLowerInvariant())}-{Number}";

    /// <summary>The picture on the thing's button.</summary>
    public string Button => WinterSweetsScene.Art[Name + "-button"];

    /// <summary>The colour of a coating.</summary>
    public Color Color => coatings[Number];

    /// <summary>The picture of a coating's fruits, nuts or stars, which swim in the bowl.</summary>
    public string Pieces => Name + "-liquid";

    public string Back => Name + "-back";
    public string Front => Name + "-front";

    /// <summary>Returns the thing's picture for one of the sweets.</summary>
    public string On(int sweet) => $"{Name}-{sweet}";
}
