namespace Common.Characters.Emoji;

/// <summary>A row of pictures in the world, fitted to the width of the bubble around it.</summary>
public sealed class EmojiReaction : Component
{
    readonly List<Sprite> spriteRenderers = [];

    /// <summary>The largest size of the row, in units of the world.</summary>
    public Vector2 MaxBoundsSize { get; init; } = new(3);

    /// <summary>The scale of a picture that stands alone, if the bubble has room for it. If null, the picture fills the bubble.</summary>
    public float? OnePictureScale { get; init; }

    public int SortingOrder { get; init; }

    public void Show(params Reaction[] reactions) => Show([.. EmojiLoader.GetEmojiReactions(reactions)]);

    public void Show(EmojiReactionData[]? reactions)
    {
        if (reactions is not { Length: > 0 }) return;
        Hide();
        Picture[] pictures = [.. reactions.SelectMany(reaction => reaction.Sprites)];
        if (pictures.Length == 0) return;
        var over = reactions[0].Over;
        GenerateSpriteRenderers(pictures.Length + over.Length - spriteRenderers.Count);
        var width = pictures.Sum(WidthOf);
        var fit = MaxBoundsSize.X / width;
        var whole = Math.Min(fit, MaxBoundsSize.Y / pictures[0].Size.Y * 100);
        var scale = pictures.Length > 1 ? fit : Math.Min(OnePictureScale ?? whole, whole);
        for (var i = 0; i < pictures.Length; i++)
        {
            var share = WidthOf(pictures[i]) * fit;
            Draw(i, pictures[i], scale, new(-width * fit / 2 + share * (i + 0.5f), 0));
        }
        for (var i = 0; i < over.Length; i++)
            Draw(pictures.Length + i, over[i].Picture, scale * over[i].Scale, spriteRenderers[0].Node.Position + over[i].Offset * scale);
    }

    void Draw(int index, Picture picture, float scale, Vector2 place)
    {
        var sprite = spriteRenderers[index];
        (sprite.Picture, sprite.Pivot) = (picture, picture.Size / 2);
        (sprite.Node.Active, sprite.Node.Scale, sprite.Node.Position) = (true, new(scale), place);
    }

    public void Hide()
    {
        foreach (var sprite in spriteRenderers) sprite.Node.Active = false;
    }

    public void GenerateSpriteRenderers(int count)
    {
        for (var i = 0; i < count; i++)
            spriteRenderers.Add(Node.Add("Reaction - Sprite Renderer").Add(new Sprite { SortingOrder = SortingOrder }));
    }

    static float WidthOf(Picture picture) => picture.Size.X / 100;
}
