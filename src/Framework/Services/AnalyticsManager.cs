namespace Ovra;

public static class AnalyticsManager
{
    /// <summary>The number of the game that is being played; 0 for none.</summary>
    public static int game_mode { get; set; }
}
