using static Ovra.Languages;

namespace Ovra;

/// <summary>The framework's settings, which each game can change. An empty address hides the button that opens it.</summary>
public sealed record OvraSettingsData
{
    const uint NoVersion = uint.MaxValue;

    public string android_policy_url { get; init; } = "";
    public string android_terms_url { get; init; } = "";

    public string click_btn_sound { get; init; } = "Button - Click";
    public bool audio_controller_debug { get; init; }
    public AudioGroupSettings[] audio_groups { get; init; } =
    [
        new(false, false, 0.8f),
        new(false, false, 1),
        new(true, true, 0.3f),
    ];

    public bool scene_loader_debug { get; init; }

    /// <summary>The seconds in which the screen is covered, and again in which it is uncovered.</summary>
    public float transition_duration { get; init; } = 0.5f;

    /// <summary>The name of the scene in which the game begins, and to which it goes when a scene is missing.</summary>
    public string first_scene_name { get; init; } = "MainMenu";

    public string video_player_scene_name { get; init; } = "VideoPlayer";
    /// <summary>A film before the first scene, such as "films/splash.webp"; empty for none.</summary>
    public string splash_video_path { get; init; } = "";

    public TransitionMethod transition_method { get; init; } = TransitionMethod.Tween;

    public Language[] available_languages { get; set; } = [Language.English, Language.Russian];
    public Language[] localized_local_storage { get; init; } = [];
    public TextFormat locale_text_format { get; init; }
    public PathInfo localized_text_path { get; init; } = new("LanguageText/Text", "");

    public bool asset_bundle_storage_enabled { get; init; }
    public string global_bundle_storage_path { get; init; } = "";
    public uint custom_global_assets_version { get; init; } = NoVersion;
    public int asset_bundle_request_timeout { get; init; } = 30;

    public bool interstitial_ad_startup_delay { get; init; } = true;

    /// <summary>The adverts that can't be switched off on a phone.</summary>
    public AdTypeFlags minimum_ads { get; init; }

    /// <summary>
    /// The code that opens the hidden menu in a player's game. Developers aren't asked for it; without a code, players can't open the menu.
    /// </summary>
    public string hidden_menu_code { get; init; } = "";

    /// <summary>Whether the framework's services start by themselves.</summary>
    public bool static_awake_initialization { get; init; } = true;

    /// <summary>The version of all downloaded content; 0 stands for the program's own version.</summary>
    public uint global_assets_version => custom_global_assets_version switch
    {
        NoVersion => 1,
        0 => ConstSettings.GetVersionNumber(),
        var version => version,
    };

    public string global_assets_version_folder => custom_global_assets_version == NoVersion ? "" : global_assets_version.ToString();
}
