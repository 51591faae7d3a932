using static Engine.Interface.Interface;

namespace Tests.Engine.Interface;

public class PointerTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly List<string> heard = [];

    static Node Root => World.Scene!.Root;

    sealed class Ears(List<string> heard, bool drags = false) : Component, IPointerDown, IPointerUp, IPointerClick,
    IPointerEnter, IPointerExit
    {
        public void OnPointerDown(PointerEvent e) => Hear("down");
        public void OnPointerUp(PointerEvent e) => Hear("up");
        public void OnPointerClick(PointerEvent e) => Hear("click");
        public void OnPointerEnter(PointerEvent e) => Hear("enter");
        public void OnPointerExit(PointerEvent e) => Hear("exit");

        void Hear(string what) => heard.Add($"{Node.Name} {what}");

        protected internal override void OnCreate()
        {
            if (drags) Node.Add(new Hands(heard));
        }
    }

    sealed class Hands(List<string> heard) : Component, IDragStart, IDrag, IDragEnd
    {
        public void OnDragStart(PointerEvent e) => heard.Add($"{Node.Name} start");
        public void OnDrag(PointerEvent e)
        {
            Node.WorldPosition = e.PlaceFor(Node);
            heard.Add($"{Node.Name} drag");
        }
        public void OnDragEnd(PointerEvent e) => heard.Add($"{Node.Name} end");
    }

    sealed class Nest(List<string> heard) : Component, IDragStart, IDrop
    {
        public void OnDragStart(PointerEvent e) { }
        public void OnDrop(PointerEvent e) => heard.Add($"{Node.Name} got something");
    }

    Node AddBall(string name, Vector2 position, bool drags = false)
    {
        var ball = Root.Add(name, position);
        ball.Add(new CircleCollider { Radius = 1 });
        ball.Add(new Ears(heard, drags));
        return ball;
    }

    string Heard()
    {
        var all = string.Join(", ", heard);
        heard.Clear();
        return all;
    }

    [Fact]
    public void The_interface_keeps_a_press_from_the_world()
    {
        Root.Add("Camera").Add(new Camera());
        AddBall("Ball", default);
        var canvas = Root.AddCanvas().Node;
        var card = canvas.AddImage("ui/panels/card", size: new(300, 300));
        host.Tap("Ball");
        Assert.Equal("", Heard());
        card.TakesTouches = false;
        host.Run(0.5f).Tap("Ball");
        Assert.Equal("Ball enter, Ball down, Ball up, Ball click", Heard());
        card.TakesTouches = true;
        card.Node.Add(new AlphaGroup { BlocksTouches = false });
        host.Run(0.5f).Tap("Ball");
        Assert.Equal("Ball down, Ball up, Ball click", Heard());
    }

    [Fact]
    public void A_click_needs_press_and_release_on_the_same_living_thing()
    {
        Root.Add("Camera").Add(new Camera());
        var left = AddBall("Left", new(-3, 0));
        AddBall("Right", new(3, 0));
        host.Drag("Left", "Right");
        Assert.Equal("Left enter, Left down, Left exit, Right enter, Left up", Heard());
        var place = HeadlessHost.PlaceOf(left);
        host.Press(place);
        heard.Clear();
        left.Active = false;
        host.Release(place);
        Assert.Equal("", Heard());
    }

    [Fact]
    public void A_drag_begins_with_the_first_movement_and_comes_once_a_frame()
    {
        Root.Add("Camera").Add(new Camera());
        var ball = AddBall("Ball", default, drags: true);
        var place = HeadlessHost.PlaceOf(ball);
        host.Press(place).Run(0.5f);
        Assert.Equal("Ball enter, Ball down", Heard());
        host.Move(place + new Vector2(1, 0));
        host.Move(place + new Vector2(200, 0));
        host.Release(place + new Vector2(200, 0));
        Assert.Equal("Ball start, Ball drag, Ball drag, Ball up, Ball end", Heard());
        Assert.Equal(3, ball.X, 2);
    }

    [Fact]
    public void In_a_slow_frame_a_quick_hand_touches_and_drops_things_where_it_did()
    {
        Root.Add("Camera").Add(new Camera());
        var left = HeadlessHost.PlaceOf(AddBall("Left", new(-3, 0)));
        var right = HeadlessHost.PlaceOf(AddBall("Right", new(3, 0)));
        Pointer.Press(left);
        Pointer.Move(right);
        Pointer.Release(right);
        Pointer.Move(left);
        host.Run(0.1f);
        Assert.Equal("Left enter, Left down, Left exit, Right enter, Left up, Right exit, Left enter", Heard());
    }

    [Fact]
    public void A_window_that_is_minimised_lets_go_and_the_next_tap_counts()
    {
        Root.Add("Camera").Add(new Camera());
        var place = HeadlessHost.PlaceOf(AddBall("Ball", default, drags: true));
        host.Press(place).Move(place + new Vector2(9, 0)).Minimise();
        Assert.EndsWith("Ball end", Heard());
        host.Minimise(false).Run(0.5f).Tap("Ball");
        Assert.Equal("Ball down, Ball up, Ball click", Heard());
    }

    [Fact]
    public void What_is_let_go_over_another_thing_is_dropped_there_and_never_on_itself()
    {
        Root.Add("Camera").Add(new Camera());
        foreach (var (name, x) in new[] { ("Left", -3f), ("Right", 3f) })
        {
            var nest = Root.Add(name, new(x, 0));
            nest.Add(new CircleCollider { Radius = 1 });
            nest.Add(new Nest(heard));
        }
        host.Drag("Left", "Right");
        Assert.Equal("Right got something", Heard());
        var place = HeadlessHost.PlaceOf(host.Find("Left"));
        host.Drag(place, place + new Vector2(30, 0));
        Assert.Equal("", Heard());
        host.Press(place).Move(place + new Vector2(30, 0));
        host.Find("Left").Destroy();
        host.Step();
        host.Release(HeadlessHost.PlaceOf(host.Find("Right")));
        Assert.Equal("", Heard());
    }

    [Fact]
    public void A_button_in_a_list_clicks_until_the_list_moves()
    {
        var clicks = 0;
        var list = Root.AddCanvas().Node.AddList("List", new(400, 400));
        for (var i = 0; i < 6; i++) list.Content.Node.AddButton("ui/buttons/round-primary", name: $"Button{i}", clicked: () => clicks++);
        host.Step();
        var place = HeadlessHost.PlaceOf(host.Find("Button1"));
        host.Press(place).Move(place + new Vector2(0, 4)).Release(place + new Vector2(0, 4));
        Assert.Equal((1, 0f), (clicks, list.Content.Position.Y));
        host.Press(place);
        for (var i = 1; i <= 10; i++) host.Move(place + new Vector2(0, 12 * i));
        Assert.InRange(list.Content.Position.Y, 150, 190);
        host.Release(place + new Vector2(0, 120));
        Assert.Equal(1, clicks);
        Assert.False(host.Find("Button1").Require<Button>().IsHeld);
        host.Run(2);
        Assert.InRange(list.Content.Position.Y, 300, list.Content.FullSize.Y - 400);
        host.Tap("Button0");
        Assert.Equal(1, clicks);
    }

    /// <summary>Small fingers slip. Who scrolls goes farther, or takes longer.</summary>
    [Fact]
    public void In_a_list_a_short_touch_that_slips_clicks_once_and_the_list_stays()
    {
        var clicks = 0;
        var list = Root.AddCanvas().Node.AddList("List", new(400, 400));
        for (var i = 0; i < 30; i++) list.Content.Node.AddButton("ui/buttons/round-primary", clicked: () => clicks++);
        host.Run(0.5f);
        var place = HeadlessHost.PlaceOf(list.Content.Node.Children[1]);
        for (var angle = 0; angle < 360; angle += 45)
        {
            host.Drag(place, place + new Vector2(25, 0).Turned(angle), 0.15f).Run(0.6f);
            Assert.Equal((angle / 45 + 1, default), (clicks, list.Speed));
        }
        Assert.InRange(list.Content.Position.Y, 0, 30);
        var way = new Vector2(0, 25);
        host.Drag(place, place + way, 0.15f).Run(0.2f).Drag(place, place + way, 0.15f).Run(2); // a double tap
        host.Drag(place, place + way, 0.6f).Run(2).Drag(place, place + 2 * way, 0.15f);
        Assert.Equal((9, true), (clicks, list.Speed.Y > 200));
        host.Drag(place, place + way, 0.1f); // on the gliding list
        Assert.Equal((9, true), (clicks, list.Speed.Y > 200));
    }

    /// <summary>Small children press slowly, and stray meanwhile. Who leaves a button like that has changed its mind.</summary>
    [Fact]
    public void In_a_list_a_slow_tap_that_strays_clicks_unless_it_leaves_the_button()
    {
        var clicks = 0;
        var canvas = Root.AddCanvas();
        var list = canvas.Node.AddList("List", new(400, 400));
        for (var i = 0; i < 30; i++) list.Content.Node.AddButton("ui/buttons/round-primary", clicked: () => clicks++);
        host.Run(0.5f);
        var button = list.Content.Node.Children[1];
        var place = HeadlessHost.PlaceOf(button);
        for (var angle = 0; angle < 360; angle += 45)
        {
            var way = new Vector2(20, 0).Turned(angle);
            host.Drag(place, place + way, 0.45f).Run(0.2f).Tap(place + 1.4f * way).Run(0.6f); // a double tap
        }
        Assert.Equal((8, default), (clicks, list.Speed));
        var edge = place + new Vector2(button.Frame.Area.Width * canvas.ScreenScale / 2 - 5, 0);
        host.Drag(edge, edge + new Vector2(12, 16), 0.45f);
        Assert.Equal(8, clicks);
    }

    /// <summary>Who holds a button and lets go elsewhere has changed its mind.</summary>
    [Theory]
    [InlineData(0.1f, false, 1)]
    [InlineData(0.1f, true, 0)]
    [InlineData(0.6f, false, 0)]
    public void A_short_touch_that_slips_onto_a_neighbour_clicks_what_it_came_down_on_unless_that_is_covered(
        float seconds, bool isCovered, int clicks)
    {
        var clicked = new int[2];
        var canvas = Root.AddCanvas().Node;
        for (var i = 0; i < 2; i++)
        {
            var button = i;
            canvas.AddButton("ui/buttons/round-primary", position: new(100 * i, 0), size: new(100), name: $"Button{i}",
                clicked: () => clicked[button]++);
        }
        host.Step();
        var place = HeadlessHost.PlaceOf(host.Find("Button0")) + new Vector2(20, 0);
        host.Press(place).Run(seconds);
        if (isCovered) Root.AddCanvas("Question", order: 9).Node.AddCurtain(Color.Black);
        host.Move(place + new Vector2(20, 0)).Release(place + new Vector2(20, 0));
        Assert.Equal([clicks, 0], clicked);
    }

    sealed class Drum : Component, IQuickTaps;

    [Fact]
    public void A_second_tap_right_after_the_first_belongs_to_it_unless_quick_taps_are_the_play()
    {
        Root.Add("Camera").Add(new Camera());
        var ball = AddBall("Ball", default, drags: true);
        var place = HeadlessHost.PlaceOf(ball);
        host.Tap(place);
        foreach (var (pause, counts) in new[] { (0.05f, false), (0.2f, false), (0.5f, true), (0.4f, false) })
        {
            heard.Clear();
            host.Run(pause).Tap(place + new Vector2(9, 5));
            Assert.Equal(counts ? "Ball down, Ball up, Ball click" : "", Heard());
        }
        host.Run(1).Tap(place);
        heard.Clear();
        host.Run(0.1f).Press(place).Run(0.3f); // a hold
        Assert.Equal("Ball down", Heard());
        host.Release(place).Run(0.1f).Drag(place, place + new Vector2(200, 0), 0.1f);
        Assert.Equal(3, ball.X, 1);
        ball.Add(new Drum());
        heard.Clear();
        host.Tap("Ball").Tap("Ball");
        Assert.Equal(2, heard.Count(what => what == "Ball click"));
    }

    /// <summary>The first tap leads to another picture.</summary>
    /// <param name="beat">The seconds from one tap to the next.</param>
    /// <param name="touch">Those for which each lasts.</param>
    /// <param name="slip">The pixels by which it slips.</param>
    /// <param name="clicks">How many of the next five count.</param>
    [Theory]
    [InlineData(0.2f, 0.1f, 0, 0)]
    [InlineData(0.5f, 0.1f, 0, 0)]
    [InlineData(0.5f, 0.35f, 0, 0)]
    [InlineData(0.35f, 0.1f, 25, 0)]
    [InlineData(0.7f, 0.1f, 0, 5)]
    [InlineData(0.7f, 0.1f, 25, 5)]
    public void A_finger_that_taps_on_means_the_picture_in_which_it_began(float beat, float touch, float slip, int clicks)
    {
        var clicked = 0;
        var place = HeadlessHost.PlaceOf(
            Root.AddCanvas().Node.AddButton("ui/buttons/round-primary", size: new(300), clicked: () => clicked++).Node);
        void Tap()
        {
            host.Drag(place, place + new Vector2(slip, 0), touch);
            host.Run(beat - touch);
        }
        Tap();
        Pointer.SeesAnew();
        clicked = 0;
        for (var i = 0; i < 5; i++) Tap();
        Assert.Equal(clicks, clicked);
        host.Run(0.5f).Tap(place);
        Assert.Equal(clicks + 1, clicked);
    }

    [Fact]
    public void In_a_new_picture_a_drumming_finger_is_awaited_for_four_seconds_and_free_to_pull_or_to_go_elsewhere()
    {
        Root.Add("Camera").Add(new Camera());
        var ball = AddBall("Ball", default, drags: true);
        var place = HeadlessHost.PlaceOf(ball);
        host.Tap(place);
        Pointer.SeesAnew();
        heard.Clear();
        var taps = 0;
        for (; heard.Count == 0; taps++) host.Tap(place).Run(0.2f);
        Assert.InRange(taps, 11, 14);
        var half = new Vector2(35, 0);
        host.Run(1).Tap(place - half);
        Pointer.SeesAnew();
        heard.Clear();
        host.Tap(place - half).Tap(place + half);
        Assert.Equal("Ball down, Ball up, Ball click", Heard());
        host.Tap(place);
        Pointer.SeesAnew();
        host.Run(0.2f).Drag(place, place + new Vector2(200, 0), 0.3f);
        Assert.Equal(place.X + 200, HeadlessHost.PlaceOf(ball).X, 1f);
    }

    [Fact]
    public void Who_taps_too_early_where_the_next_button_will_be_is_heard_at_the_next_tap()
    {
        var clicks = 0;
        var place = HeadlessHost.PlaceOf(Root.AddCanvas().Node.AddButton("ui/buttons/round-primary", clicked: () => clicks++).Node);
        var cover = Root.AddCanvas("Cover", order: 9).Node;
        cover.AddCurtain(Color.Black);
        var since = Time.RealNow;
        host.Run(0.3f).Tap(place);
        cover.Destroy();
        Pointer.SeesAnew(since);
        host.Run(0.3f).Tap(place);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_press_that_stops_a_gliding_list_is_no_tap()
    {
        var clicks = 0;
        var list = Root.AddCanvas().Node.AddList("List", new(400, 400));
        for (var i = 0; i < 30; i++) list.Content.Node.AddButton("ui/buttons/round-primary", clicked: () => clicks++);
        host.Step();
        var place = HeadlessHost.PlaceOf(list.Node);
        host.Drag(place, place + new Vector2(0, 120), 0.1f).Run(0.1f);
        Assert.InRange(list.Speed.Y, 500, 5000);
        host.Tap(place);
        Assert.Equal((0, default), (clicks, list.Speed));
        host.Run(0.5f).Tap(place);
        Assert.Equal(1, clicks);
        host.Drag(place, place - new Vector2(0, 180), 0.1f).Run(0.3f); // back to its beginning, which has stopped it
        var first = HeadlessHost.PlaceOf(list.Content.Node.Children[0]);
        host.Tap(first);
        Assert.Equal(1, clicks);
        host.Run(0.5f).Tap(first);
        Assert.Equal(2, clicks);
    }

    /// <summary>Small children hold a tablet like that.</summary>
    [Fact]
    public void A_thumb_at_the_edge_leaves_the_game_to_the_other_fingers()
    {
        Root.Add("Camera").Add(new Camera());
        var place = HeadlessHost.PlaceOf(AddBall("Ball", default));
        Pointer.Press(new(9, 9), finger: 1);
        host.Run(0.6f);
        Pointer.Press(place, finger: 2);
        host.Run(0.6f);
        Pointer.Press(new(200, 9), finger: 3); // the second finger holds something
        Pointer.Move(new(12, 12), finger: 1);
        Pointer.Release(new(12, 12), finger: 1);
        host.Run(0.1f);
        Assert.Equal(("Ball enter, Ball down", place), (Heard(), Pointer.Position));
        Pointer.Release(place, finger: 2);
        host.Run(0.1f);
        Assert.Equal("Ball up, Ball click", Heard());
    }

    /// <summary>A thumb rests on a button at the edge, and a palm comes down beside the finger that plays.</summary>
    [Fact]
    public void What_only_lies_on_the_glass_counts_for_nothing()
    {
        Root.Add("Camera").Add(new Camera());
        var ball = AddBall("Ball", default, drags: true);
        var clicks = 0;
        var button = Root.AddCanvas().Node.AddButton("ui/buttons/round-primary", position: new(600, 0), clicked: () => clicks++);
        var (place, edge) = (HeadlessHost.PlaceOf(ball), HeadlessHost.PlaceOf(button.Node));
        Pointer.Press(edge, finger: 1);
        host.Run(1);
        Pointer.Press(place, finger: 2);
        host.Run(1);
        Pointer.Press(new(9, 9), finger: 3);
        for (var i = 1; i <= 10; i++, host.Step()) Pointer.Move(place + new Vector2(-20 * i, 0), finger: 2);
        host.Run(0.1f);
        Assert.InRange(HeadlessHost.PlaceOf(ball).X, place.X - 201, place.X - 199);
        Assert.Equal((false, 1f), (Pointer.HasSecond, Pointer.Pinch));
        Pointer.Release(place, finger: 2);
        Pointer.Release(edge, finger: 1);
        host.Run(0.1f);
        Assert.Equal((0, false), (clicks, button.IsHeld));
        Pointer.Press(edge, finger: 1); // the palm is still there
        host.Run(0.1f);
        Pointer.Release(edge, finger: 1);
        host.Run(0.1f);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_second_finger_that_comes_as_the_first_one_leaves_taps_nothing_again()
    {
        Root.Add("Camera").Add(new Camera());
        var clicks = 0;
        var place = HeadlessHost.PlaceOf(Root.AddCanvas().Node.AddButton("ui/buttons/round-primary", clicked: () => clicks++).Node);
        Pointer.Press(place, finger: 1);
        host.Run(0.1f);
        Pointer.Press(place + new Vector2(30, 0), finger: 2);
        Pointer.Release(place, finger: 1);
        host.Run(0.1f);
        Pointer.Release(place + new Vector2(30, 0), finger: 2);
        host.Run(0.1f);
        Assert.Equal(1, clicks);
    }

    /// <summary>Three fingers swipe to another window; the system tells so only after they have come down.</summary>
    [Fact]
    public void A_gesture_of_the_system_taps_nothing_and_the_next_tap_counts()
    {
        Root.Add("Camera").Add(new Camera());
        var clicks = 0;
        var place = HeadlessHost.PlaceOf(Root.AddCanvas().Node.AddButton("ui/buttons/round-primary", clicked: () => clicks++).Node);
        for (var finger = 1; finger <= 3; finger++) Pointer.Press(place, finger);
        host.Run(0.1f);
        Pointer.Cancel(finger: 1);
        Pointer.Cancel(finger: 2);
        Pointer.Release(place, finger: 3);
        host.Run(0.1f);
        Assert.Equal((0, false, 0), (clicks, Pointer.IsDown, Pointer.Touches.Count));
        Pointer.Press(place, finger: 4);
        host.Run(0.1f);
        Pointer.Release(place, finger: 4);
        host.Run(0.1f);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_lone_finger_that_rests_ends_its_press_and_begins_again_when_it_moves()
    {
        Pointer.Press(new(200, 200), finger: 1);
        host.Run(2);
        Assert.True(Pointer.IsDown);
        host.Run(2.5f);
        Assert.False(Pointer.IsDown);
        Pointer.Move(new(260, 200), finger: 1);
        host.Run(0.1f);
        Assert.Equal((true, new Vector2(260, 200)), (Pointer.IsDown, Pointer.Position));
    }

    [Fact]
    public void The_mouse_takes_over_from_a_finger_whose_end_was_never_reported()
    {
        var place = new Vector2(100, 100);
        Pointer.Press(new(300, 200), finger: 1);
        host.Step();
        Pointer.IsHolding = true;
        Pointer.Move(new(400, 200), finger: 1);
        host.Run(1).Tap(place).Run(0.1f);
        Assert.Equal(new(400, 200), Pointer.Position);
        host.Run(3).Press(place).Run(0.1f);
        Assert.Equal((true, place), (Pointer.IsDown, Pointer.Position));
        host.Release(place);
        Assert.False(Pointer.IsDown);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(0.2f, false)]
    [InlineData(2, true)]
    public void Two_fingers_pinch_if_they_come_together_or_the_first_one_holds_what_can_be_resized(float pause, bool isPinchable)
    {
        Pointer.Press(new(300, 200), finger: 1);
        if (pause > 0) host.Step();
        Pointer.IsHolding = Pointer.IsPinchable = isPinchable;
        host.Run(pause);
        Pointer.Press(new(400, 200), finger: 2);
        host.Run(0.1f);
        var size = 1f;
        for (var x = 410; x <= 500; x += 10, size *= Pointer.Pinch)
        {
            Pointer.Move(new(x, 200), finger: 2);
            host.Step();
        }
        Assert.Equal((2, new Vector2(300, 200)), (MathF.Round(size, 3), Pointer.Position));
    }

    [Fact]
    public void An_item_leaves_its_list_for_the_world()
    {
        Root.Add("Camera").Add(new Camera());
        var ball = AddBall("Ball", new(5, 0), drags: true);
        var list = Root.AddCanvas().Node.AddList("List", new(400, 400));
        for (var i = 0; i < 6; i++) list.Content.Node.AddButton("ui/buttons/round-primary", name: $"Button{i}");
        host.Step();
        var place = HeadlessHost.PlaceOf(host.Find("Button1"));
        host.Press(place);
        Grab(ball);
        for (var i = 1; i <= 10; i++) host.Move(place + new Vector2(-30, 5) * i);
        host.Release(place + new Vector2(-300, 50));
        Assert.Equal(("Ball start", "Ball end", 0f), (heard[0], heard[^1], list.Content.Position.Y));
        Assert.InRange(Vector2.Distance(place + new Vector2(-300, 50), HeadlessHost.PlaceOf(ball)), 0, 0.01f);
    }

    [Fact]
    public void A_group_that_is_switched_off_keeps_touches_but_does_not_react()
    {
        Root.Add("Camera").Add(new Camera());
        AddBall("Ball", default);
        var clicks = 0;
        var canvas = Root.AddWorldCanvas("Cloud", default, new(300, 300));
        var group = canvas.Node.Add(new AlphaGroup());
        canvas.Node.AddButton("ui/buttons/round-primary", name: "Play", clicked: () => clicks++);
        host.Tap("Play");
        group.Interactable = false;
        host.Tap("Play");
        Assert.Equal((1, ""), (clicks, Heard()));
    }

    [Fact]
    public void Two_fingers_pinch_and_twist_and_so_does_the_wheel()
    {
        Pointer.Press(new(100, 100), finger: 7);
        host.Step();
        Pointer.Press(new(200, 100), finger: 8);
        host.Step();
        Assert.Equal((1f, 0f), (Pointer.Pinch, Pointer.Twist));
        Pointer.Move(new(100, 300), finger: 8);
        host.Step();
        Assert.Equal((2, 90), (Pointer.Pinch, Pointer.Twist));
        Pointer.Release(new(100, 300), finger: 8);
        host.Step();
        Pointer.Turn(-1);
        host.Step();
        Assert.InRange(Pointer.Pinch, 0.8f, 0.99f);
        Keys.Press(Key.Shift);
        Pointer.Turn(1);
        host.Step();
        Assert.Equal((1, 10), (Pointer.Pinch, Pointer.Twist));
    }
}
