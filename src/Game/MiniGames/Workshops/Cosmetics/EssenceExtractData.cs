/*
 * Lists the extracts with one colour for the bottle and another for the mixture. The position in
 * All is the id on the choice panel, so reordering the list changes what an id means.
 */
namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>An extract of a flower or fruit, with its picture on the panel.</summary>
sealed record EssenceExtractData(string Picture, Color ColorOfEssenceInBottle, Color ColorOfBowlMixture)
{
    public static readonly IReadOnlyList<EssenceExtractData> All =
    [
        New("rose", "#F23E6E", "#F0668C"), New("hibiscus", "#F4559E", "#F48CC0"), New("tangerine", "#FF8A2E", "#FFA56B"),
        New("grapes", "#8E5BD6", "#B084E6"), New("cherries", "#D3264B", "#D9506E"), New("blueberries", "#4B7BE8", "#86A8F2"),
        New("lemon", "#FFD02E", "#FFE07A"), New("herb", "#3DB57A", "#8FD6AC"),
    ];

    /// <summary>
    /// Adds the icon folder, so "rose" becomes "icons/rose".
    /// </summary>
    static EssenceExtractData New(string icon, string bottle, string mixture) =>
        new("icons/" + icon, Color.Hex(bottle), Color.Hex(mixture));
}
