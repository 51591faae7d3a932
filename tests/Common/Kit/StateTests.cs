using Tests.Engine;

namespace Tests.Common.Kit;

public class StateTests
{
    readonly List<string> told = [];

    class Step(List<string> told, string name) : CallbackState
    {
        public override void Enter() => told.Add($"in {name}");
        public override void Exit() => told.Add($"out {name}");
    }

    sealed class Sleep(List<string> told) : Step(told, "sleep");
    sealed class Play(List<string> told) : Step(told, "play");

    [Fact]
    public void An_unknown_state_changes_nothing_and_each_is_left_once()
    {
        var machine = new DefaultStateMachine(new Sleep(told));
        machine.SwitchToState<Sleep>();
        Assert.Throws<KeyNotFoundException>(machine.SwitchToState<Play>);
        machine.SwitchToState<Sleep>();
        machine.ExitCurrentState();
        machine.ExitCurrentState();
        machine.SwitchToState<Sleep>();
        Assert.Equal(["in sleep", "out sleep", "in sleep", "out sleep", "in sleep"], told);
    }

    [Fact]
    public void A_queue_goes_on_when_a_state_is_done()
    {
        Step a = new(told, "a"), b = new(told, "b"), c = new(told, "c");
        new QueueStateMachine().AddState(a).AddState(b).StartState();
        a.NotifyStateCompleted();
        a.NotifyStateCompleted();
        Assert.Equal(["in a", "out a", "in b"], told);
        Assert.Throws<InvalidOperationException>(b.NotifyStateCompleted);
        new QueueStateMachine().AddState(c).StartState();
        Assert.Equal("in c", told[^1]);
    }

    [Fact]
    public void A_changer_goes_round()
    {
        var root = Stage.Start().Scene.Root;
        var condition = root.Add<StateChangeConditionBase>();
        var lamps = Enumerable.Range(0, 3).Select(i => root.Add($"Lamp{i}")).ToArray();
        foreach (var lamp in lamps) lamp.Active = false;
        root.Add("Changer").Add(new StateChanger(
            [.. lamps.Select(lamp => new StateElement(condition, lamp.Add(new SetActiveGameObjectsState())))]));
        World.Step(0.02f);
        for (var i = 0; i < 7; i++)
        {
            Assert.Equal(lamps[i % 3], Assert.Single(lamps, lamp => lamp.Active));
            condition.SatisfyCondition();
        }
    }

    [Fact]
    public void Health_ends_once_in_a_life()
    {
        var health = new HealthModel(10);
        health.OnHealthEnded += () => told.Add("dead");
        for (var i = 0; i < 4; i++) health.GetDamage(4);
        Assert.Equal(["dead"], told);
        health.ResetHealth();
        Assert.Equal((10f, 1f, false), (health.CurrentHealth.Value, health.HealthPercent.Value, health.IsDead));
        health.GetDamage(7);
        health.AddHealth(100);
        Assert.Equal(1, health.HealthPercent.Value);
    }
}
