namespace Tests.Spares.Framework;

public class FrameworkPieceTests
{
    readonly HeadlessHost host = new HeadlessHost().Start("Panels");

    [Theory]
    [InlineData(0.1f, 0)]
    [InlineData(0.25f, 0)]
    [InlineData(0.3f, 1)]
    [InlineData(1, 2)]
    [InlineData(1.01f, 2)]
    public void Heavier_things_are_picked_more_often(float draw, int expected) =>
        Assert.Equal(expected, WeightedRandom.Find(draw, WeightedRandom.CalcLookups([1, 1, 2])));

    [Theory]
    [InlineData(1600, 900, 5.4f)]
    [InlineData(1600, 1000, 6f)]
    [InlineData(1000, 1000, 5.4f)]
    [InlineData(900, 1600, 5.4f)]
    [InlineData(900, 1200, 4.6286f)]
    public void A_camera_keeps_the_width_of_the_design_and_things_keep_to_the_edge(int width, int height, float size)
    {
        var camera = host.Scene.Root.GetBelow<Camera>()!;
        camera.Node.Add<SmartAspectRatio>();
        var sign = host.Scene.Root.Add("Sign");
        sign.Add(new Alignment { hAlign = Alignment.hAlignment.right, xOffset = -1 });
        host.Step();
        Screen.Resize(width, height);
        host.Run(0.1f);
        Assert.Equal(size, camera.Size, 0.001f);
        Assert.Equal(size * width / height - 1, sign.WorldPosition.X, 0.001f);
    }

    [Fact]
    public void Nothing_hides_behind_a_notch_and_a_turned_screen_is_told_once()
    {
        var root = host.Scene.Root;
        var sign = root.Add("Sign").Add(new SafeAreaAlignment { hAlign = Alignment.hAlignment.left, xOffset = 1 });
        var bar = root.AddCanvas().Node.Add("Bar").Add(new Frame());
        bar.Node.Add(new SafeAreaContainer { ignoreY = true });
        var turns = 0;
        OrientationMonitor.OnOrientationChanged += () => turns++;
        Screen.SafeArea = new(new(128, 36), new(1280, 720));
        host.Run(0.1f);
        Assert.Equal((new Vector2(0.1f, 0), Vector2.One), (bar.AnchorMin, bar.AnchorMax));
        var view = GetScreen.FindCamera().View;
        Assert.Equal(view.Min.X + view.Width / 10 + 1, sign.Node.WorldPosition.X, 0.001f);

        sign.relativeSafeArea = false;
        sign.GetRelativePosition();
        host.Resize(720, 1280).Resize(700, 1280).Run(0.1f);
        Assert.Equal(1, turns);
        Assert.Equal((view.Width / 10 + 1) / view.Width, (sign.Node.WorldPosition.X - GetScreen.left) / GetScreen.width, 0.001f);
    }

    [Theory]
    [InlineData(0.5f, 2)]
    [InlineData(1, 1)]
    public void A_frame_gets_its_pivot_in_the_middle_without_a_jump(float anchor, float scale)
    {
        var frame = host.Scene.Root.AddCanvas().Node.Add("Flap")
            .Add(new Frame { AnchorMin = new(0.5f), AnchorMax = new(anchor), Pivot = At.BottomLeft, Size = new(100, 40) });
        frame.Node.Scale = new(scale);
        Vector2 Middle() => frame.Node.PointToWorld(frame.Area.Center);
        var before = Middle();
        RectTransformUtils.CenterPivot(frame);
        Assert.Equal((At.Center, before), (frame.Pivot, Middle()));
    }
}
