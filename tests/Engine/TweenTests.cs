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

    [Fact]
    public void Each_kind_of_loop_repeats_a_whole_sequence()
    {
        Node restarting = Root.Add("A"), swinging = Root.Add("B"), climbing = Root.Add("C");
        var calls = 0;
        Sequence Steps(Node node) => new Sequence().Append(node.MoveXTo(1, 0.5f).With(Ease.Linear))
            .Call(() => calls++).Append(node.MoveBy(new(0, 1), 0.5f).With(Ease.Linear));
        Steps(restarting).Loop(2);
        Steps(swinging).Loop(2, LoopMode.BackAndForth);
        Steps(climbing).Loop(3, LoopMode.AddUp);
        host.Run(0.75f);
        Assert.All([restarting, swinging, climbing], node => Near(new(1, 0.5f), node.Position));
        host.Run(0.5f);
        Near(new(0.5f, 0), restarting.Position);
        Near(new(1, 0.5f), swinging.Position);
        Near(new(1, 1), climbing.Position);
        host.Run(0.5f);
        Near(new(0.5f, 0), swinging.Position);
        host.Run(2);
        Near(new(1, 1), restarting.Position);
        Near(new(0, 0), swinging.Position);
        Near(new(1, 3), climbing.Position);
        Assert.Equal(2 + 1 + 3, calls);
    }

    [Fact]
    public void What_follows_a_tween_by_speed_waits_for_its_real_end()
    {
        var node = Root.Add("Walker");
        var walk = new Sequence()
            .Append(node.MoveTo(new(4, 0), 4).BySpeed().With(Ease.Linear))
            .Append(node.MoveTo(new(4, 2), 4).BySpeed().With(Ease.Linear))
            .Append(node.MoveAlong([new(8, 2), new(8, 6)], 8, smooth: false).BySpeed().With(Ease.Linear));
        host.Run(1.25f);
        Near(new(4, 1), node.Position);
        host.Run(0.75f);
        Near(new(8, 2), node.Position);
        host.Run(0.5f);
        Assert.True(walk.Arrived);
    }

    [Fact]
    public void Effects_lie_on_top_of_movement_and_leave_nothing_behind()
    {
        var node = Root.Add("Cup", new(0.1f, 0.2f));
        for (var i = 0; i < 20; i++)
        {
            node.PunchPosition(new(0.3f, 0.7f), 0.4f);
            node.Shake(0.21f, 0.33f);
            node.PunchScale(0.3f, 0.5f, vibrato: 0);
            var killed = node.PunchRotation(17, 1);
            host.Run(0.1f);
            Assert.NotEqual(0.1f, node.ToWorld.M31);
            killed.Kill();
        }
        node.MoveTo(new(3, 3), 0.2f);
        host.Run(1);
        Assert.Equal(Matrix3x2.CreateTranslation(3, 3), node.ToWorld);
    }

    [Fact]
    public void What_falls_in_or_unrolls_is_never_seen_at_its_place_before()
    {
        Node cup = Root.Add("Cup"), ribbon = Root.Add("Ribbon");
        cup.SwayAlong(1, share => new(new(0, 1 - share), 0, default));
        Tween.Value(0, 1, 1, share => ribbon.Scale = new(1, share));
        Near(new(0, 1), cup.ToWorld.Translation);
        Near(new(1, 0), ribbon.Scale);
        host.Run(1.1f);
        Near(default, cup.ToWorld.Translation);
    }

    [Fact]
    public void Whoever_waits_hears_whether_it_arrived()
    {
        var node = Root.Add("Doll");
        var heard = new List<string>();
        async Task Await(string name, Tween tween) => heard.Add($"{name} {await tween}");
        IEnumerator Yield(Tween tween)
        {
            yield return tween;
            heard.Add($"routine {tween.Arrived}");
        }

        Tween arriving = node.MoveXTo(1, 0.1f), replaced = node.MoveYTo(1, 9).OnDone(() => heard.Add("wrong"));
        var lost = Root.Add("Lost");
        var orphan = lost.MoveTo(Vector2.One, 9).OnDone(() => heard.Add("wrong"));
        var inside = node.TurnBy(720, 9);
        var sequence = new Sequence().Append(inside).Call(() => heard.Add("wrong"));
        foreach (var (name, tween) in new[] { ("arriving", arriving), ("replaced", replaced), ("orphan", orphan), ("inside", inside) })
            Await(name, tween).Forget();
        node.Add(new Idler()).Run(Yield(replaced));
        host.Run(0.2f);
        Assert.Equal(["arriving True"], heard);
        replaced.Kill();
        sequence.Kill();
        lost.Destroy();
        host.Run(0.1f);
        Assert.Equal(["arriving True", "inside False", "orphan False", "replaced False", "routine False"], heard.Order());
        Assert.InRange(node.Y, 0.01f, 0.2f);
    }

    [Fact]
    public void Tweens_can_be_completed_rewound_and_restarted()
    {
        var node = Root.Add("Lid");
        var done = 0;
        var sequence = new Sequence().Append(node.MoveXTo(1, 1)).Append(node.MoveYTo(1, 1)).OnDone(() => done++);
        host.Run(0.5f);
        sequence.Complete();
        Assert.Equal((Vector2.One, 1, true), (node.Position, done, sequence.Arrived));
        sequence.Rewind();
        host.Run(0.5f);
        Assert.Equal((Vector2.Zero, false), (node.Position, sequence.IsOver));
        sequence.Resume();
        host.Run(1.5f);
        sequence.Kill();
        sequence.Restart();
        host.Run(2.1f);
        Assert.Equal((Vector2.One, 2), (node.Position, done));

        var flash = node.ScaleTo(2, 0).OnDone(() => done++);
        new Sequence().Append(flash).Append(node.ScaleTo(3, 0)).OnDone(() => done++);
        host.Step();
        Assert.Equal((new Vector2(3), 4), (node.Scale, done));

        var endless = node.MoveXTo(2, 1).Loop(-1, LoopMode.BackAndForth);
        host.Run(0.5f);
        endless.Complete();
        Assert.Equal((2f, true), (node.X, endless.Arrived));
    }

    [Fact]
    public void Every_easing_leads_from_start_to_target()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            var curve = Easing.Of(ease);
            Assert.Equal((0f, 1f), (curve(0), curve(1)));
            Assert.InRange(Enumerable.Range(1, 99).Max(i => Math.Abs(curve(i / 100f) - curve((i - 1) / 100f))), 0.01f, 0.2f);
        }
        Assert.Equal(0.75f, Easing.Of(Ease.OutQuad)(0.5f));
        Ease[] rising = [Ease.InSine, Ease.InQuad, Ease.InCubic, Ease.InQuart, Ease.InQuint, Ease.InExpo, Ease.InCirc, Ease.InBack,
            Ease.InElastic, Ease.InBounce];
        Assert.Equal([0.412f, 0.36f, 0.216f, 0.13f, 0.078f, 0.063f, 0.2f, -0.029f, -0.031f, 0.09f],
            rising.Select(ease => MathF.Round(Easing.Of(ease)(0.6f), 3)));
    }

    [Fact]
    public void Running_tweens_allocate_nothing()
    {
        for (var i = 0; i < 20; i++)
        {
            var node = Root.Add("Leaf");
            node.MoveTo(Vector2.One, 1).Loop(-1, LoopMode.BackAndForth);
            node.Shake(1, 1).Loop();
            new Sequence().Append(node.ScaleTo(2, 0.2f)).Append(node.TurnBy(90, 0.1f)).Loop();
        }
        host.Run(1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        host.Run(1);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
    }

    static void Near(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 1e-3f, $"{actual} instead of {expected}");
}

sealed class Idler : Component;
