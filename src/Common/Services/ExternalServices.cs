namespace Common.Services;

/// <summary>
/// Starts the services that only phones have. Developers can switch them on at any time; in a player's desktop game they never start.
/// </summary>
static class ExternalServices
{
    const float SecondsToBegin = 0.5f;

    /// <summary>Registers the services at start-up. Adverts follow a little later.</summary>
    public static void Prepare()
    {
        Ovra.Services.RemoteConfig.Provide(() => new ConfigService());
        CloudInit.InitializeCloud();
        AnalitycsReceptionFloorTime.Prepare();
        AnalitycsStartLocation.Prepare();
        AnalyticsFinishLocation.Prepare();
        StartBalance.Prepare();
        AttributionProvider.Init();
        AdsManager.AwakeManager();
        RateMeOffer.Prepare();
        Phone.OnBegan += () => DelayedCallHandler.DelayedCallScaled(Begin, SecondsToBegin);
    }

    static void Begin()
    {
        if (!Phone.IsOn) return;
        AppMetrics.AppMetricsInit.Init();
        ServiceContainer.AddComponent<AppMetrics.AdsAnalytics>();
        FBRController.Init();
    }
}
