using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Fills a picture's outline with a single colour, as for a place where the thing itself is still missing.</summary>
public sealed class Silhouette() : Shading(program)
{
    static readonly Lazy<SKRuntimeEffect> program = Program("""
        uniform shader other;
        half4 main(float2 p) { return other.eval(p) * picture.eval(p).a; }
        """);

    public Color Color { get; set; } = Color.White;

    internal override int Look => Color.GetHashCode();

    private protected override SKShader Prepare(SKRect target, float scale) => SKShader.CreateColor(Color);
}
