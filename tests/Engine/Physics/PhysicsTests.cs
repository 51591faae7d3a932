using System.Runtime.CompilerServices;

namespace Tests.Engine.Physics;

using Physics = global::Engine.Physics.Physics;

public sealed class PhysicsTests
{
    sealed class MeadowScene : Scene;

    /// <summary>Notes the callbacks that it gets.</summary>
    sealed class Diary : Component, ITriggerEnter, ITriggerStay, ITriggerExit, ICollisionEnter, ICollisionExit
    {
        public readonly List<string> Lines = [];

        public int Stays { get; private set; }

        public void OnTriggerEnter(Collider other) => Lines.Add($"in {other.Node}");
        public void OnTriggerStay(Collider other) => Stays++;
        public void OnTriggerExit(Collider other) => Lines.Add($"out {other.Node}");
        public void OnCollisionEnter(Collider other) => Lines.Add($"hit {other.Node}");
        public void OnCollisionExit(Collider other) => Lines.Add($"left {other.Node}");
    }

    readonly HeadlessHost host;
    readonly Node root;

    public PhysicsTests()
    {
        host = new();
        SceneList.Add("Meadow", typeof(MeadowScene));
        host.Start("Meadow");
        root = host.Scene.Root;
    }

    Node Thing<T>(string name, Vector2 at, T collider) where T : Collider
    {
        var node = root.Add(name, at);
        node.Add(collider);
        return node;
    }

    void StepPhysics() => host.Step(Time.PhysicsStep);

    [Fact]
    public void A_ball_falls_through_a_trigger_and_bounces_to_the_height_that_its_bounce_gives()
    {
        var ground = Thing("Ground", new(0, -1), new BoxCollider(10, 2)).Add(new Diary());
        var gate = Thing("Gate", new(0, 2), new BoxCollider(1, 0.5f) { IsTrigger = true }).Add(new Diary());
        var ball = Thing("Ball", new(0, 4), new CircleCollider(0.25f) { Bounce = 0.8f });
        ball.Add(new Body());

        host.RunUntil(() => ground.Lines.Count > 0, 2);
        Assert.Equal(["hit Ball"], ground.Lines);
        Assert.Equal(["in Ball", "out Ball"], gate.Lines);
        Assert.True(gate.Stays > 1);

        var top = 0f;
        for (var i = 0; i < 80; i++)
        {
            host.Step();
            top = MathF.Max(top, ball.Y);
        }
        Assert.Equal(0.25f + 3.75f * 0.64f, top, 0.2f);
        host.Run(10);
        Assert.Equal(0.25f, ball.Y, 0.03f);
        Assert.Equal("left Ball", ground.Lines[1]);
    }

    [Fact]
    public void Things_moved_by_code_report_in_the_same_physics_step_and_both_sides_hear_it()
    {
        var doll = Thing("Doll", new(-3, 0), new BoxCollider(1, 2) { IsTrigger = true });
        var hand = doll.Add("Hand", new(1, 0));
        hand.Add(new CircleCollider(0.2f));
        doll.Add(new Body { Kind = BodyKind.Kinematic });
        var dollSide = doll.Add(new Diary());
        var sofaSide = Thing("Sofa", new(3, 0), new BoxCollider(2, 1) { IsTrigger = true }).Add(new Diary());
        StepPhysics();
        Assert.Empty(dollSide.Lines);

        doll.X = 1.2f;
        StepPhysics();
        Assert.Equal(["in Hand"], sofaSide.Lines);
        Assert.Equal(["in Sofa"], dollSide.Lines);
        StepPhysics();
        Assert.Equal((1, 1), (sofaSide.Stays, dollSide.Stays));
        doll.X = -3;
        StepPhysics();
        Assert.Equal(["in Hand", "out Hand"], sofaSide.Lines);
        Assert.Equal(["in Sofa", "out Sofa"], dollSide.Lines);
    }

    public static TheoryData<string, Action<Node>> SwitchesOff => new()
    {
        { "component", cup => cup.Require<Collider>().Enabled = false },
        { "node", cup => cup.Active = false },
        { "destroyed node", cup => cup.Destroy() },
        { "destroyed component", cup => cup.Require<Collider>().Destroy() },
        { "layer", cup => { cup.Layer = 5; Physics.IgnoreLayers(0, 5); } },
    };

    [Theory, MemberData(nameof(SwitchesOff))]
    public void Switching_either_side_off_reports_exit_once(string how, Action<Node> switchOff)
    {
        var table = Thing("Table", default, new BoxCollider(2, 1) { IsTrigger = true }).Add(new Diary());
        var cup = Thing("Cup", default, new BoxCollider(0.2f, 0.2f));
        StepPhysics();
        switchOff(cup);
        StepPhysics();
        StepPhysics();
        Assert.True(table.Lines is ["in Cup", "out Cup"], $"{how}: {string.Join(", ", table.Lines)}");
    }

    [Fact]
    public void A_callback_may_destroy_and_switch_off_what_touches()
    {
        var mouth = root.Add("Mouth");
        mouth.Add(new BoxCollider(1, 1) { IsTrigger = true });
        var eaten = 0;
        mouth.Add(new Eater { Ate = other => { eaten++; other.Node.Active = false; other.Node.Destroy(); } });
        for (var i = 0; i < 5; i++) Thing($"Cherry {i}", new(i * 0.1f, 0), new CircleCollider(0.1f) { IsTrigger = true });
        StepPhysics();
        StepPhysics();
        Assert.Equal(5, eaten);
        Assert.Single(Physics.At(default));
    }

    sealed class Eater : Component, ITriggerEnter
    {
        public required Action<Collider> Ate;
        public void OnTriggerEnter(Collider other) => Ate(other);
    }

    [Theory, InlineData(30), InlineData(95)]
    public void A_fast_ball_does_not_pass_through_a_thin_wall(float speed)
    {
        Thing("Wall", new(5, 0), new BoxCollider(0.05f, 4));
        var ball = Thing("Ball", default, new CircleCollider(0.1f));
        ball.Add(new Body { GravityScale = 0 }).AddImpulse(new(speed, 0));
        host.Run(1);
        Assert.True(ball.X < 5, $"the ball is at {ball.X}");
    }

    [Fact]
    public void Queries_see_turned_scaled_and_mirrored_things_where_they_are_now()
    {
        var doll = root.Add("Doll", new(2, 0));
        var flag = doll.Add("Flag", new(1, 0));
        flag.Add(new PolygonCollider(new(0, 0), new(2, 0), new(2, 1), new(1, 0.2f), new(0, 1)));
        Assert.Single(Physics.At(new(4.9f, 0.5f)));
        Assert.Empty(Physics.At(new(4, 0.6f)));

        doll.Scale = new(-2, 2);
        Assert.Empty(Physics.At(new(4.9f, 0.5f)));
        Assert.Single(Physics.At(new(-3.8f, 1)));
        flag.Rotation = 90;
        Assert.Single(Physics.At(new(0.2f, 3.8f)));
        Assert.Single(Physics.InCircle(new(1.5f, 2), 0.9f));
        Assert.Empty(Physics.InCircle(new(1.5f, 2), 0.8f));
        Assert.Empty(Physics.InBox(new(new(-5, 0), new(5, 5)), layers: 1 << 3));

        var hit = Assert.Single(Physics.Ray(new(5, 0.1f), new(-3, 0), 10));
        Assert.Equal(1.92f, hit.Point.X, 0.001f);
        Assert.Equal(3.08f, hit.Distance, 0.001f);
        Assert.Empty(Physics.Ray(new(5, 0.1f), new(-1, 0), 3));
    }

    [Fact]
    public void The_top_most_comes_first_also_with_groups_and_pictures_below_the_node()
    {
        Node Item(string name, int order, Node? under = null)
        {
            var node = (under ?? root).Add(name);
            node.Add(new BoxCollider(1, 1));
            node.Add("Look").Add(new Sprite { SortingOrder = order });
            return node;
        }
        Item("Front", 5);
        Item("Back", -5);
        var doll = root.Add("Doll");
        doll.Add(new SortingGroup { SortingOrder = 2 });
        Item("Hat", 100, doll);
        Item("Hair", 99, doll);
        Item("Early", 0);
        Item("Late", 0);
        var names = Physics.At(default).Select(collider => collider.Node.Name);
        Assert.Equal(["Front", "Hat", "Hair", "Late", "Early", "Back"], names);
    }

    [Fact]
    public void A_picture_gives_its_outline()
    {
        using var surface = SkiaSharp.SKSurface.Create(new SkiaSharp.SKImageInfo(200, 100));
        using var paint = new SkiaSharp.SKPaint { Color = SkiaSharp.SKColors.Red };
        surface.Canvas.DrawRect(0, 0, 40, 100, paint);
        surface.Canvas.DrawRect(0, 80, 200, 20, paint);
        surface.Canvas.DrawCircle(170, 30, 20, paint);
        var node = root.Add("L and a dot", new(10, 0));
        node.Add(new Sprite(Picture.From(surface.Snapshot())) { FlipX = true });
        node.Add(new PolygonCollider());
        (Vector2 At, bool IsHit)[] cases = [(new(10.8f, 0.4f), true), (new(9.5f, -0.4f), true), (new(10, 0), false),
            (new(9.3f, 0.2f), true), (new(9.1f, -0.15f), false)];
        foreach (var (at, isHit) in cases) Assert.True(Physics.At(at).Length == (isHit ? 1 : 0), $"{at}");
    }

    /// <summary>The outline of a robin, as it is traced from its picture. The library's own division never ends on it.</summary>
    [Fact]
    public void An_outline_with_slivers_is_divided()
    {
        int[] robin =
        [
            -6, 26, 5, 26, 5, 25, 11, 24, 12, 22, 14, 22, 16, 20, 16, 18, 19, 14, 19, 11, 20, 11, 20, 5, 21, 5, 22, -2, 23, -2, 22,
            -9, 27, -10, 27, -11, 30, -12, 30, -15, 27, -19, 16, -15, 12, -19, 6, -21, 7, -28, 5, -28, 5, -27, 2, -27, 2, -28, -5,
            -27, -5, -28, -7, -28, -6, -21, -12, -19, -13, -17, -15, -17, -18, -10, -19, -10, -20, -2, -21, -2, -21, 6, -20, 6, -19,
            15, -16, 18, -16, 20, -14, 22, -12, 22, -11, 24, -6, 25,
        ];
        root.Add("Robin").Add(new PolygonCollider([.. robin.Chunk(2).Select(corner => new Vector2(corner[0], corner[1]) * 0.0203125f)]));
        Assert.Single(Physics.At(default));
        Assert.Empty(Physics.At(new(-0.45f, -0.5f)));
    }

    /// <summary>
    /// The outline of a rubber duck's bill. A division that begins at its notch gets the whole outline back again and again.
    /// </summary>
    [Fact]
    public void An_outline_with_a_notch_is_divided()
    {
        root.Add("Bill").Add(new PolygonCollider(new(-0.584375f, 0.05625f), new(-0.6375f, 0.05625f), new(-0.6375f, 0.0296875f),
            new(-0.74375f, 0.05625f), new(-0.7703125f, 0.1890625f), new(-0.6375f, 0.2421875f), new(-0.584375f, 0.375f),
            new(-0.4515625f, 0.5078125f), new(-0.31875f, 0.534375f)));
        Assert.Single(Physics.At(new(-0.7f, 0.15f)));
        Assert.Single(Physics.At(new(-0.45f, 0.45f)));
        Assert.Empty(Physics.At(new(-0.7f, 0.3f)));
    }

    [Fact]
    public void Bodies_and_nodes_move_each_other_in_a_mirrored_world()
    {
        var mirror = root.Add("Mirror");
        mirror.Scale = new(-1, 1);
        var lift = mirror.Add("Lift", new(-2, 0));
        lift.Add(new BoxCollider(2, 0.4f));
        var motor = lift.Add(new Body { Kind = BodyKind.Kinematic, Velocity = new(0, 1) });
        var crate = mirror.Add("Crate", new(-2, 0.5f));
        crate.Add(new BoxCollider(0.5f, 0.5f));
        var weight = crate.Add(new Body());
        host.Run(1);
        Assert.Equal(1, lift.Y, 0.05f);
        Assert.Equal(1.45f, crate.Y, 0.1f);
        Assert.Equal(-2, crate.X, 0.02f);

        motor.Velocity = default;
        motor.MoveTo(new(2, 4));
        StepPhysics();
        Assert.Equal(new Vector2(-2, 4), lift.Position);
        (crate.Position, weight.Velocity) = (new(-2, 8), default);
        host.Run(3);
        Assert.Equal(4.45f, crate.Y, 0.05f);
    }

    [Fact]
    public void A_thing_can_be_held_let_go_switched_off_and_on_and_lose_its_body()
    {
        var ground = Thing("Ground", new(0, -1), new BoxCollider(10, 2)).Add(new Diary());
        var ball = Thing("Ball", new(0, 3), new CircleCollider(0.5f));
        var body = ball.Add(new Body());
        host.Run(0.4f);
        body.Kind = BodyKind.Kinematic;
        ball.Position = new(2, 3);
        host.Run(0.5f);
        Assert.Equal(new Vector2(2, 3), ball.Position);
        body.Kind = BodyKind.Dynamic;
        host.Run(2);
        Assert.Equal(0.5f, ball.Y, 0.03f);

        ball.Active = false;
        Assert.Equal(["hit Ball", "left Ball"], ground.Lines);
        ball.Position = new(0, 1);
        ball.Active = true;
        host.Run(1);
        Assert.Equal(0.5f, ball.Y, 0.03f);
        Assert.Equal("hit Ball", ground.Lines[^1]);

        body.Destroy();
        host.Step();
        var other = Thing("Other", new(0, 3), new CircleCollider(0.5f)).Add(new Body { FixedRotation = true });
        host.Run(2);
        Assert.Equal(1.5f, other.Node.Y, 0.05f);
    }

    [Fact]
    public void A_body_moved_over_time_pushes_what_lies_on_its_way()
    {
        Thing("Ground", new(0, -1), new BoxCollider(20, 2));
        var crate = Thing("Crate", new(2, 0.5f), new BoxCollider(1, 1));
        crate.Add(new Body());
        var broom = Thing("Broom", new(0, 0.6f), new BoxCollider(0.2f, 1));
        broom.Add(new Body { Kind = BodyKind.Kinematic }).MoveTo(new(3, 0.6f), 2);
        host.Run(2.1f);
        Assert.Equal(new Vector2(3, 0.6f), broom.Position);
        Assert.InRange(crate.X, 3.5f, 4.5f);
    }

    [Fact]
    public void What_falls_into_a_glass_stays_in_it_and_a_ball_runs_over_the_joints_of_a_slide()
    {
        Thing("Glass", default, new WallCollider(new(-0.8f, 2), new(-0.5f, 0), new(0.5f, 0), new(0.8f, 2)));
        var cubes = Enumerable.Range(0, 6)
            .Select(i => Thing($"Cube {i}", new(i % 2 * 0.3f - 0.15f, 2 + i * 0.5f), new BoxCollider(0.4f, 0.4f))).ToList();
        cubes.ForEach(cube => cube.Add(new Body()));
        Thing("Slide", new(6, 0),
            new WallCollider([.. Enumerable.Range(0, 13)
            .Select(i => new Vector2(-MathF.Cos(i * MathF.PI / 12), 1 - MathF.Sin(i * MathF.PI / 12)) * 2)]));
        var ball = Thing("Ball", new(4.4f, 2), new CircleCollider(0.2f) { Friction = 0 });
        ball.Add(new Body());
        var farthest = 0f;
        for (var i = 0; i < 180; i++)
        {
            host.Step();
            farthest = MathF.Max(farthest, ball.X);
        }
        Assert.All(cubes, cube => Assert.True(cube.Y > 0 && MathF.Abs(cube.X) < 1, $"{cube} is at {cube.Position}"));
        Assert.InRange(farthest, 7, 8);
    }

    sealed class MoonScene : Scene
    {
        protected override void Build()
        {
            Physics.Gravity = new(0, -1.6f);
            Physics.IgnoreLayers(0, 3);
        }
    }

    [Fact]
    public void Gravity_and_ignored_layers_belong_to_their_scene()
    {
        var (cup, cloud) = (Thing("Cup", default, new BoxCollider(1, 1)).Require<Collider>(),
            Thing("Cloud", default, new BoxCollider(1, 1)).Require<Collider>());
        cloud.Node.Layer = 3;
        SceneList.Add("Moon", typeof(MoonScene));
        var load = World.Load("Moon");
        load.MayActivate = false;
        host.Run(0.1f);
        Assert.Equal((-9.81f, true), (Physics.Gravity.Y, Physics.MayTouch(cup, cloud)));
        load.MayActivate = true;
        host.Run(0.1f);
        Assert.Equal(-1.6f, Physics.Gravity.Y);
        host.Start("Meadow");
        Assert.Equal(-9.81f, Physics.Gravity.Y);
    }

    [Fact]
    public void A_body_that_turns_strikes_what_lies_on_it()
    {
        var lever = Thing("Lever", default, new BoxCollider(3, 0.3f) { Offset = new(1.5f, 0) });
        var body = lever.Add(new Body { Kind = BodyKind.Kinematic });
        var ball = Thing("Ball", new(2, 0.45f), new CircleCollider(0.25f));
        ball.Add(new Body());
        host.Run(0.2f);
        body.TurnTo(30, 0.1f);
        var top = 0f;
        for (var i = 0; i < 60; i++)
        {
            host.Step();
            top = MathF.Max(top, ball.Y);
        }
        Assert.Equal(30, lever.Rotation, 2);
        Assert.InRange(top, 2, 12);
    }

    [Fact]
    public void A_quick_thing_glides_between_physics_steps()
    {
        var puck = Thing("Puck", default, new CircleCollider(0.3f));
        var body = puck.Add(new Body { GravityScale = 0 });
        var picture = puck.Add("Picture");
        picture.Add<Glide>();
        body.Velocity = new(10, 0);
        host.Run(0.1f);
        for (var frame = 0; frame < 100; frame++)
        {
            var before = picture.WorldPosition.X;
            host.Step(1 / 144f);
            Assert.Equal(10 / 144f, picture.WorldPosition.X - before, 3);
        }
    }

    /// <summary>The physics library keeps objects for later use. These must not refer to things of the old scene.</summary>
    [Fact]
    public void A_scene_that_has_ended_is_let_go()
    {
        var ended = BounceElsewhere();
        host.Start("Meadow");
        GC.Collect();
        Assert.False(ended.TryGetTarget(out _));
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    WeakReference<Scene> BounceElsewhere()
    {
        var scene = host.Start("Meadow").Scene;
        scene.Root.Add("Ground", new(0, -1)).Add(new BoxCollider(10, 2));
        var ball = scene.Root.Add("Ball", new(0, 1));
        ball.Add(new CircleCollider(0.25f));
        ball.Add(new Body());
        host.Run(1);
        return new(scene);
    }
}
