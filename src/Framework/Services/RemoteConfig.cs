namespace Ovra.Services;

/// <summary>
/// Values that can be changed without a new version of the game. The game provides their source; without one, callers get their defaults.
/// </summary>
public static class RemoteConfig
{
    /// <summary>A source of values. For an unknown key it returns an empty value or throws, and the caller's default is used.</summary>
    public interface IService : ILoadable
    {
        /// <summary>Raised once, when the newest values are loaded.</summary>
        event Action OnUpdated;

        string GetString(string key);

        int GetInt(string key);

        bool GetBool(string key);

        /// <summary>Reads a value as a JSON object; null if it is none.</summary>
        IReadOnlyDictionary<string, object>? GetDictionary(string key);
    }

    static Func<IService>? make;
    static IService? service;

    static IService Service => service ??= make?.Invoke() ?? new InvalidService();

    /// <summary>Sets the function that creates the source, which is called at the first request.</summary>
    public static void Provide(Func<IService> makeService) => make = makeService;

    public static bool IsUpdated() => service is { isDone: true };

    /// <summary>Loads the newest values and calls back, at once if they are already there.</summary>
    public static void Update(Action? callback)
    {
        if (callback == null) return;
        if (Service.isDone) callback();
        else Service.OnUpdated += callback;
    }

    /// <summary>Makes the next change of scenes wait for the newest values.</summary>
    public static void UpdateWhileSceneLoading() => SceneLoaderBase.AddLoadable(Service);

    public static string GetString(string key, string defaultValue = "", bool throwOnNotFound = false) =>
        Get(() => Service.GetString(key), defaultValue, throwOnNotFound);

    public static int GetInt(string key, int defaultValue = 0, bool throwOnNotFound = false) =>
        Get(() => Service.GetInt(key), defaultValue, throwOnNotFound);

    public static bool GetBool(string key, bool defaultValue = false, bool throwOnNotFound = false) =>
        Get(() => Service.GetBool(key), defaultValue, throwOnNotFound);

    public static IReadOnlyDictionary<string, object>? GetDictionary(string key, IReadOnlyDictionary<string, object>? defaultValue = null,
        bool throwOnNotFound = false) =>
        Get(() => Service.GetDictionary(key), defaultValue, throwOnNotFound);

    static T Get<T>(Func<T> ask, T defaultValue, bool throwOnNotFound)
    {
        try
        {
            return ask();
        }
        catch when (!throwOnNotFound)
        {
            return defaultValue;
        }
    }

    /// <summary>A source without any values, which is always loaded.</summary>
    sealed class InvalidService : IService
    {
        public event Action OnUpdated { add { } remove { } }

        public string identifier => "RemoteConfig update";
        public bool isDone => true;
        public float progress => 1;

        public string GetProgressBytesString() => "";

        public string GetString(string key) => throw new KeyNotFoundException(key);

        public int GetInt(string key) => throw new KeyNotFoundException(key);

        public bool GetBool(string key) => throw new KeyNotFoundException(key);

        public IReadOnlyDictionary<string, object>? GetDictionary(string key) => throw new KeyNotFoundException(key);

        public IEnumerator GetEnumerator() => Array.Empty<object>().GetEnumerator();

        public void Dispose() { }
    }
}
