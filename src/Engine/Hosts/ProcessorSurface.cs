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
            var size = PicturePlace.In(window).Size;
            var pixels = (float)size.Width * size.Height;
            if (pixels <= MostPixels) return size;
            var share = MathF.Sqrt(Math.Max(MostPixels - CostToEnlarge * pixels, MostPixels / 2) / pixels);
            return new((int)(size.Width * share), (int)(size.Height * share));
        }
    }

    public void Show(Action<SKCanvas> draw)
    {
        var shown = SDL_GetWindowSurface(window);
        if (shown == null) return;
        var number = SDL_GetSurfaceProperties(shown);
        if (number != known) DrawBars(shown);
        var isUsual = shown->format is SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888;
        var place = PicturePlace.In(shown->w, shown->h);
        using var all = new SKPixmap(StripCanvas.Format(shown->w, shown->h), shown->pixels, shown->pitch);
        using var surface = all.ExtractSubset(place)!;
        if (isUsual && surface.Info.Size == Size) canvas.Draw(surface, draw);
        else
        {
            using var picture = Paint(draw);
            if (isUsual) Enlarge(picture, surface, number);
            else Convert(picture, shown, place);
        }
        known = number;
        SDL_UpdateWindowSurface(window);
    }

    /// <summary>Fills a new surface with the colour of the bars. From then on, only the picture between them is drawn.</summary>
    static void DrawBars(SDL_Surface* shown)
    {
        var colour = PicturePlace.BarColour;
        SDL_FillSurfaceRect(shown, null, SDL_MapSurfaceRGB(shown, colour.Red, colour.Green, colour.Blue));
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
    }

    static void Convert(SKPixmap picture, SDL_Surface* shown, SKRectI place)
    {
        var usual = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888,
            picture.GetPixels(), picture.RowBytes);
        var target = new SDL_Rect { x = place.Left, y = place.Top, w = place.Width, h = place.Height };
        SDL_BlitSurfaceScaled(usual, null, shown, &target, SDL_ScaleMode.SDL_SCALEMODE_LINEAR);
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
