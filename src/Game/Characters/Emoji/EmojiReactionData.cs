namespace Game.Characters.Emoji;

/// <summary>One thing said: a picture, or several that belong together.</summary>
public sealed record EmojiReactionData(Reaction Reaction, params Picture[] Sprites);
