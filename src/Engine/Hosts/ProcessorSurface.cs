using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Hosts;

sealed unsafe class ProcessorSurface(SDL_Window* window) : IWindowSurface
{
    SKBitmap picture = new(1, 1);

    public bool WaitsForScreen => false;

    public void Show(Action<SKCanvas> draw)
    {
        if (picture.Width != Screen.Width || picture.Height != Screen.Height)
        {
            picture.Dispose();
            picture = new(new SKImageInfo(Screen.Width, Screen.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        }
        using (var canvas = new SKCanvas(picture)) draw(canvas);
        var from = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888, picture.GetPixels(), picture.RowBytes);
        SDL_BlitSurface(from, null, SDL_GetWindowSurface(window), null);
        SDL_DestroySurface(from);
        SDL_UpdateWindowSurface(window);
    }

    public void ForgetUnused() { }

    public void Dispose() => picture.Dispose();
}
