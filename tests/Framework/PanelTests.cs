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

        host.Run(1).Press(Key.Escape).Run(1.3f);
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
        host.Run(0.5f);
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
}
