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
        if (names.StartsWith(Own, StringComparison.Ordinal))
        {
            if (LookOf(thing) is { } look) return look;
            names = names[(Own.Length + 1)..];
        }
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

    /// <summary>
    /// A thing, or the furniture to which a place belongs, as it stands in the room: with the pictures on it that are named after it.
    /// </summary>
    static EmojiReactionData? LookOf(Node? thing)
    {
        if ((thing?.Get<Sprite>() ?? thing?.Parent?.Get<Sprite>()) is not { Picture: { } picture } whole) return null;
        var name = Path.GetFileName(picture.Name).Replace("-back", "", StringComparison.Ordinal) + "-";
        var parts = whole.Node.AllBelow<Sprite>(inactiveToo: false).Where(part => part is { Picture: not null, Mask: null }
            && Path.GetFileName(part.Picture.Name).StartsWith(name, StringComparison.Ordinal) && part != whole);
        var (middle, scale) = (whole.WorldBounds.Center, whole.Node.WorldScale);
        return new(Reaction.None, picture)
        {
            Over = [.. parts.OrderBy(part => part.SortingOrder).Select(part =>
                new EmojiLayer(part.Picture!, (part.WorldBounds.Center - middle) / scale, part.Node.WorldScale.X / scale.X))],
        };
    }
}
