using System.Text;
using System.Text.Json;

namespace Common.Services.Notifications;

/// <summary>Reminders that a phone shows even when the game isn't running. On a desktop every call does nothing.</summary>
public static class NativeNotifications
{
    const string ObsoleteNotifications = nameof(ObsoleteNotifications);

    static NativePlugin Plugin => field ??= new("com.ovraplugins.notification.Notification");

    public static void CancelById(int id) => Plugin.Call("cancelNotificationById", id);

    public static void CancelAllNotifications() => Plugin.Call("cancelAllNotification");

    public static string? GetAllNotifications() => Plugin.Call("getAllSavedNotificationsString") as string;

    /// <summary>Plans a reminder. The first call of an installation cancels the reminders of older versions.</summary>
    internal static bool InitNotification(Builder notification)
    {
        if (!Phone.IsOn) return false;
        if (Preferences.GetInt(ObsoleteNotifications) != 1)
        {
            Preferences.SetInt(ObsoleteNotifications, 1);
            Plugin.Call("cancelObsoleteNotifications");
        }
        Plugin.Call("initNotification", JsonSerializer.Serialize(notification, Builder.Format));
        return !Plugin.IsBroken;
    }

    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void AddTestButtonToHiddenMenu(Node parent) =>
        CanvasConstructor.AddButton(parent, "Test Push", CreateTestNotificationAndQuit);

    [HiddenMenuExtension(HiddenMenuExtension.BuildInfo)]
    public static void AddActiveNotificationInfoToHiddenMenu(StringBuilder text)
    {
        if (GetAllNotifications() is { Length: > 0 } planned) text.AppendLine(planned);
    }

    /// <summary>Plans a reminder in ten seconds and quits, because it shows only while the game is closed.</summary>
    static void CreateTestNotificationAndQuit()
    {
        new Builder(10020, "Test Title", "Test message", custom: true).DelaySeconds(10).Build();
        World.Quit();
    }
}
