using System.Runtime.InteropServices;

namespace Engine.Hosts;

/// <summary>
/// Makes the system's memory allocator return what pictures have freed. The usual allocator of Linux keeps it, up to several times of what
/// is in use; with these settings it returns large blocks at once. The other systems do so by themselves.
/// </summary>
static partial class Allocator
{
    const int MapThreshold = -3, Arenas = -8, SettlingMilliseconds = 10000;

    static readonly Timer later = new(_ => CloseGaps());

    public static void GiveBackLargeBlocks()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            mallopt(MapThreshold, 128 << 10);
            mallopt(Arenas, 1);
        }
        catch (EntryPointNotFoundException)
        {
            // The system has another allocator, without this function.
        }
    }

    /// <summary>
    /// Returns unused memory to the system. This takes some hundredths of a second, so it is for moments in which the screen is covered.
    /// </summary>
    public static void TidyUp()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        CloseGaps();
        TidyUpLater();
    }

    /// <summary>Returns unused memory once the new scene has made its pictures and dropped what it needed for them.</summary>
    public static void TidyUpLater() => later.Change(SettlingMilliseconds, Timeout.Infinite);

    static void CloseGaps()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            malloc_trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // The system has another allocator, without this function.
        }
    }

    [LibraryImport("libc")]
    private static partial int mallopt(int what, int value);

    [LibraryImport("libc")]
    private static partial int malloc_trim(nint keep);
}
