using System.Text.Json;

namespace Game.Services;

/// <summary>The game's switches. They can be read at any time, also before the first scene.</summary>
public static class FBRemoteConfig
{
    const string File = "data/switches.json";

    static Dictionary<string, string>? values;
    static string[]? events;

    static FBRemoteConfig() => World.RunEnded += () => (values, events) = (null, null);

    static Dictionary<string, string> Values => values ??= Read<Dictionary<string, string>>(Assets.ReadText(File), File) ?? [];

    /// <summary>-1 for one that is missing, 0 for one that is no number.</summary>
    public static int GetValue(ConfigKey key)
    {
        if (!Values.TryGetValue(key.ToString(), out var text)) return -1;
        if (int.TryParse(text, out var number)) return number % 100;
        Log.Error($"The switch {key} is \"{text}\", which is no number; it counts as off.");
        return 0;
    }

    public static bool IsOn(ConfigKey key) => GetValue(key) == 2;

    public static string GetValueString(ConfigKey key) => Values.GetValueOrDefault(key.ToString(), "");

    /// <summary>For this run of the game.</summary>
    public static void SetValue(ConfigKey key, string value)
    {
        Values[key.ToString()] = value;
        if (key == ConfigKey.AppMetOptions) events = null;
    }

    /// <summary>Whether an event of this name may be logged.</summary>
    public static bool HasEvent(string name) =>
        (events ??= Read<string[]>(GetValueString(ConfigKey.AppMetOptions), nameof(ConfigKey.AppMetOptions)) ?? []).Contains(name);

    static T? Read<T>(string text, string where) where T : class
    {
        if (text == "") return null;
        try
        {
            return JsonSerializer.Deserialize<T>(text);
        }
        catch (JsonException exception)
        {
            Log.Error($"{where} can't be read: {exception.Message}");
            return null;
        }
    }
}
