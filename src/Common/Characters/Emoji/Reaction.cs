/*
 * EmojiLoader looks up a picture by the member's name, not its number, so a renamed member needs
 * its key in the JSON renamed too.
 */
namespace Common.Characters.Emoji;

/// <summary>Everything that dolls can say. What each looks like stands in <c>data/emoji.json</c>.</summary>
public enum Reaction
{
    /// <summary>
    /// Also labels a wish in RecipeWishCloud, which brings its own picture.
    /// </summary>
    None = -1,
    /// <summary>
    /// The names after Emoji0 count up from it, so one inserted midway would shift those behind it,
    /// up to Emoji64.
    /// </summary>
    Emoji0 = 0, Emoji1, Emoji2, Emoji3, Emoji4, Emoji5, Emoji6, Emoji7, Emoji8, Emoji9, Emoji10, Emoji11, Emoji12,
    Emoji13, Emoji14, Emoji15, Emoji16, Emoji17, Emoji18, Emoji19, Emoji20, Emoji21, Emoji22, Emoji23, Emoji24, Emoji25,
    Emoji26, Emoji27, Emoji28, Emoji29, Emoji30, Emoji31, Emoji32, Emoji33, Emoji34, Emoji35, Emoji36, Emoji37, Emoji38,
    Emoji39, Emoji40, Emoji41, Emoji42, Emoji43, Emoji44, Emoji45, Emoji46, Emoji47, Emoji48, Emoji49, Emoji50, Emoji51,
    Emoji52, Emoji53, Emoji54, Emoji55, Emoji56, Emoji57, Emoji58, Emoji59, Emoji60, Emoji61, Emoji62, Emoji63, Emoji64,
    Cold = 100, Hot = 101,
    Flower0 = 102, Flower1 = 103, Flower2 = 104, Flower3 = 105,
}
