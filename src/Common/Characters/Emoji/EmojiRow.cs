namespace Common.Characters.Emoji;

/// <summary>Pictures side by side that say what a doll feels or wishes for, fitted to the room that there is.</summary>
public abstract class EmojiRow : Component
{
    public void Show(params Reaction[] reactions) => Show([.. EmojiLoader.GetEmojiReactions(reactions)]);

    public void Show(EmojiReactionData[]? reactions)
    {
        if (reactions is not { Length: > 0 }) return;
        Hide();
        Picture[] pictures = [.. reactions.SelectMany(reaction => reaction.Sprites)];
        if (pictures.Length == 0) return;
        var scale = ScaleFor(pictures);
        var middles = new Vector2[pictures.Length];
        var left = -pictures.Sum(picture => picture.Size.X) * scale / 2;
        for (var i = 0; i < pictures.Length; i++)
        {
            var width = pictures[i].Size.X * scale;
            Draw(i, pictures[i], scale, middles[i] = new(left + width / 2, 0));
            left += width;
        }
        var over = reactions[0].Over;
        for (var i = 0; i < over.Length; i++)
            Draw(pictures.Length + i, over[i].Picture, scale * over[i].Scale, middles[0] + over[i].Offset * 100 * scale);
    }

    public abstract void Hide();

    protected abstract float ScaleFor(Picture[] pictures);

    /// <param name="index">The picture's place in the drawing order.</param>
    /// <param name="place">The middle of the picture, in pixels from the middle of the row.</param>
    protected abstract void Draw(int index, Picture picture, float scale, Vector2 place);
}
