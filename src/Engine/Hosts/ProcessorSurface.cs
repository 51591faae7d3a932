using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Hosts;

sealed unsafe class ProcessorSurface : IWindowSurface
{
    /// <summary>The most pixels that are painted. A larger window shows them enlarged, because the processor would get hot otherwise.</summary>
    const float MostPixels = 1920 * 1200;

    /// <summary>How many pixels could be painted in the time that it takes to enlarge the picture to one more.</summary>
    const float CostToEnlarge = 0.1f;

    readonly SDL_Window* window;
    readonly StripCanvas canvas = new();
    readonly Magnifier magnifier = new();

    /// <summary>The last two pictures that couldn't be painted right into the window's surface.</summary>
    SKBitmap? painted, before;

    /// <summary>SDL makes a new surface, which shows nothing yet, whenever the window's size changes. Each has another number.</summary>
    SDL_PropertiesID known;

    public ProcessorSurface(SDL_Window* window)
    {
        this.window = window;
        // SDL would send the finished picture through OpenGL. On X11 it can do without.
        if (SDL_GetCurrentVideoDriver() == "x11") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    }

    public bool WaitsForScreen => false;

    public SKSizeI Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            var pixels = (float)width * height;
            if (pixels <= MostPixels) return new(width, height);
            var share = MathF.Sqrt(Math.Max(MostPixels - CostToEnlarge * pixels, MostPixels / 2) / pixels);
            return new((int)(width * share), (int)(height * share));
        }
    }

    public void Show(Action<SKCanvas> draw)
    {
        var shown = SDL_GetWindowSurface(window);
        if (shown == null) return;
        var isUsual = shown->format is SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888;
        using var surface = new SKPixmap(StripCanvas.Format(shown->w, shown->h), shown->pixels, shown->pitch);
        if (isUsual && surface.Info.Size == Size) canvas.Draw(surface, draw);
        else
        {
            using var picture = Paint(draw);
            if (isUsual) Enlarge(picture, surface, SDL_GetSurfaceProperties(shown));
            else Convert(picture, shown);
        }
        SDL_UpdateWindowSurface(window);
    }

    SKPixmap Paint(Action<SKCanvas> draw)
    {
        (painted, before) = (before, painted);
        if (painted?.Info.Size != Size)
        {
            painted?.Dispose();
            painted = new(StripCanvas.Format(Size.Width, Size.Height));
        }
        var picture = painted!.PeekPixels();
        canvas.Draw(picture, draw);
        return picture;
    }

    void Enlarge(SKPixmap picture, SKPixmap surface, SDL_PropertiesID number)
    {
        using var shown = number == known && before?.Info.Size == picture.Info.Size ? before.PeekPixels() : null;
        magnifier.Enlarge(picture, shown, surface, canvas.Share);
        known = number;
    }

    static void Convert(SKPixmap picture, SDL_Surface* shown)
    {
        var usual = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888,
            picture.GetPixels(), picture.RowBytes);
        SDL_BlitSurfaceScaled(usual, null, shown, null, SDL_ScaleMode.SDL_SCALEMODE_LINEAR);
        SDL_DestroySurface(usual);
    }

    public void ForgetUnused() => SKGraphics.PurgeResourceCache();

    public void Dispose()
    {
        painted?.Dispose();
        before?.Dispose();
        canvas.Dispose();
    }
}
