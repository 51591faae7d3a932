using SkiaSharp;

namespace Engine.Drawing;

/// <summary>
/// A coloured copy of an image, made by a worker. All paints that draw the same image in the same colour share it. It is given back when
/// none of them wants it any more, or when nothing on the screen has used it for some seconds; the next drawing then makes it anew.
/// </summary>
sealed class TintedCopy
{
    const float KeepSeconds = 3;

    static readonly Dictionary<(SKImage Image, Color Tint), TintedCopy> all = [];

    readonly (SKImage Image, Color Tint) key;
    readonly Task<SKImage> work;
    int users;
    double lastUse;

    TintedCopy((SKImage Image, Color Tint) key) => (this.key, work) = (key, Colour(key.Image, key.Tint));

    /// <summary>The number of copies that take up memory now.</summary>
    public static int Count => all.Count;

    /// <summary>Whether the copy was given back; who still wants it has to ask for a new one.</summary>
    public bool IsGone { get; private set; }

    /// <summary>The coloured pixels; null while a worker makes them.</summary>
    public SKImage? Image => work.IsCompletedSuccessfully ? work.Result : null;

    /// <summary>Begins the copy unless somebody has it already. Each call needs a <see cref="Leave"/>.</summary>
    public static TintedCopy Share(SKImage image, Color tint)
    {
        if (!all.TryGetValue((image, tint), out var copy)) all[(image, tint)] = copy = new((image, tint));
        copy.users++;
        return copy;
    }

    /// <summary>Notes that the screen shows the copy in this frame.</summary>
    public void Keep() => lastUse = Time.RealNow;

    public void Leave()
    {
        if (--users == 0 && !IsGone) GiveBack();
    }

    /// <summary>Gives back what has long been out of sight; called after a frame was drawn.</summary>
    public static void DropUnseen()
    {
        foreach (var copy in all.Values)
            if (Time.RealNow - copy.lastUse > KeepSeconds) copy.GiveBack();
    }

    void GiveBack()
    {
        IsGone = true;
        all.Remove(key);
        work.ContinueWith(done => done.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
    }

    static Task<SKImage> Colour(SKImage image, Color tint)
    {
        var info = new SKImageInfo(image.Width, image.Height);
        var pixels = image.ToShader(); // keeps the pixels until they are copied
        return SvgFile.Work(() =>
        {
            using (pixels)
            using (var filter = TintPaint.FilterFor(tint))
            using (var paint = new SKPaint { Shader = pixels, ColorFilter = filter })
            using (var surface = SKSurface.Create(info))
            {
                surface.Canvas.DrawPaint(paint);
                return surface.Snapshot();
            }
        });
    }
}
