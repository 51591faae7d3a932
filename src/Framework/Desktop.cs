namespace Ovra;

/// <summary>The game as it runs on this computer.</summary>
public static class Desktop
{
    /// <summary>
    /// Whether this is a developer's game, with panels and log lines that players don't get. Tests always have them, so that they pass in
    /// every configuration.
    /// </summary>
    public static bool IsDevelopmentBuild { get; internal set; } =
#if DEBUG
        true;
#else
        false;
#endif
}
