using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>
/// A picture at 100 pixels a unit. Vector art becomes pixels in the size that the screen needs, on worker threads; it is kept while
/// a scene uses it.
/// </summary>
public sealed class Picture : IDisposable
{
    /// <summary>A picture may be shown this much larger than it was made before it is made anew.</summary>
    const float Tolerance = 1.1f;

    /// <summary>The factor between the sizes in which pictures are made. Fixed steps keep zooming from making many pictures.</summary>
    const float StepSize = 1.1892071f;

    /// <summary>
    /// Art is never made smaller or larger than this. A small icon that fills a frame in the gallery is shown 14 times as large as it was
    /// drawn, and twice that on the largest screens.
    /// </summary>
    const float LeastScale = 0.125f, MostScale = 32;

    const float FarTooLarge = 1.45f, ShrinkAfterSeconds = 0.5f;

    /// <summary>
    /// The most pixels of one picture: as many as the largest screens have. A whole background seen from very near would need hundreds of
    /// megabytes.
    /// </summary>
    const float MostPixels = 3840 * 2160;

    /// <summary>A whole picture that has more pixels than this many screens is made in parts.</summary>
    const float MostScreens = 1.2f;

    /// <summary>After so many seconds far from the camera, a picture gives its pixels back, unless it has only few.</summary>
    const float FarSeconds = 3, SmallPixels = 100 * 100;

    const float JustNow = 0.5f;

    SvgFile? art;
    Func<SKImage>? live;
    SKImage? image;
    float imageScale;

    /// <summary>The pixels that a worker is making.</summary>
    Task<SKImage>? work;
    float workScale;

    /// <summary>Whether the picture was once made again in the size that it had already, which is logged as an error.</summary>
    bool isRepeated;

    /// <summary>The picture in parts, shown when the camera is near.</summary>
    Mosaic? mosaic;

    /// <summary>Whether the image is still the compressed file, which has no pixels before it is shown.</summary>
    bool isPacked;

    /// <summary>Whether the pixels lie on the graphics card only, and whether somebody reads them, which needs a copy in memory.</summary>
    bool isOnCard, isRead;

    SKImage? judged;
    bool hasHardRim;

    /// <summary>The time at which the picture was last drawn or last hung near the camera.</summary>
    double lastNear;
    double lastLargeUse;

    /// <summary>The scale of the pixels that were given back; 0 if there were none.</summary>
    float lostScale;

    Picture(string name) => Name = name;

    /// <summary>The share of the screen's resolution in which vector art is made. Weak computers take less than 1.</summary>
    public static float Sharpness { get; set; } = 1;

    public string Name { get; }

    /// <summary>The picture's size in pixels of the art.</summary>
    public Vector2 Size { get; private init; }

    /// <summary>The point, from the upper left corner, that lies on the node's place; the middle by default.</summary>
    public Vector2 Pivot { get; set; }

    /// <summary>Left, top, right and bottom rims that keep their size when the picture is stretched.</summary>
    public Vector4 Slices { get; init; }

    /// <summary>The distance from the left, top, right and bottom edge to the part on which other things are put.</summary>
    public Vector4 Padding { get; init; }

    /// <summary>True for a picture whose pixels change while it is in use, so that nobody may keep them.</summary>
    public bool IsLive => live != null;

    /// <summary>How coarse the picture may be drawn, because it is light without edges; 0 for all others.</summary>
    int Softness { get; init; }

    /// <summary>Takes a picture below assets/art, such as "ui/menu/play", or an icon, such as "icons/strawberry".</summary>
    public static Picture Load(string name) => PictureShelf.Get(name, () => FromSvg(name, FindFile(name)));

    /// <summary>A picture file anywhere on this computer, such as that of one content pack when several have one of its name.</summary>
    public static Picture Open(string file) => PictureShelf.Get(file, () => FromSvg(file, file));

    /// <summary>
    /// Loads a picture that is seen much later, if at all. It is made in a coarse size, and becomes sharp soon after it appears.
    /// </summary>
    public static Picture LoadForLater(string name) => PictureShelf.Get(name, () => FromSvg(name, FindFile(name)), sharpness: 0.3f);

    /// <summary>
    /// Loads a picture for which a scene that is being built doesn't wait. Check <see cref="IsReady"/> before showing it.
    /// </summary>
    public static Picture LoadWithoutWaiting(string name) => PictureShelf.Get(name, () => FromSvg(name, FindFile(name)), isAwaited: false);

    /// <summary>A picture made in the game. The caller keeps and disposes it.</summary>
    public static Picture From(SKImage image, string name = "made", float scale = 1) => new(name)
    {
        image = image, imageScale = scale, Size = new Vector2(image.Width, image.Height) / scale,
        Pivot = new Vector2(image.Width, image.Height) / scale / 2,
    };

    /// <summary>Reads a picture file from memory; null if it is none. The caller keeps and disposes the picture.</summary>
    public static Picture? From(byte[] file, string name)
    {
        if (file.Length == 0 || SKImage.FromEncodedData(file) is not { } image) return null;
        var picture = From(image, name);
        picture.isPacked = true;
        return picture;
    }

    public static bool Exists(string name) => PathOf(name) != null;

    static string? PathOf(string name) => Assets.Find($"art/{name}.svg") ?? Assets.Find($"{name}.svg");

    /// <summary>A picture whose pixels change while it is shown.</summary>
    /// <param name="pixels">Called at each drawing; its owner disposes the images.</param>
    internal static Picture Live(string name, Vector2 size, Func<SKImage> pixels) =>
        new(name) { live = pixels, Size = size, Pivot = size / 2 };

    /// <summary>
    /// The path of a picture's file. For a missing file it is the path where it should be, so that the picture counts as broken.
    /// </summary>
    static string FindFile(string name) => PathOf(name) ?? Path.Join(Assets.Root, "art", name + ".svg");

    static Picture FromSvg(string name, string file)
    {
        var art = new SvgFile(file);
        var size = art.Size();
        var notes = PictureNotes.Of(name);
        return new(name)
        {
            art = art, Size = size, Pivot = size / 2, Slices = notes?.Slices ?? default,
            Padding = notes?.Padding ?? default, Softness = notes?.Softness ?? 0
        };
    }

    /// <summary>
    /// The pixels to draw when one pixel of the art covers <paramref name="scale"/> pixels of the screen. They can be read, too.
    /// </summary>
    public SKImage Pixels(float scale)
    {
        var pixels = Made(scale, LargestScale(MostPixels));
        if (!isOnCard) return pixels;
        isRead = true;
        Replace(pixels.ToRasterImage(ensurePixelData: true), imageScale);
        return image!;
    }

    /// <summary>
    /// The same for who keeps a copy: paint, masks and stamps would stay as coarse as the picture was shown before. So it is never coarser
    /// than asked for.
    /// </summary>
    public SKImage PixelsToKeep(float scale)
    {
        if (image == null) TakeWork(); // made for a guessed size
        if (art != null && image != null && !IsSharp(scale))
        {
            work?.ContinueWith(late => late.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
            work = null;
            var step = Math.Min(RoundUp(Wanted(scale)), LargestScale(MostPixels));
            Replace(art.Draw(Size, step), step);
        }
        return Pixels(scale);
    }

    bool IsSharp(float scale) =>
        Math.Min(Wanted(scale), LargestScale(MostScreens * Screen.Width * Screen.Height)) <= imageScale * Tolerance;

    SKImage Made(float scale, float largest)
    {
        if (live != null) return live();
        if (isPacked) Unpack();
        if (art == null) return image!;
        lastNear = Time.RealNow;
        var wanted = Math.Min(Wanted(scale), largest);
        var step = Math.Min(RoundUp(wanted), largest);
        TakeWork();
        if (image != null && wanted <= imageScale * Tolerance && !HasLongBeenTooLarge(step)) return image;
        lastLargeUse = Time.RealNow; // the picture may be shown large and small at once
        if (image != null && PictureShelf.WorksAhead) Make(step); // a worker makes sharper pixels meanwhile
        else Replace(art.Draw(Size, step), step);
        return image!;
    }

    /// <summary>A number that changes with the pixels drawn at this scale; null while others may follow.</summary>
    internal int? Look(float scale)
    {
        if (IsLive || isPacked || work != null || image == null) return null;
        lastNear = Time.RealNow;
        var wanted = Wanted(scale);
        if (wanted * FarTooLarge > imageScale) lastLargeUse = Time.RealNow; // also while a still layer shows it
        var isWhole = art == null || wanted <= Math.Min(imageScale * Tolerance, LargestScale(MostScreens * Screen.Width * Screen.Height));
        return isWhole ? image.GetHashCode() : null;
    }

    /// <summary>Draws the whole picture into the target. Seen from near by an upright camera, it is made in parts.</summary>
    internal void Draw(SKCanvas canvas, SKRect target, float scale, TintPaint paint)
    {
        if (isPacked && Painter.IsOnScreen && !IsMade(scale)) return; // scrolling through an album never blocks the game
        var isInParts = art != null && PictureShelf.WorksAhead && canvas.TotalMatrix is { SkewX: 0, SkewY: 0 };
        var largestWhole = LargestScale(isInParts ? MostScreens * Screen.Width * Screen.Height : MostPixels);
        isInParts &= Wanted(scale) > largestWhole;
        var whole = Made(isInParts ? largestWhole / StepSize : scale, largestWhole);
        if (art != null && !isOnCard && !isRead && Painter.HasCard)
        {
            FrameBudget.Spend(() => image = whole = Painter.ToCard(whole));
            isOnCard = true;
        }
        if (isInParts) (mosaic ??= new(art!, Size)).Draw(canvas, RoundUp(Wanted(scale)), target, paint.Present, whole);
        else if (Softness > 0 && !Painter.HasCard && canvas.TotalMatrix is not { SkewX: 0, SkewY: 0 })
        {
            var sampling = Sampling.For(whole, this, 2 * scale / Softness); // in such light nobody sees that pixels are left out
            SoftLight.Draw(canvas, on => on.DrawImage(whole, target, sampling, paint.Present), target, Softness);
        }
        else paint.Draw(canvas, whole, target, this, scale);
    }

    /// <summary>
    /// Whether the picture's colours end at its edges. Such edges are smoothed when the picture is turned, which takes long.
    /// </summary>
    internal bool HasHardRim(float scale)
    {
        var pixels = Pixels(scale);
        if (pixels != judged) (judged, hasHardRim) = (pixels, PictureRim.IsHard(pixels));
        return hasHardRim;
    }

    /// <summary>
    /// True if the picture has been far larger than needed for a while after a close look. It is then made smaller, because large pictures
    /// are slow to draw small.
    /// </summary>
    bool HasLongBeenTooLarge(float wanted)
    {
        if (wanted * FarTooLarge > imageScale) lastLargeUse = Time.RealNow;
        return Time.RealNow - lastLargeUse > ShrinkAfterSeconds;
    }

    /// <summary>The scale in which the art should be made when it covers <paramref name="scale"/> times its size on the screen.</summary>
    static float Wanted(float scale) => Math.Min(scale * Sharpness, MostScale);

    static float RoundUp(float scale) =>
        Math.Clamp(MathF.Pow(StepSize, MathF.Ceiling(MathF.Log(scale, StepSize) - 0.001f)), LeastScale, MostScale);

    float LargestScale(float pixels) => MathF.Sqrt(pixels / (Size.X * Size.Y));

    /// <summary>
    /// False while workers make the picture's first pixels, for which drawing it now would have to wait. Starts the work if nobody has.
    /// </summary>
    internal bool IsMade(float scale)
    {
        if (isPacked && PictureShelf.WorksAhead) return UnpackAhead();
        if (art == null || !PictureShelf.WorksAhead) return true;
        if (image != null) return !Painter.AwaitsSharp || IsMadeSharp(scale);
        if (IsReady && (work == null || IsFarTooLarge(Wanted(scale))))
        {
            Dispose();
            Prepare(Wanted(scale));
        }
        return IsReady && (!Painter.AwaitsSharp || IsMadeSharp(scale));
    }

    bool IsMadeSharp(float scale)
    {
        if (work is { IsCompleted: true })
        {
            Replace(work.GetAwaiter().GetResult(), workScale);
            work = null;
        }
        lastLargeUse = Time.RealNow;
        if (IsSharp(scale)) return true;
        Prepare(Wanted(scale));
        return false;
    }

    bool UnpackAhead()
    {
        var packed = image!;
        work ??= SvgFile.Work(() => packed.ToRasterImage(ensurePixelData: true));
        if (work.IsCompleted) Unpack();
        return !isPacked;
    }

    /// <summary>Decompresses the image once. The drawing library would do it in every thread that draws a strip of the screen.</summary>
    void Unpack()
    {
        var packed = image!;
        image = work?.GetAwaiter().GetResult() ?? packed.ToRasterImage(ensurePixelData: true);
        (work, isPacked) = (null, false);
        packed.Dispose();
    }

    /// <summary>True if the size guessed before the first drawing was far too large.</summary>
    bool IsFarTooLarge(float wanted) => workScale > RoundUp(wanted) * 2;

    /// <summary>Has a worker thread make the pixels for a guessed size.</summary>
    internal void Prepare(float scale) => Make(Math.Min(RoundUp(scale), LargestScale(MostScreens * Screen.Width * Screen.Height)));

    void Make(float scale)
    {
        if (work != null || art is not { } file) return;
        if (image != null && scale == imageScale && !isRepeated)
        {
            isRepeated = true;
            Log.Error($"{this} is made again in the size that it has, perhaps without end.");
        }
        workScale = scale;
        work = file.DrawAsync(Size, scale);
    }

    /// <summary>
    /// Called now and then with whether the picture hangs in the scene near a camera. A large picture gives its pixels back when it is far
    /// away, and makes them again when the camera comes nearer.
    /// </summary>
    internal void Notice(bool isNear)
    {
        var now = Time.RealNow;
        if (isNear || lastNear == 0) lastNear = now;
        if (isNear && lostScale > 0 && image == null && PictureShelf.WorksAhead) Make(lostScale);
        if (isNear) lostScale = 0;
        else if (now - lastNear > FarSeconds && Size.X * Size.Y * MadeScale * MadeScale >= SmallPixels) GiveBack();
    }

    float MadeScale => image != null ? imageScale : workScale;

    /// <summary>Frees the pixels of vector art unless another place shows the picture now. <see cref="Notice"/> makes them again.</summary>
    public void GiveBack()
    {
        if (art == null || !IsReady || HasNothing || Time.RealNow - lastNear < JustNow) return;
        var scale = MadeScale;
        Dispose();
        lostScale = scale;
    }

    /// <summary>True if there are neither pixels nor a worker who makes them.</summary>
    internal bool HasNothing => image == null && work == null;

    /// <summary>Whether the picture can be shown without a wait for its first pixels. Sharper ones may follow.</summary>
    public bool IsReady => work is null or { IsCompleted: true } || (image != null && !isPacked);

    /// <summary>Whether the picture's file could not be read.</summary>
    public bool IsBroken => art is { IsBroken: true };

    /// <summary>The scale at which the pixels were made; 0 without pixels.</summary>
    internal float Scale => image == null ? 0 : imageScale;

    /// <summary>Takes over the pixels that a worker has made, even if they are far too large: smaller ones follow in a moment.</summary>
    void TakeWork()
    {
        if (work == null || (image != null && !(work.IsCompleted && FrameBudget.IsLeft))) return;
        var done = work;
        work = null;
        Replace(done.GetAwaiter().GetResult(), workScale);
    }

    void Replace(SKImage made, float scale)
    {
        if (image != null) PictureShelf.Discard(image);
        (image, imageScale, isOnCard) = (made, scale, false);
    }

    /// <summary>Frees the memory. Vector art that is still shown somewhere makes itself anew.</summary>
    public void Dispose()
    {
        var packed = isPacked && work != null ? image : null; // a worker still reads it
        work?.ContinueWith(done => done.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        if (packed == null) image?.Dispose();
        else work!.ContinueWith(_ => packed.Dispose());
        mosaic?.Dispose();
        (work, image, judged, mosaic) = (null, null, null, null);
    }

    public override string ToString() => Name;
}
