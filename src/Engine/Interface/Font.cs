using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Engine.Interface;

/// <summary>A typeface with its shaper. Widths are measured once and scale with the size.</summary>
public sealed class Font
{
    internal const float Unit = 100;

    [Kept("It only holds what is on the disk.")]
    static readonly Dictionary<string, Font> known = [];

    readonly SKShaper shaper;
    readonly SKFont unit;

    Font(string name)
    {
        using var data = SKData.CreateCopy(Assets.ReadBytes($"fonts/{name}.ttf"));
        Typeface = SKTypeface.FromData(data) ?? throw new InvalidDataException($"The font \"{name}\" cannot be read.");
        shaper = new(Typeface);
        unit = Sized(Unit);
        CapHeight = unit.Metrics.CapHeight / Unit;
        LineHeight = unit.Spacing / Unit;
        SpaceWidth = Shape(" ").Width;
    }

    /// <summary>The usual font, for numbers and words.</summary>
    public static Font Black => Get("Nunito_900Black");

    /// <summary>The lighter font for long texts.</summary>
    public static Font Bold => Get("Nunito_700Bold");

    internal SKTypeface Typeface { get; }

    /// <summary>The height of capitals. Like all measures here, it is a share of the font's size.</summary>
    internal float CapHeight { get; }
    internal float LineHeight { get; }
    internal float SpaceWidth { get; }

    /// <summary>Loads a font by its file name in the folder fonts, without the ending.</summary>
    public static Font Get(string name)
    {
        lock (known) return known.TryGetValue(name, out var font) ? font : known[name] = new(name);
    }

    internal SKFont Sized(float size) =>
        new(Typeface, size) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };

    internal Glyphs Shape(string text)
    {
        var shaped = shaper.Shape(text, unit);
        return new(Array.ConvertAll(shaped.Codepoints, glyph => (ushort)glyph),
            Array.ConvertAll(shaped.Points, point => new Vector2(point.X, point.Y) / Unit), shaped.Width / Unit);
    }
}

/// <summary>A shaped piece of text; places and width in shares of the font's size.</summary>
readonly record struct Glyphs(ushort[] Ids, Vector2[] Places, float Width);
