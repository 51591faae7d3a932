namespace Common.Characters.Emoji;

public static class EmojiLoader
{
    static readonly Lazy<Dictionary<string, string>> icons = new(() =>
        Assets.ReadJson<Dictionary<string, string>>("data/emoji.json", []));

    /// <summary>Turns reactions into their pictures; <see cref="Reaction.None"/> is left out.</summary>
    public static IEnumerable<EmojiReactionData> GetEmojiReactions(Reaction[] reactions) =>
        reactions.Where(reaction => icons.Value.ContainsKey(reaction.ToString()))
            .Select(reaction => new EmojiReactionData(reaction, Picture.Load("icons/" + icons.Value[reaction.ToString()])));

    /// <summary>Finds a reaction by the name of its icon, such as "red-heart".</summary>
    internal static Reaction Find(string icon) =>
        Enum.TryParse<Reaction>(icons.Value.FirstOrDefault(entry => entry.Value == icon).Key, out var found)
            ? found
            : throw new InvalidDataException($"data/emoji.json has no \"{icon}\".");
}
