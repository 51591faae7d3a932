namespace Game.MiniGames.IceCream.FrozenJuice;

/// <summary>The colours that a fruit gives the juice. The fruit's number is also that of its pieces and its button.</summary>
/// <param name="MainColor">The colour of the juice and of the popsicle.</param>
/// <param name="Blush">The colour of the popsicle's upper end.</param>
sealed record FrozenJuiceTasteData(Color MainColor, Color Blush)
{
    static readonly FrozenJuiceTasteData[] all =
    [
        New("#FF6F9E", "#FFE3EA"), New("#FF9D33", "#FFE05C"), New("#8CD04F", "#F6EE6A"),
        New("#8A78F0", "#FF9CD0"), New("#FFC33C", "#FF8652"), New("#FF6272", "#A9E58C"),
    ];

    static FrozenJuiceTasteData New(string main, string blush) => new(Color.Hex(main), Color.Hex(blush));

    public static FrozenJuiceTasteData GetTasteWithId(int id) => all[Choices.Check(id, all.Length, "Taste")];
}
