/*
 * Holds how one element is painted, and turns the text of SVG attributes into values. PlainSvg
 * hands each element a copy of its parent's style; Read first resets what is not inherited and
 * then lets the element's attributes overwrite the rest. The static parsers also serve PlainSvg
 * and SvgFilter directly. Start from new SvgStyle(), because a default value skips the initial
 * values and leaves Fill and Stroke null.
 */
using System.Globalization;
using System.Xml;
using SkiaSharp;

namespace Engine.Drawing.VectorArt;

/// <summary>How an SVG element is painted. Its children inherit the first group of values.</summary>
record struct SvgStyle()
{
    public string Fill = "#000000", Stroke = "none";
    public float FillOpacity = 1, StrokeOpacity = 1, StrokeWidth = 1;
    public SKStrokeCap Cap = SKStrokeCap.Butt;
    public SKStrokeJoin Join = SKStrokeJoin.Miter;
    public float[]? Dashes;
    public SKPathFillType FillRule = SKPathFillType.Winding, ClipRule = SKPathFillType.Winding;

    /// <summary>
    /// These act on the element as a whole, and PlainSvg applies a group's values to the canvas
    /// around its children. If a child inherited them too, they would count twice: an opacity of
    /// 0.5 would become 0.25.
    /// </summary>
    public float Opacity = 1;
    public SKMatrix Transform = SKMatrix.Identity;
    public string? Clip, Filter;

    public readonly bool IsFilled => Fill != "none";
    public readonly bool IsStroked => Stroke != "none";

    /// <summary>Takes over the present element's attributes. False if one of them is beyond plain SVG.</summary>
    public bool Read(XmlReader xml)
    {
        (Opacity, Transform, Clip, Filter) = (1, SKMatrix.Identity, null, null);
        while (xml.MoveToNextAttribute())
            if (!Read(xml.Name, xml.Value)) return false;
        // On an attribute, the reader gives that attribute's name and a depth one too high, which
        // would upset PlainSvg's choice of element and its loops over children.
        xml.MoveToElement();
        return true;
    }

    /// <summary>False if the attribute is beyond plain SVG.</summary>
    public bool Read(string name, string value)
    {
        switch (name)
        {
            case "fill": Fill = value; break;
            case "stroke": Stroke = value; break;
            case "fill-opacity": FillOpacity = Number(value); break;
            case "stroke-opacity": StrokeOpacity = Number(value); break;
            case "stroke-width": StrokeWidth = Number(value); break;
            // The names in SVG match those of the enum apart from case. An unknown one throws
            // instead of returning false, so SvgFile.Read reports the file and does not try the
            // full reader.
            case "stroke-linecap": Cap = Enum.Parse<SKStrokeCap>(value, ignoreCase: true); break;
            case "stroke-linejoin": Join = Enum.Parse<SKStrokeJoin>(value, ignoreCase: true); break;
            case "stroke-dasharray": Dashes = Numbers(value); break;
            case "fill-rule": FillRule = Rule(value); break;
            case "clip-rule": ClipRule = Rule(value); break;
            case "opacity": Opacity = Number(value); break;
            case "transform": Transform = Matrix(value); break;
            case "clip-path": Clip = Reference(value); break;
            case "filter": Filter = Reference(value); break;
            // These names are allowed but not stored here; PlainSvg reads the geometry from the
            // element itself.
            default:
                return name is "id" or "d" or "x" or "y" or "width" or "height" or "rx" or "ry" or "cx" or "cy" or "r"
                    or "xlink:href" or "stroke-miterlimit";
        }
        return true;
    }

    /// <summary>
    /// Winding is Skia's name for SVG's "nonzero", which is also the default.
    /// </summary>
    static SKPathFillType Rule(string value) => value == "evenodd" ? SKPathFillType.EvenOdd : SKPathFillType.Winding;

    /// <summary>The name in <c>url(#name)</c>; null for anything else.</summary>
    public static string? Reference(string value) => value.StartsWith("url(#") ? value[5..^1] : null;

    /// <summary>
    /// An unknown name gives 0, which becomes black once the callers set the alpha.
    /// </summary>
    public static SKColor Color(string value) =>
        value[0] == '#' ? SKColor.Parse(value) : (uint)System.Drawing.Color.FromName(value).ToArgb();

    /// <summary>
    /// A missing value is 0 and "50%" is 0.5. The invariant culture keeps the point as the decimal
    /// sign on every system.
    /// </summary>
    public static float Number(string? value) =>
        value == null ? 0 : value.EndsWith('%')
            ? float.Parse(value.AsSpan(..^1), CultureInfo.InvariantCulture) / 100 : float.Parse(value, CultureInfo.InvariantCulture);

    public static float[] Numbers(string value) =>
        [.. value.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(Number)];

    public static SKMatrix Matrix(string? value)
    {
        var matrix = SKMatrix.Identity;
        // Splitting at the closing bracket leaves steps such as "translate(10 0" and "scale(2".
        // PreConcat lets the last step act first, as SVG demands: x = 3 becomes 6 and then 16. No
        // text gives the identity. SVG lists the six numbers of "matrix" by columns and SKMatrix
        // takes them by rows, hence the order a, c, e, b, d, f.
        foreach (var step in value?.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries) ?? [])
        {
            var open = step.IndexOf('(');
            matrix = matrix.PreConcat((step[..open].Trim(), Numbers(step[(open + 1)..])) switch
            {
                ("translate", [var x, var y]) => SKMatrix.CreateTranslation(x, y),
                ("translate", [var x]) => SKMatrix.CreateTranslation(x, 0),
                ("scale", [var x, var y]) => SKMatrix.CreateScale(x, y),
                ("scale", [var both]) => SKMatrix.CreateScale(both, both),
                ("rotate", [var turn]) => SKMatrix.CreateRotationDegrees(turn),
                ("rotate", [var turn, var x, var y]) => SKMatrix.CreateRotationDegrees(turn, x, y),
                ("matrix", [var a, var b, var c, var d, var e, var f]) => new(a, c, e, b, d, f, 0, 0, 1),
                _ => throw new FormatException($"The SVG transform \"{value}\" is unknown."),
            });
        }
        return matrix;
    }
}
