using Tests.Engine;

namespace Tests.Common.Kit;

public class MotionTests
{
    readonly HeadlessHost host = Stage.Start();
    readonly Node cup;

    public MotionTests()
    {
        host.Scene.Root.Add("Camera").Add<Camera>();
        cup = host.Scene.Root.Add("Cup", new(2, 1));
        cup.Scale = new(1.5f);
    }

    public static TheoryData<TweenEffect, double> Effects => new()
    {
        { new Ringing(), 0.65 }, { new Pulsing { Loop = false }, 0.6 }, { new Jelly(), 0.45 }, { new Drop(), 0.5 }, { new Appear(), 0.5 },
        { new Jump(), 0.5 }, { new Punch { Position = new(0, 1) }, 0.5 },
        { new FunTouchItem(), 0.5 }, { new FunTouchItem { JumpHeight = 0.16f }, 0.6 },
        { Pulsing.Calling with { Loop = false, Delay = 0 }, 0.8 },
    };

    [Theory]
    [MemberData(nameof(Effects))]
    public void An_effect_moves_something_and_leaves_no_trace_however_often_it_is_played(TweenEffect effect, double seconds)
    {
        var rest = cup.ToWorld;
        var player = cup.Add(new TweenEffectObject(effect));
        for (var i = 0; i < 20; i++)
        {
            player.Play();
            host.Run(0.05f);
            Assert.NotEqual(rest, cup.ToWorld);
        }
        host.Run((float)seconds);
        Assert.Equal(rest, cup.ToWorld);
    }

    [Fact]
    public void Who_had_to_leave_comes_back_when_the_view_rests_but_not_for_the_last_look()
    {
        var game = host.Scene.Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_1 });
        cup.X = -5;
        cup.Add(new Spectator { Leaves = true, Half = 1 });
        bool IsHome(float size, float seconds)
        {
            Camera.Main!.Size = size;
            host.Run(seconds);
            return MathF.Abs(cup.X + 5) < 0.1f;
        }
        const float wide = 5.4f, near = 3;
        Assert.Equal((true, false), (IsHome(wide, 1), IsHome(near, 1)));
        Assert.Equal((false, false), (IsHome(wide, 0.9f), IsHome(near, 0.1f)));
        Assert.True(IsHome(wide, 2));
        Assert.False(IsHome(near, 1));
        game.CompleteMiniGame(() => Delay.Seconds(5));
        Assert.False(IsHome(wide, 2));
    }

    [Fact]
    public void Who_has_to_leave_a_third_time_comes_back_only_after_a_long_rest()
    {
        cup.X = -5;
        cup.Add(new Spectator { Leaves = true, Half = 1 });
        foreach (var rest in (float[])[2, 2, 17])
        {
            Camera.Main!.Size = 3;
            host.Run(1);
            Camera.Main!.Size = 5.4f;
            host.Run(rest - 1.5f);
            if (rest > 2) Assert.NotEqual(-5, cup.X, 0.1);
            host.Run(3);
            Assert.Equal(-5, cup.X, 0.1);
        }
    }

    [Fact]
    public void Who_would_look_out_from_behind_something_leaves_and_comes_back_also_for_the_last_look()
    {
        var game = host.Scene.Root.Add(new MiniGameController { NextScene = Scenes.ReceptionFloor_1 });
        cup.Add(new Sprite("icons/cookie"));
        cup.Add(new Spectator { Leaves = true });
        var size = cup.Require<Sprite>().WorldBounds.Width * 1.1f;
        var canvas = host.Scene.Root.AddCanvas().Node;
        canvas.AddFrame("Gaps between cards", size: new(2600, 540)).Node.Add(new Image { Tint = Color.Clear });
        var panel = canvas.AddImage("ui/panels/slot-normal").Node;
        host.Scene.Root.AddCanvas("In front").Node.AddCurtain(Color.Black);
        var pot = host.Scene.Root.Add("Pot").Add(new Sprite("icons/cookie")).Node;
        pot.Scale = cup.Scale * 1.1f;
        pot.Add(new LargeThing());
        (pot.Active, panel.Active) = (false, false);
        bool IsHomeAfter(float seconds)
        {
            host.Run(seconds);
            return MathF.Abs(cup.X - 2) < 0.1f;
        }
        void Cover(Node thing, float share) => thing.WorldPosition = Interface.PlaceFor(thing, Camera.Main!.ToScreen(new(2 + size * share, 1)));

        foreach (var thing in (Node[])[panel, pot])
        {
            var pixels = size * Screen.Height / (2 * Camera.Main!.Size);
            if (thing == panel) panel.Frame.Size = new(pixels / Interface.ToScreen(panel).M11);
            thing.Active = true;
            Cover(thing, 0);
            Assert.True(IsHomeAfter(1), $"{thing.Name} hides all");
            Cover(thing, 0.27f);
            Assert.True(IsHomeAfter(1), $"{thing.Name} hides all but a tail");
            Cover(thing, 0.5f);
            Assert.True(IsHomeAfter(0.2f), $"{thing.Name} passes by");
            Assert.False(IsHomeAfter(1), $"{thing.Name} hides half");
            thing.Active = false;
            Assert.False(IsHomeAfter(0.8f), $"{thing.Name} may come again");
            Assert.True(IsHomeAfter(1.5f), $"{thing.Name} has gone");
        }
        pot.Active = true;
        Assert.False(IsHomeAfter(1));
        game.CompleteMiniGame(() => Delay.Seconds(5));
        pot.Active = false;
        Assert.True(IsHomeAfter(2.5f));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_prop_answers_only_touches_that_pick_up_nothing(bool canBeTaken)
    {
        DragNDrop2DInputSystem.AddTo(host.Scene.Root, Camera.Main!);
        cup.Add(new BoxCollider(2, 2));
        var prop = FunTouchItem.AddTo(cup);
        var spoon = host.Scene.Root.Add("Spoon", cup.Position);
        spoon.Add(new BoxCollider(1, 1));
        spoon.Add<DragNDrop2D>().EnableDrag(canBeTaken);
        host.Step();
        host.Press(HeadlessHost.PlaceOf(cup));
        Assert.Equal(!canBeTaken, prop.IsPlaying);
    }

    [Fact]
    public void A_pulse_grows_by_a_tenth_twice_rests_and_repeats_until_it_is_told_to_end()
    {
        var player = cup.Add(new TweenEffectObject(new Pulsing()));
        player.Play();
        host.Run(0.15f);
        Assert.Equal(1.6f, cup.ToWorld.M11, 0.01f);
        host.Run(0.9f);
        Assert.Equal(1.5f, cup.ToWorld.M11);
        host.Run(0.8f);
        player.Stop(immediate: false);
        Assert.True(cup.ToWorld.M11 > 1.55f);
        host.Run(1.7f);
        Assert.False(player.IsPlaying);
    }

    [Fact]
    public void A_tool_turns_round_halfway_and_never_says_that_it_was_shown()
    {
        List<string> told = [];
        var tool = cup.Add(new RetractableGameObject { ShowPosition = new(0, 0), HiddenPosition = new(10, 0), DeactivateOnHide = true });
        tool.SetOnHidePos();
        tool.OnCompleteShow += () => told.Add("shown");
        tool.OnCompleteHide += () => told.Add("hidden");
        tool.Show();
        host.Run(0.2f);
        Assert.InRange(cup.X, 4, 6);
        tool.Hide();
        host.Run(0.5f);
        Assert.Equal(["hidden"], told);
        Assert.False(cup.Active);
        tool.SetOnShowPos();
        Assert.True(cup.IsLive && tool.IsShown);
        tool.SetOnHidePos();
        tool.Show();
        host.Run(0.5f);
        Assert.Equal((true, new Vector2(0, 0)), (cup.Active, cup.Position));
    }

    [Fact]
    public void A_vessel_fills_and_can_be_emptied_at_any_time()
    {
        var (top, body) = (cup.Add("Top"), cup.Add("Body"));
        body.Scale = new(1, 2);
        var water = cup.Add(new WaterInGlassAnimator { WaterTop = top, Body = body });
        host.Step();
        water.AnimateWaterUp(1).Forget();
        host.Run(0.5f);
        Assert.Equal(0.5f, water.Level, 0.05f);
        water.WaterGoDownImmediate();
        host.Run(1);
        Assert.Equal((0f, 0f), (water.Level, top.Scale.Y));
        water.AnimateWaterUp(0.5f).Forget();
        host.Run(0.7f);
        Assert.Equal((1f, 1f), (water.Level, top.Scale.Y));
    }

    [Fact]
    public void A_photo_is_over_after_four_seconds_and_a_full_album_asks_which_picture_leaves()
    {
        List<string> told = [];
        for (var i = 0; i < 29; i++)
            SpritesRepository.AddToRepository(CollectionType.Hats, Picture.Load(i == 20 ? "ui/symbols/ok" : "icons/cookie"));
        var widths = () => SpritesRepository.GetFromRepository(CollectionType.Hats).Select(picture => picture.Size.X).ToArray();
        var before = widths();
        var effect = host.Scene.Root.Add("Effect").Add<PhotoCollectEffect>();
        effect.OnCompleted += () => told.Add("done");
        effect.OnSkip += () => told.Add("skipped");
        var camera = host.Find("Camera")
            .Add(new PhotoCamera { Size = (40, 30), CollectionType = CollectionType.Hats, PhotoCollectEffect = effect });
        var flash = host.Find("Flash").Require<Image>();
        void Shoot(Func<bool> isAnswered)
        {
            camera.TryToDoPhoto();
            Assert.True(SpinWait.SpinUntil(() => { host.Step(); return isAnswered(); }, 60_000)); // a worker thread reads the album
        }
        Shoot(() => flash.Node.Active);
        var light = new List<float>();
        for (var time = 0f; time < 1; time += Time.RealDelta)
        {
            host.Step();
            light.Add(flash.Tint.A);
        }
        Assert.InRange(light.Max(), 0.3f, 0.6f);
        Assert.InRange(Enumerable.Range(1, light.Count - 2).Count(i => light[i] > light[i - 1] && light[i] >= light[i + 1]), 1, 3);
        Assert.Equal(0, light[^1]);
        host.Run(2.7f);
        Assert.Empty(told);
        host.Run(0.2f);
        Shoot(() => host.Scene.Root.Find("AlbumPage") != null);
        host.Run(1).Tap("OldPrint11").Run(0.1f).Tap("OldPrint20").Run(0.6f).Tap("Discard").Run(0.3f).Press(Key.Escape);
        Assert.True(SpinWait.SpinUntil(() => { host.Step(); return told.Count > 1; }, 60_000));
        Assert.Equal(["done", "skipped"], told);
        Assert.Equal([.. before[..20], .. before[21..], 40, 40], widths());

        var full = widths();
        Shoot(() => host.Scene.Root.Find("AlbumPage") != null);
        host.Run(1).Press(Key.Escape);
        Assert.True(SpinWait.SpinUntil(() => { host.Step(); return told.Count > 2; }, 60_000));
        Assert.Equal(full, widths());
    }

    [Theory]
    [InlineData(4, 0, 45)]
    [InlineData(-3, 2, 60)]
    [InlineData(1, 3, 20)]
    [InlineData(2, -1, 0)]
    public void A_thrown_ball_comes_down_on_its_target(float x, float y, float angle)
    {
        var ball = cup.Add(new Body());
        cup.Add(new CircleCollider(0.1f));
        host.Step();
        ball.Velocity = default;
        var target = cup.Position + new Vector2(x, y);
        ball.JumpTo(target, angle);
        var nearest = float.MaxValue;
        for (var i = 0; i < 200; i++)
        {
            host.Step();
            nearest = Math.Min(nearest, Vector2.Distance(cup.Position, target));
        }
        Assert.InRange(nearest, 0, 0.25f);
    }

    [Fact]
    public void A_curve_passes_through_the_ends_of_its_parts()
    {
        var curve = new CubicBezierSpline(new(0, 0), new(0, 1), new(1, 1), new(1, 0), new(1, -1), new(2, -1), new(2, 0));
        Assert.Equal([new(0, 0), new(1, 0), new(2, 0)], curve.GetPoints(3));
        Vector2[] corners = [new(0, 0), new(1, 2), new(3, 0)];
        Assert.Equal(corners, new CatmullRomSpline(corners).GetPoints(3));
        Assert.Equal((90f, 180f, -10f), ((-270f).WrapAngle(), 540f.WrapAngle(), 350f.WrapAngle()));
    }

    [Fact]
    public void A_dotted_line_goes_around_a_picture_and_says_when_there_is_none()
    {
        var sprite = host.Scene.Root.Add("Cookie").Add(new Sprite("icons/cookie"));
        var line = StrokedOutline.AddAround(sprite).Children.Single().Require<Line>();
        Assert.InRange(line.Bounds.Width / sprite.Bounds.Width, 0.8f, 1.8f);
        Assert.Throws<InvalidOperationException>(() =>
            StrokedOutline.AddTo(host.Scene.Root.Add("Empty", new(0, 0)).Add(new PolygonCollider()).Node));
    }
}
