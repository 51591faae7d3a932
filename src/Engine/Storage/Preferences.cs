using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine.Storage;

/// <summary>Small values that are stored on the disk. They are written by themselves, soon after a change.</summary>
[Kept("It only holds what is on the disk.")]
public static class Preferences
{
    /// <summary>
    /// What the player owns of something is stored under a name that begins like this, always as a number. If one is damaged, the version
    /// before counts.
    /// </summary>
    public const string CountKey = "ResourceCount-";

    const int SaveDelay = 500;

    static readonly JsonSerializerOptions format = new()
    {
        WriteIndented = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals
    };
    static readonly Lock key = new();
    static readonly Lock saving = new(); // held during a write, while values can still be read and changed
    static readonly Timer timer = new(_ => Save());

    // The values: texts, flags, every number as double, and values that only another version of the game understands, kept as they are in
    // the file.
    static Dictionary<string, object>? values;
    static string file = "";
    static bool changed, isTimerOn;

    /// <summary>Reads a whole number. A text, a fraction or a number beyond the range gives the nearest whole number.</summary>
    public static int GetInt(string name, int otherwise = 0) =>
        Number(Get(name)) is { } number ? (int)Math.Clamp(number, int.MinValue, int.MaxValue) : otherwise;

    public static float GetFloat(string name, float otherwise = 0) => Get(name) is double number ? (float)number : otherwise;

    public static string GetString(string name, string otherwise = "") => Get(name) as string ?? otherwise;

    public static bool GetBool(string name, bool otherwise = false) => Get(name) as bool? ?? otherwise;

    public static void SetInt(string name, int value) => Set(name, (double)value);

    public static void SetFloat(string name, float value) => Set(name, (double)value);

    public static void SetString(string name, string value) => Set(name, value);

    public static void SetBool(string name, bool value) => Set(name, value);

    public static bool HasKey(string name) => Get(name) is not (null or JsonElement { ValueKind: JsonValueKind.Null });

    public static void DeleteKey(string name)
    {
        lock (key)
            if (Values().Remove(name)) Change();
    }

    public static void DeleteAll()
    {
        lock (key)
        {
            Values().Clear();
            Change();
        }
    }

    /// <summary>Writes all changes, and returns when they are on the disk. Returns false if the disk doesn't take them now.</summary>
    public static bool Save()
    {
        lock (saving)
        {
            byte[]? content;
            string path;
            lock (key)
            {
                isTimerOn = false;
                if (!changed) return true;
                (path, content, changed) = (file,
                    values is { Count: > 0 } ? JsonSerializer.SerializeToUtf8Bytes(values, format) : null, false);
            }
            try
            {
                if (content == null) SafeFile.Delete(path); // an empty file would count as damaged
                else SafeFile.Write(path, content);
                return true;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                Log.Error(exception, "saving the preferences");
                lock (key) changed = values is not null;
                return false;
            }
        }
    }

    /// <summary>Clears all values in memory, also unsaved changes; the next call reads the data folder again.</summary>
    public static void Reset()
    {
        lock (saving)
        {
            lock (key) (values, changed) = (null, false);
        }
    }

    static object? Get(string name)
    {
        lock (key) return Values().GetValueOrDefault(name);
    }

    static void Set(string name, object value)
    {
        lock (key)
        {
            if (value.Equals(Values().GetValueOrDefault(name))) return;
            Values()[name] = value;
            Change();
        }
    }

    static void Change()
    {
        changed = true;
        if (isTimerOn) return; // begun anew at each change, it would never end while diamonds come quickly
        isTimerOn = true;
        timer.Change(SaveDelay, Timeout.Infinite);
    }

    static Dictionary<string, object> Values()
    {
        if (values is not null) return values;
        file = DataFolder.PathOf("preferences.json");
        values = SafeFile.Read(file, Parse, isWhole: found => !found.Any(IsDamaged)).Value ?? [];
        foreach (var damaged in values.Where(IsDamaged).ToList())
        {
            values.Remove(damaged.Key);
            Change();
        }
        return values;
    }

    static bool IsDamaged(KeyValuePair<string, object> value) =>
        value.Key.StartsWith(CountKey, StringComparison.Ordinal) && Number(value.Value) == null;

    static double? Number(object? value) => value switch
    {
        double number when !double.IsNaN(number) => number,
        string text when double.TryParse(text, CultureInfo.InvariantCulture, out var number) && !double.IsNaN(number) => number,
        _ => null,
    };

    static Dictionary<string, object>? Parse(byte[] content) =>
        JsonText.Read(content)?.EnumerateObject().DistinctBy(pair => pair.Name).ToDictionary(pair => pair.Name, pair => Value(pair.Value));

    static object Value(JsonElement element) => element.ValueKind switch
    {
        JsonValueKind.Number => element.GetDouble(),
        JsonValueKind.True or JsonValueKind.False => element.GetBoolean(),
        JsonValueKind.String => element.GetString()!,
        _ => element,
    };
}
