using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace Engine.Hosts;

/// <summary>
/// Remembers whether a graphics driver has ended the program before its first picture. The next starts then do without it for some days, in
/// which it may be updated.
/// </summary>
[Kept("The device is the same in every run.")]
static unsafe partial class DriverTrial
{
    const int DaysWithout = 7;

    static bool isTrying;

    static string Mark => DataFolder.PathOf("trying-opengl");

    /// <summary>False if the driver has ended the program not long ago.</summary>
    public static bool Begin()
    {
        isTrying = !File.Exists(Mark) || DateTime.UtcNow - File.GetLastWriteTimeUtc(Mark) >= TimeSpan.FromDays(DaysWithout);
        if (!isTrying)
        {
            Log.Info($"OpenGL has ended the program: it is not tried for {DaysWithout} days, or until {Mark} is deleted.");
            return false;
        }
        DataFolder.Try(() => DataFolder.Create(Mark).Dispose());
        SurviveErrors();
        return true;
    }

    /// <summary>Records that the driver works: the first picture is in the window.</summary>
    public static void Pass()
    {
        if (isTrying) DataFolder.Try(() => File.Delete(Mark));
    }

    /// <summary>Keeps X errors from ending the program, which is what X does by default.</summary>
    static void SurviveErrors()
    {
        if (SDL_GetCurrentVideoDriver() != "x11") return;
        try
        {
            XSetErrorHandler(&Report);
        }
        catch (Exception exception) when (exception is DllNotFoundException or EntryPointNotFoundException)
        {
            Log.Error(exception, "listening to X");
        }
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Report(nint display, XError* error)
    {
        Log.Error($"X refuses request {error->Request}.{error->Detail}: error {error->Code}");
        return 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, XError*, int> handler);

    /// <summary>An error as the X library lays it out in memory.</summary>
    [StructLayout(LayoutKind.Sequential)]
    readonly struct XError
    {
        readonly int type;
        readonly nint display;
        readonly nuint resource, serial;
        public readonly byte Code, Request, Detail;
    }
}
