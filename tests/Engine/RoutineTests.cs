namespace Tests.Engine;

public class RoutineTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly List<string> lines = [];

    static Node Root => World.Scene!.Root;

    [Fact]
    public void Every_wait_costs_a_frame_and_the_first_stretch_none()
    {
        var start = Time.Frame;
        void Note(string what) => lines.Add($"{what} {Time.Frame - start}");
        IEnumerator Nothing() { yield break; }
        IEnumerator Steps(Idler owner)
        {
            Note("begin");
            yield return null;
            Note("frame");
            yield return Wait.Seconds(0);
            Note("no time");
            yield return Nothing();
            Note("nothing");
            yield return owner.Run(Nothing());
            Note("routine");
            yield return Task.CompletedTask;
            Note("task");
            yield return Wait.EndOfFrame;
            Note("end of frame");
            yield return null;
            Note("next");
        }

        var owner = Root.Add(new Idler());
        var routine = owner.Run(Steps(owner));
        Assert.Equal(["begin 0"], lines);
        host.RunUntil(() => routine.IsOver, 1);
        Assert.Equal(["begin 0", "frame 1", "no time 2", "nothing 3", "routine 4", "task 5", "end of frame 5", "next 6"], lines);
    }

    [Fact]
    public void Routines_end_with_their_node_and_run_on_when_only_the_component_is_off()
    {
        IEnumerator Count(string name)
        {
            while (true)
            {
                lines.Add(name);
                yield return null;
            }
        }
        IEnumerator StopSelf(Idler owner)
        {
            owner.StopRoutines();
            lines.Add("still");
            yield return null;
            lines.Add("wrong");
        }

        var node = Root.Add("Node");
        var owner = node.Add(new Idler());
        owner.Run(StopSelf(owner));
        owner.Run(Count("on"));
        owner.Enabled = false;
        host.Step();
        node.Active = false;
        node.Active = true;
        host.Run(0.1f);
        Assert.Equal(["still", "on", "on"], lines);
    }

    [Fact]
    public void Tasks_end_with_their_scene_but_not_those_of_what_stays()
    {
        async Task Wait(string name)
        {
            await Delay.Seconds(0.1f);
            lines.Add($"{name} in {World.Scene!.Name}");
            await Delay.Seconds(0.5f);
            lines.Add($"{name} in {World.Scene!.Name}");
        }

        SceneList.Add("Next", typeof(Stage));
        Root.Add(new Idler()).Run(() =>
        {
            Tween.Value(0f, 1, 0.6f, _ => { }).OnDone(() => lines.Add("wrong"));
            return Wait("guest");
        });
        World.Persistent.Add(new Idler()).Run(() => Wait("service"));
        host.Run(0.2f);
        host.Start("Next").Run(1);
        Assert.Equal(["service in Stage", "guest in Stage", "service in Next"], lines);
    }

    [Fact]
    public void Who_waits_for_several_tasks_goes_on_in_the_frame_in_which_the_last_one_ends()
    {
        var start = Time.Frame;
        Root.Add(new Idler()).Run(async () =>
        {
            await Task.WhenAll(Tween.Value(0f, 1, 0.1f, _ => { }).AsTask(), Delay.Seconds(0.5f));
            lines.Add($"{Time.Frame - start}");
        });
        host.Run(1);
        Assert.Equal(["30"], lines);
    }
}
