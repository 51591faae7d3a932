namespace Tests.Spares.Kit;

public class StateMachineTests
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
}
