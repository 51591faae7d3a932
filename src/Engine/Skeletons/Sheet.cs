using SkiaSharp;

namespace Engine.Skeletons;

/// <summary>
/// A texture with all pictures that a skeleton may show in its present clothes, so that a graphics card draws the whole figure in one call.
/// It is made anew when the pictures have changed and all of them are ready.
/// </summary>
sealed class Sheet : IDisposable
{
    const int Width = 1024;
    const int MostHeight = 2048;
    const int QuietFrames = 10;

    /// <summary>Pictures up to this width are not shrunk further, in pixels.</summary>
    const int Small = 16;

    [Kept("Caches compare this number, so it must never repeat.")]
    static int lastMade;

    readonly Dictionary<SKImage, SKRectI> places = [];
    readonly SKPaint paint = new();
    SKPoint[] corners = [], texture = [];
    SKColor[] colors = [];
    ushort[] triangles = [];
    int wantedBefore, madeFor, quiet;

    /// <summary>Draws the figure. Returns false if a picture is not on the sheet yet.</summary>
    public bool Draw(SKCanvas canvas, Pose pose, Wardrobe.Fitted[] wardrobe, float scale, Color tint, Dictionary<string, Color> slotTints)
    {
        if (Lay(pose, scale, tint, slotTints) is { } missing)
        {
            if (IsDue(wardrobe, scale, missing)) Make(pose, wardrobe, scale);
            return false;
        }
        var isTinted = tint != Color.White || slotTints.Count > 0;
        canvas.DrawVertices(SKVertexMode.Triangles, corners, texture, isTinted ? colors : null, SKBlendMode.Modulate, triangles, paint);
        return true;
    }

    /// <summary>
    /// Lays out two triangles for each picture, with a clear rim of one pixel, which keeps its edge soft. Returns a picture that is not on
    /// the sheet, or null.
    /// </summary>
    SKImage? Lay(Pose pose, float scale, Color tint, Dictionary<string, Color> slotTints)
    {
        if (corners.Length < pose.Drawn.Length * 4) MakeRoom(pose.Drawn.Length);
        var i = 0;
        foreach (ref readonly var part in pose.Drawn)
        {
            var image = part.Picture.Pixels(scale * part.Scale);
            if (!places.TryGetValue(image, out var at) || at.Width < SizeOf(image, part.Picture, scale * part.Scale).Width) return image;
            var rim = part.Size / new Vector2(at.Width, at.Height);
            Vector2 from = -rim, to = part.Size + rim;
            var color = slotTints.Count > 0 && slotTints.TryGetValue(part.Slot, out var own) ? own * tint : tint;
            Set(i++, Vector2.Transform(from, part.Place), at.Left - 1, at.Top - 1, color);
            Set(i++, Vector2.Transform(new(to.X, from.Y), part.Place), at.Right + 1, at.Top - 1, color);
            Set(i++, Vector2.Transform(to, part.Place), at.Right + 1, at.Bottom + 1, color);
            Set(i++, Vector2.Transform(new(from.X, to.Y), part.Place), at.Left - 1, at.Bottom + 1, color);
        }
        Array.Clear(corners, i, corners.Length - i);
        return null;
    }

    /// <summary>
    /// The size of a picture on the sheet. Painted pictures may be much larger than they are seen, and would have jagged edges.
    /// </summary>
    static SKSizeI SizeOf(SKImage image, Picture picture, float scale)
    {
        var size = image.Info.Size;
        while (size.Width > Small && size.Width / 2 > picture.Size.X * scale) size = new((size.Width + 1) / 2, (size.Height + 1) / 2);
        return size;
    }

    void Set(int i, Vector2 corner, int x, int y, Color color) =>
        (corners[i], texture[i], colors[i]) = (new(corner.X, corner.Y), new(x, y), color);

    void MakeRoom(int pictures)
    {
        (corners, texture, colors) = (new SKPoint[pictures * 4], new SKPoint[pictures * 4], new SKColor[pictures * 4]);
        triangles = new ushort[pictures * 6];
        for (var i = 0; i < pictures; i++)
        {
            ReadOnlySpan<int> order = [0, 1, 2, 0, 2, 3];
            for (var k = 0; k < 6; k++) triangles[i * 6 + k] = (ushort)(i * 4 + order[k]);
        }
    }

    /// <summary>
    /// Whether to make the sheet anew: the same pictures have been missing for some frames, and no other skeleton does so in this frame.
    /// </summary>
    bool IsDue(Wardrobe.Fitted[] wardrobe, float scale, SKImage missing)
    {
        var wanted = new HashCode();
        wanted.Add(missing);
        foreach (var fitted in wardrobe)
        {
            if (fitted.Picture?.Pixels(scale) is not { } image) continue;
            wanted.Add(image);
            wanted.Add(SizeOf(image, fitted.Picture, scale));
        }
        var now = wanted.ToHashCode();
        quiet = now == wantedBefore ? quiet + 1 : 0;
        wantedBefore = now;
        if (quiet < QuietFrames || now == madeFor || lastMade == Time.Frame) return false;
        (madeFor, lastMade) = (now, Time.Frame);
        return true;
    }

    void Make(Pose pose, Wardrobe.Fitted[] wardrobe, float scale)
    {
        var images = new Dictionary<SKImage, SKSizeI>();
        void Add(Picture picture, float scale)
        {
            var image = picture.Pixels(scale);
            var size = SizeOf(image, picture, scale);
            if (!image.IsTextureBacked && (!images.TryGetValue(image, out var known) || known.Width < size.Width)) images[image] = size;
        }
        foreach (var fitted in wardrobe)
            if (fitted.Picture != null) Add(fitted.Picture, scale);
        foreach (var part in pose.Drawn) Add(part.Picture, scale * part.Scale);
        Forget();
        var height = Pack(images);
        if (height > MostHeight)
        {
            places.Clear();
            return;
        }
        using var surface = SKSurface.Create(new SKImageInfo(Width, height));
        foreach (var (image, at) in places) surface.Canvas.DrawImage(image, at, Sampling.Shrunk);
        using var sheet = surface.Snapshot();
        paint.Shader = sheet.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Sampling.Smooth);
    }

    /// <summary>Arranges the pictures in rows, the tallest first, two clear pixels apart. Returns the height that they need.</summary>
    int Pack(Dictionary<SKImage, SKSizeI> images)
    {
        int x = 2, y = 2, row = 0;
        foreach (var (image, size) in images.OrderByDescending(image => image.Value.Height))
        {
            if (size.Width + 4 > Width) return int.MaxValue;
            if (x + size.Width + 2 > Width) (x, y, row) = (2, y + row + 2, 0);
            places[image] = SKRectI.Create(x, y, size.Width, size.Height);
            x += size.Width + 2;
            row = Math.Max(row, size.Height);
        }
        return y + row + 2;
    }

    void Forget()
    {
        places.Clear();
        paint.Shader?.Dispose();
        paint.Shader = null;
    }

    public void Dispose()
    {
        Forget();
        paint.Dispose();
    }
}
