using SkiaSharp;
using Tests.Engine.Drawing;
using Tests.Engine.Storage;

namespace Tests.Common.Infrastructure;

/// <summary>The start of the program, up to the main menu.</summary>
public sealed class StartUpTests : IDisposable
{
    readonly FreshData data = new();
    readonly HeadlessHost host = new();

    public void Dispose() => data.Dispose();

    void Arrive(string scene, float seconds = 10) =>
        host.RunUntil(() => SceneLoaderBase.IsSceneActive(scene) && !SceneLoaderBase.IsLoadingLevel(), seconds, $"the way to {scene}");

    /// <summary>A film of one second in four colours.</summary>
    static string MakeFilm() => FilmTests.Make(0.25f, SKColors.Red, SKColors.Lime, SKColors.Blue, SKColors.White);

    [Fact]
    public void The_first_start_tells_a_story_and_ends_in_the_menu_and_the_second_goes_there_at_once()
    {
        host.Start(SceneLoaderBase.zero_scene);
        Arrive("Intro", 1);
        Assert.Equal(1, Preferences.GetInt("introVideoPlayed"));
        host.Run(10);
        Arrive("AddressablesLoader");
        Arrive("MainMenu");
        Assert.True(RemoteAddressablesLoader.IsDownloaded);
        host.Run(1).Tap("Play").RunUntil(SceneLoaderBase.IsLoadingLevel, 1);

        new HeadlessHost().Start(SceneLoaderBase.zero_scene).RunUntil(() => SceneLoaderBase.IsSceneActive("MainMenu"), 5);
    }

    [Fact]
    public void Who_has_seen_enough_of_the_story_goes_on()
    {
        host.Start("Intro").Run(3).Tap("Skip");
        Arrive("AddressablesLoader", 2);
        Assert.True(MainGameController.Instance!.IsIntroSkipped());
    }

    [Fact]
    public void A_film_plays_in_its_colours_and_leads_on()
    {
        host.Start("None");
        List<string> ended = [];
        new VideoHandler("MainMenu").Video(MakeFilm()).OnComplete(() => ended.Add("first")).Play();
        new VideoHandler("MainMenu").Video(Film.Open(MakeFilm())).OnComplete(() => ended.Add("second")).Play();
        Arrive("VideoPlayer");
        Assert.True(AudioControllerBase.GetGroup(AudioGroupSettings.MUSIC)!.IsMuted());
        host.RunUntil(() => ended.Count == 1, 2).Run(1.1f);
        using (var picture = SKBitmap.FromImage(host.Picture())) Assert.Equal(SKColors.Blue, picture.GetPixel(640, 360));
        host.RunUntil(() => ended.Count == 2, 2).Run(0.6f).Tap("Restart").RunUntil(() => ended.Count == 4, 4).Run(0.6f).Tap("Skip");
        Arrive("MainMenu");
        Assert.Equal(["first", "second", "first", "second"], ended);
        Assert.False(AudioControllerBase.GetGroup(AudioGroupSettings.MUSIC)!.IsMuted());
    }

    [Fact]
    public void A_film_may_come_before_everything_else()
    {
        OvraSettings.settings = new() { splash_video_path = MakeFilm(), first_scene_name = "MainMenu" };
        host.Start(SceneLoaderBase.zero_scene).RunUntil(() => SceneLoaderBase.IsSceneActive("SplashMovie"), 1).Run(0.1f);
        using (var picture = SKBitmap.FromImage(host.Picture())) Assert.Equal(SKColors.Red, picture.GetPixel(10, 360));
        host.Run(0.7f);
        Assert.False(SceneLoaderBase.IsLoadingLevel());
        Arrive("MainMenu");
    }

    [Fact]
    [ExpectError("is no film")]
    public void A_broken_film_still_ends_in_the_menu()
    {
        host.Start("None");
        var file = Path.GetTempFileName();
        File.WriteAllText(file, "This is no film.");
        new VideoHandler().Video(file).Play();
        Arrive("MainMenu", 20);
    }

    sealed class BrokenScene : Scene
    {
        protected override void Build() => throw new InvalidDataException("This scene is broken.");
    }

    [Theory]
    [InlineData("Intro")]
    [InlineData("AddressablesLoader")]
    [ExpectError("This scene is broken")]
    public void A_scene_that_breaks_on_the_way_still_ends_in_the_menu(string broken)
    {
        SceneList.Add(broken, typeof(BrokenScene));
        host.Start(SceneLoaderBase.zero_scene);
        Arrive("MainMenu", 30);
    }

    [Fact]
    public void Escape_is_no_way_around_what_is_loaded_first()
    {
        host.Start("AddressablesLoader").Run(0.7f).Press(Key.Escape);
        Arrive("MainMenu");
        Assert.True(RemoteAddressablesLoader.IsDownloaded);
    }

    [Fact]
    public void A_download_shows_how_far_it_is()
    {
        ContentPack.All = [new("easter", 1.5f, 1), new("winter", 1.5f, 2)];
        host.Start("AddressablesLoader");
        var text = host.Find("Size").Require<Label>();
        host.RunUntil(() => text.Text.StartsWith("1.50MB"), 3);
        Assert.Equal("1.50MB/3.00MB 50.00%", text.Text);
        Assert.Equal(400, host.Find("Fill").Frame.Size.X, 1f);
        host.RunUntil(() => text.Text == "3.00MB/3.00MB 100%", 3);
        Arrive("MainMenu");
        Assert.True(RemoteAddressablesLoader.IsDownloaded);
    }

    [Fact]
    public void A_child_can_go_on_when_nothing_comes()
    {
        ContentPack.All = [new("slow", 100, 10000)];
        host.Start("AddressablesLoader").Run(14.8f);
        Assert.False(host.Find("Skip").Active);
        host.Run(1).Tap("Skip");
        Arrive("MainMenu");
        Assert.False(RemoteAddressablesLoader.IsDownloaded);
    }

    [Fact]
    public void Content_that_breaks_keeps_nobody_from_playing()
    {
        ContentPack.All = [new("broken", 1, 1, Breaks: true)];
        host.Start("AddressablesLoader");
        Arrive("MainMenu");
        Assert.False(RemoteAddressablesLoader.IsDownloaded);
    }
}
