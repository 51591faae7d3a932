using System.Globalization;
using Tests.Engine.Storage;
using static Ovra.Languages;

namespace Tests.Framework;

public sealed class PanelTests : IDisposable
{
    readonly FreshData data = new();
    readonly HeadlessHost host = new HeadlessHost().Start("Panels");

    static WarningPanel Question => Assert.IsType<WarningPanel>(WarningPanel.Instance);

    public void Dispose() => data.Dispose();

    [Fact]
    public void In_the_main_menu_escape_asks_before_the_game_ends_and_time_stands_still()
    {
        host.Press(Key.Escape).Run(1);
        Assert.False(WarningPanel.IsShown());
        PauseManager.SetPause(false);

        host.Start("MainMenu").Run(1);
        host.Press(Key.Escape).Run(0.5f);
        Assert.Equal("Do you want to quit?", Question.warning_text!.Text);
        Assert.True(Time.Scale == 0 && AudioController.IsPaused());
        host.Press(Key.Escape).Run(0.1f);
        Assert.False(PauseManager.IsPaused() || WarningPanel.IsShown());

        host.Run(1).Press(Key.Escape).Run(0.5f);
        host.Tap(new Vector2(30, 30));
        host.Run(0.3f);
        Assert.True(PauseManager.IsPaused());
        host.Run(0.3f);
        Assert.False(PauseManager.IsPaused());

        host.Press(Key.Escape).Run(0.5f);
        host.Tap("Accept");
        Assert.True(World.IsQuitting);
    }

    [Fact]
    public void A_panel_comes_and_goes_in_a_fifth_of_a_second_and_is_deaf_meanwhile()
    {
        var panel = host.Scene.Root.GetBelow<SettingsPanel>()!;
        host.Tap("SettingsCorner/Settings").Tap(new Vector2(30, 30));
        Assert.True(panel.isVisible);
        host.Run(0.25f);
        Assert.Equal(1, panel.pannel.Scale.X);
        host.Tap(new Vector2(30, 30)).Run(0.25f);
        Assert.False(panel.isVisible || panel.pannel.Active || panel.blocker.Active);
    }

    [Fact]
    public void Of_two_warnings_only_the_newer_is_seen_until_it_has_gone()
    {
        var first = WarningPanel.Show("first", layer_above_fade: false);
        var second = WarningPanel.Show("second", layer_above_fade: false).OnAccept();
        Assert.False(first.Node.Active);
        host.Run(0.5f).Tap("Accept").Run(0.3f);
        Assert.False(first.Node.Active);
        host.Run(0.3f);
        Assert.True(first.Node.Active && !second.IsAlive);
        Assert.Same(first, WarningPanel.Instance);
        first.HideMessage(2).HideMessage();
    }

    [Fact]
    public void A_minimised_window_pauses_unless_the_player_had()
    {
        World.RaisePaused(true);
        Assert.True(PauseManager.IsPaused());
        World.RaisePaused(false);
        Assert.False(PauseManager.IsPaused());
        PauseManager.SetPause(true);
        World.RaisePaused(true);
        World.RaisePaused(false);
        Assert.True(PauseManager.IsPaused());
        host.Start("MainMenu");
        Assert.False(PauseManager.IsPaused());
    }

    [Fact]
    public void The_settings_silence_sounds_and_change_the_language()
    {
        host.Tap("SettingsCorner/Settings");
        Assert.Contains(Sound.Voices, voice => voice.Clip.Name == "Button - Click");
        host.Run(0.4f).Tap("Music").Tap("Language").Run(0.6f);
        Assert.True(AudioController.GetGroup(StreamGroup.MUSIC).IsMuted());
        host.Tap("Scroll/Content/Russian").Run(0.1f).Tap("Scroll/Content/Russian").Run(0.1f);
        Assert.Equal(Language.Russian, Languages.GetLanguage());
        Assert.Equal([false, true], host.Find("Scroll/Content").AllBelow<Toggle>().Select(toggle => toggle.On));
        host.Tap("Music");
        Assert.False(AudioController.GetGroup(StreamGroup.MUSIC).IsMuted());

        host.Tap("Less").Tap("SettingsPanel/Panel/Close").Run(0.3f);
        Assert.Equal(0.7f, Picture.Sharpness);
        new HeadlessHost().Start("Panels").Tap("SettingsCorner/Settings");
        Assert.Equal("Хорошая графика", Assert.IsType<Label>(World.Scene!.Root.Find("Quality name")!.Get<Label>()).Text);
    }

    [Theory]
    [InlineData(-23, false)]
    [InlineData(-24, true)]
    [InlineData(null, true)]
    public void News_come_a_day_after_they_were_closed(int? hours, bool isShown)
    {
        InfoPanelUtils.RegisterAsViewed();
        var closed = hours == null
            ? "32.13." : WallClock.Now.AddHours(hours.Value).ToString("MM/dd/yyyy HH:mm:ss", CultureInfo.InvariantCulture);
        Preferences.SetString(InfoPanelUtils.PREFS_DATE_TIME_KEY, closed);
        Assert.Equal(isShown, InfoPanelUtils.IsCanShowed());
    }

    [Theory]
    [InlineData(1600, 900, 5.4f)]
    [InlineData(1600, 1000, 6f)]
    [InlineData(1000, 1000, 5.4f)]
    [InlineData(900, 1600, 5.4f)]
    [InlineData(900, 1200, 4.6286f)]
    public void A_camera_keeps_the_width_of_the_design_and_things_keep_to_the_edge(int width, int height, float size)
    {
        var camera = host.Scene.Root.GetBelow<Camera>()!;
        camera.Node.Add<SmartAspectRatio>();
        var sign = host.Scene.Root.Add("Sign");
        sign.Add(new Alignment { hAlign = Alignment.hAlignment.right, xOffset = -1 });
        host.Step();
        Screen.Resize(width, height);
        host.Run(0.1f);
        Assert.Equal(size, camera.Size, 0.001f);
        Assert.Equal(size * width / height - 1, sign.WorldPosition.X, 0.001f);
    }

    [Fact]
    public void Nothing_hides_behind_a_notch_and_a_turned_screen_is_told_once()
    {
        var root = host.Scene.Root;
        var sign = root.Add("Sign").Add(new SafeAreaAlignment { hAlign = Alignment.hAlignment.left, xOffset = 1 });
        var bar = root.AddCanvas().Node.Add("Bar").Add(new Frame());
        bar.Node.Add(new SafeAreaContainer { ignoreY = true });
        var turns = 0;
        OrientationMonitor.OnOrientationChanged += () => turns++;
        Screen.SafeArea = new(new(128, 36), new(1280, 720));
        host.Run(0.1f);
        Assert.Equal((new Vector2(0.1f, 0), Vector2.One), (bar.AnchorMin, bar.AnchorMax));
        var view = GetScreen.FindCamera().View;
        Assert.Equal(view.Min.X + view.Width / 10 + 1, sign.Node.WorldPosition.X, 0.001f);

        sign.relativeSafeArea = false;
        sign.GetRelativePosition();
        host.Resize(720, 1280).Resize(700, 1280).Run(0.1f);
        Assert.Equal(1, turns);
        Assert.Equal((view.Width / 10 + 1) / view.Width, (sign.Node.WorldPosition.X - GetScreen.left) / GetScreen.width, 0.001f);
    }

    [Theory]
    [InlineData(0.5f, 2)]
    [InlineData(1, 1)]
    public void A_frame_gets_its_pivot_in_the_middle_without_a_jump(float anchor, float scale)
    {
        var frame = host.Scene.Root.AddCanvas().Node.Add("Flap")
            .Add(new Frame { AnchorMin = new(0.5f), AnchorMax = new(anchor), Pivot = At.BottomLeft, Size = new(100, 40) });
        frame.Node.Scale = new(scale);
        Vector2 Middle() => frame.Node.PointToWorld(frame.Area.Center);
        var before = Middle();
        RectTransformUtils.CenterPivot(frame);
        Assert.Equal((At.Center, before), (frame.Pivot, Middle()));
    }
}
