namespace Common.Characters.Emoji;

/// <summary>A row of pictures in the world, fitted to the width of the bubble around it.</summary>
public sealed class EmojiReaction : EmojiRow
{
    readonly List<Sprite> spriteRenderers = [];

    /// <summary>The largest size of the row, in units of the world.</summary>
    public Vector2 MaxBoundsSize { get; init; } = new(3);

    /// <summary>The scale of a picture that stands alone, if the bubble has room for it. If null, the picture fills the bubble.</summary>
    public float? OnePictureScale { get; init; }

    public int SortingOrder { get; init; }

    protected override float ScaleFor(Picture[] pictures)
    {
        var fit = MaxBoundsSize.X * 100 / pictures.Sum(picture => SizeOf(picture).X);
        if (pictures.Length > 1) return fit;
        var whole = Math.Min(fit, MaxBoundsSize.Y * 100 / SizeOf(pictures[0]).Y);
        return Math.Min(OnePictureScale ?? whole, whole);
    }

    protected override void Draw(int index, Picture picture, float scale, Vector2 place)
    {
        if (index == spriteRenderers.Count) GenerateSpriteRenderers(1);
        var sprite = spriteRenderers[index];
        (sprite.Picture, sprite.Pivot) = (picture, picture.Size / 2);
        (sprite.Node.Active, sprite.Node.Scale, sprite.Node.Position) = (true, new(scale), place / 100);
    }

    public void GenerateSpriteRenderers(int count)
    {
        for (var i = 0; i < count; i++) spriteRenderers.Add(Node.Add("Picture").Add(new Sprite { SortingOrder = SortingOrder }));
    }

    public override void Hide()
    {
        foreach (var sprite in spriteRenderers) sprite.Node.Active = false;
    }
}
