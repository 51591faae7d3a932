using SkiaSharp;

namespace Engine.Drawing.VectorArt;

/// <param name="Points">Start and end of a linear gradient; centre and radius of a round one.</param>
/// <param name="IsRelative">Counted from 0 to 1 across the painted shape, not in the drawing's own units.</param>
sealed record SvgGradient(bool IsRound, float[] Points, SKMatrix Transform, bool IsRelative)
{
    public List<SKColor> Colors { get; } = [];
    public List<float> Offsets { get; } = [];

    public SKShader Shader(SKPath shape)
    {
        var place = Transform;
        if (IsRelative)
        {
            var box = shape.TightBounds;
            place = new SKMatrix(box.Width, 0, box.Left, 0, box.Height, box.Top, 0, 0, 1).PreConcat(place);
        }
        SKColor[] colors = [.. Colors];
        float[] offsets = [.. Offsets];
        return IsRound
            ? SKShader.CreateRadialGradient(new(Points[0], Points[1]), Points[2], colors, offsets, SKShaderTileMode.Clamp, place)
            : SKShader.CreateLinearGradient(new(Points[0], Points[1]), new(Points[2], Points[3]), colors, offsets,
                SKShaderTileMode.Clamp, place);
    }
}
