using SkiaSharp;

namespace Common.Kit.Water;

/// <summary>
/// The surface of a pool along one line, where somebody swims or stands. The body below the waist is seen through the water, which bends
/// and colours it.
/// </summary>
/// <param name="left">The ends of the surface, in units of its node.</param>
public sealed class WaterSheet(float left, float right) : Renderer
{
    const float BumpLife = 1.4f, BumpSpeed = 1.7f, Flatness = 0.2f, Broad = 0.2f;

    /// <summary>How far down the glints lie, in units.</summary>
    const float Near = 3.2f;

    /// <summary>How far a body shows to both sides under water, for a size of 1: standing, and swimming.</summary>
    const float Upright = 0.75f, Stretched = 2.1f;

    readonly SKPaint glint = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
    readonly List<(float X, float Strength, float Start)> bumps = [];
    readonly List<(WaterRings Rings, SunkenPart Standing, SunkenPart Swimming)> bodies = [];

    /// <summary>Returns the colour of the water this many units below the line.</summary>
    public required Func<float, Color> ColorAt { get; init; }

    public Color Shine { get; init; } = Color.White;

    public float Swell { get; init; } = 0.04f;

    /// <summary>The number of drifting glints for each unit of the surface's length.</summary>
    public float Glints { get; init; } = 1.2f;

    public override Box Bounds => new(new(left, -Near - 1), new(right, 1));

    /// <summary>Starts a wave that runs to both sides.</summary>
    /// <param name="x">The place in the node's space.</param>
    public void Stir(float x, float strength = 0.3f)
    {
        if (bumps.Count > 8) bumps.RemoveAt(0);
        bumps.Add((x, strength, (float)Time.Now));
    }

    /// <summary>Returns how high the water stands above its rest at this place.</summary>
    public float HeightAt(float x)
    {
        var time = (float)(Time.Now % 600);
        var height = Swell * (MathF.Sin(x * 1.1f + time * 1.5f + Node.Y) + 0.5f * MathF.Sin(x * 2.7f - time * 2.1f));
        foreach (var (place, strength, start) in bumps)
        {
            var age = (float)Time.Now - start;
            if (age is < 0 or > BumpLife) continue;
            var way = MathF.Abs(x - place) - age * BumpSpeed;
            height += strength * Broad * (1 - age / BumpLife) * MathF.Exp(-way * way * 5);
        }
        return height;
    }

    /// <summary>Adds somebody who is in the water.</summary>
    internal void Hold(WaterRings body) => bodies.Add((body, new(ColorAt, body.Size, Upright), new(ColorAt, body.Size, Stretched)));

    protected override void OnUpdate()
    {
        while (bumps.Count > 0 && Time.Now - bumps[0].Start > BumpLife) bumps.RemoveAt(0);
    }

    protected override void Draw(SKCanvas canvas, float scale)
    {
        var clip = canvas.LocalClipBounds;
        foreach (var (rings, standing, swimming) in bodies)
        {
            var (x, reach) = (rings.Node.X - Node.X, Stretched * rings.Size);
            if (rings.IsInWater && x + reach > clip.Left / 100 && x - reach < clip.Right / 100)
                (rings.IsSwimming ? swimming : standing).Draw(canvas, new(x, HeightAt(x)), (float)(Time.Now % 600));
        }
        DrawGlints(canvas, MathF.Max(left, clip.Left / 100), MathF.Min(right, clip.Right / 100));
        DrawBumps(canvas);
    }

    /// <summary>Draws the rings that things have made by falling in.</summary>
    void DrawBumps(SKCanvas canvas)
    {
        foreach (var (place, strength, start) in bumps)
        {
            var age = ((float)Time.Now - start) / BumpLife;
            if (age is < 0 or > 1) continue;
            var reach = (0.5f + age * BumpLife * BumpSpeed) * 100;
            glint.StrokeWidth = 2 + 12 * strength * (1 - age);
            glint.Color = Shine.WithAlpha((0.25f + strength) * (1 - age) * (1 - age));
            canvas.DrawOval(place * 100, 0, reach, reach * Flatness, glint);
        }
    }

    void DrawGlints(SKCanvas canvas, float start, float end)
    {
        if (Glints <= 0) return;
        var time = (float)(Time.Now % 600);
        for (var i = (int)(start * Glints) - 1; i <= end * Glints; i++)
        {
            var seed = MathF.Abs(MathF.Sin(i * 12.9898f) * 43758.547f) % 1;
            var light = MathF.Sin(time * (0.5f + seed) + i * 1.7f);
            if (light <= 0) continue;
            var (x, y) = (i / Glints + MathF.Sin(time * 0.3f + i) * 0.3f, (0.05f + seed * 0.95f) * Near);
            var half = 0.1f + 0.1f * seed + 0.06f * y;
            glint.StrokeWidth = 2.5f + y;
            glint.Color = Shine.WithAlpha(0.65f * light);
            canvas.DrawLine((x - half) * 100, y * 100, (x + half) * 100, y * 100, glint);
        }
    }

    protected override void OnDestroy()
    {
        foreach (var (_, standing, swimming) in bodies)
        {
            standing.Dispose();
            swimming.Dispose();
        }
        glint.Dispose();
    }
}
