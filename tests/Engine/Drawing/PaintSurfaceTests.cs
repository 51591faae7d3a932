using SkiaSharp;

namespace Tests.Engine.Drawing;

public class PaintSurfaceTests
{
    /// <summary>A picture two units wide and one high, of which only the right half is visible.</summary>
    static Picture HalfWhite()
    {
        using var surface = SKSurface.Create(new SKImageInfo(200, 100));
        surface.Canvas.DrawRect(100, 0, 100, 100, new SKPaint { Color = SKColors.White });
        return Picture.From(surface.Snapshot());
    }

    [Fact]
    public void Strokes_count_on_what_was_visible_and_can_be_taken_back()
    {
        using var surface = new PaintSurface(HalfWhite());
        Vector2 left = new(0, 0.25f), right = new(1, 0.25f);
        surface.Stroke(left, right, new Brush(0.25f) { Mode = BrushMode.Erase });
        Assert.Equal(0.5f, surface.ShareVisible, 0.02f);
        surface.Stroke(left, right, new Brush(0.25f) { Mode = BrushMode.Restore });
        Assert.Equal((1f, 0f), (surface.ShareVisible, surface.ShareChanged));
        surface.Stroke(new(0.5f, 0), new(0.5f, 0), new Brush(0.2f) { Color = Color.Black });
        Assert.Equal(MathF.PI * 0.2f * 0.2f, surface.ShareChanged, 0.01f);
        surface.Restore();
        Assert.Equal(0, surface.ShareChanged);
    }

    [Fact]
    public void What_lies_below_another_picture_does_not_count()
    {
        using var surface = new PaintSurface(HalfWhite(), isHidden: true);
        surface.CountOnlySeen(Matrix3x2.CreateScale(2), [(HalfWhite(), Matrix3x2.CreateScale(2) * Matrix3x2.CreateTranslation(1, 0))]);
        Vector2 low = new(0.25f, -0.5f), high = new(0.25f, 0.5f); // the other picture hides all that is further right
        surface.Stroke(low, high, new Brush(0.25f) { Mode = BrushMode.Restore });
        Assert.Equal((1f, 0f), (surface.ShareVisible, surface.ShareChanged));
        surface.Stroke(low, high, new Brush(0.125f) { Mode = BrushMode.Erase });
        Assert.Equal(0.5f, surface.ShareVisible, 0.03f);
    }

    [Theory]
    [InlineData(BrushMode.Paint)]
    [InlineData(BrushMode.Erase)]
    [InlineData(BrushMode.Restore)]
    public void A_picture_as_brush_leaves_no_gaps_in_a_fast_stroke(BrushMode mode)
    {
        using var surface = new PaintSurface(HalfWhite());
        if (mode == BrushMode.Restore) surface.Clear();
        using var stamp = SKSurface.Create(new SKImageInfo(10, 10));
        stamp.Canvas.Clear(SKColors.White);
        surface.Stroke(new(0.1f, 0), new(0.9f, 0),
            new Brush(0.1f) { Mode = mode, Picture = Picture.From(stamp.Snapshot()), Color = Color.Black });
        for (var x = 110; x < 190; x++)
            Assert.Equal(mode switch { BrushMode.Paint => 0xFF000000, BrushMode.Erase => 0, _ => 0xFFFFFFFF },
                surface.Pixels[50 * 200 + x]);
    }

    [Fact]
    public void Paint_stays_inside_the_shape_whatever_the_tool()
    {
        using var empty = new PaintSurface(new Vector2(200, 100)) { Shape = HalfWhite() };
        Vector2 left = new(-1, 0), right = new(1, 0);
        empty.Stroke(left, right * 2, new Brush(0.6f) { Color = Color.Black });
        Assert.Equal((1f, 1f), (empty.ShareVisible, empty.ShareChanged));
        empty.Stroke(left, right, new Brush(0.3f) { Softness = 0.5f });
        empty.Stamp(HalfWhite(), default, 2, 45, Color.Hex("#FF0000"));
        empty.Smudge(right, left, 0.3f);
        Assert.Equal(Color.Clear.A, empty.ColorAt(new(-0.2f, 0)).A);
        Assert.Equal(1, empty.ColorAt(new(0.2f, 0)).A, 0.02f);
        Assert.Equal(Color.Clear, empty.ColorAt(new(9, 9)));
    }

    [Fact]
    public void A_finger_mixes_wet_colours()
    {
        using var surface = new PaintSurface(HalfWhite());
        surface.Stroke(new(0, -0.5f), new(0, 0.5f), new Brush(0.5f) { Color = Color.Hex("#FF0000") });
        surface.Smudge(new(0.2f, 0), new(0.8f, 0), 0.15f);
        var mixed = surface.ColorAt(new(0.65f, 0));
        Assert.InRange(mixed.G, 0.05f, 0.95f);
        Assert.Equal(Color.White, surface.ColorAt(new(0.65f, 0.3f)));
    }
}
