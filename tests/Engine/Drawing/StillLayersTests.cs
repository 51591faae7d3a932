using SkiaSharp;

namespace Tests.Engine.Drawing;

/// <summary>Tests of a window that is drawn by processor.</summary>
public sealed class StillLayersTests : IDisposable
{
    readonly HeadlessHost host = Stage.Start();
    readonly SKSurface window = SKSurface.Create(new SKImageInfo(1280, 720));
    readonly Camera camera;

    public StillLayersTests()
    {
        PictureShelf.WorksAhead = true;
        host.WaitsForWorkers = true;
        camera = host.Scene.Root.Add("Camera").Add(new Camera());
        foreach (var (name, color) in new[] { ("Wall", 0xFFAA8866), ("Shelf", 0xFF3366AA), ("Rug", 0x88CC4444) })
            host.Scene.Root.Add(name, new(name.Length - 4, 0)).Add(new Sprite(Paper(color)));
    }

    public void Dispose()
    {
        window.Dispose();
        PictureShelf.Reset();
    }

    static Picture Paper(uint color)
    {
        using var surface = SKSurface.Create(new SKImageInfo(900, 700));
        surface.Canvas.Clear((SKColor)color);
        return Picture.From(surface.Snapshot());
    }

    void Show(float seconds)
    {
        for (var left = seconds; left > 0; left -= host.FrameSeconds)
        {
            host.Step();
            Painter.DrawScreen(window.Canvas);
        }
    }

    /// <summary>The largest difference of a colour from the same view drawn without layers.</summary>
    int Difference()
    {
        using var photo = camera.Capture(1280, 720);
        using var alone = SKBitmap.FromImage(photo.Pixels(1));
        using var image = window.Snapshot();
        using var shown = SKBitmap.FromImage(image);
        return alone.Bytes.Zip(shown.Bytes, (one, other) => Math.Abs(one - other)).Max();
    }

    bool IsOnePicture() => camera.Still.Show(window.Canvas, 0) == 3;

    [Theory]
    [InlineData("moves")]
    [InlineData("is tinted")]
    [InlineData("is turned round")]
    [InlineData("has another picture")]
    [InlineData("goes behind")]
    [InlineData("is cut")]
    [InlineData("goes")]
    [InlineData("gets a neighbour")]
    public void What_stands_still_is_one_picture_until_something_of_it(string changes)
    {
        host.RunUntil(() =>
        {
            Painter.DrawScreen(window.Canvas);
            return IsOnePicture();
        });
        Show(0.1f);
        Assert.InRange(Difference(), 0, 3);

        var shelf = host.Find("Shelf").Require<Sprite>();
        switch (changes)
        {
            case "moves": shelf.Node.X += 0.1f; break;
            case "is tinted": shelf.Tint = new(1, 0, 0); break;
            case "is turned round": (shelf.FlipX, shelf.Pivot) = (true, new(100, 100)); break;
            case "has another picture": shelf.Picture = Paper(0xFF00FF00); break;
            case "goes behind": shelf.SortingOrder = -1; break;
            case "is cut": shelf.Mask = shelf.Node.Add(Mask.Circle(1)); break;
            case "goes": shelf.Node.Active = false; break;
            case "gets a neighbour": shelf.Node.Add("Clock").Add(new Sprite(Paper(0xFFFFFFFF))); break;
        }
        Show(host.FrameSeconds);
        Assert.InRange(Difference(), 0, 3);
    }

    [Fact]
    public void A_lamp_that_comes_and_goes_does_not_spoil_the_picture_of_the_wall_behind_it()
    {
        var lamp = host.Find("Shelf").Require<Sprite>();
        for (var i = 0; i < 5; i++)
        {
            Show(4);
            lamp.Tint = lamp.Tint.WithAlpha(i % 2 == 0 ? 0.5f : 1);
        }
        Show(host.FrameSeconds);
        Assert.Equal(1, camera.Still.Show(window.Canvas, 0));
    }

    [Fact]
    public void A_sofa_that_stands_still_stays_sharp_while_a_bubble_shows_a_small_one()
    {
        var sofa = host.Scene.Root.Add("Sofa").Add(new Sprite("room/sofa-back")).Picture!;
        host.RunUntil(() =>
        {
            Painter.DrawScreen(window.Canvas);
            return camera.Still.Show(window.Canvas, 0) == 4;
        });
        var sharp = sofa.Scale;
        var wish = host.Scene.Root.Add("Wish").Add(new Sprite("room/sofa-back"));
        wish.Node.Scale = new(0.2f);
        for (var i = 0; i < 120; i++)
        {
            wish.Node.Position += new Vector2(0.02f, 0); // so that it is drawn anew
            Show(host.FrameSeconds);
            Assert.Equal(sharp, sofa.Scale);
        }
    }

    [Theory]
    [InlineData(1.5f, 0, false)]
    [InlineData(2, -2, false)]
    [InlineData(6, 0, true)]
    public void Half_as_many_pictures_are_enough_for_a_doll_or_a_helping_hand_and_not_for_a_ball(float x, float y, bool isQuick)
    {
        for (var i = 0; i < 10; i++)
        {
            host.Find("Rug").Position += new Vector2(x, y) * host.FrameSeconds;
            Show(host.FrameSeconds);
        }
        Assert.Equal(isQuick, Motion.IsQuick);
    }
}
