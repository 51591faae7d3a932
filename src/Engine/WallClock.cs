namespace Engine;

/// <summary>The day and the time where the player is. Whatever depends on the date asks here, so that any day can be tried.</summary>
public static class WallClock
{
    static (DateTime Moment, double Since)? other;

    public static DateTime Now => other is var (moment, since) ? moment.AddSeconds(Time.RealNow - since) : DateTime.Now;

    public static DateTime UtcNow => Now.ToUniversalTime();

    /// <summary>Sets the clock to another moment. Time goes on from there until this run of the game is over.</summary>
    public static void GoTo(DateTime moment) => other = (moment, Time.RealNow);
}
