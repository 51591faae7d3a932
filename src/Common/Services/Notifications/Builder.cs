/*
 * Collects the fields of a reminder through chained calls and hands them over as JSON. The setters
 * change this same object and return it, so their order is free, but a time must be set before
 * Build, which refuses a targetTime of zero. Build then fills in a missing ID and passes the
 * object to NativeNotifications.InitNotification, which serializes it with Format.
 */
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Common.Services.Notifications;

/// <summary>One reminder. The phone reads its fields in this order.</summary>
public sealed class Builder
{
    internal const int FirstFreeId = 50, LastFreeId = 1499;

    /// <summary>
    /// The data sits in public fields, which System.Text.Json skips unless IncludeFields is set.
    /// The field names become the JSON keys, so renaming one changes what the phone receives.
    /// </summary>
    internal static readonly JsonSerializerOptions Format = new()
    {
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping
    };

    /// <summary>The reminder's ID; -1 chooses a free one.</summary>
    public int id = -1;

    public string title = "", message = "";

    /// <summary>The time of the reminder, in milliseconds since 1970, and the milliseconds between repetitions.</summary>
    public long targetTime, repeatRate;

    public string intentInfo = "";
    public int sound = 1, visibleIcon = 1;
    public string url = "", backgroundName = "ovra_style_1", smallIconName = "ic_notify_small_gamepad",
        styleName = "ovra_notification_default";
    public bool isCustomNotification;

    public Builder() { }

    public Builder(int id, string title, string message, bool custom) =>
        (this.id, this.title, this.message, isCustomNotification) = (id, title, message, custom);

    public Builder DelayMillis(long milliseconds) => TargetTime(WallClock.UtcNow.AddMilliseconds(milliseconds));

    public Builder DelaySeconds(long seconds) => DelayMillis(seconds * 1000);

    /// <summary>
    /// ToUniversalTime takes a time of unspecified kind as local. A time exactly one day after the
    /// epoch gives 86400000.
    /// </summary>
    public Builder TargetTime(DateTime time) =>
        With(() => targetTime = (long)(time.ToUniversalTime() - DateTime.UnixEpoch).TotalMilliseconds);

    public Builder RepeatMillis(long milliseconds) => With(() => repeatRate = milliseconds);

    public Builder RepeatSeconds(long seconds) => RepeatMillis(seconds * 1000);

    public Builder RepeatDays(int days) => RepeatMillis((long)TimeSpan.FromDays(days).TotalMilliseconds);

    public Builder Sound(bool on) => With(() => sound = on ? 1 : 0);

    public Builder VisibleIcon(bool on) => With(() => visibleIcon = on ? 1 : 0);

    public Builder Background(string resource) => With(() => backgroundName = resource);

    Builder With(Action set)
    {
        set();
        return this;
    }

    /// <summary>Hands the reminder to the phone. Returns false if there is no phone, or if it has failed.</summary>
    public bool Build()
    {
        if (targetTime == 0)
        {
            Log.Error("NativeNotifications: Unable to build a notification without target time.");
            return false;
        }
        // Draws from 50 to 1499, clear of the IDs 0 to 4 that NotificationHandler uses. The number
        // stays in the field, so a second Build of this object reuses it.
        if (id == -1) id = Chance.Range(FirstFreeId, LastFreeId + 1);
        if (Desktop.IsDevelopmentBuild)
            Log.Info($"Build NativeNotification Id: {id}\nMsg: {title} | {message}\nTime: {targetTime} Repeat: {repeatRate}\n" +
                $"Style: {styleName}\nBackground: {backgroundName}\nSmall Icon: {smallIconName}\nIcon: {visibleIcon}\nTarget URL: {url}");
        return NativeNotifications.InitNotification(this);
    }
}
