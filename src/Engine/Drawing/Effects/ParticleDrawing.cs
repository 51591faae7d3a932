/*
 * Turns a swarm into three parallel arrays (area in the sheet, place, colour) that one DrawAtlas
 * call draws. Load must come before Draw, because it gives the sheet its pictures and sets Kinds.
 * Draw first asks the sheet for its image, then fills one entry for each particle and adds up the
 * covered area. Without a graphics card, a large area goes through the coarse layer instead of
 * straight to the canvas.
 */
using SkiaSharp;

namespace Engine.Drawing.Effects;

/// <summary>Draws all particles of a swarm in one call.</summary>
sealed class ParticleDrawing : IDisposable
{
    /// <summary>
    /// From this covered area on, a processor draws the particles on a coarse layer, in screens: for usual ones and for soft ones.
    /// </summary>
    const float MuchForProcessor = 1, MuchOfSoft = 0.1f;

    readonly ParticleSheet sheet = new();
    readonly SKPaint paint = new();
    readonly CoarseLayer layer = new();
    SKRect[] areas = [];
    SKRotationScaleMatrix[] places = [];
    SKColor[] colors = [];

    /// <summary>How many different looks a new particle can have.</summary>
    public int Kinds { get; private set; }

    public float Radius => sheet.Radius;

    public void Load(ParticleEffect effect)
    {
        sheet.Load(effect);
        // Two pictures of four frames give 8 kinds, but only 2 if the sheet plays, since age then
        // picks the frame.
        Kinds = effect.Pictures.Length * (effect.PlaysSheet ? 1 : sheet.FrameCount);
    }

    public void Draw(SKCanvas canvas, float scale, ParticleSwarm swarm, ParticleEffect effect, Color tint, Shading? shading)
    {
        // Asks for pixels fine enough for the largest particle: scale 2, size 1.5 and a peak of 2
        // over life ask for 6. This must precede the loop, because it also brings the sheet's
        // cells up to date.
        var image = sheet.Image(scale * MathF.Max(0.1f, effect.Size.To * effect.SizeOverLife.Max()), shading);
        MakeRoom(swarm.Count);
        var at = 0;
        var covered = 0f;
        foreach (ref readonly var particle in swarm.Living)
        {
            var share = particle.Share;
            var cell = sheet.Cells[CellOf(particle, effect)];
            // Divides by the density because the cell is measured in image pixels: at 2 pixels for
            // each one of the art, it is drawn at half size.
            var size = particle.Size * OverLife(effect.SizeOverLife, share) / cell.Density;
            areas[at] = cell.Area;
            // The canvas has 100 pixels to a unit and y downwards, hence the factors and the
            // negated angle. The last two arguments make the middle of the cell the pivot.
            places[at] = SKRotationScaleMatrix.CreateDegrees(
                size, -particle.Rotation, particle.Position.X * 100, particle.Position.Y * -100, cell.Area.Width / 2, cell.Area.Height / 2);
            covered += size * size * cell.Area.Width * cell.Area.Height;
            var color = particle.Color * OverLife(effect.ColorOverLife, share) * tint;
            colors[at++] = color with { A = color.A * OverLife(effect.AlphaOverLife, share) };
        }
        // DrawAtlas reads the arrays to their end, so entries left from an earlier, larger swarm
        // must shrink to nothing.
        Array.Clear(places, at, places.Length - at);
        var much = (effect.IsSoft ? MuchOfSoft : MuchForProcessor) * Screen.Width * Screen.Height;
        if (Painter.HasCard || covered * scale * scale < much) DrawAll(canvas);
        else
        {
            // The coarse layer takes its size from the clip, so a narrow clip around the swarm
            // saves pixels.
            var around = swarm.Bounds(Radius);
            canvas.Save();
            canvas.ClipRect(new(around.Min.X * 100, around.Max.Y * -100, around.Max.X * 100, around.Min.Y * -100));
            layer.Draw(canvas, DrawAll);
            canvas.Restore();
        }

        void DrawAll(SKCanvas on) => on.DrawAtlas(image, areas, places, colors, SKBlendMode.Modulate, Sampling.Smooth, paint);
    }

    int CellOf(in Particle particle, ParticleEffect effect)
    {
        // With 4 frames, kind 1 at share 0.6 shows cell 1 * 4 + 2 = 6. The minimum keeps a share
        // of 1 on the last frame.
        var cell = effect.PlaysSheet
            ? particle.Kind * sheet.FrameCount + Math.Min((int)(particle.Share * sheet.FrameCount), sheet.FrameCount - 1)
            : particle.Kind;
        // Keeps a fixed frame or a kind beyond the sheet within the cells.
        return cell % sheet.Cells.Length;
    }

    /// <summary>
    /// Makes room in the lists for this many particles. The lists are always drawn whole, so they stay near that number; unused entries
    /// have no size.
    /// </summary>
    void MakeRoom(int count)
    {
        // Room for 64 stays while 16 to 64 particles live; 15 shrink it to 16, and 65 raise it to
        // 128.
        if (count <= places.Length && count >= places.Length / 4) return;
        var room = (int)BitOperations.RoundUpToPowerOf2((uint)Math.Max(count, 8));
        (areas, places, colors) = (new SKRect[room], new SKRotationScaleMatrix[room], new SKColor[room]);
    }

    static float OverLife(float[] values, float share)
    {
        // A single value has no next step to blend with. For 0, 1, 0 and share 0.75, the position
        // is 1.5, so the result lies halfway from 1 to 0: 0.5.
        if (values.Length == 1) return values[0];
        var at = share * (values.Length - 1);
        var step = Math.Min((int)at, values.Length - 2);
        return values[step] + (values[step + 1] - values[step]) * (at - step);
    }

    static Color OverLife(Color[] values, float share)
    {
        if (values.Length == 1) return values[0];
        var at = share * (values.Length - 1);
        var step = Math.Min((int)at, values.Length - 2);
        return Color.Lerp(values[step], values[step + 1], at - step);
    }

    public void Dispose()
    {
        sheet.Dispose();
        layer.Dispose();
        paint.Dispose();
    }
}
