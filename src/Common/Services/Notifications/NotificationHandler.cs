namespace Common.Services.Notifications;

/// <summary>The reminder that is planned at present, named by its feast. The numbers are stored.</summary>
public enum NotificationState { Missing = -1, Default = 0, Easter = 1, Summer = 2, Halloween = 3, WinterHolidays = 4 }

/// <summary>
/// Keeps one reminder planned for two o'clock each day, in the look of the present feast. It is planned again only when the feast changes.
/// </summary>
public static class NotificationHandler
{
    const string PREFS_STATE_KEY = "NotificationState";
    const int Hour = 14;

    /// <summary>The backgrounds, indexed by the states' numbers, which are also those of the reminders.</summary>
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
