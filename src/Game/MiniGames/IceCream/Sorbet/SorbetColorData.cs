namespace Game.MiniGames.IceCream.Sorbet;

/// <summary>The colours of the sorbets. A colour's number is that of the fruit, its pieces and its button.</summary>
static class SorbetColorData
{
    static readonly Color[] all = [.. new[] { "#FF7DA6", "#FFB052", "#B4DF6C", "#A493F2", "#FFD15C", "#FF8087" }.Select(Color.Hex)];

    public static Color GetColorWithId(int id) => all[Choices.Check(id, all.Length, "Ingredient")];
}
