namespace Tests.Engine;

public class LifecycleTests
{
    readonly HeadlessHost host = Stage.Start();

    static Node Root => World.Scene!.Root;

    /// <summary>Notes the callbacks that it gets.</summary>
    sealed class Diary(List<string> lines, string name, CreateOrder order = CreateOrder.Normal) : Component
    {
        public Action<string>? Does;

        protected internal override CreateOrder Order => order;

        void Write(string line)
        {
            lines.Add($"{name} {line}");
            Does?.Invoke(line);
        }

        protected internal override void OnCreate() => Write("create");
        protected internal override void OnEnable() => Write("enable");
        protected internal override void OnStart() => Write("start");
        protected internal override void OnUpdate() => Write("update");
        protected internal override void OnLateUpdate() => Write("late");
        protected internal override void OnDisable() => Write("disable");
        protected internal override void OnDestroy() => Write("destroy");
    }

    [Fact]
    public void A_subtree_comes_to_life_and_ends_as_one()
    {
        var lines = new List<string>();
        var tree = new Node("Tree");
        tree.Add(new Diary(lines, "last", CreateOrder.Late));
        var adding = tree.Add("Child").Add(new Diary(lines, "adding"));
        adding.Does = line => { if (line == "create") tree.Add(new Diary(lines, "added")); };
        tree.Add(new Diary(lines, "first", CreateOrder.Early));
        Root.Add(tree);
        Assert.Equal("first create, adding create, added create, last create, last enable, first enable, adding enable, added enable",
            Take());
        host.Step();
        Assert.StartsWith("last start, first start, adding start, added start, last update", Take());
        tree.Destroy();
        Assert.True(tree.Is());
        host.Step();
        Assert.Contains("adding update", Take());
        Assert.False(tree.Is());
        Assert.Contains("\"Tree\"", Assert.Throws<ObjectDisposedException>(() => tree.X = 1).Message);

        string Take()
        {
            var all = string.Join(", ", lines);
            lines.Clear();
            return all;
        }
    }

    [Fact]
    public void What_joins_in_the_middle_of_a_frame_starts_before_anything_else()
    {
        var lines = new List<string>();
        var joined = false;
        Root.Add(new Diary([], "host")).Does = line =>
        {
            if (line != "update" || joined) return;
            joined = true;
            Root.Add(new Diary(lines, "new"));
        };
        host.Run(2 / 60f);
        Assert.Equal(["new create", "new enable", "new start", "new late", "new update", "new late"], lines);
    }

    [Fact]
    [ExpectError("expected")]
    public void One_error_stops_nobody_else()
    {
        var lines = new List<string>();
        var node = Root.Add("Node");
        foreach (var name in new[] { "bad", "good" })
            node.Add(new Diary(lines, name)).Does = _ => { if (name == "bad") throw new InvalidOperationException("expected"); };
        node.Get<Diary>()!.Run(Wait(() => throw new InvalidOperationException("expected")));
        Delay.Until(() => throw new InvalidOperationException("expected"), TestContext.Current.CancellationToken).Forget();
        var hasGoneOn = false;
        node.Get<Diary>()!.Run(Wait(() => hasGoneOn = true));
        host.Step();
        host.Step();
        node.Destroy();
        host.Step();
        Assert.True(hasGoneOn);
        Assert.Equal(["create", "enable", "start", "update", "late", "update", "late", "update", "late", "disable", "destroy"],
            lines.Where(line => line.StartsWith("good")).Select(line => line[5..]));

        static IEnumerator Wait(Func<bool> condition)
        {
            yield return global::Engine.Routines.Wait.Until(() => condition());
        }
    }
}
