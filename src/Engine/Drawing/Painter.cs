using SkiaSharp;

namespace Engine.Drawing;

/// <summary>Draws what cameras see, in the right order.</summary>
static class Painter
{
    const float Invisible = 0.0001f;

    static DrawList List => field ??= new();
    static MaskStack Masks => field ??= new();
    static readonly List<Seen> seenOnce = [];

    /// <summary>
    /// The graphics card's context while the window is drawn with one: other surfaces can stay on the card, too. Otherwise null.
    /// </summary>
    public static GRRecordingContext? Card { get; private set; }

    /// <summary>
    /// True while drawing calls are recorded for later: pixels that may change or be disposed until then have to be copied.
    /// </summary>
    public static bool IsRecording { get; private set; }

    /// <summary>True while the next frame is drawn, and false for a photograph.</summary>
    public static bool IsOnScreen { get; private set; }

    /// <summary>Records drawing calls, to be played later, perhaps on another thread.</summary>
    public static SKPicture Record(int width, int height, Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        IsRecording = true;
        try { draw(recorder.BeginRecording(SKRect.Create(width, height))); }
        finally { IsRecording = false; }
        return recorder.EndRecording();
    }

    /// <summary>All live renderers, back to front.</summary>
    public static List<Renderer> InOrder => List.InOrder();

    public static void DrawScreen(SKCanvas canvas)
    {
        PictureShelf.BeginFrame();
        Darkroom.Look();
        Card ??= canvas.Context;
        canvas.Clear(SKColors.Black);
        IsOnScreen = true;
        foreach (var camera in Camera.Live)
        {
            if (camera.Background is { } background) canvas.DrawColor(background);
            Draw(camera, canvas, Screen.Width, Screen.Height);
        }
        Interface.Interface.Draw(canvas);
        IsOnScreen = false;
        Camera.Main?.Still.Renew();
        TintedCopy.DropUnseen();
    }

    public static void Draw(Camera camera, SKCanvas canvas, int width, int height)
    {
        var view = new View(canvas, camera.ToSurface(width, height), canvas.TotalMatrix);
        var area = AreaOf(view, width, height);
        var renderers = List.InOrder();
        var still = IsOnScreen && !HasCard && PictureShelf.WorksAhead && camera == Camera.Main ? camera.Still : null;
        var seen = still?.Seen ?? seenOnce;
        seen.Clear();
        for (var i = 0; i < renderers.Count; i++)
        {
            if (!IsSeen(renderers[i], camera, view, area, out var place, out var scale)) continue;
            if (IsOnScreen) renderers[i].Follow(place, scale);
            seen.Add(new(renderers[i], i, place, scale));
            if (camera.Rim is { } rim && (area.Min.X < rim.Min.X || area.Max.X > rim.Max.X))
                Beyond.Add(renderers[i], i, rim, area, view, scale, seen);
        }
        for (var i = 0; i < seen.Count; i++)
        {
            Masks.Prepare(view, renderers, seen[i].Index);
            if (still?.Show(canvas, i) is > 0 and var together) i += together - 1;
            else seen[i].Renderer.Show(canvas, seen[i].Place, seen[i].Scale);
        }
        seenOnce.Clear();
        Masks.CloseDownTo(view, 0);
        canvas.SetMatrix(view.Outer);
    }

    /// <summary>
    /// True while <see cref="IsMade"/> asks for a photograph. A coarse picture doesn't count as made then, because it would stay coarse.
    /// </summary>
    public static bool AwaitsSharp { get; private set; }

    /// <summary>True once workers have made every picture that <see cref="Draw"/> would draw.</summary>
    public static bool IsMade(Camera camera, int width, int height, bool isSharp)
    {
        AwaitsSharp = isSharp;
        var view = new View(null!, camera.ToSurface(width, height), SKMatrix.Identity);
        var area = AreaOf(view, width, height);
        var isMade = true;
        foreach (var renderer in List.InOrder())
            if (IsSeen(renderer, camera, view, area, out _, out var scale)) isMade &= renderer.IsMade(scale);
        AwaitsSharp = false;
        return isMade;
    }

    static Box AreaOf(in View view, int width, int height)
    {
        Matrix3x2.Invert(view.ToSurface, out var toWorld);
        return new Box(Vector2.Zero, new(width, height)).Transform(toWorld);
    }

    static bool IsSeen(Renderer renderer, Camera camera, in View view, in Box area, out SKMatrix place, out float scale)
    {
        (place, scale) = (default, 0);
        if ((camera.Layers & (1 << renderer.Node.Layer)) == 0 || !renderer.WorldBounds.Overlaps(area)) return false;
        place = view.Place(renderer.ToWorld, renderer.PixelsPerUnit);
        scale = View.ScaleOf(place);
        return scale > Invisible;
    }

    public static bool HasCard => Card is GRContext;

    /// <summary>Moves pixels to the graphics card, if there is one.</summary>
    public static SKImage ToCard(SKImage image)
    {
        if (Card is not GRContext card || image.ToTextureImage(card) is not { } moved) return image;
        image.Dispose();
        return moved;
    }

    /// <summary>A surface on the graphics card if there is one.</summary>
    public static SKSurface CreateSurface(int width, int height)
    {
        var info = new SKImageInfo(width, height);
        return (Card == null ? null : SKSurface.Create(Card, false, info)) ?? SKSurface.Create(info);
    }
}
