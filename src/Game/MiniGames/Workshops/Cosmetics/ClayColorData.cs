namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>A clay. Its number is that of its pictures in the dish, on the spoon and on the panel.</summary>
sealed record ClayColorData(Color ColorOfBowlMixture)
{
    public static readonly IReadOnlyList<ClayColorData> All =
    [
        new(Color.Hex("#F9A9BC")), new(Color.Hex("#A6CFAA")), new(Color.Hex("#9CC0EE")),
        new(Color.Hex("#CFACEC")), new(Color.Hex("#F5CB8B")), new(Color.Hex("#C6937F")),
    ];
}
