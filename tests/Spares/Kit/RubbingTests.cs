namespace Tests.Spares.Kit;

public class RubbingTests
{
    [Fact]
    public void A_picture_comes_out_under_the_pen_and_is_finished_once_when_enough_of_it_is_there()
    {
        var host = new HeadlessHost().Start("RubbingYard").Run(1.5f);
        var root = World.Scene!.Root;
        var (drawing, part, pen) = (root.GetBelow<Drawing>()!, root.GetBelow<Part>()!, root.GetBelow<CustomPen>()!.Node);
        var (times, home) = (0, pen.WorldPosition);
        drawing.OnComplete += () => times++;
        Assert.False(drawing.CheckPosition(new(-40, 0)));
        drawing.CheckProgress();
        Assert.Equal((0f, false), (drawing.GetPercent, part.IsComplete));

        host.Press(HeadlessHost.PlaceOf(pen));
        for (var y = -2.4f; y <= 2.4f; y += 0.4f)
            for (var x = -6f; x <= -2; x += 0.25f) host.Move(Camera.Main!.ToScreen(new(x, y)));
        Assert.Equal((1, true, true), (times, drawing.Completed, part.IsComplete));
        host.Release(Pointer.Position).Run(3);
        drawing.CheckProgress();
        Assert.Equal(1, times);
        Assert.True(pen.WorldPosition.Y > home.Y + 9, "the pen is still there");
    }

    [Fact]
    public void A_line_is_finished_when_nearly_all_of_it_has_been_passed()
    {
        new HeadlessHost().Start("RubbingYard").Run(0.1f);
        var line = World.Scene!.Root.GetBelow<Parting>()!;
        var finished = 0;
        line.Finished += () => finished++;
        var box = line.Node.Require<Sprite>().WorldBounds;
        Assert.False(line.Mark(box.Center));
        for (var x = box.Min.X; x < box.Max.X; x += 0.1f)
        {
            Assert.Equal(0, finished);
            for (var y = box.Min.Y; y < box.Max.Y && line.IsActive; y += 0.1f) line.Mark(new(x, y));
            if (!line.IsActive) break;
        }
        Assert.Equal((1, false), (finished, line.Mark(box.Min)));
    }

    [Theory]
    [InlineData(1, 5, 1, 0)]
    [InlineData(-3, 1, 0, 0)]
    [InlineData(9, 1, 4, 1)]
    [InlineData(4.2f, 0.4f, 4, 0.4f)]
    public void The_nearest_point_of_a_line_is_found(float x, float y, float nearestX, float nearestY) =>
        Assert.Equal(new(nearestX, nearestY), Nearest.OnLine([new(0, 0), new(0, 0), new(4, 0), new(4, 1)], new(x, y)));
}
