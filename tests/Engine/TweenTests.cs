namespace Tests.Engine;

public class TweenTests
{
    const float Frame = 1 / 60f;

    readonly HeadlessHost host = Stage.Start();

    static Node Root => World.Scene!.Root;

    [Fact]
    public void A_sequence_ends_when_its_durations_say()
    {
        var node = Root.Add("Ball");
        var start = Time.Now;
        double? end = null;
        var sequence = new Sequence()
            .Append(node.MoveTo(new(1, 0), 0.5f).Loop(2, LoopMode.BackAndForth))
            .Append(node.MoveTo(new(3, 0), 1.2f))
            .Pause(0.15f)
            .Append(node.MoveYTo(2, 0.8f)).Join(node.TurnTo(90, 0.6f))
            .Append(node.ScaleTo(2, 0.3f).Loop(3, LoopMode.BackAndForth))
            .OnDone(() => end = Time.Now);
        Assert.Equal(4.05, sequence.Duration, 4);
        host.Run(0.5f);
        Assert.Equal(1, node.X, 4);
        host.Run(0.5f);
        Assert.Equal(0, node.X, 4);
        host.RunUntil(() => sequence.IsOver);
        Assert.InRange(end!.Value - start, 4.05 - 1e-4, 4.05 + Frame);
        Assert.Equal((new Vector2(3, 2), 90f, new Vector2(2)), (node.Position, node.Rotation, node.Scale));
    }
}
