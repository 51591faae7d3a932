using SkiaSharp;

namespace Engine.Drawing.Pictures;

/// <summary>
/// The squares of a <see cref="Mosaic"/> in one size. All have the same number of pixels, so that the card can use their memory again.
/// </summary>
sealed class MosaicLevel
{
    /// <summary>
    /// The sides of a square in pixels. Each square shows a rim of its neighbours, so that smooth scaling leaves no line between them.
    /// </summary>
    const int Side = 256, Rim = 1, Inner = Side - 2 * Rim;

    sealed class Square
    {
        public Task<SKImage?>? Work;
        public SKImage? Image;
        public double LastSeen;

        public void Dispose()
        {
            Image?.Dispose();
            Work?.ContinueWith(done => done.Result?.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        }
    }

    readonly Task<SKPicture> drawing;
    readonly CancellationTokenSource end = new();
    readonly Dictionary<(int X, int Y), Square> squares = [];
    readonly int width, height;
    readonly SKMatrix toPixels;

    public MosaicLevel(Task<SKPicture> drawing, Vector2 size, float scale)
    {
        (this.drawing, Scale) = (drawing, scale);
        (width, height) = ((int)MathF.Ceiling(size.X * scale), (int)MathF.Ceiling(size.Y * scale));
        toPixels = SKMatrix.CreateScale(width / size.X, height / size.Y);
    }

    public float Scale { get; }

    /// <summary>Has workers make the missing squares. Returns true when every square in sight is there.</summary>
    public bool Prepare(SKRect seen, SKRect target)
    {
        var isReady = true;
        foreach (var place in Places(seen, target))
        {
            if (!squares.TryGetValue(place, out var square)) squares[place] = square = new() { Work = Make(place) };
            square.LastSeen = Time.RealNow;
            if (square.Work == null) continue;
            if (square.Work.IsCompleted && FrameBudget.IsLeft) Take(square);
            else isReady = false;
        }
        return isReady;
    }

    static void Take(Square square)
    {
        var made = square.Work!.GetAwaiter().GetResult();
        square.Work = null;
        if (made != null) FrameBudget.Spend(() => square.Image = Painter.ToCard(made));
    }

    IEnumerable<(int X, int Y)> Places(SKRect seen, SKRect target)
    {
        int left = Find(seen.Left - target.Left, target.Width, width), right = Find(seen.Right - target.Left, target.Width, width);
        int top = Find(seen.Top - target.Top, target.Height, height), bottom = Find(seen.Bottom - target.Top, target.Height, height);
        for (var y = top; y <= bottom; y++)
            for (var x = left; x <= right; x++) yield return (x, y);
    }

    static int Find(float at, float length, int pixels) => Math.Clamp((int)(at / length * pixels), 0, pixels - 1) / Inner;

    /// <summary>Makes one square; null if it has no visible pixel.</summary>
    async Task<SKImage?> Make((int X, int Y) place)
    {
        var whole = await drawing.ConfigureAwait(false);
        return await SvgFile.Work(() =>
        {
            if (end.IsCancellationRequested) return null;
            using var surface = SKSurface.Create(new SKImageInfo(Side, Side));
            surface.Canvas.Translate(Rim - place.X * Inner, Rim - place.Y * Inner);
            surface.Canvas.Concat(toPixels);
            surface.Canvas.DrawPicture(whole);
            using var pixels = surface.PeekPixels();
            return pixels.GetPixelSpan<uint>().ContainsAnyExcept(0u) ? surface.Snapshot() : null;
        }).ConfigureAwait(false);
    }

    /// <summary>Draws the squares in sight. Where one is missing, the coarse picture shows.</summary>
    public void Draw(SKCanvas canvas, SKRect seen, SKRect target, SKPaint paint, SKImage whole)
    {
        var wasSmooth = paint.IsAntialias;
        paint.IsAntialias = false; // smooth edges would let the background shine through between the squares
        foreach (var (x, y) in Places(seen, target))
        {
            var place = new SKRect(x * Inner, y * Inner, Math.Min((x + 1) * Inner, width), Math.Min((y + 1) * Inner, height));
            var to = new SKRect(ToX(place.Left), ToY(place.Top), ToX(place.Right), ToY(place.Bottom));
            if (!squares.TryGetValue((x, y), out var square) || square.Work != null)
            {
                float across = (float)whole.Width / width, down = (float)whole.Height / height;
                canvas.DrawImage(whole, new(place.Left * across, place.Top * down, place.Right * across, place.Bottom * down), to,
                    Sampling.Smooth, paint);
            }
            else if (square.Image is { } image)
                canvas.DrawImage(image, SKRect.Create(Rim, Rim, place.Width, place.Height), to, Sampling.Smooth, paint);
        }
        paint.IsAntialias = wasSmooth;

        float ToX(float pixel) => target.Left + pixel / width * target.Width;
        float ToY(float pixel) => target.Top + pixel / height * target.Height;
    }

    /// <returns>A task that ends when no worker needs the art any more.</returns>
    public Task Close()
    {
        end.Cancel();
        var late = Task.WhenAll(squares.Values.Select(square => square.Work).OfType<Task>());
        foreach (var square in squares.Values) square.Dispose();
        return late;
    }

    /// <summary>Drops squares that haven't been in sight for so long: a moving camera leaves them behind.</summary>
    public void DropUnseen(float seconds)
    {
        foreach (var (place, square) in squares)
        {
            if (Time.RealNow - square.LastSeen < seconds || square.Work is { IsCompleted: false }) continue;
            square.Dispose();
            squares.Remove(place);
        }
    }
}
