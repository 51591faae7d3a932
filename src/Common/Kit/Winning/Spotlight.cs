using SkiaSharp;

namespace Common.Kit.Winning;

/// <summary>Darkens everything around a round, soft hole.</summary>
sealed class Spotlight : Component
{
    const int Pixels = 128;

    Picture? picture;

    /// <param name="radius">The radius within which nothing is darkened. At twice this distance the darkness is full.</param>
    public static Image AddTo(Node parent, Vector2 position, float radius, Color darkness)
    {
        const float clear = 0.24f;
        using var surface = SKSurface.Create(new SKImageInfo(Pixels, Pixels));
        using var shader = SKShader.CreateRadialGradient(new(Pixels / 2f, Pixels / 2f), Pixels / 2f,
            [(SKColor)darkness.WithAlpha(0), darkness.WithAlpha(0), darkness, darkness], [0, clear, 2 * clear, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        surface.Canvas.DrawPaint(paint);
        var picture = Picture.From(surface.Snapshot(), "spotlight");
        var image = parent.AddImage(picture, position, new(2 * radius / clear), name: "Spotlight");
        image.TakesTouches = false;
        image.Node.Add(new Spotlight { picture = picture });
        return image;
    }

    protected override void OnDestroy() => picture?.Dispose();
}
