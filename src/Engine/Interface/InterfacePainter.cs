/*
 * Walks the live nodes below a canvas recursively and draws their renderers with Skia. At each
 * node, group looks first open a layer for their alpha or set a clip, then the node's own
 * renderers are drawn, then its children, and at last the surface returns to its earlier save
 * count. The static paint and outline are shared and filled in right before use, so drawing has to
 * stay on one thread.
 */
using SkiaSharp;

namespace Engine.Interface;

/// <summary>Draws the nodes of a canvas: parents behind their children, later children in front.</summary>
static class InterfacePainter
{
    public static readonly Matrix3x2 Flip = Matrix3x2.CreateScale(1, -1);

    static readonly SKPaint layer = new();
    static readonly SKRoundRect outline = new();

    public static void Draw(Canvas canvas, SKCanvas surface, in Matrix3x2 toSurface)
    {
        var before = surface.TotalMatrix;
        DrawNode(canvas.Node, surface, toSurface);
        surface.SetMatrix(before);
    }

    static void DrawNode(Node node, SKCanvas surface, Matrix3x2 toSurface)
    {
        if (!node.IsLive) return;
        // Begin leaves its layers and clips open, even when it returns false halfway; going back
        // to this count closes them all.
        var saves = surface.SaveCount;
        if (BeginAll(node, surface, toSurface)) DrawContent(node, surface, toSurface);
        if (surface.SaveCount > saves) surface.RestoreToCount(saves);
    }

    static void DrawContent(Node node, SKCanvas surface, in Matrix3x2 toSurface)
    {
        for (var i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is Renderer { IsLive: true } renderer and not Canvas) DrawOne(renderer, surface, toSurface);
        for (var i = 0; i < node.Children.Count; i++) DrawNode(node.Children[i], surface, toSurface);
    }

    /// <summary>Begins drawing a node and everything below it. Returns false if nothing of them can be seen.</summary>
    static bool BeginAll(Node node, SKCanvas surface, in Matrix3x2 toSurface)
    {
        for (var i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is IGroupLook look && node.Components[i].IsLive && !Begin(look, surface, toSurface)) return false;
        return true;
    }

    static bool Begin(IGroupLook look, SKCanvas surface, in Matrix3x2 toSurface)
    {
        // Alpha this near to 0 skips the whole subtree, and from 0.998 on the costly layer is
        // spared.
        if (look.Alpha <= 0.002f) return false;
        if (look.Alpha < 0.998f)
        {
            layer.Color = Color.White.WithAlpha(look.Alpha);
            // The layer fades the group as one picture, so overlapping parts don't shine through
            // each other. Its bounds are already surface pixels, hence the identity matrix; one
            // more pixel on each side leaves room for smoothed edges.
            var covered = Covered(((Component)look).Node).Transform(toSurface);
            surface.SetMatrix(SKMatrix.Identity);
            surface.SaveLayer(new SKRect(covered.Min.X - 1, covered.Min.Y - 1, covered.Max.X + 1, covered.Max.Y + 1), layer);
        }
        if (look.Clip is { } clip)
        {
            surface.SetMatrix((Flip * ((Component)look).Node.ToWorld * toSurface).ToSkia());
            // Skia's top is the smaller y, so heights 10 to 50 become -50 to -10, and Flip in the
            // matrix turns them back.
            outline.SetRect(new(clip.Area.Min.X, -clip.Area.Max.Y, clip.Area.Max.X, -clip.Area.Min.Y), clip.Radius, clip.Radius);
            if (surface.QuickReject(outline.Rect)) return false;
            surface.Save();
            surface.ClipRoundRect(outline, antialias: true);
        }
        return true;
    }

    /// <summary>
    /// The area that a node and everything below it can draw on. A layer of that size is much cheaper than one for the whole screen.
    /// </summary>
    static Box Covered(Node node)
    {
        var covered = Box.Nothing;
        if (!node.IsLive) return covered;
        for (var i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is Renderer { IsLive: true } renderer and not Canvas) covered = covered.Join(renderer.WorldBounds);
        for (var i = 0; i < node.Children.Count; i++) covered = covered.Join(Covered(node.Children[i]));
        return covered;
    }

    static void DrawOne(Renderer renderer, SKCanvas surface, in Matrix3x2 toSurface)
    {
        var place = Matrix3x2.CreateScale(1 / renderer.PixelsPerUnit, -1 / renderer.PixelsPerUnit) * renderer.ToWorld * toSurface;
        // The root of the determinant is the mean scale: stretching by 2 and 8 gives 4. A node
        // flattened in one direction gives 0 and isn't drawn.
        var scale = MathF.Sqrt(MathF.Abs(place.GetDeterminant()));
        if (scale < 0.0001f) return;
        var onSurface = place.ToSkia();
        if (Painter.IsOnScreen) renderer.Follow(onSurface, scale);
        renderer.Show(surface, onSurface, scale);
    }

    /// <summary>
    /// Matrix3x2 multiplies row vectors and SKMatrix column vectors, so M21 becomes the skew of x
    /// and M12 that of y.
    /// </summary>
    public static SKMatrix ToSkia(this Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    /// <summary>
    /// Drops the perspective row, so only affine matrices survive the way back.
    /// </summary>
    public static Matrix3x2 ToMatrix(this SKMatrix m) => new(m.ScaleX, m.SkewY, m.SkewX, m.ScaleY, m.TransX, m.TransY);
}
