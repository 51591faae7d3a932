using Tests.Engine;

namespace Tests.Common.Kit;

public class FingerTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly List<string> told = [];

    public FingerTests() => host.Scene.Root.Add("Camera").Add<Camera>();

    HandGesture Tap(string name) => HandGesture.Tap(Vector2.Zero) with { OnComplete = () => told.Add(name) };

    Node[] Hands => [.. host.Scene.Root.AllBelow<Canvas>().SelectMany(canvas => canvas.Node.Children).Where(child => child.Name == "Hand")];

    [Fact]
    public void A_chain_plays_its_passes_and_ends_once()
    {
        var tutorial = new FingerTutorial(Tap("a"), Tap("b")) { Loops = 2 };
        tutorial.OnComplete += () => told.Add("end");
        tutorial.Play();
        host.Run(1);
        tutorial.NextStep();
        host.Run(6);
        Assert.Equal(["a", "b", "a", "b", "end"], told);
        Assert.False(Hands.Single().Active);
    }

    [Fact]
    public void Hands_are_lent_and_given_back()
    {
        for (var i = 0; i < 50; i++)
        {
            var hint = FingerTutorial.Repeat(Tap("never"));
            host.Run(0.1f);
            hint.Stop();
        }
        Assert.Single(Hands);
        var (first, second) = (FingerTutorial.Repeat(Tap("first")), FingerTutorial.Repeat(Tap("second")));
        first.Stop();
        first.Stop();
        host.Run(1.5f);
        Assert.Equal(["second"], told);
        Assert.True(second.IsPlaying);
        Assert.Equal(2, Hands.Length);
    }

    [Fact]
    public void A_touch_hides_the_hand_for_a_moment()
    {
        FingerTutorial.Repeat(HandGesture.TapNHold(Vector2.Zero, 20));
        bool IsSeen() => Hands[0].Find("Picture")!.Require<Image>().Tint.A > 0.5f;
        host.Run(1);
        Assert.True(IsSeen());
        host.Press(new Vector2(100, 100)).Run(2);
        Assert.False(IsSeen());
        host.Release(new Vector2(100, 100)).Run(0.3f);
        Assert.False(IsSeen());
        host.Run(1.3f);
        Assert.True(IsSeen());
    }

    /// <summary>The hint points at the first thing of a list, but the child has scrolled on, and thinks.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_list_stays_where_the_child_has_scrolled_it_until_it_has_thought_for_long(bool byWheel)
    {
        var clicks = 0;
        var list = host.Scene.Root.AddCanvas().Node.AddList("List", new(400, 400));
        for (var i = 0; i < 30; i++) list.Content.Node.AddButton("ui/buttons/round-primary", clicked: () => clicks++);
        DefaultHintService.Of(list.Node).StartTapHint(list.Content.Node.Children[0]);
        var (place, seen) = (HeadlessHost.PlaceOf(list.Node), list.Content.Node);
        bool IsHandSeen() => Hands.Any(hand => hand.Active);
        host.Run(3);
        Assert.True(IsHandSeen());

        if (byWheel) host.Wheel(place, -3);
        else host.Drag(place, place + new Vector2(0, 200), 0.3f);
        Assert.False(IsHandSeen());
        host.RunUntil(() => list.Speed == default, 4);
        var found = seen.Position;
        host.Run(9.8f);
        Assert.Equal((true, found), (list.Place.Y < 0.98f, seen.Position));

        host.Run(0.5f); // the hint calls the list back, and what glides by isn't meant
        Assert.NotEqual(found, seen.Position);
        host.Tap(place);
        found = seen.Position;
        host.Run(5);
        Assert.Equal((0, found), (clicks, seen.Position));
        host.Tap(place).Run(8);
        Assert.Equal((1, true, true), (clicks, list.Place.Y > 0.99f, IsHandSeen()));
    }

    [Fact]
    public void The_hand_carries_from_the_thing_to_its_place_wherever_they_are()
    {
        var (item, place) = (host.Scene.Root.Add("Item", new(-3, 1)), host.Scene.Root.AddCanvas().Node.AddFrame("Place", new(400, 200)));
        FingerTutorial.Repeat(HandGesture.DragNDrop(1, item, place.Node));
        host.Run(0.45f);
        Assert.InRange(Vector2.Distance(HeadlessHost.PlaceOf(Hands[0]), HeadlessHost.PlaceOf(item)), 0, 3);
        host.Run(1.15f);
        Assert.InRange(Vector2.Distance(HeadlessHost.PlaceOf(Hands[0]), HeadlessHost.PlaceOf(place.Node)), 0, 3);
    }

    [Fact]
    public void A_hand_goes_to_and_fro_tells_its_waypoints_and_stands_still_in_a_pause()
    {
        var gesture = HandGesture.Drag(1, new Vector2(-3, 0), new Vector2(0, 0), new Vector2(3, 0)) with
        {
            Loops = 2,
            LoopMode = LoopMode.BackAndForth,
            Path = PathType.Linear,
            OnWaypoint = number => told.Add($"at {number}"),
            OnCycle = () => told.Add("once"),
        };
        Assert.Equal(gesture.Seconds + 2, (gesture with { Speed = 2 }).Seconds, 0.01f);
        new FingerTutorial(gesture).Play();
        host.Run(1);
        PauseManager.SetPause(true);
        host.Run(5);
        Assert.DoesNotContain("once", told);
        PauseManager.SetPause(false);
        host.Run(5);
        Assert.Equal(["at 1", "at 2", "once", "at 1", "at 0", "once"], told);
    }

    [Fact]
    public void A_hold_without_a_duration_lasts() => Assert.True(HandGesture.TapNHold(Vector2.Zero).PoseAt(600).IsPressed);

    [Fact]
    public void A_double_tap_can_swell() =>
        Assert.True(HandGesture.DoubleTap(Vector2.Zero, swells: true).PoseAt(0).Size > HandGesture.DoubleTap(Vector2.Zero).PoseAt(0).Size);

    [Fact]
    public void A_bezier_way_is_drawn_by_its_control_points()
    {
        var way = HandGesture.Drag(1, new Vector2(0, 0), new Vector2(0, 4), new Vector2(4, 4), new Vector2(4, 0)) with
        {
            Path = PathType.CubicBezier,
        };
        Assert.InRange(Vector2.Distance(((FingerPlace)new Vector2(2, 3)).OnScreen, way.PlaceAt(0.5f)), 0, 0.1f);
        Assert.Equal((0, 1), (way.WaypointAt(0.9f), way.WaypointAt(1)));
    }

    [Fact]
    public void A_game_can_lead_a_hand_itself_and_points_beside_things_of_the_interface()
    {
        var button = host.Scene.Root.AddCanvas().Node.AddFrame("Button", new(400, 200)).Node;
        var finger = Finger.Take();
        finger.PutAt(button);
        finger.SetAnimation(FingerAnimations.Tap_Down, FingerAnimations.Tap_Down_Idle, loop: true);
        host.Run(2);
        Assert.True(finger.IsPressed && Vector2.Distance(HeadlessHost.PlaceOf(button), finger.Tip) < 0.1f);
        finger.MoveTo(new FingerPlace(button, new(0, -150)), 0.5f);
        host.Run(1);
        Assert.Equal(100, HeadlessHost.PlaceOf(button).Y - finger.Tip.Y, 0.5f);
        finger.Release();
        Assert.True(finger.IsAvaliable);
    }
}
