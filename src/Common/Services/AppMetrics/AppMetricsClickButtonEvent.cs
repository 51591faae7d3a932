namespace Common.Services.AppMetrics;

/// <summary>Reports that a player has found the way into the game at the first launch.</summary>
public sealed class AppMetricsClickButtonEvent : Component
{
    protected override void OnEnable() => Node.Require<Button>().Clicked += Tell;

    protected override void OnDisable() => Node.Require<Button>().Clicked -= Tell;

    static void Tell()
    {
        AnalyticsManager.FirstLaunchMenuEvent("Click to map button");
        AnalyticsManager.EndFirstLaunch();
    }
}
