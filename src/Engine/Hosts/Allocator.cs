using System.Runtime.InteropServices;

namespace Engine.Hosts;

/// <summary>
/// Pictures come and go by the megabyte. The usual allocator of Linux keeps what was freed, up to several times of what is in use; told so,
/// it gives large blocks back at once. The other systems do by themselves.
/// </summary>
static partial class Allocator
{
    const int MapThreshold = -3, Arenas = -8, SettlingMilliseconds = 5000;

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
            // Another allocator.
        }
    }

    /// <summary>
    /// Takes some hundredths of a second: for moments in which the screen is covered. What the new scene leaves over while it settles
    /// follows by itself.
    /// </summary>
    public static void TidyUp()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        CloseGaps();
        later.Change(SettlingMilliseconds, Timeout.Infinite);
    }

    static void CloseGaps()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            malloc_trim(0);
        }
        catch (EntryPointNotFoundException)
        {
            // Another allocator.
        }
    }

    [LibraryImport("libc")]
    private static partial int mallopt(int what, int value);

    [LibraryImport("libc")]
    private static partial int malloc_trim(nint keep);
}
