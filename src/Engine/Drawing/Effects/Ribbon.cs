using SkiaSharp;

namespace Engine.Drawing.Effects;

/// <summary>
/// A line whose colour and width change on the way, or that is covered with a picture, as one mesh, so that see-through parts never lie
/// over each other. Its rims fade out over one pixel of the screen.
/// </summary>
sealed class Ribbon(SKPath path, bool isClosed, Line line, float scale)
{
    const int CapSteps = 5;

    static readonly SKPaint paint = new() { Color = SKColors.White };

    readonly SKImage? image = line.Picture?.Pixels(scale);
    readonly List<SKPoint> places = [], texture = [];
    readonly List<SKColor> colors = [];
    readonly List<ushort> triangles = [];
    readonly SKPathMeasure measure = new(path, isClosed);
    readonly float rim = 1 / scale;
    readonly float step = 6 / MathF.Min(1, scale);

    public void Draw(SKCanvas canvas)
    {
        using (measure)
        {
            if (line.Dashes is not { } dashes) AddStretch(0, measure.Length);
            else AddDashes(dashes.Dash * 100, MathF.Max(0.01f, dashes.Dash + dashes.Gap) * 100);
            if (triangles.Count == 0) return;
            using var cover = image?.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Clamp, Sampling.Smooth);
            paint.Shader = cover;
            canvas.DrawVertices(SKVertexMode.Triangles, [.. places], image == null ? null : [.. texture], [.. colors], SKBlendMode.Modulate,
                [.. triangles], paint);
            paint.Shader = null;
        }
    }

    void AddDashes(float dash, float period)
    {
        for (var at = line.DashOffset * 100 % period - period; at < measure.Length; at += period)
            if (at + dash > 0) AddStretch(MathF.Max(0, at), MathF.Min(measure.Length, at + dash));
    }

    void AddStretch(float from, float to)
    {
        var hasCaps = line.HasRoundEnds && !(isClosed && to - from >= measure.Length);
        var first = places.Count;
        if (hasCaps) AddCap(from, -1);
        var steps = Math.Max(1, (int)MathF.Ceiling((to - from) / step));
        for (var i = 0; i <= steps; i++) AddRow(from + (to - from) * i / steps, 0, 1);
        if (hasCaps) AddCap(to, 1);
        for (var row = first; row < places.Count - 4; row += 4)
            for (var side = 0; side < 3; side++)
                foreach (var corner in (ReadOnlySpan<int>)[0, 1, 4, 1, 5, 4]) triangles.Add((ushort)(row + side + corner));
    }

    /// <summary>Adds a half circle: rows that get narrower, counted from the outside at the start and from the inside at the end.</summary>
    void AddCap(float at, int direction)
    {
        for (var i = 0; i < CapSteps; i++)
        {
            var angle = MathF.PI / 2 * (direction < 0 ? i : CapSteps - 1 - i) / CapSteps;
            AddRow(at, direction * MathF.Cos(angle), MathF.Sin(angle));
        }
    }

    /// <param name="beyond">How far the row lies before or behind that place, as a share of half the width.</param>
    /// <param name="narrowing">The share of the width that it has there.</param>
    void AddRow(float at, float beyond, float narrowing)
    {
        if (!measure.GetPositionAndTangent(at, out var place, out var along)) return;
        var share = at / measure.Length;
        var half = (line.Width + ((line.EndWidth ?? line.Width) - line.Width) * share) * 50;
        var middle = new Vector2(place.X, place.Y) + new Vector2(along.X, along.Y) * (beyond * half);
        var across = new Vector2(-along.Y, along.X);
        var color = ColorAt(share) * line.DrawnTint;
        var inner = MathF.Max(0, half * narrowing - rim / 2);
        foreach (var (side, alpha) in (ReadOnlySpan<(float, float)>)[(-inner - rim, 0), (-inner, 1), (inner, 1), (inner + rim, 0)])
        {
            var corner = middle + across * side;
            places.Add(new(corner.X, corner.Y));
            colors.Add(color with { A = color.A * alpha });
            if (image != null) texture.Add(new((at + beyond * half) / CopyLength * image.Width, (0.5f + side / (2 * half)) * image.Height));
        }
    }

    /// <summary>The length of line that one copy of the picture covers, in pixels of the art.</summary>
    float CopyLength => line.PictureLength * 100 ?? line.Width * 100 * line.Picture!.Size.X / line.Picture.Size.Y;

    Color ColorAt(float share)
    {
        if (line.Colors.Length == 1) return line.Colors[0];
        var at = share * (line.Colors.Length - 1);
        var from = Math.Min((int)at, line.Colors.Length - 2);
        return Color.Lerp(line.Colors[from], line.Colors[from + 1], at - from);
    }
}
