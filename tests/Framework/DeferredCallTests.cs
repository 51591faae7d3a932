namespace Tests.Framework;

public sealed class DeferredCallTests
{
    readonly HeadlessHost host = new HeadlessHost().Start("None");

    [Fact]
    public void Calls_come_on_time_in_game_time_or_real_time()
    {
        var (calls, real, ticks) = (0, 0, 0);
        this.Invoke(() => calls++, 2);
        host.Run(1.9f);
        Assert.Equal(0, calls);
        host.Run(0.2f);
        Assert.Equal(1, calls);

        Time.Scale = 0;
        this.Invoke(() => calls++, 1);
        DelayedCallHandler.DelayedCall(() => real++, 1);
        var ticking = this.InvokeRepeating(() => ticks++, 1, realtime: true);
        host.Run(3.3f);
        Assert.Equal((1, 1, 3), (calls, real, ticks));
        ticking.Kill();
        Time.Scale = 1;
        host.Run(2);
        Assert.Equal((2, 3), (calls, ticks));
    }

    [Fact]
    public void Calls_end_with_their_scene_unless_they_outlive_it()
    {
        var (bound, free) = (0, 0);
        this.InvokeRepeating(() => bound++, 0.2f);
        this.Invoke(() => free++, 3, undestroyable: true);
        host.Run(0.5f);
        host.Start("None").Run(4);
        Assert.Equal((2, 1), (bound, free));
    }

    sealed class Reluctant : Component
    {
        protected internal override void OnDisable() => this.Invoke(() => throw new InvalidOperationException("too late"), 0.1f);

        protected internal override void OnDestroy() => OnDisable();
    }

    sealed class Eager : Scene
    {
        public static int Calls;

        protected override void Build()
        {
            this.Invoke(() => Calls += Root.IsLive ? 1 : 100, 1);
            this.InvokeRepeating(() => Calls += 10, 0.4f);
        }
    }

    /// <summary>Calls of a scene that is ending are dropped. Those of a scene that is being built begin with it.</summary>
    [Fact]
    public void A_call_belongs_to_the_scene_that_makes_it()
    {
        SceneList.Add("Eager", typeof(Eager));
        Eager.Calls = 0;
        host.Scene.Root.Add("Guest").Add<Reluctant>();
        World.Load("Eager");
        host.Run(0.5f);
        Assert.Equal(10, Eager.Calls);
        host.Run(0.6f);
        Assert.Equal(21, Eager.Calls);
        var isHere = false;
        this.Invoke(() => isHere = true, 0.1f);
        host.Run(0.2f);
        Assert.True(isHere);
        host.Start("None").Run(1);
        Assert.Equal(31, Eager.Calls);
    }

    [Fact]
    public void Other_threads_reach_the_game_at_the_next_frame()
    {
        var where = new List<int>();
        void Call() => where.Add(Environment.CurrentManagedThreadId);
        var other = new Thread(() =>
        {
            for (var i = 0; i < 5; i++) NextFrameCall.AddOneTimeCall(Call);
            NextFrameCall.Add(() => NextFrameCall.Add(Call));
        });
        other.Start();
        other.Join();
        host.Step();
        Assert.Equal([Environment.CurrentManagedThreadId], where);
        host.Step();
        Assert.Equal(2, where.Count);
    }

    [Fact]
    [ExpectError("Ouch.")]
    public void One_failing_subscriber_never_stops_the_others()
    {
        var (log, output) = (new List<string>(), Log.Output);
        Log.Output = log.Add;
        SafeEvent<Action<int>>? changed = null;
        changed.Invoke(0);
        var heard = new List<int>();
        changed += heard.Add;
        changed += _ => throw new InvalidOperationException("Ouch.");
        changed += value => heard.Add(-value);
        changed.Invoke(1);
        changed.Invoke(2);
        Log.Output = output;

        Assert.Equal([1, -1, 2, -2], heard);
        Assert.StartsWith("SafeEvent", Assert.Single(log));
        changed.InvokeAndClear(3);
        Assert.False(changed);
    }
}
