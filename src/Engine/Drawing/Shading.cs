using SkiaSharp;

namespace Engine.Drawing;

/// <summary>A small program that changes how a sprite's picture is drawn. Each sprite needs its own.</summary>
public abstract class Shading
{
    readonly SKRuntimeShaderBuilder builder;

    private protected Shading(Lazy<SKRuntimeEffect> program) => builder = new(program.Value);

    /// <summary>How far the shading draws beyond the picture's sides, in pixels of the art.</summary>
    internal virtual float Reach => 0;

    /// <summary>A number that changes with the shading's values, for code that keeps what was drawn with them.</summary>
    internal abstract int Look { get; }

    private protected SKRuntimeEffectUniforms Values => builder.Uniforms;

    /// <summary>A copy with the same values, for a copied sprite.</summary>
    internal Shading Copy() => (Shading)MemberwiseClone();

    /// <param name="picture">The sprite's picture; its coordinates are those of the canvas.</param>
    /// <param name="target">Where the picture lies on the canvas.</param>
    internal SKShader Apply(SKShader picture, SKRect target, float scale)
    {
        using var other = Prepare(target, scale);
        builder.Children["picture"] = picture;
        if (other != null) builder.Children["other"] = other;
        return builder.Build();
    }

    /// <summary>Sets the program's values, and returns the shader that it reads as "other", or null.</summary>
    private protected abstract SKShader? Prepare(SKRect target, float scale);

    /// <param name="code">Reads "picture" and returns a colour with its alpha multiplied in.</param>
    private protected static Lazy<SKRuntimeEffect> Program(string code) => new(() =>
        SKRuntimeEffect.CreateShader("uniform shader picture;\n" + code, out var errors) ?? throw new InvalidOperationException(errors));

    internal static SKShader ShaderOf(Picture picture, SKRect target, float scale, SKShaderTileMode edge = SKShaderTileMode.Decal)
    {
        var image = picture.Pixels(scale);
        return image.ToShader(edge, edge, Sampling.For(image, picture, scale), Tiling.PlaceOf(image, target));
    }
}
