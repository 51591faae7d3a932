namespace Ovra;

/// <summary>What the storage's list of packs is used for.</summary>
[Flags]
public enum ManifestLogic { Disabled = 1, CheckLanguages = 2, CheckHashVersion = 4, CheckAll = 6 }

/// <summary>
/// The settings of the game's content packs, from <c>data/AssetBundlesSettings.json</c>; only used if the project's settings allow packs.
/// </summary>
public sealed record BundlesSettingsData
{
    public ManifestLogic manifest_state { get; init; } = ManifestLogic.Disabled;

    /// <summary>The number of days after which the list of packs is fetched anew.</summary>
    public int update_manifest_delay { get; init; } = 7;

    public bool debug_mode { get; init; }
    public bool wait_network_for_sounds { get; init; }

    /// <summary>The address that replaces the storage's own after a failure.</summary>
    public string global_bundle_storage_alernativePath { get; init; } = "";

    /// <summary>The packs of the game. The first holds the sounds of one language, the second those of all.</summary>
    public ManagedBundle[] bundles { get; init; } =
        [new() { path = new("main", ".locale"), localized = true }, new() { path = new("main", "nonlanguage.locale") }];
}
