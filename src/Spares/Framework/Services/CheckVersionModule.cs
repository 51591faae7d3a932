namespace Spares.Framework;

/// <summary>Checks whether a store has a newer version of the game. A desktop doesn't ask.</summary>
public static class CheckVersionModule
{
    public static bool IsAvailableUpdateApp() => false;
}
