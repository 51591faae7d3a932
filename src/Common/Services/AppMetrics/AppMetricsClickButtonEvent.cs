namespace Common.Services.AppMetrics;

/// <summary>Tells that somebody who starts the game for the first time has found the way in.</summary>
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
