namespace Game.MiniGames.IceCream.Classic;

/// <summary>The colours of the tastes. A taste's number is also that of its bits and its button.</summary>
static class IceCreamTasteData
{
    public static readonly Color[] All = [.. new[] { "#FF8DB6", "#FFE6A6", "#9A6046", "#9FE0B0", "#A99BF5", "#FFB152" }.Select(Color.Hex)];

    public static Color GetTasteWithId(int id) => All[Choices.Check(id, All.Length, "Taste")];
}
