using Tests.Engine;

namespace Tests.Common.Kit;

public class MissionTests
{
    static readonly List<string> told = [];

    class Step(string name, bool endsAtOnce = true) : MissionBase
    {
        protected internal override void OnEnable() => told.Add($"{name} on");

        protected internal override void OnDisable() => told.Add($"{name} off");

        protected override void Mission()
        {
            told.Add(name);
            if (endsAtOnce) End();
        }

        public override async Task Skip()
        {
            await Delay.Seconds(0.2f);
            told.Add($"{name} skipped");
        }
    }

    sealed class LastStep() : Step("last", endsAtOnce: false);

    static (HeadlessHost Host, MissionController Missions) Play(int startIndex, params MissionBase[] steps)
    {
        var host = Stage.Start();
        told.Clear(); // steps of an earlier scene ended with it
        var missions = new MissionController(steps) { StartIndex = startIndex };
        missions.OnMissionEnded += () => told.Add("next");
        missions.OnAllMissionsComplete += () => told.Add("all");
        host.Scene.Root.Add("Missions").Add(missions);
        host.Run(1);
        return (host, missions);
    }

    [Fact]
    public void Steps_hand_over_to_each_other_and_an_end_counts_once()
    {
        var (host, missions) = Play(0, new Step("a"), new Step("b") { DelayStart = 0.1f }, new LastStep());
        Assert.Equal(["a on", "a", "next", "b on", "a off", "b", "next", "last on", "b off", "last"], told);
        Assert.Null(missions.GetMission<MissionBase>());
        var last = missions.GetMission<LastStep>()!;
        told.Clear();
        last.End();
        last.End();
        host.Run(0.5f);
        last.End();
        host.Run(0.5f);
        Assert.Equal(["next", "all", "last off"], told);
    }

    [Fact]
    public void Earlier_steps_are_skipped_one_after_the_other()
    {
        Play(2, new Step("a"), new Step("b"), new LastStep());
        Assert.Equal(["a skipped", "b skipped", "last on", "last"], told);
    }
}
