namespace Ovra;

/// <summary>The game as it runs on this computer.</summary>
public static class Desktop
{
    /// <summary>Developers get panels and log lines that players don't.</summary>
    public static bool IsDevelopmentBuild =>
#if DEBUG
        true;
#else
        false;
#endif
}
