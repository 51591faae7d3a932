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
        var left = -pictures.Sum(picture => SizeOf(picture).X) * scale / 2;
        for (var i = 0; i < pictures.Length; i++)
        {
            var (width, rims) = (SizeOf(pictures[i]).X * scale, pictures[i].Padding);
            var aside = new Vector2(rims.X - rims.Z, rims.W - rims.Y) / 2;
            Draw(i, pictures[i], scale, middles[i] = new Vector2(left + width / 2, 0) - aside * scale);
            left += width;
        }
        var over = reactions[0].Over;
        for (var i = 0; i < over.Length; i++)
            Draw(pictures.Length + i, over[i].Picture, scale * over[i].Scale, middles[0] + over[i].Offset * 100 * scale);
    }

    public abstract void Hide();

    protected abstract float ScaleFor(Picture[] pictures);

    /// <summary>The size of a picture without its empty rims, which those of things in hands have around the grip.</summary>
    protected static Vector2 SizeOf(Picture picture) =>
        picture.Size - new Vector2(picture.Padding.X + picture.Padding.Z, picture.Padding.Y + picture.Padding.W);

    /// <param name="index">The picture's place in the drawing order.</param>
    /// <param name="place">The middle of the picture, in pixels from the middle of the row.</param>
    protected abstract void Draw(int index, Picture picture, float scale, Vector2 place);
}
