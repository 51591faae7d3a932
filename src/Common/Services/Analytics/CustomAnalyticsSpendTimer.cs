namespace Common.Services;

/// <summary>Logs when a new player has stayed for half a minute, one, three and five minutes.</summary>
sealed class CustomAnalyticsSpendTimer : Component
{
    static readonly (float Seconds, string Event)[] thresholds =
        [(30, "Timespend_30_sec"), (60, "Timespend_1_min"), (180, "Timespend_3_min"), (300, "Timespend_5_min")];

    int next;

    public static void Start()
    {
        if (!Preferences.HasKey(thresholds[^1].Event))
            World.Persistent.Add(nameof(CustomAnalyticsSpendTimer)).Add<CustomAnalyticsSpendTimer>();
    }

    protected override void OnUpdate()
    {
        if (Time.RealNow < thresholds[next].Seconds) return;
        CustomAnalyticsService.SendTimeSpend(thresholds[next].Event);
        if (++next == thresholds.Length) Node.Destroy();
    }
}
