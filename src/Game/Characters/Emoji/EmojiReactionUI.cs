/*
 * Lays reactions out as a centred row of interface images under one common scale. Images are kept
 * between calls: Show hides them all, adds what is lacking and switches on as many as it needs.
 */
namespace Game.Characters.Emoji;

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
        // A negative count adds nothing, so spare images simply stay hidden.
        GenerateImages(pictures.Length - images.Count);
        var width = pictures.Sum(picture => picture.Size.X);
        var scale = Math.Min(MaxBoundsSize.X / width, MaxBoundsSize.Y / pictures.Max(picture => picture.Size.Y));
        // The running left edge of the next picture. Widths 100 and 300, both 100 high, in 300 by
        // 300 give scale 0.75: the edge goes from -150 to -75, the middles are -112.5 and 37.5.
        var left = -width * scale / 2;
        for (var i = 0; i < pictures.Length; i++)
        {
            var image = images[i];
            image.Picture = pictures[i];
            (image.Node.Active, image.Node.Scale) = (true, new(scale));
            (image.Frame.Size, image.Frame.Position) = (pictures[i].Size, new(left + pictures[i].Size.X * scale / 2, 0));
            left += pictures[i].Size.X * scale;
        }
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
