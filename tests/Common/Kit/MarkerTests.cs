using SkiaSharp;
using Tests.Engine;

namespace Tests.Common.Kit;

public class MarkerTests
{
    static readonly Color red = Color.Hex("#FF0000"), white = Color.White;

    readonly HeadlessHost host = Stage.Start();
    readonly Camera camera;
    readonly Node canvas;
    readonly Drawable drawable;

    /// <summary>The test paints on a white square of 100 pixels, shown ten times as large.</summary>
    public MarkerTests()
    {
        camera = host.Scene.Root.Add("Camera").Add<Camera>();
        canvas = host.Scene.Root.Add("Canvas", new(1, 0));
        canvas.Scale = new(10);
        canvas.Add(new Sprite(Square(100, _ => SKColors.White)));
        canvas.Add(new BoxCollider(1, 1));
        drawable = canvas.Add(new Drawable { DrawableMarker = new Pen { Color = red } });
    }

    static Picture Square(int size, Func<int, SKColor> column)
    {
        using var bitmap = new SKBitmap(size, size);
        for (var i = 0; i < size * size; i++) bitmap.SetPixel(i % size, i / size, column(i % size));
        return Picture.From(SKImage.FromBitmap(bitmap));
    }

    /// <summary>The place on the screen for a pixel of the picture.</summary>
    Vector2 At(float x, float y) => camera.ToScreen(canvas.WorldPosition + new Vector2(x - 50, 50 - y) / 10);

    Color Pixel(int x, int y) => drawable.Surface.ColorAt(new Vector2(x - 50 + 0.5f, 50 - y - 0.5f) / 100);

    [Fact]
    public void A_tap_paints_a_disc_right_under_the_finger()
    {
        host.Press(At(8, 40)).Run(0.1f).Release(At(8, 40)).Run(0.1f);
        for (var y = 25; y < 55; y++)
            for (var x = 0; x < 30; x++)
                Assert.Equal((x - 8) * (x - 8) + (y - 40) * (y - 40) <= 101 ? red : white, Pixel(x, y));
    }

    /// <summary>A press beside the surface may become a stroke over it, but as long as it doesn't, it paints nothing.</summary>
    [Fact]
    public void Dabs_of_paint_keep_the_helping_hand_away_and_dabs_beside_it_do_not()
    {
        canvas.Add(new BoxCollider(3, 3));
        DefaultHintService.Of(canvas).StartTapHint(default(Vector2));
        bool IsHandShown() => host.Scene.Root.AllBelow<Finger>(inactiveToo: false).Any();
        for (var x = 10; x < 90; x += 20) host.Tap(At(x, 50)).Run(1.5f);
        Assert.False(IsHandShown());
        host.Tap(At(-30, 50)).Run(0.6f);
        Assert.True(IsHandShown());
    }

    [Fact]
    public void Only_a_press_that_begins_on_the_surface_paints_and_a_quick_one_leaves_no_gaps()
    {
        var ended = 0;
        void Count() => ended++;
        Drawable.OnStopDrawing += Count;
        host.Press(At(-20, 50)).Move(At(50, 50)).Release(At(50, 50)).Run(0.5f);
        Assert.Equal((white, 0), (Pixel(50, 50), ended));
        host.Press(At(50, 50)).Move(At(130, 50)).Move(At(130, 80)).Move(At(50, 80)).Release(At(50, 80)).Run(0.05f);
        for (var x = 50; x < 100; x++) Assert.Equal((red, white, red), (Pixel(x, 50), Pixel(x, 65), Pixel(x, 80)));
        Assert.Equal(1, ended);
        drawable.Enabled = false;
        host.Tap(At(20, 20)).Run(0.05f);
        Assert.Equal((white, 1), (Pixel(20, 20), ended));
        Drawable.OnStopDrawing -= Count;
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Paint_stays_in_its_part_and_runs_out_to_its_rim_once_where_that_is_bare(bool startsEmpty)
    {
        drawable.Node.Active = false;
        var halves = host.Scene.Root.Add("Halves", canvas.WorldPosition);
        halves.Scale = canvas.Scale;
        halves.Add(new Sprite(Square(100, _ => SKColors.White)));
        halves.Add(new BoxCollider(1, 1));
        var pen = new Pen { Color = red };
        var parts = Square(100, x => x < 50 ? SKColors.Black : SKColors.Red);
        var cookie = halves.Add(new Drawable { DrawableMarker = pen, Parts = parts, StartsEmpty = startsEmpty });
        var bare = startsEmpty ? default : white;
        Color Pixel(int x, int y) => cookie.Surface.ColorAt(new Vector2(x - 50 + 0.5f, 50 - y - 0.5f) / 100);

        host.Press(At(44, 20)).Move(At(44, 50)).Run(0.05f);
        Assert.Equal((red, bare, bare), (Pixel(49, 40), Pixel(50, 40), Pixel(2, 98)));
        host.Release(At(44, 50)).Run(0.5f);
        Assert.Equal((red, red, bare), (Pixel(0, 0), Pixel(2, 98), Pixel(50, 40)));

        var blue = Color.Hex("#0000FF");
        cookie.DrawableMarker = new Pen { Color = blue };
        host.Press(At(10, 20)).Move(At(40, 20)).Move(At(40, 50)).Move(At(10, 50)).Release(At(10, 50)).Run(0.5f);
        host.Tap(At(80, 80)).Run(0.5f);
        Assert.Equal((blue, red, blue, bare), (Pixel(20, 20), Pixel(20, 80), Pixel(80, 80), Pixel(98, 2)));
        cookie.DrawableMarker = pen;
        host.Drag(At(65, 20), At(65, 60), 0.2f).Run(0.5f);
        Assert.Equal((red, blue, blue), (Pixel(98, 2), Pixel(80, 80), Pixel(20, 20)));
    }

    [Fact]
    public void A_pattern_comes_out_where_it_lies_and_a_new_choice_changes_the_marker()
    {
        var pattern = new Pattern { Sprite = Square(20, x => x < 10 ? SKColors.Blue : SKColors.Lime) };
        drawable.DrawableMarker = pattern;
        drawable.FillAll();
        Assert.Equal((Color.Hex("#0000FF"), Color.Hex("#00FF00"), Color.Hex("#0000FF")), (Pixel(9, 0), Pixel(10, 99), Pixel(85, 50)));
        var markers = new DrawableMarkersProvider(new PenProvider([new(0, red), new(4, white)]),
            new PatternProvider([new(7, "effects/star")]));
        Assert.Equal(white, ((Pen)markers.Select(4)).Color);
        Assert.Same(Picture.Load("effects/star"), ((Pattern)markers.Select(7)).Sprite);
        Assert.Throws<ArgumentException>(() => markers.Select(5));
    }
}
