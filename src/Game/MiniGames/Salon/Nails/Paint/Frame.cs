namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>One thing on the nail. What sticks out beyond the nail is seen faintly, until it is pressed on.</summary>
sealed class Frame : Component
{
    const float Faint = 0.2f;

    Sprite sticker = null!, stickerHide = null!;

    public NailStyle Style { get; private init; }

    /// <summary>Of the picture at scale 1, in units.</summary>
    public Vector2 Size { get; private set; }

    public Color Colour => sticker.Tint;

    public Picture Picture => sticker.Picture!;

    /// <summary>From the picture's own size to that at scale 1.</summary>
    public float Unit { get; private set; }

    /// <param name="width">Of its longer side at scale 1, in units.</param>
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

    /// <summary>Other categories leave it in peace.</summary>
    public void SetOn(bool on) => stickerHide.Enabled = on;

    /// <param name="reach">Small fingers may miss it by so much, in units.</param>
    public bool IsUnder(Vector2 world, float reach)
    {
        var at = Vector2.Abs(Node.FromWorld(world)) - Size / 2;
        return MathF.Max(at.X, at.Y) * Node.Scale.X <= reach;
    }
}
