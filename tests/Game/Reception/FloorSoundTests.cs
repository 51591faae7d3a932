using Game.Reception.Activities.Fixtures;
using Game.Reception.Hub;
using Walks;

namespace Tests.Game.Reception;

public class FloorSoundTests
{
    [Fact]
    public void Of_several_dolls_that_come_together_one_calls_and_the_others_wave()
    {
        var calls = new HashSet<Voice>();
        var host = new HeadlessHost().Start("ReceptionFloor_Roof");
        for (var frame = 0; frame < 120; frame++)
        {
            calls.UnionWith(Sound.Voices.Where(voice => voice.Clip.Name.StartsWith("ex_hi_", StringComparison.Ordinal)));
            host.Step();
        }
        Assert.True(ScriptsController.Instance!.floorController.GetAllDolls().Count > 1);
        Assert.Single(calls);
    }

    /// <summary>The roof has a place for selfies, where a doll takes a photo every second and a half.</summary>
    [Fact]
    public void Dolls_that_nobody_touches_are_seldom_heard()
    {
        const int minutes = 4;
        var heard = new HashSet<Voice>();
        var host = new HeadlessHost().Start("ReceptionFloor_Roof");
        host.Stepped += () => heard.UnionWith(Sound.Voices);
        host.Run(minutes * 60);
        int Times(string name) => heard.Count(voice => voice.Clip.Name.StartsWith(name, StringComparison.Ordinal));
        Assert.Equal(0, Times("ex_thoughtful") + Times("bell"));
        Assert.InRange(Times("wish"), 1, 4 * minutes);
        Assert.InRange(Times("sfx_camera"), 1, 4 * minutes);
    }

    [Theory]
    [InlineData("ReceptionFloor_1", "sewing-machine", "machine-hum")]
    [InlineData("ReceptionFloor_1", "faucet", "sfx_washing_far")]
    [InlineData("ReceptionFloor_3", "spa-bath-faucet", "pour")]
    public void What_was_left_on_is_the_louder_the_nearer_it_is(string floor, string thing, string sound)
    {
        var host = new HeadlessHost();
        Player.OpenRooms();
        host.Start(floor).Run(1);
        IEnumerable<Voice> Heard() => Sound.Voices.Where(voice => voice.Clip.Name == sound);
        Fixture[] switches = [.. host.Scene.Root.AllBelow<Fixture>().Where(fixture => fixture.Node.Name == thing)];
        var (view, place) = (Camera.Main!.Node, switches[0].Node.WorldPosition.X);
        view.X = place;
        Assert.Empty(Heard());
        foreach (var one in switches) one.Toggle();
        host.Step();
        var (voice, last) = (Assert.Single(Heard()), 1f);
        for (var far = 0f; far < 40; far += 0.5f) // as fast as a child can fling the view
        {
            view.X = place - MathF.CopySign(far, place);
            host.Step();
            Assert.InRange(last - voice.Volume, 0, 0.05f);
            last = voice.Volume;
        }
        Assert.Equal(0, last);
        foreach (var one in switches) one.Toggle();
        host.Run(0.5f);
        Assert.Empty(Heard());
    }

    [Fact]
    public void The_tune_of_a_floor_goes_on_where_the_player_left_it()
    {
        const string floor = "ReceptionFloor_2";
        static Voice Tune() => Assert.Single(Sound.Voices, voice => voice.Group.Name == "MUSIC");
        var host = new HeadlessHost().Start(floor).Run(22);
        var left = (Tune().Clip.Name, Tune().Position);
        host.Start("AirHockey").Run(5);
        Assert.NotEqual(left.Name, Tune().Clip.Name);
        host.Start(floor).Run(4);
        Assert.Equal(left.Name, Tune().Clip.Name);
        Assert.InRange(Tune().Position, left.Position, left.Position + 4);
    }
}
