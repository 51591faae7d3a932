using SkiaSharp;

namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>
/// The mixture in the bowl, seen from above at a slant. Each ingredient lies there as a spot at first. Stirring winds it into arms, which
/// grow longer and paler until everything has one colour.
/// </summary>
sealed class Mixture : Renderer
{
    const int Points = 30, Arms = 4;
    const float Winding = 6.5f, ArmAngle = MathF.Tau / Arms;

    /// <summary>
    /// The sizes in pixels of the art, for the full and the empty bowl: half the width and the depth of the surface, and how far it lies
    /// below the bowl's opening.
    /// </summary>
    const float Wide = 326, Deep = 106, Y = 14, LowWide = 262, LowDeep = 80, LowY = 66;

    readonly SKPaint paint = new() { IsAntialias = true };
    readonly SKPaint edge = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5 };
    SKShader? light;
    Color shaded;
    float wide, deep, middle;

    /// <summary>How full the bowl is, from 0 to 1.</summary>
    public float Level { get; set; } = 0.55f;

    /// <summary>The colour of what was added last.</summary>
    public Color Added { get; set; } = Color.White;

    /// <summary>How far the last ingredient is mixed in, from 0 to 1.</summary>
    public float Mixed { get; set; } = 1;

    /// <summary>The angle by which the mixture has been turned, in radians.</summary>
    public float Turned { get; set; }

    /// <summary>The place of a tool in the mixture, from -1 to 1 each way; null if there is none.</summary>
    public Vector2? Dipped { get; set; }

    public override Box Bounds => new(new(-3.3f, -1.6f), new(3.3f, 1.3f));

    /// <summary>Returns a place in the mixture, in units from the node.</summary>
    /// <param name="share">The place across and in depth, each from -1 to 1.</param>
    public Vector2 At(Vector2 share)
    {
        Settle();
        return new Vector2(share.X * wide, share.Y * deep - middle) / 100;
    }

    void Settle()
    {
        wide = float.Lerp(LowWide, Wide, Level);
        deep = float.Lerp(LowDeep, Deep, Level);
        middle = float.Lerp(LowY, Y, Level);
    }

    protected override void Draw(SKCanvas canvas, float scale)
    {
        Settle();
        Shade();
        canvas.Translate(0, middle);
        canvas.Scale(wide / Wide, deep / Deep);
        using var surface = Ring(new(0, 0), 1);
        (paint.Shader, paint.Color) = (light, SKColors.White);
        canvas.DrawPath(surface, paint);
        paint.Shader = null;
        DrawFolds(canvas);
        if (Mixed < 1) DrawAdded(canvas);
        if (Dipped is { } tool) DrawRipple(canvas, tool);
        edge.Color = Color.White.WithAlpha(0.5f);
        canvas.DrawPath(surface, edge);
    }

    /// <summary>Prepares the light from the back, and the bowl's shadow along its rim.</summary>
    void Shade()
    {
        if (light != null && shaded == Tint) return;
        shaded = Tint;
        light?.Dispose();
        light = SKShader.CreateLinearGradient(new(-80, -Deep), new(60, Deep),
            [Color.Lerp(Tint, Color.Hex("#B0407A"), 0.1f), Tint, Color.Lerp(Tint, Color.White, 0.35f)], [0, 0.35f, 1],
            SKShaderTileMode.Clamp);
    }

    /// <summary>Draws two pale folds, as creams have them.</summary>
    void DrawFolds(SKCanvas canvas)
    {
        paint.Color = Color.Lerp(Tint, Color.White, 0.55f).WithAlpha(0.5f);
        for (var i = 0; i < 2; i++)
        {
            using var fold = Arm(Turned * 0.8f + i * MathF.PI + 0.5f, 0.92f, 0.05f, 5);
            canvas.DrawPath(fold, paint);
        }
    }

    void DrawAdded(SKCanvas canvas)
    {
        var visible = 1 - Mixed * Mixed * Mixed;
        var (reach, width) = (float.Lerp(0.36f, 0.9f, MathF.Sqrt(Mixed)), float.Lerp(0.13f, 0.085f, Mixed));
        var winding = 1.4f + Mixed * Winding;
        using var spot = Ring(new(0, 0), 0.25f * (1 - Mixed));
        paint.Color = Added.WithAlpha(visible);
        canvas.DrawPath(spot, paint);
        for (var i = 0; i < Arms; i++)
        {
            using var arm = Arm(Turned + i * ArmAngle, reach, width, winding);
            paint.Color = Added.WithAlpha(visible);
            canvas.DrawPath(arm, paint);
            using var shine = Arm(Turned + i * ArmAngle - 0.06f, reach * 0.92f, width * 0.3f, winding);
            paint.Color = Color.Lerp(Added, Color.White, 0.6f).WithAlpha(visible * MathF.Min(0.8f, Mixed * 5));
            canvas.DrawPath(shine, paint);
        }
    }

    void DrawRipple(SKCanvas canvas, Vector2 tool)
    {
        for (var i = 1; i <= 2; i++)
        {
            using var ring = Ring(tool, 0.13f * i + 0.02f * MathF.Sin((float)Time.Now * 9 + i));
            edge.Color = Color.White.WithAlpha(0.75f / i);
            canvas.DrawPath(ring, edge);
        }
    }

    static SKPath Ring(Vector2 at, float radius)
    {
        using var shape = new SKPathBuilder();
        shape.AddOval(new((at.X - radius) * Wide, (-at.Y - radius) * Deep, (at.X + radius) * Wide, (-at.Y + radius) * Deep));
        return shape.Detach();
    }

    /// <summary>Returns an arm of a spiral, thin at both ends, in radii of the bowl.</summary>
    static SKPath Arm(float start, float reach, float width, float winding)
    {
        using var shape = new SKPathBuilder();
        for (var i = 0; i <= 2 * Points; i++)
        {
            var (side, share) = i <= Points ? (1, i / (float)Points) : (-1, (2 * Points - i) / (float)Points);
            var (sin, cos) = MathF.SinCos(start + winding * share);
            var ahead = Vector2.Normalize(new Vector2(cos, sin) + new Vector2(-sin, cos) * (winding * share));
            var half = side * width * MathF.Sqrt(MathF.Max(0, MathF.Sin(MathF.PI * share)));
            var place = new Vector2(cos, sin) * (reach * share) + new Vector2(-ahead.Y, ahead.X) * half;
            var pixel = new SKPoint(place.X * Wide, place.Y * Deep);
            if (i == 0) shape.MoveTo(pixel);
            else shape.LineTo(pixel);
        }
        shape.Close();
        return shape.Detach();
    }

    protected override void OnDestroy()
    {
        light?.Dispose();
        paint.Dispose();
        edge.Dispose();
    }
}
