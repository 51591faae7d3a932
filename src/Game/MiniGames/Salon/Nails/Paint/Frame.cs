namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>One thing on the nail. The parts that stick out beyond the nail show faintly, until the thing is pressed on.</summary>
sealed class Frame : Component
{
    const float Faint = 0.2f;

    Sprite sticker = null!, stickerHide = null!;

    public NailStyle Style { get; private init; }

    /// <summary>The picture's size at scale 1, in units.</summary>
    public Vector2 Size { get; private set; }

    public Color Colour => sticker.Tint;

    public Picture Picture => sticker.Picture!;

    /// <summary>The factor from the picture's own size to that at scale 1.</summary>
    public float Unit { get; private set; }

    /// <param name="width">The length of the longer side at scale 1, in units.</param>
    public static Frame AddTo(BigNail nail, NailStyle style, Picture picture, float width, int order)
    {
        var node = nail.Items.Add(style.ToString());
        var look = node.Add("Look");
        var frame = node.Add(new Frame
        {
            Style = style,
            stickerHide = look.Add("Beyond").Add(new Sprite { SortingOrder = order - 1, Tint = Color.White.WithAlpha(Faint) }),
            sticker = look.Add("Sticker").Add(new Sprite { SortingOrder = order, Mask = nail.Shape }),
        });
        frame.SetSticker(picture, width);
        return frame;
    }

    public void SetSticker(Picture picture, float width)
    {
        (sticker.Picture, stickerHide.Picture) = (picture, picture);
        Unit = width * 100 / MathF.Max(picture.Size.X, picture.Size.Y);
        Size = picture.Size * Unit / 100;
        sticker.Node.Parent!.Scale = new(Unit);
    }

    public void SetColour(Color colour) => (sticker.Tint, stickerHide.Tint) = (colour, colour.WithAlpha(Faint));

    /// <summary>Whether the thing can be changed; other categories ignore it.</summary>
    public void SetOn(bool on) => stickerHide.Enabled = on;

    /// <param name="reach">The distance at which a touch still counts, in units, for small fingers.</param>
    public bool IsUnder(Vector2 world, float reach)
    {
        var at = Vector2.Abs(Node.FromWorld(world)) - Size / 2;
        return MathF.Max(at.X, at.Y) * Node.Scale.X <= reach;
    }
}
