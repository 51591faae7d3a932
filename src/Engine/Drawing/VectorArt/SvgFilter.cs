using System.Xml;
using SkiaSharp;

namespace Engine.Drawing.VectorArt;

/// <summary>The filters that the icon set uses: blurs and inner shadows.</summary>
static class SvgFilter
{
    /// <summary>Reads the present element. False if a step is unknown.</summary>
    public static bool Read(XmlReader xml, out SKImageFilter? filter)
    {
        filter = null; // null stands for the picture itself, also as an input
        var results = new Dictionary<string, SKImageFilter?> { ["SourceGraphic"] = null, ["SourceAlpha"] = null };
        var depth = xml.Depth;
        while (xml.Read() && xml.Depth > depth)
        {
            if (xml.NodeType != XmlNodeType.Element || xml.LocalName == "feFlood") continue; // an feFlood is always transparent here
            var input = Input(xml.GetAttribute("in"), filter);
            var other = Input(xml.GetAttribute("in2"), filter);
            switch (xml.LocalName)
            {
                case "feBlend" when xml.GetAttribute("in2") == "BackgroundImageFix": filter = input; break;
                case "feBlend": filter = SKImageFilter.CreateBlendMode(SKBlendMode.SrcOver, other, input); break;
                case "feGaussianBlur": filter = SKImageFilter.CreateBlur(Number("stdDeviation"), Number("stdDeviation"), input); break;
                case "feOffset": filter = SKImageFilter.CreateOffset(Number("dx"), Number("dy"), input); break;
                case "feColorMatrix":
                    using (var colors = SKColorFilter.CreateColorMatrix(Colors(xml.GetAttribute("values")!)))
                        filter = SKImageFilter.CreateColorFilter(colors, input);
                    break;
                case "feComposite" when xml.GetAttribute("operator") == "arithmetic":
                    filter = SKImageFilter.CreateArithmetic(Number("k1"), Number("k2"), Number("k3"), Number("k4"), true, other, input);
                    break;
                case "feComposite" when xml.GetAttribute("operator") == "out":
                    filter = SKImageFilter.CreateBlendMode(SKBlendMode.SrcOut, other, input);
                    break;
                default: return false;
            }
            if (xml.GetAttribute("result") is { } name) results[name] = filter;
        }
        return true;

        SKImageFilter? Input(string? name, SKImageFilter? last) => name == null ? last : results.GetValueOrDefault(name);
        float Number(string attribute) => SvgStyle.Number(xml.GetAttribute(attribute));
    }

    /// <summary>
    /// Reads the numbers of a colour matrix. Inner shadows multiply alpha by 127, which would make ragged rims; 1 takes its place.
    /// </summary>
    static float[] Colors(string values) => [.. SvgStyle.Numbers(values).Select(value => value == 127 ? 1 : value)];
}
