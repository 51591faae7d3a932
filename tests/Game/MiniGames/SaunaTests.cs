using Game.MiniGames.Pool.Sauna;
using Game.MiniGames.Pool.Sauna.Tools;
using Game.MiniGames.Pool.Sauna.Wishes;

namespace Tests.Game.MiniGames;

public class SaunaTests
{
    const string Bucket = "ZoneWaterBucket", Stove = "ZoneBake", Doll = "ZoneAvatar";

    /// <summary>Where the marker stands on the thermometer, from 0 to 1.</summary>
    static float Warmth(HeadlessHost host)
    {
        var (low, high) = (SaunaScene.Art.Point("thermometer", "low"), SaunaScene.Art.Point("thermometer", "high"));
        return (host.Find("marker").Position.Y - low.Y) / (high.Y - low.Y);
    }

    [Theory]
    [InlineData(0.2f, true, false)]
    [InlineData(0.35f, true, true)]
    [InlineData(0.5f, false, true)]
    public void Warmth_is_wished_for_in_the_cold_and_a_breeze_in_the_heat(float now, bool warmer, bool cooler)
    {
        var temperature = new Temperature(now);
        Assert.Equal((warmer, cooler), (new IncreaseTemperatureTask(temperature) { AnimationOnCall = default }.IsCanCallTask,
            new DecreaseTemperatureTask(temperature) { AnimationOnCall = default }.IsCanCallTask));
    }

    [Fact]
    public void A_wish_that_is_met_already_waits_for_the_next_change()
    {
        var temperature = new Temperature(0.35f);
        var wish = new IncreaseTemperatureTask(temperature) { AnimationOnCall = default };
        var met = 0;
        wish.OnCompleted += () => met++;
        wish.Activate();
        Assert.Equal(0, met);
        temperature.CurrentTemperature -= 0.1f;
        Assert.Equal(0, met);
        temperature.CurrentTemperature += 0.1f;
        temperature.CurrentTemperature += 0.1f;
        Assert.Equal(1, met);
    }

    [Fact]
    public void On_a_narrow_screen_the_duck_is_out_of_sight_instead_of_cut()
    {
        var host = new HeadlessHost(1024, 768).Start("Sauna").Run(1);
        Assert.True(host.Find("cabin-nods").Require<Sprite>().WorldBounds.Max.X < Camera.Main!.View.Min.X + 0.1f);
    }

    [Fact]
    public void Stones_and_ladled_water_heat_and_the_fan_cools()
    {
        var host = new HeadlessHost().Start("Sauna").Run(1);
        void Carry(string tool, string place, float warmth)
        {
            host.Drag(tool, place, 0.5f).Run(3.5f);
            Assert.Equal(warmth, Warmth(host), 0.01f);
        }
        Assert.Equal(0.2f, Warmth(host), 0.01f);
        Carry("ladle", Stove, 0.2f); // the ladle is empty
        Carry("ladle", Bucket, 0.2f);
        Carry("ladle", Stove, 0.3f);
        Carry("stone", Bucket, 0.3f);
        for (var stone = 4; stone <= 11; stone++) Carry("stone", Stove, Math.Min(1, stone / 10f));
        host.Tap("FanSwitch").Run(0.5f).Tap("FanSwitch").Run(1.5f);
        Assert.InRange(Warmth(host), 0.3f, 0.6f);
    }

    /// <summary>It can be switched on again, though.</summary>
    [Theory, InlineData("stone"), InlineData("ladle")]
    public void Whoever_heats_the_stove_switches_off_a_fan_that_was_left_on(string tool)
    {
        var host = new HeadlessHost().Start("Sauna").Run(1).Tap("FanSwitch").Run(2.5f);
        Assert.Equal(0, Warmth(host), 0.01f);
        if (tool == "ladle") host.Drag(tool, Bucket, 0.5f).Run(3.5f);
        host.Drag(tool, Stove, 0.5f).Run(3.5f);
        Assert.Equal(0.1f, Warmth(host), 0.01f);
        host.Tap("FanSwitch").Run(2.5f);
        Assert.Equal(0, Warmth(host), 0.01f);
    }

    [Fact]
    public void What_is_let_go_at_the_stove_or_the_bucket_below_their_tops_counts_once()
    {
        var host = new HeadlessHost().Start("Sauna").Run(1);
        void Carry(string tool, string place) => host.Drag(HeadlessHost.PlaceOf(host.Find(tool)),
            Camera.Main!.ToScreen(host.Find(place).WorldPosition - new Vector2(0, place == Bucket ? 1.5f : 2.6f)), 0.9f).Run(4);
        Carry("ladle", Bucket);
        Carry("ladle", Stove);
        Assert.Equal(0.3f, Warmth(host), 0.01f);
        Carry("stone", Stove);
        Assert.Equal(0.4f, Warmth(host), 0.01f);
    }

    /// <summary>One touch brings one of them, once. The oil for which the doll wishes comes before the stone.</summary>
    [Fact]
    public void A_touch_of_the_bucket_or_the_stove_calls_what_is_needed_there()
    {
        var host = new HeadlessHost().Start("Sauna").Run(1);
        host.Scene.Root.GetBelow<TaskManager>()!.Finish();
        var (oil, poured) = (host.Find("oil-rose").Require<AromaticOil>(), 0);
        oil.OnTaskCompleted += () => poured++;
        oil.NotifyAboutStart();
        foreach (var (place, warmth, scents) in new[]
            { (Bucket, 0.2f, 0), (Stove, 0.3f, 0), (Stove, 0.3f, 1), (Stove, 0.4f, 1), ("stone", 0.5f, 1) })
        {
            host.Tap(place).Run(4);
            Assert.Equal(warmth, Warmth(host), 0.01f);
            Assert.Equal(scents, poured);
        }
    }

    [Fact]
    public void A_child_that_holds_the_oil_when_the_doll_wishes_for_it_is_shown_the_way_afterwards()
    {
        var host = new HeadlessHost().Start("Sauna").Run(1);
        host.Scene.Root.GetBelow<TaskManager>()!.Finish();
        var oil = host.Find("oil-rose");
        var (home, aside) = (HeadlessHost.PlaceOf(oil), HeadlessHost.PlaceOf(oil) + new Vector2(0, 200));
        host.Press(home).Move(aside).Run(1);
        oil.Require<AromaticOil>().NotifyAboutStart();
        host.Run(2).Release(aside).Run(2);
        Assert.True(host.Scene.Root.Find("Hand") is { Active: true });
    }

    [Fact]
    public void Nothing_blows_on_behind_the_win_panel()
    {
        var host = new HeadlessHost().Start("Sauna").Run(1).Tap("FanSwitch").Run(1);
        Assert.Contains(Sound.Voices, voice => voice.Clip.Name == "sfx_fan_blowing");
        host.Scene.Root.GetBelow<GameCompletion>()!.CompleteGame();
        host.Run(5);
        Assert.DoesNotContain(Sound.Voices, voice => voice.Loop && voice.Group.Name != "MUSIC");
    }

    /// <summary>A child brings her what she wishes for, though it belongs on the stove.</summary>
    [Theory, InlineData("stone"), InlineData("oil-rose")]
    public void What_is_let_go_on_the_doll_goes_on_to_the_stove(string tool)
    {
        var host = new HeadlessHost().Start("Sauna").Run(1);
        var (poured, home) = (0, host.Find(tool).WorldPosition);
        host.Find("oil-rose").Require<AromaticOil>().OnTaskCompleted += () => poured++;
        host.Drag(tool, Doll, 0.5f).Run(4);
        Assert.Equal(tool == "stone" ? (0, 0.3f) : (1, 0.2f), (poured, MathF.Round(Warmth(host), 2)));
        Assert.Equal(home, host.Find(tool).WorldPosition);
    }

    [Fact]
    public void A_dry_towel_that_is_let_go_on_the_doll_fetches_water_for_her()
    {
        var host = new HeadlessHost().Start("Sauna").Run(1);
        var home = host.Find("Towel").WorldPosition;
        for (var time = 0; time < 2; time++) // the second time, it is wet
        {
            bool IsWiped() => host.Scene.Root.AllBelow<WaterDrop>().Any(drop => drop.Node.Require<Sprite>().Tint.A > 0.1f);
            host.Drag("Towel", Doll, 0.5f);
            host.RunUntil(IsWiped, 4);
            Assert.True(IsWiped());
            host.Run(3);
            Assert.Equal(home, host.Find("Towel").WorldPosition);
        }
    }

    [Fact]
    public void Only_a_wet_towel_leaves_drops_and_a_tool_in_the_hand_stays_there()
    {
        var host = new HeadlessHost().Start("Sauna").Run(1);
        bool IsWiped() => host.Scene.Root.AllBelow<WaterDrop>().All(drop => drop.Node.Require<Sprite>().Tint.A > 0.5f);
        var (bucket, doll) = (HeadlessHost.PlaceOf(host.Find(Bucket)), HeadlessHost.PlaceOf(host.Find(Doll)));
        host.Press(HeadlessHost.PlaceOf(host.Find("Towel"))).Move(doll).Run(0.3f);
        Assert.False(IsWiped());
        host.Move(bucket).Run(2).Move(doll).Run(0.3f);
        Assert.True(IsWiped());
        host.Release(doll).Run(1);
        Assert.Equal("towel-table",
            Assert.Single(host.Find("Towel").Children, look => look.Active && look.Name.StartsWith("towel", StringComparison.Ordinal))
            .Name);
    }
}
