using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// Colours a picture while its lights stay light and its shadows dark. The colour comes from <see cref="Color"/>, or from another picture
/// stretched over it.
/// </summary>
public sealed class OverlayShading() : Shading(program)
{
    static readonly Lazy<SKRuntimeEffect> program = Program("""
        uniform shader other;
        uniform float share;
        half3 overlay(half3 a, half3 b) { return mix(2 * a * b, 1 - 2 * (1 - a) * (1 - b), step(0.5, a)); }
        half4 main(float2 p) {
            half4 under = picture.eval(p), top = other.eval(p);
            if (under.a <= 0 || top.a <= 0) return under;
            half3 plain = under.rgb / under.a;
            return half4(mix(plain, overlay(plain, top.rgb / top.a), share * top.a) * under.a, under.a);
        }
        """);

    public Color Color { get; set; } = Color.White;
    public Picture? Picture { get; set; }

    /// <summary>0: the picture as it is; 1: fully coloured.</summary>
    public float Share { get; set; } = 1;

    internal override int Look => HashCode.Combine(Color, Picture, Share);

    private protected override SKShader Prepare(SKRect target, float scale)
    {
        Values["share"] = Share;
        return Picture == null ? SKShader.CreateColor(Color) : ShaderOf(Picture, target, scale, SKShaderTileMode.Clamp);
    }
}
