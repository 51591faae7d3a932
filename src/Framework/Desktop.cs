namespace Ovra;

/// <summary>What the program runs on. Linux, Windows and macOS are one platform; this is the one test for it.</summary>
public static class Desktop
{
    public static bool IsDesktop => OperatingSystem.IsLinux() || OperatingSystem.IsWindows() || OperatingSystem.IsMacOS();

    /// <summary>Developers get panels and log lines that players don't.</summary>
    public static bool IsDevelopmentBuild =>
#if DEBUG
        true;
#else
        false;
#endif
}
