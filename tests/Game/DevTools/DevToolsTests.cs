using Game.DevTools;
using Game.DevTools.Hidden;
using Tests.Engine.Storage;

namespace Tests.Game.DevTools;

public sealed class DevToolsTests : IDisposable
{
    readonly FreshData data = new();

    public void Dispose() => data.Dispose();

    [Fact]
    public void The_panel_changes_diamonds_time_and_scenes()
    {
        var host = new HeadlessHost().Start("DebugScene").Run(0.2f);
        InitializeDevCanvasOnLoad.SwitchState(true);
        host.Run(0.1f).Tap("DevHandle").Run(0.5f);

        var diamonds = ResourceSystem.GetResource(ResourceType.Diamonds);
        diamonds.Count = 300;
        host.Tap("+50$");
        Assert.Equal(350, diamonds.Count);
        host.Tap("-500$");
        Assert.Equal(0, diamonds.Count);

        var bar = host.Find("TimeSlider").Require<Slider>();
        bar.Value = 3;
        Assert.Equal(0.75f, Time.Scale);

        host.Tap("Console").Run(0.1f);
        Log.Warning("Look here");
        Log.Warning("Look here");
        var console = World.Persistent.GetBelow<CustomConsole>()!;
        host.Run(0.1f);
        Assert.Equal(2, console.Count);
        Assert.Single(console.Shown.Split("Look here").Skip(1));

        host.Tap("Console").Tap("AB Test").Tap("AB_Client");
        Assert.False(FBRemoteConfig.IsOn(ConfigKey.AB_Client));
        Walks.Player.FinishStartUp();
        host.Tap("Summer").RunUntil(() => !SceneLoaderBase.IsLoadingLevel());
        Assert.Equal((Event.Summer, 40),
            (EventsDataProvider.GetCurrentEvent(), SaveManager.GetCustomizationSettings(Item.Reception_Background, 0)));
        host.Tap("Menu").RunUntil(() => SceneLoaderBase.IsSceneActive("MainMenu"));
        Assert.True(host.Find("DevHandle").IsLive);
    }

    [Fact]
    public void The_list_of_scenes_folds_and_leads_to_each()
    {
        var host = new HeadlessHost().Start("DebugScene").Run(0.2f);
        host.Tap("Start").Run(0.5f);
        Assert.False(host.Find("Start scenes").Active);
        host.Tap("Start").Run(0.1f).Tap("MainMenu").RunUntil(() => SceneLoaderBase.IsSceneActive("MainMenu"));
    }

    [Fact]
    public void Six_quick_taps_open_the_hidden_menu()
    {
        var host = new HeadlessHost().Start("MainMenu").Run(0.5f);
        for (var tap = 0; tap < 5; tap++) host.Tap("Hidden");
        host.Run(8.1f).Tap("Hidden").Run(1);
        Assert.True(SceneLoaderBase.IsSceneActive("MainMenu") && !SceneLoaderBase.IsLoadingLevel());
        for (var tap = 0; tap < 5; tap++) host.Tap("Hidden");
        host.RunUntil(() => SceneLoaderBase.IsSceneActive("HiddenMenu") && !SceneLoaderBase.IsLoadingLevel(), 5);
        host.Run(0.6f).Find("Information");
        host.Tap(HeadlessHost.PlaceOf(host.Scene.Root.AllBelow<Label>().Single(label => label.Text == "Enable Music").Node));
        Assert.Equal((true, false), (AudioController.GetGroup(StreamGroup.MUSIC).IsMuted(), Preferences.HasKey("ovragroupmutedMUSIC")));

        SaveManager.SetActiveCabinet(14);
        SafeFile.Finish();
        host.Run(0.6f).Tap("Clear data").Run(0.5f).Tap("Accept");
        Assert.False(SafeFile.Exists("Save.json") || Preferences.HasKey("FirstGameActivation"));
        Assert.True(World.IsQuitting);
    }

    /// <summary>Only the right code opens the menu, and one tap beside the prompt closes it.</summary>
    [Theory]
    [InlineData("8352", "Enter", "Information")]
    [InlineData("1234", "Enter", "AccessGate")]
    [InlineData("1234", "Beside", "Grid")]
    public void A_child_who_finds_the_hidden_menu_is_not_disturbed(string code, string tapped, string expected)
    {
        var host = new HeadlessHost().Start("FrameworkYard").Tap("Access code");
        host.RunUntil(() => SceneLoaderBase.IsSceneActive("HiddenMenu") && !SceneLoaderBase.IsLoadingLevel(), 5).Run(0.6f);
        host.Scene.Root.GetBelow<InputField>()!.Text = code;
        if (tapped == "Beside") host.Tap(new Vector2(30, 30));
        else host.Tap(HeadlessHost.PlaceOf(host.Scene.Root.AllBelow<Label>().Single(label => label.Text == tapped).Node));
        host.Run(2).Find(expected);
    }

    [Fact]
    [ExpectError("Too few spoons")]
    public void A_helper_for_testers_counts_errors_and_slows_the_sound_with_the_time()
    {
        var host = new HeadlessHost().Start("FrameworkYard").Tap("Test helper").Run(0.1f);
        Assert.False(host.Find("Errors").Active);
        Log.Warning("Look here");
        Log.Error("Too few spoons");
        host.Run(1.1f).Tap("Errors").Run(0.1f);
        Assert.Contains("Too few spoons", host.Find("ErrorsView").GetBelow<Label>()!.Text);
        host.Tap("ErrorsView").Run(0.1f).Tap("Copy");
        Assert.StartsWith("-- Too few spoons", Device.Clipboard);
        Assert.DoesNotContain("Look here", Device.Clipboard);

        host.Find("Speed").Require<Slider>().Value = 1;
        var sound = AudioController.PlaySound("camera");
        host.Run(0.1f);
        Assert.Equal((0.5f, 0.5f), (Time.Scale, Sound.Voices.Single(voice => voice.Clip == sound.Clip).Pitch));
        host.Find("Speed").Require<Slider>().Value = 2;
        TestHelper.Switch(false);
        host.Run(0.1f);
        Assert.Null(World.Persistent.Find("Information"));
    }

    [Fact]
    public void The_cinema_shows_developers_a_film()
    {
        var host = new HeadlessHost().Start("DebugScene").Run(0.2f);
        host.Tap("VideoPlayer").RunUntil(() => SceneLoaderBase.IsSceneActive("VideoPlayer"), 3).Run(1);
        Assert.Equal("arrival", host.Find("Film").Require<Image>().Picture!.Name);
    }
}
