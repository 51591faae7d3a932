namespace Common.Services.Notifications;

/// <summary>The reminder that is planned at present, by its feast. The numbers are stored.</summary>
public enum NotificationState { Missing = -1, Default = 0, Easter = 1, Summer = 2, Halloween = 3, WinterHolidays = 4 }

/// <summary>
/// Keeps one reminder planned, each day at two o'clock, in the dress of the present feast. It is planned anew only when that changes.
/// </summary>
public static class NotificationHandler
{
    const string PREFS_STATE_KEY = "NotificationState";
    const int Hour = 14;

    /// <summary>By the numbers of the states, which are also those of the reminders.</summary>
    static readonly string[] backgrounds = ["default_push", "easter", "summer", "halloween", "winter"];

    public static NotificationState GetCurrentState() =>
        (NotificationState)Preferences.GetInt(PREFS_STATE_KEY, (int)NotificationState.Missing);

    public static void Handle()
    {
        if (!Phone.IsOn)
        {
            Log.Info("Reminders are for phones: none is planned.");
            return;
        }
        TryToBuildNewNotification(RemoteAddressablesLoader.IsDownloaded
            && EventsDataProvider.IsLoaded ? (NotificationState)EventsDataProvider.GetCurrentEvent() : NotificationState.Default);
    }

    static void TryToBuildNewNotification(NotificationState wanted)
    {
        var planned = GetCurrentState();
        if (wanted == planned) return;
        if (planned == NotificationState.Missing) NativeNotifications.CancelAllNotifications();
        else NativeNotifications.CancelById((int)planned);
        var reminder = new Builder((int)wanted, "Play with me", "", custom: false)
            .RepeatDays(1).TargetTime(WallClock.Now.Date.AddDays(1).AddHours(Hour)).VisibleIcon(true).Sound(true)
                .Background(backgrounds[(int)wanted]);
        if (!reminder.Build()) return;
        Preferences.SetInt(PREFS_STATE_KEY, (int)wanted);
        Preferences.Save();
    }
}
