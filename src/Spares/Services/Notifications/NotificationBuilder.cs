using static Ovra.Languages;

namespace Spares.Services.Notifications;

/// <summary>
/// Schedules a reminder in the player's language, three seconds after its node has come to life. One that repeats is scheduled only once.
/// </summary>
public sealed class NotificationBuilder : Component
{
    const string BuildNotify = "BuildNotify_";
    const float Delay = 3;

    public bool AwakeBuild { get; init; } = true;
    public required Builder Info { get; init; }

    /// <summary>The time of the reminder, in minutes after the next midnight.</summary>
    public int Minutes { get; init; }

    public required IReadOnlyList<(Language Language, string Title, string Message)> LocalizedText { get; init; }

    protected override void OnCreate()
    {
        if (AwakeBuild && Phone.IsOn) DelayedCallHandler.DelayedCallScaled(() => Build(), Delay);
    }

    /// <summary>
    /// Schedules the reminder. Without an id of its own it always gets the same one, so that no second copy is scheduled.
    /// </summary>
    public bool Build()
    {
        if (LocalizedText.Count == 0)
        {
            Log.Error("NotificationBuilder: localized text for not found.");
            return false;
        }
        if (Info.id == -1 && Info.repeatRate != 0) Info.id = Builder.FirstFreeId + IdOf(LocalizedText[0].Title + LocalizedText[0].Message);
        var planned = BuildNotify + Info.id;
        if (Info.repeatRate != 0 && Preferences.HasKey(planned)) return false;
        (_, Info.title, Info.message) = SelectText(GetSystemLanguage());
        if (!Info.TargetTime(WallClock.Now.Date.AddDays(1).AddMinutes(Minutes)).Build()) return false;
        if (Info.repeatRate != 0) Preferences.SetString(planned, "1");
        return true;
    }

    static int IdOf(string text) => text.Aggregate(0, (id, letter) => (id * 31 + letter) % (Builder.LastFreeId - Builder.FirstFreeId + 1));

    (Language, string, string) SelectText(Language language)
    {
        foreach (var wanted in new[] { language, Language.English })
            foreach (var text in LocalizedText)
                if (text.Language == wanted) return text;
        return LocalizedText[0];
    }
}
