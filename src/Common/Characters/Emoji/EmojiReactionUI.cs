namespace Common.Characters.Emoji;

/// <summary>A row of pictures in the interface, as large as fits.</summary>
public sealed class EmojiReactionUI : Component
{
    readonly List<Image> images = [];

    public Vector2 MaxBoundsSize { get; init; } = new(300);

    public void Show(params Reaction[] reactions) => Show([.. EmojiLoader.GetEmojiReactions(reactions)]);

    public void Show(EmojiReactionData[]? reactions)
    {
        if (reactions is not { Length: > 0 }) return;
        Hide();
        Picture[] pictures = [.. reactions.SelectMany(reaction => reaction.Sprites)];
        if (pictures.Length == 0) return;
        var over = reactions[0].Over;
        GenerateImages(pictures.Length + over.Length - images.Count);
        var width = pictures.Sum(picture => picture.Size.X);
        var scale = Math.Min(MaxBoundsSize.X / width, MaxBoundsSize.Y / pictures.Max(picture => picture.Size.Y));
        var left = -width * scale / 2;
        for (var i = 0; i < pictures.Length; i++)
        {
            Draw(i, pictures[i], scale, new(left + pictures[i].Size.X * scale / 2, 0));
            left += pictures[i].Size.X * scale;
        }
        for (var i = 0; i < over.Length; i++)
            Draw(pictures.Length + i, over[i].Picture, scale * over[i].Scale, images[0].Frame.Position + over[i].Offset * 100 * scale);
    }

    void Draw(int index, Picture picture, float scale, Vector2 place)
    {
        var image = images[index];
        image.Picture = picture;
        (image.Node.Active, image.Node.Scale) = (true, new(scale));
        (image.Frame.Size, image.Frame.Position) = (picture.Size, place);
    }

    public void Hide()
    {
        foreach (var image in images) image.Node.Active = false;
    }

    public void GenerateImages(int count)
    {
        for (var i = 0; i < count; i++) images.Add(Node.Add("Reaction - Image").Add(new Image { TakesTouches = false }));
    }
}
