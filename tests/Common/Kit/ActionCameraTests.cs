using Tests.Engine;

namespace Tests.Common.Kit;

public class ActionCameraTests
{
    static readonly Box machine = new(new(2, 0), new(6, 3));
    static readonly Box stage = new(new(-12, -6), new(12, 6));

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1024, 768)]
    [InlineData(2400, 1080)]
    public void Every_screen_shows_the_whole_framing_and_nothing_beyond_the_stage(int width, int height)
    {
        var host = Stage.Start();
        Screen.Resize(width, height);
        var camera = host.Scene.Root.Add("Camera").Add(new Camera()).Node.Add(new ActionCamera { Edges = stage });
        foreach (var side in (FollowToSideType[])[FollowToSideType.Center, FollowToSideType.TopLeft, FollowToSideType.BottomCenter,
            FollowToSideType.RightCenter])
        {
            camera.SetPresetImmediate(new(machine) { FollowToSideType = side });
            Assert.Equal(12, camera.Camera.View.Intersect(machine) is var seen ? seen.Width * seen.Height : 0, 0.01f);
        }
        camera.SetPresetImmediate(new(stage));
        Assert.InRange(camera.Camera.View.Width / stage.Width, 0, 1.0001f);
        Assert.InRange(camera.Camera.View.Height / stage.Height, 0, 1.0001f);
    }

    /// <summary>On the wider screen, the close view would show the surroundings of the table.</summary>
    [Theory, InlineData(1280, 720, 3), InlineData(2400, 1080, 6)]
    public void The_camera_goes_close_only_where_that_shows_nothing_beside_the_table(int width, int height, float size)
    {
        var host = Stage.Start();
        Screen.Resize(width, height);
        var camera = host.Scene.Root.Add("Camera").Add(new Camera()).Node.Add<ActionCamera>();
        var table = Box.Around(default, new(12, 7));
        camera.SetPresetImmediate(
            new ActionCameraDoublePreset(table, new(Box.Around(default, new(6, 6))), new(stage) { FitType = FitType.Vertical }));
        Assert.Equal(size, camera.Camera.Size, 0.01f);
    }

    [Theory, InlineData(1024, 768), InlineData(1280, 720), InlineData(1600, 720)]
    public void What_was_made_stays_whole_beside_a_panel(int width, int height)
    {
        const float panel = 0.35f;
        var host = Stage.Start();
        Screen.Resize(width, height);
        var camera = host.Scene.Root.Add("Camera").Add(new Camera()).Node.Add(new ActionCamera { Edges = stage, Subject = machine });
        camera.SetPresetImmediate(new(machine));
        camera.StepAside(panel, 0.5f);
        host.Run(0.6f);
        var view = camera.Camera.View;
        var free = view with { Max = new(view.Min.X + (1 - panel) * view.Width + 0.01f, view.Max.Y) };
        Assert.Equal(machine, free.Intersect(machine));
    }

    [Fact]
    public async Task Who_waits_for_a_replaced_move_goes_on_and_hears_of_it()
    {
        var host = Stage.Start();
        var camera = host.Scene.Root.Add("Camera").Add(new Camera()).Node.Add<ActionCamera>();
        host.Step();
        var first = camera.MoveByPresetAsync(new(machine));
        host.Run(0.5f);
        var second = camera.MoveByPresetAsync(new(stage) { Duration = 0.5f });
        host.Run(0.6f);
        Assert.True(first.IsCompleted && second.IsCompleted);
        Assert.Equal((false, true), (await first, await second));
        Assert.Equal(stage.Center, camera.Node.WorldPosition);
    }

    [Fact]
    public void A_framing_holds_when_the_window_changes_its_shape_also_on_the_way_there()
    {
        var host = Stage.Start();
        var camera = host.Scene.Root.Add("Camera").Add(new Camera()).Node.Add(new ActionCamera { Edges = stage });
        void SeesNothingBeyond() =>
            Assert.True(camera.Camera.View.Width <= stage.Width + 0.01f && camera.Camera.View.Height <= stage.Height + 0.01f);
        camera.SetPresetImmediate(new(stage));
        Screen.Resize(2400, 1080);
        SeesNothingBeyond();
        camera.MoveByPreset(new(machine));
        host.Run(0.5f);
        Screen.Resize(700, 720);
        host.Run(0.6f);
        Assert.Equal(machine, camera.Camera.View.Intersect(machine));
    }
}
