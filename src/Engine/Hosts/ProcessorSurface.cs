using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Hosts;

sealed unsafe class ProcessorSurface : IWindowSurface
{
    readonly SDL_Window* window;
    readonly StripCanvas canvas = new();

    public ProcessorSurface(SDL_Window* window)
    {
        this.window = window;
        // SDL would send the finished picture through OpenGL. On X11 it can do without.
        if (SDL_GetCurrentVideoDriver() == "x11") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    }

    public bool WaitsForScreen => false;

    public void Show(Action<SKCanvas> draw)
    {
        var shown = SDL_GetWindowSurface(window);
        if (shown == null) return;
        if (shown->format is SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888 or SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888) Draw(shown, draw);
        else
        {
            var usual = SDL_CreateSurface(shown->w, shown->h, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
            Draw(usual, draw);
            SDL_BlitSurface(usual, null, shown, null);
            SDL_DestroySurface(usual);
        }
        SDL_UpdateWindowSurface(window);
    }

    void Draw(SDL_Surface* on, Action<SKCanvas> draw)
    {
        using var picture = new SKPixmap(StripCanvas.Format(on->w, on->h), on->pixels, on->pitch);
        canvas.Draw(picture, draw);
    }

    public void ForgetUnused() => SKGraphics.PurgeResourceCache();

    public void Dispose() => canvas.Dispose();
}
