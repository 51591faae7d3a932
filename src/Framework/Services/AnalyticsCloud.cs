using System.Globalization;
using Ovra.Services;

namespace Ovra;

/// <summary>
/// Passes every event of the <see cref="AnalyticsManager"/> on to a company. Events for new scenes are only sent in a share of all runs.
/// </summary>
public static class AnalyticsCloud
{
    const int LongestText = 100;

    /// <summary>The first letter of this key is the Cyrillic С.</summary>
    const string ReduceKey = "СuttingScreenViewEvent";

    static bool collectScreenView = true;

    public static IAnalyticsClient Client { get; internal set; } = new AnalyticsFile("events");

    /// <summary>Called by <see cref="AwakeStatic"/> once the first scene is there.</summary>
    internal static void Subscribe()
    {
        AnalyticsManager.OnLogEvent -= Log;
        AnalyticsManager.OnLogEvent += Log;
        RefreshCollectScreenViewEvent();
        RemoteConfig.Update(RefreshCollectScreenViewEvent);
    }

    /// <summary>Decides whether this run sends events for its scenes. With a remote value of four, one run in four does.</summary>
    public static void RefreshCollectScreenViewEvent()
    {
        var share = RemoteConfig.GetInt(ReduceKey, defaultValue: 1);
        collectScreenView = share <= 1 || Chance.Range(1, share + 1) == 1;
    }

    /// <summary>Sends an event. One with a value that can't be sent is dropped.</summary>
    public static void Log(string event_name, IReadOnlyDictionary<string, object>? fields) => Utils.Try(() =>
    {
        if (event_name.Length > AnalyticsManager.event_name_limit) event_name = event_name[..AnalyticsManager.event_name_limit];
        if (fields is not { Count: > 0 }) Client.Send(event_name, null);
        else if (event_name != nameof(AnalyticsEvents.LogScreen)) Client.Send(event_name, Convert(fields));
        else if (collectScreenView) Client.Send("screen_view", ToScreenView(fields));
    }, "Log Event");

    static Dictionary<string, object> ToScreenView(IReadOnlyDictionary<string, object> fields)
    {
        var view = new Dictionary<string, object>
        {
            ["screen_class"] = "game.scene",
            ["screen_name"] = $"{fields[AnalyticsManager.default_field_name]}"
        };
        foreach (var (name, value) in fields)
            if (name != AnalyticsManager.default_field_name) view[name] = GetParameter(value);
        return view;
    }

    static Dictionary<string, object> Convert(IReadOnlyDictionary<string, object> fields) =>
        fields.ToDictionary(field => field.Key, field => GetParameter(field.Value));

    /// <summary>
    /// Converts a value to a type that the company accepts: whole numbers of 32 bits, other numbers, and texts of up to a hundred letters.
    /// </summary>
    public static object GetParameter(object? value) => value switch
    {
        null => 0,
        int or float or double => value,
        long number => checked((int)number),
        _ => System.Convert.ToString(value, CultureInfo.InvariantCulture)!.Trim() is var text && text.Length > LongestText
            ? text[..LongestText] : text,
    };
}
