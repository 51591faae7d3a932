namespace Spares.Infrastructure;

/// <summary>Named moments in the future that are saved, and the date of the game's first start.</summary>
public static class Timer
{
    const string Prefix = "Timer_";
    const string DateInitialized = "DateInitialized";

    public static void AddTimerFromNow(string timerName, int sec) => TimeUtils.Write(Prefix + timerName, WallClock.Now.AddSeconds(sec));

    public static void RemoveTimer(string timerName) => Preferences.DeleteKey(Prefix + timerName);

    public static bool IsTimerCreated(string timerName) => Preferences.HasKey(Prefix + timerName);

    /// <summary>The time until a timer ends; negative once it has passed, and zero for a timer that doesn't exist.</summary>
    public static TimeSpan TimeRemains(string timerName) => GetTimer(Prefix + timerName) - WallClock.Now;

    /// <summary>The moment stored under this whole key, or now if there is none.</summary>
    public static DateTime GetTimer(string key) => TimeUtils.Read(key) ?? WallClock.Now;

    /// <summary>Stores the date of the first start. Later calls change nothing.</summary>
    public static void SetStartDate()
    {
        if (TimeUtils.Read(DateInitialized) == null) TimeUtils.Write(DateInitialized, WallClock.Now);
    }

    /// <summary>The days since the first start, with fractions.</summary>
    public static double GetDaysPassed() => (WallClock.Now - GetTimer(DateInitialized)).TotalDays;
}
