
namespace Game.Services.Notifications;

/// <summary>The reminder that is planned at present, by its feast. The numbers are stored.</summary>
public enum NotificationState { Missing = -1, Default = 0, Easter = 1, Summer = 2, Halloween = 3, WinterHolidays = 4 }

/// <summary>Keeps one daily reminder planned, in the dress of the present feast. It is planned anew only when that changes.</summary>
public static class NotificationHandler
{
    const string PREFS_STATE_KEY = "NotificationState";

    /// <summary>Plans the reminder and tells whether that worked. None: this computer plans none.</summary>
    public static Func<NotificationState, bool>? Schedule { get; set; }

    public static NotificationState GetCurrentState() => (NotificationState)Preferences.GetInt(PREFS_STATE_KEY, (int)NotificationState.Missing);

    public static void Handle()
    {
        if (Schedule == null)
        {
            Log.Info("Reminders are for phones: none is planned.");
            return;
        }
        var wanted = RemoteAddressablesLoader.IsDownloaded && EventsDataProvider.IsLoaded ? (NotificationState)EventsDataProvider.GetCurrentEvent() : NotificationState.Default;
        if (wanted == GetCurrentState() || !Schedule(wanted)) return;
        Preferences.SetInt(PREFS_STATE_KEY, (int)wanted);
        Preferences.Save();
    }
}
