using Game.Reception.Hub;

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
