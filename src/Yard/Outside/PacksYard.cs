using System.Text.Json;
using static Ovra.Languages;

namespace Yard.Outside;

/// <summary>
/// Languages that come in content packs. The storage is a folder beside the player's data, with a picture for each language.
/// </summary>
public sealed class PacksYard : Scene
{
    const string Greeting = "yard/greeting";

    static readonly (Language Language, string Color)[] packs = [(Language.English, "#FF5299"), (Language.Russian, "#4A9BFF")];

    protected override void Build()
    {
        if (!OvraSettings.AllowedAssetBundles()) OpenStorage(DataFolder.PathOf("Storage/"));
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFF4D6") });
        var canvas = Root.AddCanvas().Node;
        canvas.AddFrame("Greeting", new(0, 150), new(400)).Node.Add(new Image { Tint = Color.White })
            .Node.Add(new ImageFromBundle { sprite_name = Greeting });
        var percent = canvas.AddLabel("", new(0, -110), box: new(300, 60));
        percent.Node.Add(new BundleLoadingProgress { percent = percent });
        foreach (var (language, _) in packs) AddFlag(canvas, language);
        canvas.AddButton("ui/buttons/pill-primary", text: "Update", position: new(0, -420)).Node.Add<UpdateAssetBundlesButton>();
    }

    static void AddFlag(Node canvas, Language language)
    {
        var flag = canvas.AddImage($"ui/flags/{language}", new(language == Language.English ? -160 : 160, -240), name: $"{language}").Node;
        var coming = flag.AddFilling("Coming").Node.Add(new Image { Mode = ImageMode.Filled, TakesTouches = false });
        flag.Add(new Button()).Clicked += () => LocalizationManager.SetLanguage(language);
        flag.Add(new LanguageBundleProgress { flags = "ui/flags/", progress = coming });
    }

    static void OpenStorage(string folder)
    {
        var platform = PathInfo.GetPlatformFolderName();
        foreach (var (language, color) in packs)
            Write($"{language.ToString().ToLowerInvariant()}.locale/art/{Greeting}.svg", $"""
                <svg xmlns="http://www.w3.org/2000/svg" width="400" height="400"><circle cx="200" cy="200" r="190" fill="{color}"/></svg>
                """);
        Write("nonlanguage.locale/about.txt", "Sounds for all languages");
        Write($"{platform}/AssetBundleManifest.json",
            JsonSerializer.Serialize(packs.ToDictionary(pack => pack.Language.ToString().ToLowerInvariant() + ".locale", _ => "1")));
        OvraSettings.settings = OvraSettings.settings with { asset_bundle_storage_enabled = true, global_bundle_storage_path = folder };
        BundlesManager.settings = new() { manifest_state = ManifestLogic.CheckAll };
        // in the first scene, the start-up step after it does this
        if (World.Scene != null) LocalizationManager.Initialize(new LocalizationBundles());

        void Write(string file, string text)
        {
            var path = Path.Join(folder, platform, file);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllText(path, text);
        }
    }
}
