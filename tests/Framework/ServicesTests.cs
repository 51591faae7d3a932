using System.Net;
using System.Security.Cryptography;
using System.Text;
using Tests.Engine.Storage;

namespace Tests.Framework;

public sealed class ServicesTests : IDisposable
{
    readonly FreshData data = new();
    readonly HeadlessHost host = new HeadlessHost().Start("None");

    public void Dispose()
    {
        Download.Answer = null;
        data.Dispose();
    }

    [Fact]
    [ExpectError("Invalid parameter name")]
    public void A_line_of_fields_is_read_by_what_it_looks_like()
    {
        var fields = AnalyticsManager.ConvertStringToFieldss("level:3;score:12.5;name: Ann ;low:-4;v:1.2.3;oops");
        Assert.Equal(new Dictionary<string, object>
        {
            ["level"] = 3, ["score"] = 12.5f, ["name"] = "Ann", ["low"] = "-4", ["v"] = "1.2.3",
            ["message"] = "oops"
        }, fields);
        List<string> heard = [];
        AnalyticsManager.OnLogEvent += (name, _) => heard.Add(name);
        AnalyticsManager.Log(new string('a', 41));
        AnalyticsManager.Log("with space");
        AnalyticsManager.Log(new string('a', 40));
        Assert.Equal([new string('a', 40)], heard);
    }

    /// <param name="promised">The length that the server sends in its answer.</param>
    static Func<string, CancellationToken, Task<HttpResponseMessage>> Server(int promised, List<string> asked) => (url, _) =>
    {
        asked.Add(url);
        var answer = new HttpResponseMessage(HttpStatusCode.OK) { Content = new StreamContent(new MemoryStream(new byte[1000])) };
        answer.Content.Headers.ContentLength = promised;
        return Task.FromResult(answer);
    };

    string? Fetch(string url)
    {
        string? file = "none yet";
        new LoadableVideo(url).OnVideoCached(path => file = path).LoadAsync();
        host.RunUntil(() => file != "none yet", 1);
        return file;
    }

    [Fact]
    [ExpectError("Only 1000 of 2000 bytes")]
    public void A_film_from_the_net_is_kept_only_when_it_is_whole()
    {
        NetworkReachabilityHandler.Ask = () => NetworkReachability.ViaLocalNetwork;
        List<string> asked = [];
        Download.Answer = Server(promised: 2000, asked);
        Assert.Null(Fetch("https://films.example/a/film.webp"));
        Download.Answer = Server(promised: 1000, asked);
        var file = Fetch("https://films.example/a/film.webp");
        Assert.Equal(1000, new FileInfo(file!).Length);
        Assert.Equal(file, Fetch("https://films.example/a/film.webp"));
        Assert.NotEqual(file, Fetch("https://films.example/b/film.webp"));
        Assert.Equal(3, asked.Count);
    }

    /// <summary>Otherwise, what was downloaded or unpacked before would stay behind and be fetched again.</summary>
    [Fact]
    public void Files_keep_the_names_that_they_have_on_the_players_disks()
    {
        string[] addresses = [.. Enumerable.Range(0, 200).Select(length => new string('я', length / 2) + new string('/', length % 2))];
        Assert.Equal(addresses.Select(address => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(address)))[..32]),
            addresses.Select(Download.NameFor));
    }

    /// <summary>The second film is there already, and the scene that wanted both is left meanwhile.</summary>
    [Fact]
    public void Films_that_will_be_wanted_come_one_after_the_other_whatever_scene_is_on()
    {
        NetworkReachabilityHandler.Ask = () => NetworkReachability.ViaLocalNetwork;
        List<string> asked = [];
        Download.Answer = Server(promised: 1000, asked);
        Fetch("https://films.example/two.webp");
        NetworkReachabilityHandler.Ask = () => NetworkReachability.NotReachable;
        host.Scene.Root.Add("Films")
            .Add(new DownloadAndCacheVideos { root = "https://films.example/", urlVideo = ["one.webp", "two.webp", "", "three.webp"] });
        host.Run(0.5f).Start("None");
        Assert.Single(asked);
        NetworkReachabilityHandler.Ask = () => NetworkReachability.ViaLocalNetwork;
        host.Run(1);
        Assert.Equal(["two", "one", "three"], asked.Select(Path.GetFileNameWithoutExtension));
    }

    /// <summary>The first download, which was to be kept, breaks off.</summary>
    [Fact]
    [ExpectError("Only 5 of 6 bytes")]
    public void A_film_that_could_not_be_kept_is_shown_straight_from_the_net()
    {
        NetworkReachabilityHandler.Ask = () => NetworkReachability.ViaLocalNetwork;
        var answers = new Queue<HttpContent>(
            [new ByteArrayContent(new byte[5]), new ByteArrayContent(Assets.ReadBytes("films/arrival.webp"))]);
        answers.Peek().Headers.ContentLength = 6;
        Download.Answer = (_, _) => Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK) { Content = answers.Dequeue() });
        new VideoHandler("MainMenu").VideoURLAndCache("https://films.example/party.webp").Play();
        host.RunUntil(() => SceneLoaderBase.IsSceneActive("VideoPlayer"), 3).Run(1);
        Assert.Equal("party", host.Find("Film").Require<Image>().Picture!.Name);
    }

    [Fact]
    public void A_content_pack_brings_its_pictures_with_it()
    {
        var folder = Path.Join(data.Folder, "pack");
        Directory.CreateDirectory(Path.Join(folder, "art", "feast"));
        File.WriteAllText(Path.Join(folder, "art", "feast", "lantern.svg"),
            "<svg xmlns=\"http://www.w3.org/2000/svg\" width=\"10\" height=\"10\"/>");
        AssetBundle? pack = null;
        new LoadAssetBundle(folder).OnComplete(loaded => pack = loaded).LoadAsync();
        host.Run(0.2f);
        Assert.True(Picture.Exists("feast/lantern"));
        pack!.Unload();
        Assert.False(Picture.Exists("feast/lantern"));
    }

    /// <summary>The player is asked once about a mobile network. Without any network, a panel tells what the game waits for.</summary>
    [Theory]
    [InlineData(NetworkReachability.ViaMobileData, true, false)]
    [InlineData(NetworkReachability.ViaMobileData, false, true)]
    [InlineData(NetworkReachability.NotReachable, false, false)]
    public void Nothing_is_loaded_over_a_net_that_the_player_does_not_want(NetworkReachability net, bool keepsWiFi, bool isLoaded)
    {
        NetworkReachabilityHandler.Ask = () => net;
        NetworkReachabilityHandler.isUseWiFiOnly = true;
        var plug = host.Scene.Root.Add("Plug");
        host.Scene.Root.Add(new NoInternetPlug { plug = plug });
        var isOver = false;
        CoroutineHandler.Start(NetworkReachabilityHandler.WaitAllowLoading(), () => isOver = true);
        host.Run(0.6f);
        Assert.Equal(net == NetworkReachability.NotReachable, plug.Active);
        Assert.NotNull(WarningPanel.Instance);
        if (net == NetworkReachability.ViaMobileData) host.Tap(keepsWiFi ? "Accept" : "Cancel").Run(0.6f);
        Assert.Equal(isLoaded, isOver);
        net = NetworkReachability.ViaLocalNetwork;
        host.Run(1.1f);
        Assert.Equal((true, null, false), (isOver, WarningPanel.Instance, plug.Active));
    }

    [Theory]
    [InlineData("main", "storage/data/packs/", "packs/russian.txt")]
    [InlineData("texts/", "storage/data/packs/", "texts/russian.txt")]
    public void A_language_that_comes_with_the_game_lies_in_a_folder_of_the_same_name(string root, string storage, string expected)
    {
        OvraSettings.settings = new() { global_bundle_storage_path = storage, localized_local_storage = [Languages.Language.Russian] };
        Assert.Equal(expected, new PathInfo(root, ".txt").PathResource(Languages.Language.Russian));
    }

    [Theory]
    [InlineData(0.9f, false)]
    [InlineData(1.1f, true)]
    public void A_stored_moment_is_compared_with_now(float days, bool expected)
    {
        Utils.SetCurrentTimeToPref("moment");
        WallClock.GoTo(WallClock.Now.AddDays(days));
        Assert.Equal(expected, Utils.HasTimePassed("moment", 1));
        Preferences.SetString("moment", "yesterday");
        Assert.False(Utils.HasTimePassed("moment", 1, defVal: false));
    }

    [Theory]
    [InlineData(false, "soda", "shop", "", "", "")]
    [InlineData(true, "soda", "", "sign", "may", "market://details?id=soda")]
    [InlineData(true, "soda", "shop", "", "may", "market://details?id=soda&referrer=utm_source%3Dshop%26utm_campaign%3Dmay")]
    public void Only_a_phone_has_a_page_in_a_store(bool isPhone, string alias, string source, string medium, string campaign, string link)
    {
        Phone.SwitchOn(isPhone);
        Assert.Equal(link, ConstSettings.GetUTMLink(alias, source, medium, campaign));
    }

    [Theory]
    [InlineData(4, 0)]
    [InlineData(14, 0.5f)]
    [InlineData(20, 1)]
    public void The_shape_of_the_view_is_told_between_two_others(int width, float expected)
    {
        host.Scene.Root.Add("Camera").Add(new Camera());
        host.Resize(width * 100, width == 4 ? 300 : 900);
        Assert.Equal(expected, Utils.GetAspectDelta(), 0.001f);
        Assert.Equal(Utils.GetUID(), Utils.GetUID());
    }
}
