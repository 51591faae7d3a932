using SkiaSharp;

namespace Game.Kit.Water;

/// <summary>
/// Water seen from the side, with waves along its upper edge. Several of them, one before the other, are a pool: whoever stands between
/// two is seen through the nearer one up to the waist.
/// </summary>
/// <param name="left">Where it begins and ends, in units of its node.</param>
public sealed class WaterSheet(float left, float right) : Renderer
{
    const float Step = 0.32f, Deepest = 14, BumpLife = 1.6f, BumpSpeed = 2.6f;

    readonly SKPaint body = new() { IsAntialias = true };
    readonly SKPaint crest = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4 };
    readonly SKPaint glint = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4, StrokeCap = SKStrokeCap.Round };
    readonly List<(float X, float Strength, float Start)> bumps = [];
    SKShader? shades;

    /// <summary>At the upper edge, in the middle and at the lower end. What is behind it shines through.</summary>
    public required Color[] Colors { get; init; }

    /// <summary>The next sheet towards the viewer: this one ends where that one begins. Without it, it goes down to the ground.</summary>
    public WaterSheet? Before { get; init; }

    public float Swell { get; init; } = 0.05f;

    /// <summary>Little lights that drift over it, for each unit of its length.</summary>
    public float Glints { get; init; } = 1.2f;

    float Depth => Before == null ? Deepest : Node.Y - Before.Node.Y;

    public override Box Bounds => new(new(left, -Depth - 0.5f), new(right, 1));

    /// <summary>Lets a wave run to both sides.</summary>
    /// <param name="x">In the node's space, as for <see cref="HeightAt"/>.</param>
    public void Stir(float x, float strength = 0.3f)
    {
        if (bumps.Count > 8) bumps.RemoveAt(0);
        bumps.Add((x, strength, (float)Time.Now));
    }

    /// <summary>How high the water stands there above its rest.</summary>
    public float HeightAt(float x)
    {
        var time = (float)(Time.Now % 600);
        var height = Swell * (MathF.Sin(x * 1.1f + time * 1.5f + Node.Y) + 0.5f * MathF.Sin(x * 2.7f - time * 2.1f));
        foreach (var (place, strength, start) in bumps)
        {
            var age = (float)Time.Now - start;
            if (age is < 0 or > BumpLife) continue;
            var way = MathF.Abs(x - place) - age * BumpSpeed;
            height += strength * (1 - age / BumpLife) * MathF.Exp(-way * way * 5);
        }
        return height;
    }

    protected override void OnUpdate()
    {
        while (bumps.Count > 0 && Time.Now - bumps[0].Start > BumpLife) bumps.RemoveAt(0);
    }

    protected override void Draw(SKCanvas canvas, float scale)
    {
        var (start, end) = Seen(canvas);
        if (start >= end) return;
        using var edge = new SKPathBuilder();
        using var shape = new SKPathBuilder();
        for (var x = start; ; x = MathF.Min(end, x + Step))
        {
            var place = new SKPoint(x * 100, HeightAt(x) * -100);
            if (x == start) { edge.MoveTo(place); shape.MoveTo(place); }
            else { edge.LineTo(place); shape.LineTo(place); }
            if (x >= end) break;
        }
        var offset = Before == null ? 0 : Before.Node.X - Node.X;
        for (var x = end; ; x = MathF.Max(start, x - Step))
        {
            shape.LineTo(x * 100, (Depth - (Before?.HeightAt(x - offset) ?? 0)) * 100);
            if (x <= start) break;
        }
        shape.Close();
        using var water = shape.Detach();
        using var line = edge.Detach();
        shades ??= SKShader.CreateLinearGradient(new(0, 0), new(0, MathF.Min(Depth, 4) * 100),
            [.. Colors.Select(color => (SKColor)color)], null,
            SKShaderTileMode.Clamp);
        body.Shader = shades;
        canvas.DrawPath(water, body);
        DrawGlints(canvas, start, end);
        crest.Color = Color.White.WithAlpha(0.75f);
        canvas.DrawPath(line, crest);
    }

    /// <summary>Only what the camera sees is worth its waves.</summary>
    (float Start, float End) Seen(SKCanvas canvas)
    {
        var clip = canvas.LocalClipBounds;
        float Whole(float x) => MathF.Floor(x / Step) * Step;
        return (MathF.Max(left, Whole(clip.Left / 100) - Step), MathF.Min(right, Whole(clip.Right / 100) + 2 * Step));
    }

    void DrawGlints(SKCanvas canvas, float start, float end)
    {
        if (Glints <= 0) return;
        var (time, high) = ((float)(Time.Now % 600), MathF.Min(Depth, 1.5f));
        for (var i = (int)(start * Glints) - 1; i <= end * Glints; i++)
        {
            var seed = MathF.Abs(MathF.Sin(i * 12.9898f) * 43758.547f) % 1;
            var light = MathF.Sin(time * (0.5f + seed) + i * 1.7f);
            if (light <= 0) continue;
            var (x, y) = (i / Glints + MathF.Sin(time * 0.3f + i) * 0.3f, (0.14f + seed * 0.8f) * high);
            var half = 0.12f + 0.2f * seed;
            glint.Color = Color.White.WithAlpha(0.6f * light);
            canvas.DrawLine((x - half) * 100, y * 100, (x + half) * 100, y * 100, glint);
        }
    }

    protected override void OnDestroy()
    {
        shades?.Dispose();
        body.Dispose();
        crest.Dispose();
        glint.Dispose();
    }
}
