using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>
/// Saves the game if X ends before it, as at a log-out: X's library then ends the program at once. Once this is disposed, it does so without
/// saving.
/// </summary>
sealed unsafe partial class XConnection : IDisposable
{
    readonly bool isUsed = SDL_GetCurrentVideoDriver() == "x11";

    public XConnection()
    {
        if (isUsed) XSetIOErrorHandler(&Save);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Save(nint display)
    {
        World.RaiseQuitting();
        return 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);

    public void Dispose()
    {
        if (isUsed) XSetIOErrorHandler(null);
    }
}
