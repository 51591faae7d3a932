namespace Ovra;

/// <summary>Linux, Windows and macOS are one platform; this is the one test for it.</summary>
public static class Desktop
{
    public static bool IsDesktop => OperatingSystem.IsLinux() || OperatingSystem.IsWindows() || OperatingSystem.IsMacOS();
}
