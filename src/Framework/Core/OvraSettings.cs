using System.Text.Json;
using System.Text.Json.Serialization;

namespace Ovra;

/// <summary>The project's settings from <c>assets/data/ProjectSettings.json</c>, or the defaults without that file.</summary>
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

    public static OvraSettingsData settings { get => container ??= Load(); internal set => container = value; }

    /// <summary>Whether everything is unlocked: a developer's switch in the hidden menu, which is never saved.</summary>
    public static bool isUnlockedProgress { get; set; }

    [HiddenMenuExtension(HiddenMenuExtension.Utility)]
    public static void AddUnlockProgressToHiddenMenu(Node parent) =>
        CanvasConstructor.AddToggle(parent, "Unlock progress", isUnlockedProgress, (_, on) => isUnlockedProgress = on);

    public static bool AllowedAssetBundles() => settings.asset_bundle_storage_enabled;

    static OvraSettingsData Load() =>
        Assets.Find(File) == null ? new() : Assets.ReadJson<OvraSettingsData>(File, new(), format);
}
