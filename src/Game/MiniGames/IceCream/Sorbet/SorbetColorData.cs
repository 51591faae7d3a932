namespace Game.MiniGames.IceCream.Sorbet;

/// <summary>
/// The colours of a sorbet: of its mass, and of the light on it. Its number is that of the fruit, its pieces and its button.
/// </summary>
sealed record SorbetColorData(Color MainColor, Color ColorOfGlances)
{
    static readonly SorbetColorData[] all =
    [
        New("#FF7DA6", "#FFE4F2"), New("#FFB052", "#FFF3B8"), New("#B4DF6C", "#F8FFC4"),
        New("#A493F2", "#F3DCFF"), New("#FFD15C", "#FFF8CE"), New("#FF8087", "#FFE6CF"),
    ];

    static SorbetColorData New(string main, string glances) => new(Color.Hex(main), Color.Hex(glances));

    public static SorbetColorData GetColorWithId(int id) => all[Choices.Check(id, all.Length, "Ingredient")];
}
