using Tests.Engine;

namespace Tests.Spares.Kit;

/// <summary>Tests with two toys side by side.</summary>
public class ToyTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly Camera camera;
    readonly MouseDrag bear, duck;
    readonly List<string> told = [];

    public ToyTests()
    {
        camera = host.Scene.Root.Add("Camera").Add<Camera>();
        (bear, duck) = (AddToy("Bear", -3), AddToy("Duck", 3));
        host.Step();
    }

    MouseDrag AddToy(string name, float x)
    {
        var node = host.Scene.Root.Add(name, new(x, 0));
        node.Add(new BoxCollider(1, 1));
        var toy = node.Add(new MouseDrag { DragDelta = default });
        toy.OnDragStart += _ => told.Add(name + " taken");
        toy.OnDragEnd += (_, below) => told.Add($"{name} over {string.Join(", ", below.Select(thing => thing.Node.Name))}");
        toy.OnReturnedBack += _ => told.Add(name + " home");
        return toy;
    }

    [Fact]
    public void Two_fingers_drag_two_toys_and_each_goes_home_when_its_own_finger_leaves()
    {
        Pointer.Press(camera.ToScreen(new(-3, 0)), finger: 7);
        host.Step();
        Pointer.Press(camera.ToScreen(new(3, 0)), finger: 8);
        host.Step();
        Pointer.Move(camera.ToScreen(new(-3, 2)), finger: 7);
        Pointer.Move(camera.ToScreen(new(3, -2)), finger: 8);
        host.Run(0.1f);
        Assert.Equal((2f, -2f), (bear.Node.Y, duck.Node.Y), Near);
        Pointer.Release(camera.ToScreen(new(-3, 2)), finger: 7);
        host.Run(0.65f);
        Assert.Equal((0f, -2f), (bear.Node.Y, duck.Node.Y), Near);
        Assert.Equal((false, 8L), (bear.IsDraggingNow, duck.TouchId));
        Assert.Equal(["Bear taken", "Duck taken", "Bear over Bear", "Bear home"], told);
    }

    static bool Near((float, float) a, (float, float) b) => MathF.Abs(a.Item1 - b.Item1) < 0.01f && MathF.Abs(a.Item2 - b.Item2) < 0.01f;

    [Fact]
    public void A_toy_stands_still_in_a_pause_and_leaves_the_hand_when_it_is_switched_off()
    {
        host.Press(camera.ToScreen(new(-3, 0))).Move(camera.ToScreen(new(-1, 0))).Run(0.1f);
        bear.SetPause(true);
        host.Move(camera.ToScreen(new(3, 0))).Run(0.1f);
        Assert.Equal(-1, bear.Node.X, 0.01f);
        bear.SetPause(false);
        host.Step();
        Assert.Equal(3, bear.Node.X, 0.01f);
        bear.SetEnableDisableDrag(false);
        Assert.Equal(["Bear taken", "Bear over Bear, Duck"], told.Select(word => word.Replace("Duck, Bear", "Bear, Duck")));
        host.Run(0.7f).Release(camera.ToScreen(new(3, 0)));
        host.Press(camera.ToScreen(new(-3, 0))).Run(0.1f);
        Assert.Equal((-3f, "Bear home"), (MathF.Round(bear.Node.X, 2), told[^1]));
    }

    [Fact]
    public void A_ring_that_nobody_touches_goes_on_by_itself_and_says_where_it_rests()
    {
        var frame = host.Scene.Root.AddCanvas().Node.AddFrame("Ring", size: new(600, 200)).Node;
        for (var i = 0; i < 3; i++) frame.AddFrame($"Box{i}", size: new(100, 100));
        frame.Add(new Image { Tint = Color.Clear });
        var ring = frame.Add(new CircularList { Step = 150 });
        frame.Add(new UI_InfiniteScroll { driftDelay = 2 });
        ring.SnapStarted += box => told.Add($"to {box}");
        ring.SnapEnded += box => told.Add($"at {box}");
        var middle = HeadlessHost.PlaceOf(frame);
        host.Run(1.5f).Drag(middle, middle - new Vector2(90, 0), 0.5f).Run(0.5f);
        Assert.Equal(["to 1", "at 1"], told);
        host.Run(1);
        Assert.Equal(2, told.Count);
        host.Run(2.7f);
        Assert.Equal(["to 1", "at 1", "to 2", "at 2", "to 0", "at 0"], told.Take(6));
    }

    [Theory]
    [InlineData(1024, 768, "4:3 narrow")]
    [InlineData(1280, 720, "wide same")]
    [InlineData(1200, 600, "wide broad")]
    public void A_window_is_recognised_by_its_shape_also_when_it_changes(int width, int height, string expected)
    {
        host.Resize(800, 600);
        (string Word, AspectAction Action)[] all =
        [
            ("4:3", AspectAction.For(ScreenAspect._4x3)), ("wide", AspectAction.For(ScreenAspect._16x10 | ScreenAspect._17x10)),
            ("narrow", AspectAction.For(Ratio.Smaller, 16 / 9f)), ("same", AspectAction.For(Ratio.Equals, 16 / 9f)),
            ("broad", AspectAction.For(Ratio.Bigger, 16 / 9f)),
        ];
        foreach (var (word, action) in all)
        {
            action.OnSelectedRatio += () => told.Add(word);
            host.Scene.Root.Add(action);
        }
        Assert.Equal("4:3 narrow", string.Join(' ', told));
        if (expected != "4:3 narrow") told.Clear();
        host.Resize(width, height).Step();
        Assert.Equal(expected, string.Join(' ', told));
    }

    /// <summary>At a shape half-way between 16:9 and 4:3, things must be half-way, too.</summary>
    [Theory]
    [InlineData(1600, 900, 0, 1)]
    [InlineData(1400, 900, 50, 0.75f)]
    [InlineData(1000, 900, 100, 0.5f)]
    public void A_thing_moves_and_shrinks_with_the_shape_of_the_window(int width, int height, float x, float scale)
    {
        host.Resize(1600, 900);
        var shelf = host.Scene.Root.AddCanvas().Node.AddFrame("Shelf").Node;
        var narrow = new Adjustment(new(16, 9), new(4, 3));
        shelf.Add(new AspectAnchorPosition(narrow, new(100, 0)));
        shelf.Add(new AspectScale(narrow, new(0.5f)));
        host.Resize(width, height).Step();
        Assert.Equal((x, scale), (shelf.Frame.Position.X, shelf.Scale.X), Near);
    }

    [Fact]
    public void What_travels_on_a_curve_goes_where_the_curve_goes_and_its_string_follows()
    {
        var track = host.Scene.Root.Add("Track", new(5, 0));
        track.Scale = new(2);
        var train = host.Scene.Root.Add("Train")
            .Add(new MoveAlongCurve(track.Add(new CubicBezierSpline(new(0, 0), new(1, 0), new(2, 0), new(3, 0)))));
        train.Node.Add(new Sprite("icons/cookie"));
        var view = train.Node.Add<BecameVisible>();
        view.OnBecameVisibleCallback += () => told.Add("seen");
        view.OnBecameInvisibleCallback += () => told.Add("gone");
        var cord = host.Scene.Root.Add("Cord", new(0, 1)).Add(new Line());
        cord.Node.Add(new RuntimeLineRenderer(track, train.Node, bear.Node));
        train.position = 1;
        host.Step();
        Assert.Equal(new(11, 0), train.Node.WorldPosition);
        Assert.Equal([new(5, -1), new(11, -1), new(-3, -1)], cord.Points);
        track.Position = default;
        host.Step();
        bear.Node.Destroy();
        track.Position = new(9, 0);
        host.Step();
        host.Step();
        Assert.Equal(2, cord.Points.Count);
        Assert.Equal(["seen", "gone"], told);
    }

    [Fact]
    public void A_door_leads_on_by_way_of_the_empty_scene_and_back()
    {
        host.Start("ToyYard").Run(0.5f).Tap("next").RunUntil(() => SceneLoaderBase.GetCurrentSceneName() == "LookYard", 10).Run(2);
        host.Tap("back").RunUntil(() => SceneLoaderBase.GetCurrentSceneName() == "ToyYard", 10);
    }

    [Fact]
    public void A_fan_of_directions_turns_with_its_node()
    {
        bear.Node.Rotation = 90;
        var fan = bear.Node.Add(new AngleDirectionProvider(180));
        Assert.True(Vector2.Distance(Vector2.UnitY, fan.startDirection) < 0.001f
            && Vector2.Distance(-Vector2.UnitY, fan.endDirection) < 0.001f);
        Assert.True(Enumerable.Range(0, 20).All(_ => fan.randomDirection is { X: < 0.001f } way && MathF.Abs(way.Length() - 1) < 0.001f));
        Assert.Equal([1, 2], ((float[])[1, 1.05f, 2]).Distinct(new FloatToleranceComparer(0.1f)));
    }
}
