/*
 * Answers calls to a phone's plugins by method name alone; the class name only goes to the log.
 * Reminders live as one JSON object, from id to reminder, in a single preference, and adding or
 * cancelling one reads that text, changes the object and writes it back. Listeners are called back
 * before Answer returns, and a method it doesn't name yields null.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Ovra;

/// <summary>Replaces the native classes of a phone: it logs their calls, and remembers reminders without ever showing one.</summary>
static class PhonePlugins
{
    const string SavedReminders = "PhoneReminders";

    public static object? Answer(string className, string method, object[] arguments)
    {
        // A name without a dot stays whole: LastIndexOf gives -1, so the slice starts at 0.
        var asked = className[(className.LastIndexOf('.') + 1)..];
        Log.Info($"The phone is asked: {asked}.{method}({string.Join(", ", arguments.Select(Describe))})");
        switch (method)
        {
            case "initNotification": Remember(JsonNode.Parse((string)arguments[0])!); break;
            case "cancelNotificationById": Change(reminders => reminders.Remove(arguments[0].ToString()!)); break;
            case "cancelAllNotification": Preferences.DeleteKey(SavedReminders); break;
            case "getAllSavedNotificationsString":
                return string.Join(", ", Reminders()
                    .Select(reminder => $"Reminder {reminder.Key} \"{reminder.Value!["title"]}\" ({reminder.Value["backgroundName"]})"));
            case "getInstallReferrer": return "utm_medium=organic";
            case "launch": ((IAppReviewListener)arguments[0]).onComplete(); break;
            case "check": ((IAppUpdateListener)arguments[0]).onSkippedAppUpdate(); break;
        }
        return null;
    }

    static string Describe(object argument) =>
        argument is IEnumerable<long> numbers ? string.Join(" ", numbers) : argument.ToString() ?? "";

    /// <summary>
    /// Parsed anew at each call, so a change is lost unless it goes through Change.
    /// </summary>
    static JsonObject Reminders() => Preferences.GetString(SavedReminders) is { Length: > 0 } text ? JsonNode.Parse(text)!.AsObject() : [];

    /// <summary>
    /// A known id replaces the old reminder. The node can be inserted because, freshly parsed, it
    /// has no parent yet.
    /// </summary>
    static void Remember(JsonNode reminder) => Change(reminders => reminders[reminder["id"]!.ToString()] = reminder);

    static void Change(Action<JsonObject> change)
    {
        var reminders = Reminders();
        change(reminders);
        Preferences.SetString(SavedReminders, reminders.ToJsonString(JsonSerializerOptions.Default));
    }
}
