using System.Text.Json;
using System.Text.Json.Serialization;

namespace Ovra;

/// <summary>The settings that the game ships in <c>assets/data/ProjectSettings.json</c>; without that file, the defaults.</summary>
public static class OvraSettings
{
    const string File = "data/ProjectSettings.json";

    static readonly JsonSerializerOptions format = new()
    {
        Converters = { new JsonStringEnumConverter() },
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    static OvraSettingsData? container;

    static OvraSettings() => World.RunEnded += () => container = null;

    public static OvraSettingsData settings { get => container ??= Load(); internal set => container = value; }

    /// <summary>Only as long as the program runs: a developer's switch in the hidden menu.</summary>
    public static bool isUnlockedProgress { get; set; }

    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void AddUnlockProgressToHiddenMenu(Node parent) =>
        CanvasConstructor.AddToggle(parent, "Unlock progress", isUnlockedProgress, (_, on) => isUnlockedProgress = on);

    public static bool AllowedAssetBundles() => settings.asset_bundle_storage_enabled;

    static OvraSettingsData Load() =>
        Assets.Find(File) == null ? new() : Assets.ReadJson<OvraSettingsData>(File, new(), format);
}
