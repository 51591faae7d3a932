namespace Ovra;

/// <summary>Whether a store has a newer version. Nobody is asked on a desktop.</summary>
public static class CheckVersionModule
{
    public static bool IsAvailableUpdateApp() => false;
}
