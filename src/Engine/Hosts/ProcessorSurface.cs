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
        // SDL would send the finished picture through OpenGL. Only here it can do without.
        if (SDL_GetCurrentVideoDriver() == "x11") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    }

    public bool WaitsForScreen => false;

    public void Show(Action<SKCanvas> draw)
    {
        canvas.Draw(Screen.Width, Screen.Height, draw);
        var picture = canvas.Picture;
        var from = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, picture.GetPixels(),
            picture.RowBytes);
        SDL_BlitSurface(from, null, SDL_GetWindowSurface(window), null);
        SDL_DestroySurface(from);
        SDL_UpdateWindowSurface(window);
    }

    public void ForgetUnused() => SKGraphics.PurgeResourceCache();

    public void Dispose() => canvas.Dispose();
}
