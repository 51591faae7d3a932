namespace Ovra;

/// <summary>What the list of all packs is used for.</summary>
[Flags]
public enum ManifestLogic { Disabled = 1, CheckLanguages = 2, CheckHashVersion = 4, CheckAll = 6 }

/// <summary>The content packs that the game knows: <c>data/AssetBundlesSettings.json</c>, where the settings allow packs at all.</summary>
public sealed record BundlesSettingsData
{
    public ManifestLogic manifest_state { get; init; } = ManifestLogic.Disabled;

    /// <summary>Days until the list of packs is fetched anew.</summary>
    public int update_manifest_delay { get; init; } = 7;

    public bool debug_mode { get; init; }
    public bool wait_network_for_sounds { get; init; }

    /// <summary>Takes the place of the storage's address after a failure.</summary>
    public string global_bundle_storage_alernativePath { get; init; } = "";

    /// <summary>The first holds the sounds of one language, the second those of all.</summary>
    public ManagedBundle[] bundles { get; init; } =
        [new() { path = new("main", ".locale"), localized = true }, new() { path = new("main", "nonlanguage.locale") }];
}
