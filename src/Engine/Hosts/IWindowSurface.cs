using SkiaSharp;

namespace Engine.Hosts;

/// <summary>How pictures get into the window.</summary>
interface IWindowSurface : IDisposable
{
    /// <summary>True if <see cref="Show"/> returns in step with the screen, so that nobody else has to wait.</summary>
    bool WaitsForScreen { get; }

    void Show(Action<SKCanvas> draw);

    /// <summary>Gives back what the last scene drew, before the next one needs as much.</summary>
    void ForgetUnused();
}
