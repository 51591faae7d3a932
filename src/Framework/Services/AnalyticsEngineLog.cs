using System.Globalization;

namespace Ovra.AnalyticsLog;

/// <summary>Writes every event to the engine's statistics, which are a file for developers.</summary>
public static class AnalyticsEngineLog
{
    static readonly AnalyticsFile engine = new("engine");

    /// <summary>Called by <see cref="AwakeStatic"/> when the game starts.</summary>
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
