using SkiaSharp;

namespace Common.Kit.Kitchen;

/// <summary>
/// The liquid in a vessel. It rises, makes waves, splashes, and lies level however the vessel leans. Draw it between the vessel's back and
/// its front; what floats in it goes between the liquid and its veil.
/// </summary>
public sealed class Liquid : Renderer
{
    const int Columns = 24;
    const float Roundness = 0.15f, Inertia = 0.11f, Rippling = 0.012f;

    public static readonly Color Water = Color.Hex("#7FD8FFE6"), Milk = Color.Hex("#FFFBF4"), Cream = Color.Hex("#FFF0D6");

    readonly Vessel vessel;
    readonly Waves waves = new();
    readonly SKPaint paint = new() { IsAntialias = true };
    readonly SKPaint edge = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3 };
    SKShader? depth, sides;
    Color shaded;
    Particles splash = null!;
    Mask? below, room;
    Tween? flow;
    float lastX, lastSpeed, lean;

    Liquid(Vessel vessel) => this.vessel = vessel;

    /// <summary>How full the vessel is, as a share of its height while it stands upright (0 to 1).</summary>
    public float Level { get; set { field = Math.Clamp(value, 0, 1); Settle(); } }

    /// <summary>How strongly the liquid tints the things that float in it, from 0 to 1.</summary>
    public float Murkiness { get; init; } = 0.3f;

    /// <summary>How brightly the surface shines, from 0 to 1. It is dim below another liquid.</summary>
    public float Shine { get; set; } = 1;

    /// <summary>The middle of the surface in the world.</summary>
    public Vector2 Surface => ToWorldFrom((vessel.Left + vessel.Right) / 2);

    /// <summary>A mask with the shape of the liquid, for bubbles and clouds of syrup.</summary>
    public Mask Below => below ??= Node.Add("Below").Add(new Mask());

    /// <summary>A mask with the shape of the room inside the vessel, for heaps on its bottom.</summary>
    public Mask Room => room ??= Node.Add("Room").Add(new Mask { Path = RoomShape() });

    public override Box Bounds => new(vessel.Bounds.Min - new Vector2(0.3f), vessel.Bounds.Max + new Vector2(0.3f));

    /// <param name="art">The art with the vessel's pictures.</param>
    /// <param name="picture">The vessel's picture. Its notes need the outline "inside".</param>
    /// <param name="order">
    /// The liquid's sorting order. Its veil, in front of what floats, lies <paramref name="veil"/> steps higher.
    /// </param>
    /// <param name="murkiness">How strongly the liquid tints what floats in it; 0 for the layers of one drink.</param>
    public static Liquid AddTo(Node vessel, StageArt art, string picture, int order, int veil = 2, float murkiness = 0.3f)
    {
        var node = vessel.Add("Liquid");
        var liquid = node.Add(new Liquid(new(art.Points(picture, "inside"))) { SortingOrder = order, Tint = Water, Murkiness = murkiness });
        node.Add(new LiquidVeil(liquid) { SortingOrder = order + veil });
        liquid.splash = node.Add("Splash").Add(new Particles(KitchenEffects.Drops, order + veil) { StartsByItself = false });
        liquid.splash.Node.Add("Crown", new(0, 0.2f)).Add(new Particles(KitchenEffects.Crown, order + veil) { StartsByItself = false });
        return liquid;
    }

    protected override void OnCreate() => lastX = Node.WorldPosition.X;

    /// <summary>Lets the level rise or fall. A later call replaces a running one.</summary>
    public Tween RiseTo(float level, float seconds)
    {
        flow?.Kill();
        return flow = Tween.To(() => Level, value => Level = value, level, seconds).With(Ease.Linear).BoundTo(Node);
    }

    /// <summary>Shows a splash, with drops and waves, as when something falls in.</summary>
    /// <param name="x">The place of the splash in the world.</param>
    public void Splash(float x, float strength = 1)
    {
        var left = ToWorldFrom(vessel.Left).X;
        var width = ToWorldFrom(vessel.Right).X - left;
        var share = width > 0 ? Math.Clamp((x - left) / width, 0.15f, 0.85f) : 0.5f;
        waves.Hit(share, -4.5f * strength);
        splash.Node.WorldPosition = Surface with { X = left + width * share };
        foreach (var drops in splash.Node.AllBelow<Particles>()) drops.Tint = Color.Lerp(Tint, Color.White, 0.4f).WithAlpha(1);
        splash.Play();
        AudioController.PlaySound("small-splash");
    }

    /// <summary>Makes a small wave, without drops.</summary>
    /// <param name="share">The place of the wave, from 0 at the left wall to 1 at the right one.</param>
    public void Ripple(float share, float strength) => waves.Hit(share, strength);

    protected override void OnUpdate()
    {
        if (Time.Delta <= 0) return;
        var x = Node.WorldPosition.X;
        var speed = (x - lastX) / Time.Delta;
        waves.Push((speed - lastSpeed) * Inertia);
        (lastX, lastSpeed) = (x, speed);
        waves.Advance(Time.Delta);
        Settle();
    }

    void Settle()
    {
        var place = Node.ToWorld;
        lean = MathF.Atan2(place.M12, place.M11) * (180 / MathF.PI);
        vessel.Fill(Level, lean);
        if (below == null) return;
        below.Node.Rotation = -lean;
        below.Path?.Dispose();
        below.Path = BodyShape();
    }

    Vector2 ToWorldFrom(Vector2 level) => Node.PointToWorld(level.Turned(-lean));

    protected override void Draw(SKCanvas canvas, float scale)
    {
        if (Level <= 0 || Tint.A <= 0) return;
        canvas.RotateDegrees(lean);
        DrawBody(canvas, Tint.A);
        Shade();
        paint.Shader = null;
        paint.Color = Color.Lerp(Tint, Color.White, 0.45f * Shine);
        using var top = SurfaceShape();
        canvas.DrawPath(top, paint);
        edge.Color = Color.White.WithAlpha(0.55f * Shine * Tint.A);
        using var line = Front(new SKPathBuilder(), starts: true);
        using var front = line.Detach();
        canvas.DrawPath(front, edge);
    }

    /// <summary>Draws the part of the liquid that lies in front of what floats in it.</summary>
    internal void DrawVeil(SKCanvas canvas)
    {
        if (Level <= 0 || Tint.A <= 0) return;
        canvas.RotateDegrees(lean);
        DrawBody(canvas, Murkiness);
    }

    void DrawBody(SKCanvas canvas, float alpha)
    {
        Shade();
        using var body = BodyShape();
        (paint.Shader, paint.Color) = (depth, Color.White.WithAlpha(alpha));
        canvas.DrawPath(body, paint);
        paint.Shader = sides;
        canvas.DrawPath(body, paint);
        paint.Shader = null;
    }

    /// <summary>Prepares the colours: lighter above than below, with light from the left.</summary>
    void Shade()
    {
        if (depth != null && shaded == Tint.WithAlpha(1)) return;
        shaded = Tint.WithAlpha(1);
        depth?.Dispose();
        var (top, bottom, left, right) = (-100 * vessel.Bounds.Max.Y, -100 * vessel.Bounds.Min.Y, 100 * vessel.Bounds.Min.X,
            100 * vessel.Bounds.Max.X);
        depth = SKShader.CreateLinearGradient(new(0, top), new(0, bottom),
            [Color.Lerp(shaded, Color.White, 0.2f), shaded, Color.Lerp(shaded, Color.Hex("#7B2A93"), 0.14f)], [0, 0.5f, 1],
            SKShaderTileMode.Clamp);
        sides ??= SKShader.CreateLinearGradient(new(left, 0), new(right, 0),
            [Color.White.WithAlpha(0.4f), Color.White.WithAlpha(0), Color.Hex("#7B2A9300"), Color.Hex("#7B2A9333")], [0, 0.28f, 0.7f, 1],
            SKShaderTileMode.Clamp);
    }

    /// <summary>The shape of the liquid: the vessel's walls below the surface, closed by the surface's near rim.</summary>
    SKPath BodyShape()
    {
        using var shape = new SKPathBuilder();
        var walls = vessel.Below;
        var start = 0;
        for (var i = 0; i < walls.Count; i++)
            if (walls[i] == vessel.Left) start = i;
        var step = walls[(start + 1) % walls.Count].Y < vessel.Left.Y - 0.0005f ? 1 : -1;
        shape.MoveTo(Pixel(vessel.Left));
        for (var i = 1; i < walls.Count; i++)
        {
            var wall = walls[(start + i * step + walls.Count * 2) % walls.Count];
            shape.LineTo(Pixel(wall));
            if (wall == vessel.Right) break;
        }
        Front(shape, starts: false);
        shape.Close();
        return shape.Detach();
    }

    SKPath RoomShape()
    {
        using var shape = new SKPathBuilder();
        shape.AddPoly([.. vessel.Outline.Select(Pixel)], close: true);
        return shape.Detach();
    }

    SKPath SurfaceShape()
    {
        using var shape = Front(new SKPathBuilder(), starts: true);
        for (var i = 1; i <= Columns; i++) shape.LineTo(Pixel(Rim(i / (float)Columns, 1)));
        shape.Close();
        return shape.Detach();
    }

    /// <summary>Adds the near rim of the surface, from the right wall to the left one.</summary>
    SKPathBuilder Front(SKPathBuilder shape, bool starts)
    {
        for (var i = Columns; i >= 0; i--)
        {
            var place = Pixel(Rim(i / (float)Columns, -1));
            if (starts && i == Columns) shape.MoveTo(place);
            else shape.LineTo(place);
        }
        return shape;
    }

    /// <param name="side">1 for the far half of the round surface, -1 for the near one.</param>
    Vector2 Rim(float share, int side)
    {
        var half = (vessel.Right.X - vessel.Left.X) / 2;
        var across = 2 * share - 1;
        var ripple = Rippling * MathF.Sin((float)Time.Now * 3.1f + share * 7);
        return new(vessel.Left.X + 2 * half * share,
            vessel.Left.Y + waves.At(share) + ripple + side * half * Roundness * MathF.Sqrt(1 - across * across));
    }

    static SKPoint Pixel(Vector2 unit) => new(unit.X * 100, unit.Y * -100);

    protected override void OnDestroy()
    {
        depth?.Dispose();
        sides?.Dispose();
        paint.Dispose();
        edge.Dispose();
    }
}
