using Engine.Hosts;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Bench;

/// <summary>
/// A surface for frames, drawn as in the window: on the graphics card, behind a window that is never shown, or by processor.
/// </summary>
sealed unsafe class Card : IDisposable
{
    /// <summary>How often unused memory on the card is freed, and after how long; the same values as in the window.</summary>
    const int FramesBetweenPurges = 20, KeepMilliseconds = 1000;

    readonly GRContext? context = GraphicsCard.MayBeThere ? OpenContext() : null;
    readonly StripCanvas strips = new();
    readonly SKBitmap? picture;
    readonly SKSurface? surface;
    int frames;

    public Card(int width, int height)
    {
        if (context != null) surface = SKSurface.Create(context, false, new SKImageInfo(width, height));
        if (surface == null) picture = new(StripCanvas.Format(width, height));
    }

    public string Name => context == null ? "processor" : "OpenGL";

    /// <summary>Draws a frame, and returns when the card has finished it.</summary>
    public void Draw(Action<SKCanvas> draw)
    {
        if (context == null || surface == null)
        {
            using var pixels = picture!.PeekPixels();
            strips.Draw(pixels, draw);
            return;
        }
        draw(surface.Canvas);
        surface.Flush();
        if (++frames % FramesBetweenPurges == 0) context.PurgeUnusedResources(KeepMilliseconds);
        context.Submit(true);
    }

    /// <summary>Frees unused memory on the card, as the window does between two scenes.</summary>
    public void ForgetUnused()
    {
        if (context == null) SKGraphics.PurgeResourceCache();
        context?.Flush(submit: true);
        context?.PurgeUnusedResources(0);
    }

    static GRContext? OpenContext()
    {
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
            if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) return null;
        }
        var window = SDL_CreateWindow("bench", 64, 64, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        if (window == null || SDL_GL_CreateContext(window) == null) return null;
        using var functions = GRGlInterface.Create(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        return functions == null ? null : GRContext.CreateGl(functions);
    }

    public void Dispose()
    {
        surface?.Dispose();
        strips.Dispose();
        picture?.Dispose();
        context?.Dispose();
        SDL_Quit();
    }
}
