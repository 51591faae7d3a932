using System.IO.Compression;
using System.Net;
using SkiaSharp;
using Tests.Engine.Storage;
using static Ovra.Languages;

namespace Tests.Framework;

/// <summary>Tests of content packs that are downloaded from a storage.</summary>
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
        OvraSettings.settings = new()
        {
            asset_bundle_storage_enabled = true, global_bundle_storage_path = Storage,
            available_languages = [Language.English]
        };
        BundlesManager.settings = new() { manifest_state = ManifestLogic.CheckAll };
        return host.Start("None");
    }

    static bool IsReady(Language language) =>
        LocalizationManager.Storage!.IsLanguageReady() && LocalizationManager.GetLanguage() == language;

    [Fact]
    public void The_list_of_packs_says_which_languages_there_are_and_each_is_fetched_once()
    {
        var host = Begin();
        host.RunUntil(() => IsReady(Language.English) && SoundClip.Find("packed-bell") != null);
        Assert.True(IsAvailable(Language.Russian));
        LocalizationManager.SetLanguage(Language.Russian);
        host.RunUntil(() => IsReady(Language.Russian));
        Assert.Equal(4, asked.Distinct().Count());
        ((LocalizationBundles)LocalizationManager.Storage!).LanguageBundleFreeMemory();
        Assert.Null(SoundClip.Find("packed-hello"));
        LocalizationManager.SetLanguage(Language.Russian);
        host.RunUntil(() => IsReady(Language.Russian) && SoundClip.Find("packed-hello") != null);

        asked.Clear();
        Begin().RunUntil(() => IsReady(Language.Russian) && SoundClip.Find("packed-bell") != null);
        Assert.Empty(asked);
    }

    /// <summary>On a phone, a missing pack means that the game is too old, and the player is asked to update it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    [ExpectError("Not Found")]
    public void A_language_whose_pack_is_missing_gives_way_to_the_one_before(bool isPhone)
    {
        var host = Begin();
        Phone.SwitchOn(isPhone);
        host.RunUntil(() => IsReady(Language.English));
        files.Remove("russian.locale");
        LocalizationManager.SetLanguage(Language.Russian);
        host.RunUntil(() => asked.Contains("russian.locale")).Run(0.5f);
        if (isPhone) host.Tap("Accept");
        host.RunUntil(() => IsReady(Language.English), 1);
    }

    [Fact]
    [ExpectError("Not Found")]
    public void Without_a_storage_the_game_begins_in_its_main_language()
    {
        files.Clear();
        Begin().RunUntil(() => IsReady(Language.English));
    }

    [Fact]
    [ExpectError("Pack first.pack")]
    public void A_damaged_pack_is_fetched_anew_the_next_time()
    {
        var host = Begin();
        List<AssetBundle?> packs = [];
        var sound = files["english.locale"];
        foreach (var content in new[] { new byte[100], sound, sound })
        {
            files["first.pack"] = content;
            var count = packs.Count;
            new LoadAssetBundle($"{Storage}{PathInfo.GetPlatformFolderName()}/first.pack").OnComplete(packs.Add).LoadAsync();
            host.RunUntil(() => packs.Count > count, 5);
        }
        Assert.Equal([null, "first.pack", "first.pack"], packs.Select(pack => pack?.name));
        Assert.Equal(2, asked.Count(name => name == "first.pack"));
    }

    /// <summary>The network is also lost for a moment. A later download goes to the second server at once.</summary>
    [Fact]
    [ExpectError("Load error")]
    public void When_one_server_is_out_of_order_the_other_one_brings_the_pack()
    {
        const string spare = "https://spare.example/";
        var host = Begin();
        BundlesManager.settings = new() { global_bundle_storage_alernativePath = spare };
        var net = NetworkReachability.ViaLocalNetwork;
        NetworkReachabilityHandler.Ask = () => net;
        asked.Clear();
        Download.Answer = (url, _) =>
        {
            asked.Add(url);
            if (asked.Count == 1) return Task.FromResult(new HttpResponseMessage(HttpStatusCode.ServiceUnavailable));
            if (asked.Count == 2) net = NetworkReachability.NotReachable;
            return net == NetworkReachability.NotReachable
                ? throw new HttpRequestException("The net is gone")
                : Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK) { Content = new ByteArrayContent(files["english.locale"]) });
        };
        List<AssetBundle?> packs = [];
        new LoadAssetBundle(Storage + "first.pack").OnComplete(packs.Add).LoadAsync();
        host.Run(1);
        net = NetworkReachability.ViaLocalNetwork;
        host.RunUntil(() => packs.Count == 1, 5);
        new LoadAssetBundle(Storage + "second.pack").OnComplete(packs.Add).LoadAsync();
        host.RunUntil(() => packs.Count == 2, 5);
        Assert.Equal(["first.pack", "second.pack"], packs.Select(pack => pack?.name));
        Assert.Equal([Storage + "first.pack", spare + "first.pack", spare + "first.pack", spare + "second.pack"], asked);
    }

    [Fact]
    public void A_scene_shows_what_comes_with_the_pack_of_a_language()
    {
        var host = new HeadlessHost().Start("PacksYard").RunUntil(() => IsReady(Language.English)).Run(0.1f);
        SKColor Greeting()
        {
            using var picture = SKBitmap.FromImage(host.Picture());
            return picture.GetPixel(640, 260);
        }
        var english = Greeting();
        var flag = host.Find("Russian").Require<Image>();
        LocalizationManager.SetLanguage(Language.Russian);
        host.RunUntil(() => IsReady(Language.Russian)).Run(0.1f);
        Assert.Equal((Color.White, false), (flag.Tint, flag.Node.Find("Coming")!.Active));
        Assert.NotEqual(english, Greeting());

        host.Tap("Update").Run(0.1f).Tap("Update").RunUntil(() => !flag.Node.IsAlive && !SceneLoaderBase.IsLoadingLevel(), 5).Run(0.1f);
        Assert.NotEqual(english, Greeting());
    }
}
