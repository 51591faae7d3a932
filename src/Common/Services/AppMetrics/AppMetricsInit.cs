namespace Common.Services.AppMetrics;

/// <summary>Activates the company's library that receives the events of the <see cref="AnalyticsManager"/>.</summary>
static class AppMetricsInit
{
    public static void Init()
    {
        OvraDebug.Analytics.Log($"AppMetrics begins {(ServiceSettings.Current.AppMetricsKey == "" ? "without a key" : "with its key")}");
        AnalyticsManager.Begin(new AnalyticsFile("metrics"));
    }
}
