/*
 * Lays the pictures of an effect side by side in one row and notes where each frame lies. Load
 * picks the pictures; Image then fetches their pixels at the wanted scale and joins them again
 * only if pixels, pictures or shading have changed. Cells belong to the image that Image returned
 * last, so read them after that call. The next join disposes the joined image, so callers mustn't
 * keep it.
 */
using SkiaSharp;

namespace Engine.Drawing.Effects;

/// <summary>All pictures of an effect in one image, so that one call draws every particle.</summary>
sealed class ParticleSheet : IDisposable
{
    const int Gap = 2;

    /// <summary>The area of a frame in the image, and how many of its pixels make one pixel of the art.</summary>
    public readonly record struct Cell(SKRect Area, float Density);

    Picture[] pictures = [];
    (int Columns, int Rows) frames = (1, 1);
    SKImage[] parts = [];
    SKImage? joined;
    int shadingLook;

    public Cell[] Cells { get; private set; } = [];

    public int FrameCount => frames.Columns * frames.Rows;

    /// <summary>The distance from the middle to a corner of the largest frame, in units.</summary>
    public float Radius { get; private set; }

    public void Load(ParticleEffect effect)
    {
        if (frames == effect.Sheet && pictures.Select(picture => picture.Name).SequenceEqual(effect.Pictures)) return;
        pictures = [.. effect.Pictures.Select(Picture.Load)];
        frames = effect.Sheet;
        // The empty array differs in length from the pictures, which makes the next call of Image
        // join them anew.
        parts = [];
        // Half the diagonal at 100 pixels to a unit: a frame of 300 by 400 has a diagonal of 500
        // and a radius of 2.5.
        Radius = pictures.Max(picture => (picture.Size / new Vector2(frames.Columns, frames.Rows)).Length()) / 200;
    }

    /// <param name="scale">How many pixels of the screen one pixel of the art covers.</param>
    public SKImage Image(float scale, Shading? shading)
    {
        var look = shading?.Look ?? 0;
        var isOld = parts.Length != pictures.Length || look != shadingLook;
        if (parts.Length != pictures.Length) parts = new SKImage[pictures.Length];
        for (var i = 0; i < pictures.Length; i++)
        {
            var pixels = pictures[i].Pixels(scale);
            // Compares references: the same image object means that nothing needs to be drawn
            // again.
            if (parts[i] == pixels) continue;
            parts[i] = pixels;
            isOld = true;
        }
        shadingLook = look;
        if (isOld) Join(shading);
        // A single picture without shading is used directly, without a copy.
        return joined ?? parts[0];
    }

    void Join(Shading? shading)
    {
        joined?.Dispose();
        joined = null;
        var cells = new List<Cell>();
        var width = 0;
        // Parts 100 and 50 wide start at 0 and 102, and the width ends at 154, with a gap after
        // the last.
        for (var i = 0; i < parts.Length; width += parts[i++].Width + Gap)
            AddCells(cells, width, parts[i], parts[i].Width / pictures[i].Size.X);
        Cells = [.. cells];
        if (parts.Length == 1 && shading == null) return;
        using var surface = SKSurface.Create(new SKImageInfo(width, parts.Max(part => part.Height)));
        var x = 0;
        foreach (var part in parts)
        {
            DrawPart(surface.Canvas, part, SKRect.Create(x, 0, part.Width, part.Height), shading);
            x += part.Width + Gap;
        }
        joined = surface.Snapshot();
    }

    static void DrawPart(SKCanvas canvas, SKImage part, SKRect target, Shading? shading)
    {
        // Moves the shader to the part's own place in the row; Decal leaves everything outside the
        // part transparent.
        var place = SKMatrix.CreateTranslation(target.Left, 0);
        using var plain = part.ToShader(SKShaderTileMode.Decal, SKShaderTileMode.Decal, SKSamplingOptions.Default, place);
        using var shaded = shading?.Apply(plain, target, 1);
        using var paint = new SKPaint { Shader = shaded ?? plain };
        canvas.DrawRect(target, paint);
    }

    void AddCells(List<Cell> cells, int left, SKImage part, float density)
    {
        float width = (float)part.Width / frames.Columns, height = (float)part.Height / frames.Rows;
        // Frames run row by row: with 4 columns, frame 5 is in column 1 of row 1, counted from 0.
        for (var i = 0; i < FrameCount; i++)
            cells.Add(new(SKRect.Create(left + i % frames.Columns * width, i / frames.Columns * height, width, height), density));
    }

    /// <summary>
    /// Only the joined image belongs to the sheet; the parts come from the pictures and are left
    /// alone.
    /// </summary>
    public void Dispose() => joined?.Dispose();
}
