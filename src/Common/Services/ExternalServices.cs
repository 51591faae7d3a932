namespace Common.Services;

/// <summary>Starts what only a phone has. A developer can switch that on at any time; players never meet it.</summary>
static class ExternalServices
{
    const float SecondsToBegin = 0.5f;

    /// <summary>The start-up step. The adverts come by themselves, a little later.</summary>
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
