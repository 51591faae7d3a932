using SkiaSharp;

namespace Engine.Interface;

/// <summary>
/// A text in its frame. Tags give words a colour, <c>&lt;color=#FF0000&gt;red&lt;/color&gt;</c>, or stress, <c>&lt;b&gt;now&lt;/b&gt;</c>,
/// which stands out in a label that uses <see cref="Font.Bold"/>.
/// </summary>
public sealed class Label : Graphic
{
    /// <summary>The colour of words on paper.</summary>
    public static readonly Color Ink = Color.Hex("#4A2560");

    static readonly SKPaint fill = new() { IsAntialias = true };
    static readonly SKPaint stroke = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round };

    List<TextWord>? words;
    TextBlock? block;
    Box blockArea;

    public Label() => Tint = Ink;

    public Label(string text, float size = 46) : this() => (Text, Size) = (text, size);

    public string Text { get; set { if (field != value) { field = value; Forget(wordsToo: true); } } } = "";
    public Font Font { get; set { if (field != value) { field = value; Forget(wordsToo: true); } } } = Font.Black;
    public float Size { get; set { if (field != value) { field = value; Forget(); } } } = 46;

    /// <summary>Whether letters shrink, down to <see cref="SmallestSize"/>, until the whole text fits into the frame.</summary>
    public bool BestFit { get; set { if (field != value) { field = value; Forget(); } } }
    public float SmallestSize { get; set { if (field != value) { field = value; Forget(); } } } = 20;

    /// <summary>Whether the text goes on in a new line at the frame's right edge.</summary>
    public bool Wraps { get; set { if (field != value) { field = value; Forget(); } } } = true;
    public float LineSpacing { get; set { if (field != value) { field = value; Forget(); } } } = 0.9f;

    /// <summary>Where the text lies in its frame: (0, 1) is the upper left corner.</summary>
    public Vector2 Align { get; set { if (field != value) { field = value; Forget(); } } } = new(0.5f);

    public Color Color { get => Tint; set => Tint = value; }
    public Color Outline { get; set; } = Color.White;

    /// <summary>The width of the outline; 0: none.</summary>
    public float OutlineWidth { get; set; }
    public Color Shadow { get; set; } = Color.Clear;

    /// <summary>How far the shadow lies to the right and upwards.</summary>
    public Vector2 ShadowOffset { get; set; } = new(0, -4);

    /// <summary>False: tags are drawn as text, as in names that a player has typed.</summary>
    public bool ReadsTags { get; set { if (field != value) { field = value; Forget(wordsToo: true); } } } = true;

    /// <summary>The room that the text takes in its present frame.</summary>
    public Vector2 TextSize => Block().Size;

    /// <summary>The area of the text in the node's own space, from its first capitals to its last baseline.</summary>
    public Box TextArea
    {
        get
        {
            var corner = Frame.Area.Min + (Frame.Area.Size - TextSize) * Align;
            return new(corner, corner + TextSize);
        }
    }

    /// <summary>The present size of the letters, smaller than <see cref="Size"/> where <see cref="BestFit"/> took less.</summary>
    public float LetterSize => Block().LetterSize;

    /// <summary>The area that is drawn. It is larger than the frame, because a text that doesn't fit may hang over any edge.</summary>
    public override Box Bounds => new(Frame.Area.Min - TextSize - new Vector2(Size), Frame.Area.Max + TextSize + new Vector2(Size));

    /// <summary>The size of the text in one line.</summary>
    protected override Vector2 NaturalSize
    {
        get
        {
            using var line = TextBlock.Set(Words(), Font, Size, Size, SKRect.Create(1, 1), wrap: false, LineSpacing, default);
            return new(MathF.Ceiling(line.Size.X) + 2, MathF.Ceiling(line.Size.Y + (Font.LineHeight - Font.CapHeight) * Size));
        }
    }

    protected internal override void Draw(SKCanvas canvas, float scale)
    {
        if (Tint.A <= 0 || Text.Length == 0) return;
        var text = Block();
        if (Shadow.A > 0) text.Draw(canvas, Shadow.WithAlpha(Shadow.A * Tint.A), fill, ShadowOffset with { Y = -ShadowOffset.Y });
        if (OutlineWidth > 0)
        {
            stroke.StrokeWidth = 2 * OutlineWidth;
            text.Draw(canvas, Outline.WithAlpha(Outline.A * Tint.A), stroke);
        }
        text.Draw(canvas, Tint, fill, isPlain: false);
    }

    List<TextWord> Words() => words ??= TextWords.Read(Text, Font, ReadsTags);

    /// <summary>The width that a text without tags would take in one line.</summary>
    public float WidthOf(string text) => text.Length == 0
        ? 0 : TextWords.Read(text, Font, readsTags: false).Sum(word => word.Width + Font.SpaceWidth) * Size - Font.SpaceWidth * Size;

    TextBlock Block()
    {
        var area = Frame.Area;
        if (block != null && area == blockArea) return block;
        block?.Dispose();
        blockArea = area;
        return block = TextBlock.Set(Words(), Font, Size, BestFit ? SmallestSize : Size,
            new(area.Min.X, -area.Max.Y, area.Max.X, -area.Min.Y), Wraps, LineSpacing, Align);
    }

    void Forget(bool wordsToo = false)
    {
        if (wordsToo) words = null;
        block?.Dispose();
        block = null;
    }

    protected internal override void OnDestroy() => Forget(wordsToo: true);
}
