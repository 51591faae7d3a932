namespace Game.MiniGames.IceCream.Creamy;

/// <summary>A syrup, and the colour that it gives the cream. The syrup's number is also that of its topping and its button.</summary>
sealed record CreamySyrupData(Color Syrup, Color CreamPartsColor)
{
    public static readonly CreamySyrupData[] All =
    [
        New("#FF5C93", "#FFD3E2"), New("#8A4B32", "#F3DCC8"), New("#F0A02E", "#FFEBC0"),
        New("#3DBE92", "#D3F7E6"), New("#7E6BEA", "#E3DCFF"), New("#4FB7F5", "#FFFFFF"),
    ];

    public static CreamySyrupData GetSyrupWithId(int id) => All[Choices.Check(id, All.Length, "Syrup")];

    static CreamySyrupData New(string syrup, string cream) => new(Color.Hex(syrup), Color.Hex(cream));
}
