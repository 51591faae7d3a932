using SkiaSharp;

namespace Engine.Drawing.Effects;

/// <summary>Fades a sprite's picture into another one without letting the background through.</summary>
public sealed class CrossFade(Picture other) : Shading(program)
{
    static readonly Lazy<SKRuntimeEffect> program = Program("""
        uniform shader other;
        uniform float share;
        half4 main(float2 p) { return mix(picture.eval(p), other.eval(p), share); }
        """);

    public Picture Other { get; set; } = other;

    /// <summary>0: the sprite's own picture; 1: the other one.</summary>
    public float Share { get; set; }

    internal override int Look => HashCode.Combine(Other, Share);

    private protected override SKShader Prepare(SKRect target, float scale)
    {
        Values["share"] = Share;
        return ShaderOf(Other, target, scale);
    }
}
