using Tests.Engine;

namespace Tests.Common.Kit;

/// <summary>Tests of dragging, with a spoon at the left and its place at the right.</summary>
public class DragTests
{
    static readonly Vector2 home = new(-3, 0), goal = new(3, 0);

    readonly HeadlessHost host = Stage.Start();
    readonly Camera camera;
    readonly DragToZone spoon;
    readonly DragZoneObject zone;
    readonly List<string> told = [];

    public DragTests()
    {
        camera = host.Scene.Root.Add("Camera").Add<Camera>();
        DragNDrop2DInputSystem.AddTo(host.Scene.Root, camera);
        spoon = AddItem("Spoon", home, order: 1);
        zone = DragZoneObject.AddTo(host.Scene.Root, goal);
        spoon.OnPicked += () => told.Add("picked");
        spoon.OnDropped += () => told.Add("dropped");
        spoon.OnSuccessDrag += _ => told.Add("there");
        host.Step();
    }

    DragToZone AddItem(string name, Vector2 at, int order)
    {
        var node = new Node(name) { Position = at };
        node.Add(new Sprite("icons/cookie", order));
        node.Add(new BoxCollider(1, 1));
        var item = DragToZone.AddTo(node);
        host.Scene.Root.Add(node);
        return item;
    }

    void Begin()
    {
        spoon.AddAndShowTargetZone(zone);
        spoon.Enable();
        host.Run(0.5f);
    }

    [Fact]
    public void A_thing_is_heard_only_while_it_is_moved()
    {
        spoon.Node.Add(new DragNDrop2DSounds { DraggingSound = "stir" });
        Begin();
        PlayingSound? Heard() => AudioController.GetGroup(AudioGroupSettings.FX)!.GetPlaying("stir");
        foreach (var place in new[] { camera.ToScreen(default), camera.ToScreen(home) })
        {
            host.Press(HeadlessHost.PlaceOf(spoon.Node)).Move(place).Step();
            Assert.False(Heard()!.IsPaused);
            host.Run(1);
            Assert.True(Heard()!.IsPaused);
            spoon.Disable();
            host.Run(0.1f).Release(place);
            Assert.False(AudioController.IsSoundPlaying("stir"));
            spoon.Enable();
            host.Step();
        }
    }

    [Fact]
    public void A_flick_counts_although_the_thing_has_hardly_followed_the_finger()
    {
        Begin();
        host.Press(camera.ToScreen(home)).Release(camera.ToScreen(default));
        Assert.True(spoon.DragNDrop.Landing.X > goal.X);
        host.Run(1).Press(camera.ToScreen(home)).Release(camera.ToScreen(goal)).Run(0.3f);
        Assert.Equal(["picked", "dropped", "picked", "dropped", "there"], told);
    }

    [Fact]
    public void It_counts_at_the_touch_and_stays_once_the_step_is_over()
    {
        Begin();
        host.Press(camera.ToScreen(home));
        for (var x = home.X; x < goal.X - 0.5f; x += 0.2f) host.Move(camera.ToScreen(new(x, 0)));
        host.Run(0.3f);
        Assert.Equal(["picked", "there"], told);

        spoon.Disable();
        spoon.RemoveAndHideTargetZone(zone);
        host.Release(camera.ToScreen(goal)).Run(1);
        Assert.Equal(["picked", "there"], told);
        Assert.InRange(spoon.Node.X, 1, 3);
        Assert.False(zone.Node.Active);
    }

    [Theory, InlineData(0.4f, 0), InlineData(2, 1.5f)]
    public void After_its_work_a_held_tool_goes_on_from_where_it_is_unless_the_finger_has_left_it(float finger, float comes)
    {
        spoon.DragNDrop.KeepsGrip = true;
        Begin();
        host.Press(camera.ToScreen(home));
        spoon.Disable();
        host.Move(camera.ToScreen(new(finger, 0)));
        spoon.Node.WorldPosition = default;
        spoon.Enable();
        host.Run(0.5f);
        Assert.Equal(comes, spoon.Node.X, 0.01f);
    }

    /// <summary>The window may have changed its shape meanwhile.</summary>
    [Fact]
    public void From_a_tray_that_moves_it_comes_back_to_the_tray()
    {
        var tray = host.Scene.Root.Add("Tray", home);
        spoon.Node.SetParent(tray);
        Begin();
        tray.Position += new Vector2(1, 2);
        host.Drag(camera.ToScreen(spoon.Node.WorldPosition), camera.ToScreen(new(-1, -2))).Run(0.6f);
        Assert.Equal(Vector2.Zero, spoon.Node.Position);
    }

    [Fact]
    public void A_miss_brings_it_home_and_it_can_be_taken_again()
    {
        Begin();
        spoon.Enable();
        host.Drag(camera.ToScreen(home), camera.ToScreen(new(-1, 3)));
        Assert.Equal(["picked", "dropped"], told);
        host.Run(0.6f);
        Assert.Equal(home, spoon.Node.WorldPosition);
        host.Drag(camera.ToScreen(home + new Vector2(0.7f, 0)), camera.ToScreen(goal));
        Assert.Equal(["picked", "dropped", "picked", "there", "dropped"], told);
    }

    [Fact]
    public void A_gesture_of_the_system_is_no_tap_on_a_thing_and_the_next_touch_takes_it()
    {
        Begin();
        Pointer.Press(camera.ToScreen(home), finger: 1);
        host.Run(0.1f);
        Pointer.Cancel(finger: 1);
        host.Run(0.6f);
        Assert.Equal(["picked", "dropped"], told);
        host.Tap(camera.ToScreen(home)).Run(1);
        Assert.Equal(["picked", "dropped", "picked", "dropped", "there"], told);
    }

    [Fact]
    public void Nothing_moves_before_its_turn_and_the_top_one_that_may_is_taken()
    {
        var fork = AddItem("Fork", home, order: 5);
        host.Step();
        host.Drag(camera.ToScreen(home), camera.ToScreen(goal));
        Assert.Equal(home, fork.Node.WorldPosition);
        Begin();
        host.Press(camera.ToScreen(home));
        Assert.True(spoon.DragNDrop.IsDragged);
        host.Release(camera.ToScreen(home)).Run(0.6f);
        fork.Enable();
        host.Press(camera.ToScreen(home));
        Assert.True(fork.DragNDrop.IsDragged);
        Assert.False(spoon.DragNDrop.IsDragged);
    }

    [Fact]
    public void Water_flows_while_the_can_is_over_the_pot_and_what_was_poured_stays()
    {
        var watering = spoon.Node.Add(new SprinkleProcessModel(spoon, zone, 0.5f));
        watering.OnStartedMix += () => told.Add("flows");
        watering.OnEndedMix += () => told.Add("ends");
        watering.Enable(true);
        host.Run(0.5f).Press(camera.ToScreen(home)).Move(camera.ToScreen(goal)).Run(1);
        var poured = watering.Percent.Value;
        Assert.InRange(poured, 0.3f, 0.55f);
        host.Release(camera.ToScreen(goal)).Run(1);
        Assert.Equal(["picked", "there", "flows", "dropped", "ends"], told);
        Assert.Equal((home, poured), (spoon.Node.WorldPosition, watering.Percent.Value));
        host.Press(camera.ToScreen(home)).Move(camera.ToScreen(goal)).Run(1.5f);
        Assert.Equal(1, watering.Percent.Value);
    }

    [Theory]
    [InlineData(-3, -3)]
    [InlineData(3, 3)]
    [InlineData(-3, 3)]
    public void After_a_tap_on_can_or_pot_and_after_a_flick_water_flows_for_a_moment(float from, float to)
    {
        var can = AddItem("Can", home, order: 2);
        var watering = can.Node.Add(new SprinkleProcessModel(can, zone, 0.5f));
        watering.Enable(true);
        host.Run(0.5f).Press(camera.ToScreen(new(from, 0))).Release(camera.ToScreen(new(to, 0))).Run(2);
        Assert.InRange(watering.Percent.Value, 0.2f, 0.3f);
        Assert.Equal(home, can.Node.WorldPosition);
    }

    [Fact]
    public void A_jar_that_is_held_too_low_is_lifted_over_the_bowl_while_it_pours()
    {
        var pouring = spoon.Node.Add(new SprinkleProcessModel(spoon, zone, 0.5f) { Falls = true });
        pouring.Enable(true);
        host.Run(0.5f).Press(camera.ToScreen(home));
        float HeightAt(Vector2 finger) => host.Move(camera.ToScreen(finger)).Run(0.5f).Scene.Root.Find("Spoon")!.Y;
        Assert.Equal(0, HeightAt(goal - new Vector2(0, 1)), 0.01);
        Assert.Equal(0.4f, HeightAt(goal + new Vector2(0, 0.4f)), 0.01);
        Assert.Equal(-1, HeightAt(goal - new Vector2(4, 1)), 0.01);
        Assert.InRange(pouring.Percent.Value, 0.3f, 0.6f);
    }

    [Fact]
    public void A_rub_that_begins_beside_the_pot_waters_it_as_soon_as_it_comes_there()
    {
        var watering = spoon.Node.Add(new SprinkleProcessModel(spoon, zone, 0.5f));
        watering.Enable(true);
        host.Run(0.5f).Press(camera.ToScreen(goal + new Vector2(0, 3))).Run(0.5f);
        Assert.Equal((false, 0), (spoon.DragNDrop.IsDragged, watering.Percent.Value));
        host.Move(camera.ToScreen(goal)).Run(1);
        Assert.InRange(watering.Percent.Value, 0.3f, 0.55f);
    }

    [Fact]
    public void What_belongs_into_a_bowl_may_be_let_go_over_all_of_it_and_a_touch_of_the_bowl_calls_it()
    {
        var bowl = host.Scene.Root.Add("Bowl", goal - new Vector2(0, 3));
        bowl.Scale = new(4);
        bowl.Add(new Sprite("icons/teapot"));
        zone.Node.SetParent(bowl);
        var low = camera.ToScreen(bowl.Position - new Vector2(0, 0.5f));
        Begin();
        host.Drag(camera.ToScreen(home), low).Run(0.3f);
        Assert.Equal(["picked", "dropped", "there"], told);
        spoon.Disable();
        spoon.Node.Position = home;
        Begin();
        host.Tap(low).Run(1);
        Assert.Equal(["picked", "dropped", "there", "picked", "dropped", "there"], told);
    }

    /// <summary>The spoon lies beside the bowl, and its right end over the bowl's side.</summary>
    [Theory, InlineData(0.45f, 0.45f, false), InlineData(0.3f, 0.5f, true)]
    public void What_is_held_by_its_end_arrives_with_the_finger_but_can_be_put_back(float taken, float letGo, bool arrives)
    {
        var bowl = host.Scene.Root.Add("Bowl");
        var edge = bowl.Add(new Sprite("icons/teapot")).WorldBounds.Min.X;
        bowl.Position = home + new Vector2(0.4f - edge, 0);
        zone.Node.SetParent(bowl);
        spoon.DragNDrop.KeepsGrip = true;
        Begin();
        Vector2 At(float x, float y = 0) => camera.ToScreen(home + new Vector2(x, y));
        host.Press(At(taken)).Run(0.5f).Move(At(-1, 2)).Run(0.5f).Move(At(letGo)).Run(0.5f).Release(At(letGo)).Run(1);
        Assert.Equal(arrives, told.Contains("there"));
    }

    [Fact]
    public void Who_pulls_more_out_of_the_vessel_calls_the_full_spoon()
    {
        var pot = host.Scene.Root.Add("Pot", new(0, -3));
        pot.Scale = new(4);
        pot.Add(new Sprite("icons/teapot"));
        spoon.Source = pot;
        Begin();
        host.Drag(camera.ToScreen(pot.Position), camera.ToScreen(goal)).Run(1);
        Assert.Equal(["picked", "dropped", "there"], told);
    }

    [Fact]
    public void A_place_that_appears_below_a_resting_item_waits_for_the_child()
    {
        zone.Node.Position = home;
        Begin();
        Assert.Empty(told);
        host.Press(camera.ToScreen(home));
        Assert.Equal(["picked", "there"], told);
    }

    /// <summary>A second tap, on the other one, doesn't disturb the thing on its way.</summary>
    [Theory]
    [InlineData(-3, 3.5f, 0)]
    [InlineData(3.5f, -3, 0)]
    [InlineData(-3, 3.5f, 35)]
    public void A_thing_flies_to_its_place_if_either_of_them_is_tapped(float x, float next, float slip)
    {
        Begin();
        host.Drag(camera.ToScreen(new(x, 0)), camera.ToScreen(new(x, 0)) - new Vector2(slip, 0), 0.1f).Run(0.1f).Tap(camera.ToScreen(new(next, 0))).Run(1);
        Assert.Equal(["picked", "dropped", "there"], told);
        Assert.True(Vector2.Distance(goal, spoon.Node.WorldPosition) < 0.01f);
    }

    [Fact]
    public void A_thing_that_was_dropped_too_early_turns_round_if_its_place_is_tapped()
    {
        Begin();
        host.Drag(camera.ToScreen(home), camera.ToScreen(new(-1, 3))).Run(0.1f).Tap(camera.ToScreen(goal)).Run(1);
        Assert.Equal(["picked", "dropped", "picked", "dropped", "there"], told);
    }
}
