using System.Globalization;

namespace Ovra.AnalyticsLog;

/// <summary>Hands every event on to the statistics of the engine, which here are a developer's file.</summary>
public static class AnalyticsEngineLog
{
    static readonly AnalyticsFile engine = new("engine");

    /// <summary>The start-up step.</summary>
    internal static void Subscrbe()
    {
        AwakeStatic.Done(typeof(AnalyticsEngineLog));
        AnalyticsManager.OnLogEvent -= Log;
        AnalyticsManager.OnLogEvent += Log;
    }

    public static void Log(string _event, IReadOnlyDictionary<string, object>? fields)
    {
        if (fields is not { Count: > 0 }) engine.Send(_event, null);
        else if (_event != nameof(AnalyticsEvents.LogScreen))
            engine.Send(_event, fields.ToDictionary(field => field.Key, field => Plain(field.Value)));
        else engine.Send(_event, new Dictionary<string, object> { ["screen"] = $"{fields[AnalyticsManager.default_field_name]}" });
    }

    static object Plain(object value) => value is string or float or int ? value : Convert.ToString(value, CultureInfo.InvariantCulture)!;
}
