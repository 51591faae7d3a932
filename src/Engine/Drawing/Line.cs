using SkiaSharp;

namespace Engine.Drawing;

/// <summary>A line through points in the node's space, in units.</summary>
public class Line : Renderer
{
    readonly SKPaint paint = new() { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round };
    private protected readonly List<Vector2> points = [];
    SKPath? path;

    public Line() { }

    public Line(params IEnumerable<Vector2> points) => SetPoints(points);

    public IReadOnlyList<Vector2> Points => points;

    /// <summary>Whether the last point is joined to the first one.</summary>
    public bool IsClosed { get; set { field = value; Renew(); } }

    /// <summary>The line's width at its start and at its end, in units.</summary>
    public float Width { get; set; } = 0.1f;
    public float? EndWidth { get; set; }

    /// <summary>The line's colours, spread evenly from its start to its end.</summary>
    public Color[] Colors { get; set; } = [Color.White];

    /// <summary>A picture repeated along the line and as high as the line is wide, for belts, ropes and rivers.</summary>
    public Picture? Picture { get; set; }

    /// <summary>The length of line that one copy of the picture covers, in units; null keeps the picture's proportions.</summary>
    public float? PictureLength { get; set; }

    /// <summary>Length of a dash and of the gap behind it, in units.</summary>
    public (float Dash, float Gap)? Dashes { get; set; }

    /// <summary>Moves the dashes along the line, in units.</summary>
    public float DashOffset { get; set; }

    public bool HasRoundEnds { get; set; } = true;

    public void SetPoints(IEnumerable<Vector2> all)
    {
        points.Clear();
        points.AddRange(all);
        Renew();
    }

    private protected void Renew()
    {
        path?.Dispose();
        path = null;
    }

    public override Box Bounds
    {
        get
        {
            var bounds = Box.Nothing;
            foreach (var point in points) bounds = new(Vector2.Min(bounds.Min, point), Vector2.Max(bounds.Max, point));
            var rim = new Vector2(MathF.Max(Width, EndWidth ?? 0) / 2);
            return new(bounds.Min - rim, bounds.Max + rim);
        }
    }

    protected internal override void Draw(SKCanvas canvas, float scale)
    {
        if (points.Count == 0 || DrawnTint.A <= 0) return;
        path ??= MakePath();
        paint.StrokeCap = HasRoundEnds ? SKStrokeCap.Round : SKStrokeCap.Butt;
        if (Picture != null || Colors.Length > 1 || (EndWidth is { } end && end != Width))
        {
            var ribbon = new Ribbon(path, IsClosed, this, scale);
            ribbon.Draw(canvas);
            return;
        }
        using var dashes = Dashes is not { } d ? null
            : SKPathEffect.CreateDash([d.Dash * PixelsPerUnit, d.Gap * PixelsPerUnit], -DashOffset * PixelsPerUnit);
        (paint.Color, paint.StrokeWidth, paint.PathEffect) = (Colors[0] * DrawnTint, Width * PixelsPerUnit, dashes);
        canvas.DrawPath(path, paint);
        paint.PathEffect = null;
    }

    SKPath MakePath()
    {
        using var builder = new SKPathBuilder();
        for (var i = 0; i < points.Count; i++)
        {
            var place = new SKPoint(points[i].X * PixelsPerUnit, -points[i].Y * PixelsPerUnit);
            if (i == 0) builder.MoveTo(place);
            else builder.LineTo(place);
        }
        if (points.Count == 1) builder.LineTo(points[0].X * PixelsPerUnit, -points[0].Y * PixelsPerUnit); // a dot
        if (IsClosed) builder.Close();
        return builder.Detach();
    }

    protected internal override void OnDestroy()
    {
        path?.Dispose();
        paint.Dispose();
    }
}
