namespace Ovra;

/// <summary>The game as it runs on this computer.</summary>
public static class Desktop
{
    /// <summary>
    /// Developers get panels and log lines that players don't. Tests always have them, so that they pass in every configuration.
    /// </summary>
    public static bool IsDevelopmentBuild { get; internal set; } =
#if DEBUG
        true;
#else
        false;
#endif
}
