/*
 * Shows reactions as one centred row of sprites, measured in units at 100 picture pixels each.
 * Show flattens the reactions into pictures, hides the old row and reuses its sprites, adding only
 * those that are lacking.
 */
namespace Game.Characters.Emoji;

/// <summary>A row of pictures in the world, fitted to the width of the bubble around it.</summary>
public sealed class EmojiReaction : Component
{
    readonly List<Sprite> spriteRenderers = [];

    /// <summary>In units.</summary>
    public Vector2 MaxBoundsSize { get; init; } = new(3);

    /// <summary>How large a picture is drawn that stands alone. Without it, it fills the bubble.</summary>
    public float? OnePictureScale { get; init; }

    public int SortingOrder { get; init; }

    public void Show(params Reaction[] reactions) => Show([.. EmojiLoader.GetEmojiReactions(reactions)]);

    public void Show(EmojiReactionData[]? reactions)
    {
        // Null or empty input leaves the earlier row in view, whereas reactions without pictures
        // clear it below.
        if (reactions is not { Length: > 0 }) return;
        Hide();
        Picture[] pictures = [.. reactions.SelectMany(reaction => reaction.Sprites)];
        if (pictures.Length == 0) return;
        GenerateSpriteRenderers(pictures.Length - spriteRenderers.Count);
        var width = pictures.Sum(WidthOf);
        var fit = MaxBoundsSize.X / width;
        // Several pictures are fitted by width alone. A single one of 200 by 400 in 3 by 3 units
        // gets the smaller of 1.5 and 0.75, unless OnePictureScale is set.
        var scale = pictures.Length > 1 ? fit : OnePictureScale ?? Math.Min(fit, MaxBoundsSize.Y / pictures[0].Size.Y * 100);
        for (var i = 0; i < pictures.Length; i++)
        {
            // Three pictures 200 wide in 3 units: fit 0.5, share 1, middles at -1, 0 and 1.
            var share = WidthOf(pictures[i]) * fit;
            var node = spriteRenderers[i].Node;
            spriteRenderers[i].Picture = pictures[i];
            (node.Active, node.Scale, node.Position) = (true, new(scale), new(-width * fit / 2 + share * (i + 0.5f), 0));
        }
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
