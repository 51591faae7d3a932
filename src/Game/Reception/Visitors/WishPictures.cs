/*
 * Finds the icons of a wish by its name, in one table for items and another for places. Both come
 * from one file, read at the first lookup and then kept.
 */
using System.Text.Json;
using Game.Characters.Emoji;

namespace Game.Reception.Visitors;

/// <summary>What each wish looks like, from <c>data/wishes.json</c>.</summary>
static class WishPictures
{
    sealed record Table(Dictionary<string, string> items, Dictionary<string, string> places);

    static readonly Lazy<Table> table = new(() => JsonSerializer.Deserialize<Table>(Assets.ReadText("data/wishes.json"))!);

    /// <summary>Null for a wish without a picture.</summary>
    public static EmojiReactionData? For(WishActivityType wish) => Find(table.Value.items, wish.ToString());

    public static EmojiReactionData? For(WishTakerType wish) => Find(table.Value.places, wish.ToString());

    /// <summary>
    /// The names are parted by single spaces: "a b" loads icons/a and icons/b, in that order.
    /// </summary>
    static EmojiReactionData? Find(Dictionary<string, string> icons, string wish) =>
        icons.TryGetValue(wish, out var names) ? new(Reaction.None, [.. names.Split(' ').Select(name => Picture.Load("icons/" + name))]) : null;
}
