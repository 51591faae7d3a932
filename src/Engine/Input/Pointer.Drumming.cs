namespace Engine.Input;

/// <summary>
/// What a finger means that taps on and on. As long as it doesn't pause, it means the picture in which it began, and taps nothing in the
/// next one, which it hasn't seen. Who taps, looks and taps again isn't delayed, nor is a finger that has gone elsewhere.
/// </summary>
public static partial class Pointer
{
    /// <summary>
    /// The longest time from one tap of a drumming finger to the next, and how long a new picture waits for it to pause, in seconds.
    /// </summary>
    const float LongestBeat = 0.6f, LongestDrumming = 4;

    /// <summary>
    /// How far beside its first tap a finger still drums at the same place, and how far if another button is right beside it, in pixels of a
    /// screen that is 1080 high.
    /// </summary>
    const float DrumRadius = 100, RadiusAmongButtons = 75;

    /// <summary>Where and when the finger began to tap without a pause, and when it came down last.</summary>
    static (Vector2 Position, double Since, double Last) drumming = (default, 0, double.NegativeInfinity);

    /// <summary>
    /// When the old picture began to go, and until when and how far around the present one waits for a finger that has tapped since before.
    /// </summary>
    static (double Since, double Until, float Radius) anew = (double.NegativeInfinity, double.NegativeInfinity, 0);

    /// <summary>Says that another picture can be touched from now on, such as a panel that opens.</summary>
    /// <param name="since">When the old one began to go, in real time: who began to tap later means the new one. Null: just now.</param>
    /// <param name="amongButtons">Whether others that the child has seen stay right beside the one it taps: a quick hand means those.</param>
    public static void SeesAnew(double? since = null, bool amongButtons = false)
    {
        anew = (since ?? Time.RealNow, Time.RealNow + LongestDrumming, amongButtons ? RadiusAmongButtons : DrumRadius);
        // a tap that came too early has done nothing, so that the next one isn't its second half
        if (drumming.Since > anew.Since) left.Time = double.NegativeInfinity;
    }

    static bool GoesOnDrumming(Input press, float radius = DrumRadius) => press.Time - drumming.Last <= LongestBeat
        && Vector2.Distance(press.Position, drumming.Position) <= radius * Screen.Height / 1080;

    /// <summary>Whether a press belongs to a series of taps that began in the picture before.</summary>
    static bool MeansOldPicture(Input press) =>
        press.Time < anew.Until && drumming.Since < anew.Since && GoesOnDrumming(press, anew.Radius);

    /// <summary>Counts each press, whether or not it has tapped anything.</summary>
    static void FollowDrumming(Input press) =>
        drumming = GoesOnDrumming(press) ? drumming with { Last = press.Time } : (press.Position, press.Time, press.Time);
}
