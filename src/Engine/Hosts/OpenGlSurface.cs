using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Hosts;

sealed unsafe class OpenGlSurface : IWindowSurface
{
    const uint Rgba8 = 0x8058, RendererName = 0x1F01;
    const long MostTextureBytes = 256L << 20;

    /// <summary>Memory on the graphics card is freed when nothing has been drawn from it for so long.</summary>
    const long KeepMilliseconds = 1000;
    const int FramesBetweenPurges = 20;

    readonly SDL_Window* window;
    readonly SDL_GLContextState* gl;
    readonly GRContext context;
    readonly Stopwatch watch = Stopwatch.StartNew();
    readonly ScreenPace pace = new();
    GRBackendRenderTarget? target;
    SKSurface? surface;

    /// <summary>What the game draws on where bars leave it only a part of the window.</summary>
    SKSurface? picture;
    int frame;

    OpenGlSurface(SDL_Window* window, SDL_GLContextState* gl, GRContext context)
    {
        this.window = window;
        this.gl = gl;
        this.context = context;
        context.SetResourceCacheLimit(MostTextureBytes);
        WaitsForScreen = SDL_GL_SetSwapInterval(1) && Environment.GetEnvironmentVariable("GAME_NO_VSYNC") == null;
    }

    public bool WaitsForScreen { get; private set; }

    /// <summary>Sets the attributes of OpenGL. Must be called before the window is opened.</summary>
    public static void Prepare()
    {
        Allocator.GiveBackLargeBlocks();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
    }

    /// <summary>Null where OpenGL is missing, too old, or runs without a graphics card.</summary>
    public static OpenGlSurface? Open(SDL_Window* window)
    {
        var gl = SDL_GL_CreateContext(window);
        if (gl == null) return null;
        if (GraphicsCard.Draws(Name()))
        {
            using var functions = GRGlInterface.Create(Find);
            if (functions != null && GRContext.CreateGl(functions) is { } context) return new(window, gl, context);
        }
        SDL_GL_DestroyContext(gl);
        return null;
    }

    static string Name()
    {
        var ask = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        return ask == null ? "" : Marshal.PtrToStringUTF8(ask(RendererName)) ?? "";
    }

    /// <summary>
    /// The address of an OpenGL function. Functions of EGL are left out: some drivers return an address for any name, which then leads
    /// nowhere.
    /// </summary>
    static nint Find(string function) => function.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(function);

    public SKSizeI Size => PicturePlace.In(window).Size;

    public void Show(Action<SKCanvas> draw)
    {
        FollowSize();
        draw((picture ?? surface!).Canvas);
        if (picture != null) DrawWithBars(picture);
        surface!.Canvas.Flush();
        context.Flush();
        if (++frame % FramesBetweenPurges == 0) context.PurgeUnusedResources(KeepMilliseconds);
        SDL_GL_SwapWindow(window);
        WaitsForScreen &= pace.IsKept(watch.Elapsed.TotalSeconds, FastestScreen);
    }

    /// <summary>The window may lie on several screens, and the driver follows any of them.</summary>
    static float FastestScreen()
    {
        using var screens = SDL_GetDisplays();
        var fastest = 0f;
        for (var i = 0; i < screens?.Count; i++)
        {
            var mode = SDL_GetCurrentDisplayMode(screens[i]);
            if (mode != null) fastest = Math.Max(fastest, mode->refresh_rate);
        }
        return fastest;
    }

    public void ForgetUnused()
    {
        context.Flush(submit: true);
        context.PurgeUnusedResources(0);
    }

    /// <summary>Draws the picture and its bars, which each of the window's buffers needs anew.</summary>
    void DrawWithBars(SKSurface picture)
    {
        var place = PicturePlace.In(window);
        using var asItIs = new SKPaint { BlendMode = SKBlendMode.Src };
        surface!.Canvas.Clear(PicturePlace.BarColour);
        surface.Canvas.DrawSurface(picture, place.Left, place.Top, asItIs);
    }

    void FollowSize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(window, &width, &height);
        if ((target?.Width, target?.Height) == (width, height)) return;
        surface?.Dispose();
        picture?.Dispose();
        target?.Dispose();
        target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw new InvalidOperationException("The window cannot be drawn on.");
        picture = Size == new SKSizeI(width, height) ? null : SKSurface.Create(context, false, new SKImageInfo(Size.Width, Size.Height));
    }

    public void Dispose()
    {
        surface?.Dispose();
        picture?.Dispose();
        target?.Dispose();
        context.Dispose();
        SDL_GL_DestroyContext(gl);
    }
}
