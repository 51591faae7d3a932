namespace Spares.Infrastructure;

/// <summary>Named moments in the future that outlive the program, and the day of its first start.</summary>
public static class Timer
{
    const string Prefix = "Timer_";
    const string DateInitialized = "DateInitialized";

    public static void AddTimerFromNow(string timerName, int sec) => TimeUtils.Write(Prefix + timerName, WallClock.Now.AddSeconds(sec));

    public static void RemoveTimer(string timerName) => Preferences.DeleteKey(Prefix + timerName);

    public static bool IsTimerCreated(string timerName) => Preferences.HasKey(Prefix + timerName);

    /// <summary>Negative once it has passed; nothing is left of a timer that does not exist.</summary>
    public static TimeSpan TimeRemains(string timerName) => GetTimer(Prefix + timerName) - WallClock.Now;

    /// <summary>Now, if nothing is stored under that whole key.</summary>
    public static DateTime GetTimer(string key) => TimeUtils.Read(key) ?? WallClock.Now;

    /// <summary>Only the first call ever counts.</summary>
    public static void SetStartDate()
    {
        if (TimeUtils.Read(DateInitialized) == null) TimeUtils.Write(DateInitialized, WallClock.Now);
    }

    /// <summary>Since the first start, with fractions.</summary>
    public static double GetDaysPassed() => (WallClock.Now - GetTimer(DateInitialized)).TotalDays;
}
