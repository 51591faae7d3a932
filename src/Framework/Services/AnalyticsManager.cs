using System.Globalization;

namespace Ovra;

/// <summary>Receives all events about how the game is played. Nothing leaves the computer: see <see cref="AnalyticsCloud"/>.</summary>
public static class AnalyticsManager
{
    public const char field_separator = ';', value_separator = ':';
    public const int event_name_limit = 40;
    public const string default_field_name = "message";

    static SafeEvent<Action<string, IReadOnlyDictionary<string, object>?>>? logEvent;

    public delegate void ScreenView(ref string screen, Scene scene);

    /// <summary>Raised with the name of each event and its fields, or null.</summary>
    public static event Action<string, IReadOnlyDictionary<string, object>?> OnLogEvent
    {
        add => logEvent += value;
        remove => logEvent -= value;
    }

    /// <summary>Can change the name under which a scene is logged; an empty name drops the event.</summary>
    public static event ScreenView? OnScreenViewLog;

    /// <summary>The number of the mini-game that is being played; 0 for none.</summary>
    public static int game_mode { get; set; }

    /// <summary>Called by <see cref="AwakeStatic"/> when the game starts. From then on, every new scene is logged.</summary>
    internal static void Prepare()
    {
        World.SceneChanged -= LogScreen;
        World.SceneChanged += LogScreen;
    }

    public static void Log(string event_name, IReadOnlyDictionary<string, object>? fields = null)
    {
        if (event_name.Length is 0 or > event_name_limit)
        {
            OvraDebug.Analytics.Error($"Invalid parameter name: Param names can be 1..{event_name_limit} characters long!");
            return;
        }
        if (!validateParam(event_name) || fields?.Keys.All(validateParam) == false) return;
        OvraDebug.Analytics.Log($"{event_name} {ConvertFieldsToString(fields)}");
        logEvent.Invoke(event_name, fields);
    }

    public static void Log(string event_name, string value) => Log(event_name, value == "" ? null : Field(default_field_name, value));

    public static void Log(AnalyticsEvents event_name, string value) => Log(event_name.ToString(), value);

    public static void Log(string event_name, string field_name, object value) => Log(event_name, Field(field_name, value));

    public static void Log(AnalyticsEvents event_name, string field_name, object value) => Log(event_name.ToString(), field_name, value);

    /// <summary>Logs an event with the fields in the message, such as "level:3;score:12.5".</summary>
    public static void LogEvent(string event_name, string message) =>
        Log(event_name, message == "" ? null : ConvertStringToFieldss(message));

    public static void LogEvent(AnalyticsEvents event_name, string message) => LogEvent(event_name.ToString(), message);

    public static void LogStartApplication() => Log(nameof(AnalyticsEvents.StartApplication));

    /// <summary>Reads the fields of a message. Numbers become numbers, everything else stays text.</summary>
    public static Dictionary<string, object> ConvertStringToFieldss(string message)
    {
        Dictionary<string, object> fields = [];
        foreach (var piece in message.Split(field_separator, StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = piece.Split(value_separator, StringSplitOptions.RemoveEmptyEntries);
            if (parts.Length == 1) fields.Add(default_field_name, parts[0]);
            else if (parts.Length > 1) fields.Add(parts[0], ToValue(parts[1].Trim()));
        }
        return fields;
    }

    static object ToValue(string text)
    {
        if (text == "" || !text.All(c => char.IsAsciiDigit(c) || c == '.') || text.Count(c => c == '.') > 1) return text;
        if (!text.Contains('.')) return int.TryParse(text, CultureInfo.InvariantCulture, out var whole) ? whole : text;
        return float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : text;
    }

    public static string ConvertFieldsToString(IReadOnlyDictionary<string, object>? fields) => fields == null ? "" : string.Join(
        field_separator, fields.Select(field => string.Create(CultureInfo.InvariantCulture, $"{field.Key}{value_separator}{field.Value}")));

    public static bool validateParam(string param)
    {
        if (param.IndexOfAny([' ', ':', '.']) < 0) return true;
        OvraDebug.Analytics.Error("Invalid parameter name: Param names may only contain alphanumeric characters and underscores '_', " +
            $"and must start with an alphabetic character.\nName: {param}");
        return false;
    }

    static Dictionary<string, object> Field(string name, object value) => new() { [name] = value };

    static void LogScreen(Scene scene)
    {
        if (scene.Name == SceneLoaderBase.none_scene) return;
        var name = game_mode > 0 ? $"{scene.Name}_{game_mode}" : scene.Name;
        Utils.Try(() => OnScreenViewLog?.Invoke(ref name, scene), nameof(OnScreenViewLog));
        if (name != "") Log(AnalyticsEvents.LogScreen, name);
    }
}
