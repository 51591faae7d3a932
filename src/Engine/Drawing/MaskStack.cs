using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// The masks in force while renderers are drawn one after another. Neighbours with the same masks share them. A mask made of a picture
/// needs a layer of its own, which is no larger than what will be drawn on it.
/// </summary>
sealed class MaskStack
{
    readonly record struct Cut(Mask Mask, MaskMode Mode);

    /// <summary>
    /// How far a mask's picture is drawn in from its edges, in pixels of the screen: pixels that it covers only in part would stay as a
    /// line.
    /// </summary>
    const float Margin = 0.1f;

    readonly List<Cut> open = [];
    readonly List<Cut> wanted = [];
    readonly List<Cut> ahead = [];
    readonly SKPaint paint = new();

    /// <summary>Opens and closes masks as the renderer at this place in the list needs it.</summary>
    public void Prepare(in View view, List<Renderer> renderers, int at)
    {
        Collect(renderers[at], wanted);
        if (wanted.Count == 0 && open.Count == 0) return;
        CloseDownTo(view, CommonStart(open, wanted));
        while (open.Count < wanted.Count) Open(view, renderers, at);
    }

    public void CloseDownTo(in View view, int count)
    {
        while (open.Count > count)
        {
            var cut = open[^1];
            open.RemoveAt(open.Count - 1);
            if (cut.Mask is { HasInside: true, Path: null, Picture: { } picture }) CutWithPicture(view, cut, picture);
            view.Canvas.Restore();
        }
    }

    static void Collect(Renderer renderer, List<Cut> into)
    {
        into.Clear();
        Add(renderer, into);
        for (var group = renderer.Group; group != null; group = group.Outer) Add(group, into);
        if (into.Count > 1) into.Reverse();
    }

    static void Add(IMaskable what, List<Cut> into)
    {
        if (what.Mask is { } mask && (mask.HasInside || what.MaskMode == MaskMode.Inside)) into.Add(new(mask, what.MaskMode));
    }

    static int CommonStart(List<Cut> one, List<Cut> other)
    {
        var same = 0;
        while (same < one.Count && same < other.Count && one[same] == other[same]) same++;
        return same;
    }

    void Open(in View view, List<Renderer> renderers, int at)
    {
        var cut = wanted[open.Count];
        open.Add(cut);
        var canvas = view.Canvas;
        canvas.Save();
        if (!cut.Mask.HasInside)
        {
            canvas.ClipRect(SKRect.Empty);
            return;
        }
        if (cut.Mask.Path is { } path)
        {
            canvas.SetMatrix(view.Place(cut.Mask.Node.ToWorld));
            canvas.ClipPath(path, cut.Mode == MaskMode.Inside ? SKClipOperation.Intersect : SKClipOperation.Difference, true);
            return;
        }
        var area = AreaAhead(renderers, at).Transform(view.ToSurface);
        canvas.SetMatrix(view.Outer);
        canvas.ClipRect(area.Width <= 0 || area.Height <= 0 ? SKRect.Empty
            : new(MathF.Floor(area.Min.X), MathF.Floor(area.Min.Y), MathF.Ceiling(area.Max.X), MathF.Ceiling(area.Max.Y)));
        if (cut.Mode == MaskMode.Inside)
        {
            var place = view.Place(cut.Mask.Node.ToWorld);
            var inside = AreaOf(cut.Mask.Picture!);
            var margin = Margin / View.ScaleOf(place);
            inside.Inflate(-margin, -margin);
            canvas.SetMatrix(place);
            canvas.ClipRect(inside);
        }
        canvas.SaveLayer();
    }

    /// <summary>The area covered by all following renderers that share the masks opened so far.</summary>
    Box AreaAhead(List<Renderer> renderers, int from)
    {
        var area = Box.Nothing;
        for (var i = from; i < renderers.Count; i++)
        {
            Collect(renderers[i], ahead);
            if (CommonStart(open, ahead) < open.Count) break;
            area = area.Join(renderers[i].WorldBounds);
        }
        return area;
    }

    void CutWithPicture(in View view, Cut cut, Picture picture)
    {
        var place = view.Place(cut.Mask.Node.ToWorld);
        var scale = View.ScaleOf(place);
        var pixels = picture.Pixels(scale);
        view.Canvas.SetMatrix(place);
        paint.BlendMode = cut.Mode == MaskMode.Inside ? SKBlendMode.DstIn : SKBlendMode.DstOut;
        view.Canvas.DrawImage(pixels, AreaOf(picture), Sampling.For(pixels, picture, scale), paint);
        view.Canvas.Restore();
    }

    /// <summary>The area that the picture covers around its node, in pixels of the art.</summary>
    static SKRect AreaOf(Picture picture) => SKRect.Create(-picture.Pivot.X, -picture.Pivot.Y, picture.Size.X, picture.Size.Y);
}
