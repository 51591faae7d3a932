using SkiaSharp;

namespace Engine.Hosts;

/// <summary>Draws pictures into the window.</summary>
interface IWindowSurface : IDisposable
{
    /// <summary>
    /// True if <see cref="Show"/> returns in step with the screen, so that the host needs no wait of its own between frames.
    /// </summary>
    bool WaitsForScreen { get; }

    /// <summary>How many pixels the next picture has; a large window may show it enlarged.</summary>
    SKSizeI Size { get; }

    void Show(Action<SKCanvas> draw);

    /// <summary>Frees memory that drew the last scene, before the next one needs as much.</summary>
    void ForgetUnused();
}
