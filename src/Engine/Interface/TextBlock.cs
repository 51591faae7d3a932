using SkiaSharp;

namespace Engine.Interface;

/// <summary>A text broken into lines and ready to be drawn again and again.</summary>
sealed class TextBlock : IDisposable
{
    readonly record struct Line(int First, int Last, float Width);

    readonly List<(SKTextBlob Blob, Color? Color)> blobs = [];

    /// <summary>The width of the widest line, and the height from the top of the first capitals to the last baseline.</summary>
    public Vector2 Size { get; private set; }

    public float LetterSize { get; private set; }

    /// <param name="words">The words to set.</param>
    /// <param name="font">The label's font.</param>
    /// <param name="size">The greatest size; the smallest is used where even that does not fit.</param>
    /// <param name="smallest">Equal to <paramref name="size"/> without best fit.</param>
    /// <param name="area">The area into which the text has to fit, y downwards.</param>
    public static TextBlock Set(List<TextWord> words, Font font, float size, float smallest, SKRect area, bool wrap,
        float spacing, Vector2 align)
    {
        while (size > smallest && !Fits(words, font, size, area, wrap, spacing))
            size = Math.Max(smallest, size - Math.Max(1, size * 0.04f));
        var lines = Break(words, font, size, wrap ? area.Width : float.PositiveInfinity);
        var block = new TextBlock { Size = Measure(lines, font, size, spacing), LetterSize = size };
        block.Build(words, lines, font, size, spacing, area, align);
        return block;
    }

    static bool Fits(List<TextWord> words, Font font, float size, SKRect area, bool wrap, float spacing)
    {
        var needed = Measure(Break(words, font, size, wrap ? area.Width : float.PositiveInfinity), font, size, spacing);
        return needed.X <= area.Width + 0.5f && needed.Y <= area.Height + 0.5f;
    }

    static Vector2 Measure(List<Line> lines, Font font, float size, float spacing) =>
        new(lines.Max(line => line.Width), (font.CapHeight + (lines.Count - 1) * font.LineHeight * spacing) * size);

    static List<Line> Break(List<TextWord> words, Font font, float size, float room)
    {
        var lines = new List<Line>();
        var first = 0;
        var width = 0f;
        for (var i = 0; i < words.Count; i++)
        {
            var word = words[i].Width * size;
            var longer = i == first ? word : width + font.SpaceWidth * size + word;
            if (i > first && longer > room + 0.5f)
            {
                lines.Add(new(first, i - 1, width));
                (first, longer) = (i, word);
            }
            width = longer;
            if (!words[i].EndsLine) continue;
            lines.Add(new(first, i, width));
            (first, width) = (i + 1, 0);
        }
        lines.Add(new(first, words.Count - 1, width));
        return lines;
    }

    void Build(List<TextWord> words, List<Line> lines, Font font, float size, float spacing, SKRect area, Vector2 align)
    {
        using var sized = font.Sized(size);
        using var bold = Font.Black.Sized(size);
        var builders = new Dictionary<Color, SKTextBlobBuilder>();
        using var own = new SKTextBlobBuilder();
        var baseline = area.Top + (area.Height - Size.Y) * (1 - align.Y) + font.CapHeight * size;
        foreach (var line in lines)
        {
            var x = area.Left + (area.Width - line.Width) * align.X;
            for (var i = line.First; i <= line.Last; i++)
            {
                foreach (var (glyphs, letters, color) in words[i].Pieces)
                {
                    var builder = own;
                    if (color is { } other && !builders.TryGetValue(other, out builder)) builders[other] = builder = new();
                    builder.AddPositionedRun(glyphs.Ids, letters == font ? sized : bold,
                        Array.ConvertAll(glyphs.Places, place => new SKPoint(x + place.X * size, baseline + place.Y * size)));
                    x += glyphs.Width * size;
                }
                x += font.SpaceWidth * size;
            }
            baseline += font.LineHeight * spacing * size;
        }
        if (own.Build() is { } blob) blobs.Add((blob, null));
        foreach (var (color, builder) in builders)
        {
            if (builder.Build() is { } colored) blobs.Add((colored, color));
            builder.Dispose();
        }
    }

    /// <param name="color">The colour of pieces without one of their own; its alpha holds for all.</param>
    /// <param name="isPlain">Whether all pieces are drawn in that one colour.</param>
    public void Draw(SKCanvas canvas, Color color, SKPaint paint, Vector2 offset = default, bool isPlain = true)
    {
        foreach (var (blob, own) in blobs)
        {
            paint.Color = own is { } other && !isPlain ? other.WithAlpha(other.A * color.A) : color;
            canvas.DrawText(blob, offset.X, offset.Y, paint);
        }
    }

    public void Dispose()
    {
        foreach (var (blob, _) in blobs) blob.Dispose();
    }
}
