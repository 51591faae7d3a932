using Game.Reception.Activities.Fixtures;
using Game.Reception.Seasons;

namespace Game.Reception.Dolls.Wishes;

/// <summary>
/// The pictures of all wishes, from <c>data/wishes.json</c>: names of icons or other pictures, side by side. "a+b" lies on each other,
/// "game NAME" is the sign over the place where games begin, and "own" is the very thing or seat that is meant. A wish for a single game,
/// which is not listed, shows the sign over its place, too.
/// </summary>
static class WishPictures
{
    const string Own = "own", Game = "game ";

    sealed record Table(Dictionary<string, string> items, Dictionary<string, string> places);

    static readonly Lazy<Table> table = new(() => Assets.ReadJson<Table>("data/wishes.json", new([], [])));

    /// <summary>The pictures of a wish; null for a wish without one.</summary>
    public static EmojiReactionData? For(WishActivityType wish, Node? thing = null) => Find(table.Value.items, wish.ToString(), thing);

    public static EmojiReactionData? For(WishTakerType wish, Node? place = null) =>
        Find(table.Value.places, wish.ToString(), place)
        ?? (GameRecords.Find(wish) is { } game ? InPin(FeastGames.PictureFor(game.Cabinet) ?? game.Picture) : null);

    /// <summary>Reports a wish without a picture, for which nobody must wish: the cloud would be empty.</summary>
    public static bool Has(WishActivityType wish) => Has(table.Value.items.ContainsKey(wish.ToString()), wish);

    public static bool Has(WishTakerType wish) =>
        Has(table.Value.places.ContainsKey(wish.ToString()) || GameRecords.Find(wish) != null, wish);

    static bool Has(bool isListed, Enum wish)
    {
        if (!isListed) OvraDebug.Game.Error($"The wish {wish} has no picture in data/wishes.json.");
        return isListed;
    }

    static EmojiReactionData? Find(Dictionary<string, string> pictures, string wish, Node? thing)
    {
        if (!pictures.TryGetValue(wish, out var names)) return null;
        if (names.StartsWith(Own, StringComparison.Ordinal)) names = NameOf(thing) ?? names[(Own.Length + 1)..];
        if (names.StartsWith(Game, StringComparison.Ordinal))
            return InPin("icons/" + names[Game.Length..]);
        var layers = names.Split('+');
        EmojiLayer[] over = [.. layers[1..].Select(name => new EmojiLayer(Load(name)))];
        return new(Reaction.None, [.. layers[0].Split(' ').Select(Load)]) { Over = over };
    }

    static EmojiReactionData InPin(string name)
    {
        var picture = Picture.Load(name);
        return new(Reaction.None, Picture.Load("signs/game-pin"))
        {
            Over = [new(picture, new(0, 0.28f), GameMark.PictureWidth / picture.Size.X)],
        };
    }

    static Picture Load(string name) => Picture.Load(name.Contains('/') ? name : "icons/" + name);

    /// <summary>The picture of a thing, or of the furniture to which a place belongs.</summary>
    static string? NameOf(Node? thing)
    {
        const string back = "-back";
        if ((thing?.Get<Sprite>() ?? thing?.Parent?.Get<Sprite>())?.Picture?.Name is not { } name) return null;
        return name.EndsWith(back, StringComparison.Ordinal)
            && Picture.Exists(name[..^back.Length] + "-front") ? $"{name}+{name[..^back.Length]}-front" : name;
    }
}
