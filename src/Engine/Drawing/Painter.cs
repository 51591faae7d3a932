using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Draws what cameras see, in the right order.</summary>
static class Painter
{
    static readonly DrawList list = new();

    public static void DrawScreen(SKCanvas canvas)
    {
        canvas.Clear(SKColors.Black);
        foreach (var camera in Camera.Live)
        {
            if (camera.Target != null) continue;
            if (camera.Background is { } background) canvas.DrawColor(background);
            Draw(camera, canvas, Screen.Width, Screen.Height);
        }
    }

    public static void Draw(Camera camera, SKCanvas canvas, int width, int height)
    {
        var toSurface = camera.ToSurface(width, height);
        Matrix3x2.Invert(toSurface, out var toWorld);
        var view = new Box(Vector2.Zero, new(width, height)).Transform(toWorld);
        var outer = canvas.TotalMatrix;
        Mask? mask = null;
        var mode = MaskMode.None;
        foreach (var renderer in list.InOrder())
        {
            if ((camera.Layers & (1 << renderer.Node.Layer)) == 0 || !renderer.WorldBounds.Overlaps(view)) continue;
            var wanted = renderer.MaskMode == MaskMode.None || !renderer.Mask.Is() ? null : renderer.Mask;
            if (wanted != mask || (mask != null && renderer.MaskMode != mode))
            {
                if (mask != null) EndMask(canvas, mask, mode, toSurface, outer);
                (mask, mode) = (wanted, renderer.MaskMode);
                if (mask != null) BeginMask(canvas, mask, mode, toSurface, outer);
            }
            DrawOne(renderer, canvas, toSurface, outer);
        }
        if (mask != null) EndMask(canvas, mask, mode, toSurface, outer);
        canvas.SetMatrix(outer);
    }

    static void DrawOne(Renderer renderer, SKCanvas canvas, in Matrix3x2 toSurface, SKMatrix outer)
    {
        var place = ArtToSurface(renderer.Node, renderer.PixelsPerUnit, toSurface);
        canvas.SetMatrix(place.PostConcat(outer));
        var scale = MathF.Sqrt(MathF.Abs(place.ScaleX * place.ScaleY - place.SkewX * place.SkewY));
        if (scale <= 0.0001f) return;
        renderer.Draw(canvas, scale * MathF.Sqrt(MathF.Abs(outer.ScaleX * outer.ScaleY)));
    }

    static SKMatrix ArtToSurface(Node node, float pixelsPerUnit, in Matrix3x2 toSurface)
    {
        var m = new Matrix3x2(1 / pixelsPerUnit, 0, 0, -1 / pixelsPerUnit, 0, 0) * node.ToWorld * toSurface;
        return new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
    }

    static void BeginMask(SKCanvas canvas, Mask mask, MaskMode mode, in Matrix3x2 toSurface, SKMatrix outer)
    {
        canvas.SetMatrix(ArtToSurface(mask.Node, 100, toSurface).PostConcat(outer));
        canvas.Save();
        if (mask.Path is { } path) canvas.ClipPath(path, mode == MaskMode.Inside ? SKClipOperation.Intersect : SKClipOperation.Difference, true);
        else canvas.SaveLayer();
    }

    static void EndMask(SKCanvas canvas, Mask mask, MaskMode mode, in Matrix3x2 toSurface, SKMatrix outer)
    {
        if (mask.Path == null && mask.Picture is { } picture)
        {
            var place = ArtToSurface(mask.Node, 100, toSurface).PostConcat(outer);
            canvas.SetMatrix(place);
            using var paint = new SKPaint { BlendMode = mode == MaskMode.Inside ? SKBlendMode.DstIn : SKBlendMode.DstOut };
            canvas.SaveLayer(paint);
            canvas.DrawImage(picture.Pixels(MathF.Abs(place.ScaleX)), SKRect.Create(-picture.Pivot.X, -picture.Pivot.Y, picture.Size.X, picture.Size.Y), new SKSamplingOptions(SKFilterMode.Linear));
            canvas.Restore();
            canvas.Restore();
        }
        canvas.Restore();
    }

    public static void Reset() => list.Reset();
}
