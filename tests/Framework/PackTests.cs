using System.IO.Compression;
using System.Net;
using Tests.Engine.Storage;
using static Ovra.Languages;

namespace Tests.Framework;

/// <summary>Content packs that lie in a storage on the net.</summary>
public sealed class PackTests : IDisposable
{
    const string Storage = "https://packs.example/";

    readonly FreshData data = new();
    readonly Dictionary<string, byte[]> files = [];
    readonly List<string> asked = [];

    public PackTests()
    {
        Put(PathInfo.GetPlatformFolderName(), "AssetBundleManifest.json", """{ "english.locale": "a1", "russian.locale": "b1", "nonlanguage.locale": "c1" }""");
        Put("english.locale", "sounds/packed-hello.json", "{}");
        Put("russian.locale", "sounds/packed-hello.json", "{}");
        Put("nonlanguage.locale", "sounds/packed-bell.json", "{}");
        Download.Answer = (url, _) =>
        {
            var name = url[(url.LastIndexOf('/') + 1)..];
            asked.Add(name);
            Assert.StartsWith(Storage + PathInfo.GetPlatformFolderName() + "/", url);
            return Task.FromResult(files.TryGetValue(name, out var file)
                ? new HttpResponseMessage(HttpStatusCode.OK) { Content = new ByteArrayContent(file) }
                : new HttpResponseMessage(HttpStatusCode.NotFound));
        };
    }

    public void Dispose()
    {
        Download.Answer = null;
        _ = new HeadlessHost();
        data.Dispose();
    }

    void Put(string pack, string name, string text)
    {
        var file = new MemoryStream();
        using (var zip = new ZipArchive(file, ZipArchiveMode.Create))
        using (var writer = new StreamWriter(zip.CreateEntry(name).Open())) writer.Write(text);
        files[pack] = file.ToArray();
    }

    static HeadlessHost Begin()
    {
        var host = new HeadlessHost();
        NetworkReachabilityHandler.Ask = () => NetworkReachability.ViaLocalNetwork;
        OvraSettings.settings = new() { asset_bundle_storage_enabled = true, global_bundle_storage_path = Storage, available_languages = [Language.English] };
        BundlesManager.settings = new() { manifest_state = ManifestLogic.CheckAll };
        return host.Start("None");
    }

    static bool IsReady(Language language) => LocalizationManager.Storage!.IsLanguageReady() && LocalizationManager.GetLanguage() == language;

    [Fact]
    public void The_list_of_packs_says_which_languages_there_are_and_each_is_fetched_once()
    {
        var host = Begin();
        host.RunUntil(() => IsReady(Language.English) && SoundClip.Find("packed-bell") != null);
        Assert.True(IsAvailable(Language.Russian));
        LocalizationManager.SetLanguage(Language.Russian);
        host.RunUntil(() => IsReady(Language.Russian));
        Assert.Equal(4, asked.Distinct().Count());

        asked.Clear();
        Begin().RunUntil(() => IsReady(Language.Russian) && SoundClip.Find("packed-bell") != null);
        Assert.Empty(asked);
    }

    [Fact]
    [ExpectError("Not Found")]
    public void A_language_whose_pack_is_missing_gives_way_to_the_one_before()
    {
        var host = Begin();
        host.RunUntil(() => IsReady(Language.English));
        files.Remove("russian.locale");
        LocalizationManager.SetLanguage(Language.Russian);
        host.RunUntil(() => asked.Contains("russian.locale") && IsReady(Language.English));
    }

    [Fact]
    [ExpectError("Not Found")]
    public void Without_a_storage_the_game_begins_in_its_main_language()
    {
        files.Clear();
        Begin().RunUntil(() => IsReady(Language.English));
    }

    public sealed class Hall : Scene
    {
        protected override void Build()
        {
            Root.Add("Camera").Add(new Camera());
            var canvas = Root.AddCanvas().Node;
            Image Add(string name, float x) => canvas.AddFrame(name, new(x, 0), new(100)).Node.Add(new Image { Tint = Color.White });
            Add("Anthem", 0).Node.Add(new ImageFromBundle { sprite_name = "packed/anthem" });
            Add("Update", 300).Node.Add(new UpdateAssetBundlesButton());
            Add("Flag", -300).Node.Add(new LanguageBundleProgress { flags = "ui/flags/", progress = canvas.Find("Flag")!.AddFrame("Coming").Node.Add(new Image()) });
        }
    }

    [Fact]
    public void A_scene_shows_what_comes_with_a_pack_and_loads_it_anew_once()
    {
        Put("russian.locale", "art/packed/anthem.svg", "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"10\" height=\"10\"/>");
        var host = Begin();
        host.RunUntil(() => IsReady(Language.English));
        SceneList.Add("Hall", typeof(Hall));
        host.Start("Hall");
        var flag = host.Find("Flag").Require<Image>();
        LocalizationManager.SetLanguage(Language.Russian);
        Assert.NotEqual(Color.White, flag.Tint);
        Assert.Equal("ui/flags/Russian", host.Find("Coming").Require<Image>().Picture!.Name);
        host.RunUntil(() => IsReady(Language.Russian)).Run(0.1f);
        Assert.Equal((Color.White, false), (flag.Tint, host.Find("Coming").Active));
        Assert.Equal("packed/anthem", host.Find("Anthem").Require<Image>().Picture!.Name);

        asked.Clear();
        host.Tap("Update").Tap("Update").RunUntil(() => flag.Node.IsAlive == false && !SceneLoaderBase.IsLoadingLevel(), 5);
        Assert.Equal([PathInfo.GetPlatformFolderName()], asked);
        Assert.Equal("packed/anthem", host.Find("Anthem").Require<Image>().Picture!.Name);
    }
}
