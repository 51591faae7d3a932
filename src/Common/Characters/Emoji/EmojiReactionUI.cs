/*
 * Keeps a pool of Image components for the row: the inherited Show hides them, gets one common
 * scale from ScaleFor, then calls Draw for each picture, which switches on only as many as it
 * needs.
 */
namespace Common.Characters.Emoji;

/// <summary>A row of pictures in the interface, as large as fits.</summary>
public sealed class EmojiReactionUI : EmojiRow
{
    readonly List<Image> images = [];

    public Vector2 MaxBoundsSize { get; init; } = new(300);

    /// <summary>
    /// The tighter limit wins: unpadded pictures of 100x100 and 200x100 give min(300/300, 300/100)
    /// = 1.
    /// </summary>
    protected override float ScaleFor(Picture[] pictures) => Math.Min(
        MaxBoundsSize.X / pictures.Sum(picture => SizeOf(picture).X), MaxBoundsSize.Y / pictures.Max(picture => SizeOf(picture).Y));

    protected override void Draw(int index, Picture picture, float scale, Vector2 place)
    {
        // Show counts the index up from 0 without gaps, so one new image is enough.
        if (index == images.Count) GenerateImages(1);
        var image = images[index];
        image.Picture = picture;
        (image.Node.Active, image.Node.Scale) = (true, new(scale));
        (image.Frame.Size, image.Frame.Position) = (picture.Size, place);
    }

    public void GenerateImages(int count)
    {
        for (var i = 0; i < count; i++) images.Add(Node.Add("Picture").Add(new Image { TakesTouches = false }));
    }

    public override void Hide()
    {
        foreach (var image in images) image.Node.Active = false;
    }
}
