using SkiaSharp;

namespace Game.MiniGames.Fashion.Clothes;

/// <summary>A pattern that is sprayed on. It repeats over the whole part, on a ground of one colour.</summary>
sealed record Print(int Id)
{
    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Nearest);

    public static readonly IReadOnlyList<Print> All = [.. Enumerable.Range(0, 10).Select(id => new Print(id))];

    /// <summary>The name of the picture of a scrap of cloth with the print.</summary>
    public string Swatch => Atelier.Art[$"swatch-{Id}"];

    /// <summary>The name of the picture of the print alone, without its ground.</summary>
    public string Motif => Atelier.Art[Tile];

    string Tile => $"print-{Id}";

    /// <summary>The print's usual ground.</summary>
    public Color MainColor => Atelier.ColorOf(Tile, "ground");

    /// <summary>Draws a whole part with this print. The caller has to dispose the picture.</summary>
    public Picture On(Picture shape, Color ground, float density)
    {
        var (size, tile) = (shape.Size * density, Picture.Load(Motif));
        using var cloth = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y)));
        cloth.Canvas.DrawImage(shape.PixelsToKeep(density), SKRect.Create(size.X, size.Y), smooth);
        cloth.Canvas.DrawColor(ground, SKBlendMode.SrcIn);
        using var inside = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        var (step, motif) = (tile.Size * density, tile.PixelsToKeep(density));
        for (var y = 0f; y < size.Y; y += step.Y)
            for (var x = 0f; x < size.X; x += step.X) cloth.Canvas.DrawImage(motif, SKRect.Create(x, y, step.X, step.Y), smooth, inside);
        return Picture.From(cloth.Snapshot(), "print", density);
    }
}
