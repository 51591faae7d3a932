using System.Text.Json;

namespace Ovra;

/// <summary>How a store shows the game. A desktop asks no store: the record comes with the game, as <c>data/AppStoreInfo.json</c>, or there is none.</summary>
public sealed record ApplicationInfo(string trackName = "", string description = "", string artworkUrl100 = "", string version = "", string bundleId = "")
{
    const string FileName = "data/AppStoreInfo.json";

    static ApplicationInfo? current;

    static ApplicationInfo() => World.RunEnded += () => current = null;

    public static ApplicationInfo? GetCurrent()
    {
        if (current == null && Assets.Find(FileName) is { } file)
            Utils.Try(() => current = JsonSerializer.Deserialize<ApplicationInfo>(File.ReadAllBytes(file)), "Read AppStore Info from Resources");
        return current;
    }

    /// <summary>Calls back at once.</summary>
    public static void UpdateCurrent(Action<ApplicationInfo?> result, bool force = false) => result(GetCurrent());
}
