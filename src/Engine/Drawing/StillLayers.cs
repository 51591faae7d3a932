using SkiaSharp;

namespace Engine.Drawing;

/// <summary>One renderer that a camera sees.</summary>
/// <param name="Index">The renderer's index in the list of all renderers.</param>
/// <param name="Place">The matrix from pixels of the art to the surface.</param>
/// <param name="Scale">How many pixels of the surface one pixel of the art covers.</param>
readonly record struct Seen(Renderer Renderer, int Index, SKMatrix Place, float Scale);

/// <summary>
/// Paints neighbouring renderers that stand still into one picture, on a worker thread, and shows that instead of them. This takes a
/// processor a fifth of the time. As soon as one of them moves or looks different, all are drawn by themselves again.
/// </summary>
sealed class StillLayers : IDisposable
{
    /// <summary>A picture of neighbouring renderers, from back to front, as they looked at this time.</summary>
    sealed record Layer(Renderer[] Parts, double Time, SKRectI Area, SKImage Image)
    {
        public double LastUse { get; set; } = Time;

        public float Size => Area.Width * Area.Height;
    }

    const double SecondsToStand = 1, KeepSeconds = 1;

    /// <summary>
    /// What has stood for so long is only painted together with its like: a lamp that comes and goes would soon spoil the layer.
    /// </summary>
    const double SecondsToTrust = 10;

    const int FramesBetweenLooks = 15;

    /// <summary>The time to draw a pixel of a layer, as a share of the time for a pixel of a picture, which has to be scaled.</summary>
    const float Cost = 0.12f;

    /// <summary>The least drawing that a new layer must spare, and the most area that all layers may have together, in screens.</summary>
    const float LeastGain = 0.1f, MostSize = 3;

    readonly List<Layer> layers = [];
    Task<Layer>? work;
    int frame;

    /// <summary>The renderers that the camera sees in this frame, back to front.</summary>
    public List<Seen> Seen { get; } = [];

    /// <summary>
    /// Draws the layer that begins at this place in <see cref="Seen"/>, if there is one, and returns how many renderers it stands for.
    /// </summary>
    public int Show(SKCanvas canvas, int at)
    {
        if (Find(at) is not { } layer) return 0;
        layer.LastUse = Time.RealNow;
        canvas.ResetMatrix();
        canvas.DrawImage(layer.Image, layer.Area.Left, layer.Area.Top, SKSamplingOptions.Default);
        return layer.Parts.Length;
    }

    Layer? Find(int at)
    {
        foreach (var layer in layers)
            if (layer.Parts[0] == Seen[at].Renderer && IsTrue(layer, at)) return layer;
        return null;
    }

    bool IsTrue(Layer layer, int at)
    {
        if (at + layer.Parts.Length > Seen.Count) return false;
        for (var i = 0; i < layer.Parts.Length; i++)
            if (Seen[at + i].Renderer != layer.Parts[i] || layer.Parts[i].StandsSince > layer.Time) return false;
        return true;
    }

    /// <summary>Looks for new layers to make and drops unused ones; called after each frame.</summary>
    public void Renew()
    {
        if (++frame % FramesBetweenLooks != 0) return;
        if (work is { IsCompleted: true }) Take(work.GetAwaiter().GetResult());
        Drop(layer => Time.RealNow - layer.LastUse > KeepSeconds);
        if (work == null) FindWork();
    }

    void Take(Layer made)
    {
        Drop(layer => layer.Parts.Intersect(made.Parts).Any());
        made.LastUse = Time.RealNow;
        layers.Add(made);
        work = null;
    }

    void Drop(Predicate<Layer> condition) => layers.RemoveAll(layer =>
    {
        if (!condition(layer)) return false;
        layer.Image.Dispose();
        return true;
    });

    /// <summary>Finds the neighbours for which a layer spares most, and has a worker paint it.</summary>
    void FindWork()
    {
        var screen = Screen.Width * Screen.Height;
        var (best, from, to, bestArea) = (LeastGain * screen, 0, 0, SKRectI.Empty);
        for (var start = 0; start < Seen.Count;)
        {
            var isTrusted = StoodFor(start) > SecondsToTrust;
            var (end, cost, area) = (start, 0f, SKRectI.Empty);
            while (end < Seen.Count && StoodFor(end) is > SecondsToStand and var seconds && seconds > SecondsToTrust == isTrusted)
            {
                var layer = Find(end);
                var part = layer?.Area ?? AreaOf(Seen[end]);
                cost += part.Width * part.Height * (layer == null ? 1 : Cost);
                area = area.IsEmpty ? part : part.IsEmpty ? area : SKRectI.Union(area, part);
                end += layer?.Parts.Length ?? 1;
            }
            var gain = cost - area.Width * area.Height * Cost;
            if (gain > best) (best, from, to, bestArea) = (gain, start, end, area);
            start = Math.Max(end, start + 1);
        }
        var size = bestArea.Width * bestArea.Height + layers.Sum(layer => layer.Size);
        if (to > from && size <= MostSize * screen) work = Paint(Seen[from..to], bestArea);
    }

    /// <summary>The seconds since the renderer at this place, or any in the layer that begins there, has changed.</summary>
    double StoodFor(int at) =>
        Time.RealNow - (Find(at)?.Parts.Max(part => part.StandsSince) ?? Seen[at].Renderer.StandsSince);

    static SKRectI AreaOf(in Seen part)
    {
        var (bounds, unit) = (part.Renderer.Bounds, part.Renderer.PixelsPerUnit);
        var area = part.Place.MapRect(new(bounds.Min.X * unit, -bounds.Max.Y * unit, bounds.Max.X * unit, -bounds.Min.Y * unit));
        area.Inflate(1, 1);
        return SKRectI.Intersect(SKRectI.Ceiling(area, outwards: true), new(0, 0, Screen.Width, Screen.Height));
    }

    static Task<Layer> Paint(List<Seen> parts, SKRectI area)
    {
        var now = Time.RealNow;
        var drawing = Painter.Record(Screen.Width, Screen.Height, canvas =>
        {
            foreach (var part in parts) part.Renderer.Show(canvas, part.Place, part.Scale);
        });
        return SvgFile.Work(() =>
        {
            using (drawing) return new Layer([.. parts.Select(part => part.Renderer)], now, area, Paint(drawing, area));
        });
    }

    static SKImage Paint(SKPicture drawing, SKRectI area)
    {
        var info = new SKImageInfo(area.Width, area.Height);
        using var pixels = SKData.Create(info.BytesSize);
        using (var surface = SKSurface.Create(info, pixels.Data, info.RowBytes))
        {
            surface.Canvas.Clear();
            surface.Canvas.Translate(-area.Left, -area.Top);
            surface.Canvas.DrawPicture(drawing);
        }
        return SKImage.FromPixels(IsOpaque(pixels) ? info.WithAlphaType(SKAlphaType.Opaque) : info, pixels, info.RowBytes);
    }

    /// <summary>True if no pixel is see-through; the layer is then drawn without blending, which is faster.</summary>
    static bool IsOpaque(SKData pixels)
    {
        foreach (var color in System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(pixels.Span))
            if (color >> 24 != 255) return false;
        return true;
    }

    public void Dispose()
    {
        Drop(_ => true);
        work?.ContinueWith(done => done.Result.Image.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        work = null;
        Seen.Clear();
    }
}
