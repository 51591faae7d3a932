namespace Common.Characters.Emoji;

/// <summary>One thing said: a picture, or several that belong together.</summary>
public sealed record EmojiReactionData(Reaction Reaction, params Picture[] Sprites)
{
    /// <summary>Smaller pictures that are drawn on the first one.</summary>
    public EmojiLayer[] Over { get; init; } = [];
}

/// <param name="Offset">The distance from the middle of the picture below, in units of its own size.</param>
public sealed record EmojiLayer(Picture Picture, Vector2 Offset = default, float Scale = 1);
