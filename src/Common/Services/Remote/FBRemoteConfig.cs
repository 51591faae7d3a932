using System.Text.Json;

namespace Common.Services;

/// <summary>
/// The game's switches. They can be read at any time, even before the first scene. On a phone they start with the values of the last run,
/// and <see cref="FBRController"/> fetches new ones.
/// </summary>
public static class FBRemoteConfig
{
    const string Clone = "_clone", Org = "_org";

    static readonly HashSet<string> nonCacheList = [];
    static Dictionary<string, string>? values;
    static string[] events = [];
    static IRemoteConfigClient? client;

    public static IRemoteConfigClient Client { get => client ??= new LocalRemoteConfig(); internal set => client = value; }

    /// <summary>The values of all switches, by the names of <see cref="ConfigKey"/>.</summary>
    public static IReadOnlyDictionary<string, string> ConfigDataList => Live;

    static Dictionary<string, string> Live => values ??= SetDefaultConfig();

    /// <summary>Returns the values at the start. Stored ones are used only on a phone, because a desktop never fetches any.</summary>
    static Dictionary<string, string> SetDefaultConfig() => Enum.GetNames<ConfigKey>().Where(Client.Values.ContainsKey)
        .ToDictionary(name => name, name => Phone.IsOn ? Preferences.GetString(name, Client.Values[name]) : Client.Values[name]);

    /// <summary>Returns a switch's value; -1 if it is missing, 0 if it is no number.</summary>
    public static int GetValue(ConfigKey key)
    {
        if (!Live.TryGetValue(key.ToString(), out var text)) return -1;
        if (int.TryParse(text, out var number)) return number % 100;
        Log.Error($"The switch {key} is \"{text}\", which is no number; it counts as off.");
        return 0;
    }

    public static bool IsOn(ConfigKey key) => GetValue(key) == 2;

    public static string GetValueString(ConfigKey key) => Live.GetValueOrDefault(key.ToString(), "");

    /// <summary>Sets a switch by hand. It takes effect at once, even for <see cref="HasEvent"/>.</summary>
    public static void SetValue(ConfigKey key, string value)
    {
        SetValue(key.ToString(), value);
        if (key == ConfigKey.AppMetOptions) events = [];
    }

    /// <summary>Sets a switch by its name. A name that belongs to no switch is ignored.</summary>
    public static void SetValue(string name, string value)
    {
        if (!Live.TryGetValue(name, out var old)) return;
        OvraDebug.Game.Log($"FBRemoteConfig Set value {name} from {old} to {value}");
        SetConfigDataValue(name, value);
    }

    static void SetConfigDataValue(string name, string value)
    {
        OvraDebug.Game.Log($"SET KEY {name} {value}");
        Live[name] = value;
        if (Phone.IsOn) Preferences.SetString(name, value);
    }

    /// <summary>
    /// Takes over the fetched values: those with a switch's own name, and those that end with "_clone", which stay the same wherever the
    /// player came from.
    /// </summary>
    public static void RefreshRemoteConfig(IEnumerable<KeyValuePair<string, string>> fetched)
    {
        foreach (var (name, value) in fetched)
        {
            foreach (var key in Live.Keys.ToList())
            {
                var isClone = name != key && name.Contains(key + Clone);
                if (isClone) nonCacheList.Add(key);
                if (isClone || name == key) SetConfigDataValue(key, value);
            }
        }
    }

    /// <summary>Gives players who came without an advert the values that end with "_org", and all others the plain ones.</summary>
    public static void RefreshOrganicConfig(bool isOrganic)
    {
        OvraDebug.Game.Log($"Is Organic user = {isOrganic}");
        foreach (var (name, value) in Client.Values.Where(pair => pair.Key.Contains(Org)).ToList())
        {
            var plain = name.Replace(Org, "");
            if (IsNonCache(plain))
            {
                OvraDebug.Game.Log("Return: " + name);
                continue;
            }
            OvraDebug.Game.Log($"Only organic AB Test {name} {value}");
            if (isOrganic) SetValue(plain, value);
            else if (Client.Values.TryGetValue(plain, out var usual)) SetValue(plain, usual);
        }
        SendUserProperty();
    }

    public static bool IsNonCache(string name) => nonCacheList.Contains(name);

    /// <summary>Tells the analytics which variants this player has.</summary>
    public static void SendUserProperty()
    {
        foreach (var (name, value) in Live.Where(pair => pair.Key.Contains("AB")))
        {
            OvraDebug.Game.Log($"FB User property: {name} {value}");
            AnalyticsCloud.Client.SetUserProperty(name, value);
        }
    }

    /// <summary>
    /// Whether an event of this name may be reported. The list of events is read until it has any, and then stays until the game ends.
    /// </summary>
    public static bool HasEvent(string name)
    {
        if (events.Length == 0) events = ReadEvents();
        var isAllowed = events.Contains(name);
        OvraDebug.Game.Log($"AppMetOptions {(isAllowed ? "has" : "hasn't")} key: {name}");
        return isAllowed;
    }

    static string[] ReadEvents()
    {
        var text = GetValueString(ConfigKey.AppMetOptions);
        try
        {
            return text == "" ? [] : JsonSerializer.Deserialize<string[]>(text) ?? [];
        }
        catch (JsonException exception)
        {
            Log.Error($"{ConfigKey.AppMetOptions} can't be read: {exception.Message}");
            return [];
        }
    }

    public static void DebugLogShow()
    {
        foreach (var (name, value) in Live) OvraDebug.Game.Log($"Set Config: nameKey={name}, currentParamValue={value}");
    }
}
