using SkiaSharp;

namespace Tests.Engine.Drawing;

/// <summary>Tests of coloured pictures in a window that is drawn by processor: two lamps with the same light.</summary>
public sealed class TintedCopyTests : IDisposable
{
    static readonly Color evening = Color.Hex("#FFD6CC"), night = Color.Hex("#8B80D6");

    readonly HeadlessHost host = Stage.Start();
    readonly SKSurface window = SKSurface.Create(new SKImageInfo(1280, 720));
    readonly Picture light;
    readonly Sprite[] lamps;

    public TintedCopyTests()
    {
        PictureShelf.WorksAhead = true;
        host.WaitsForWorkers = true;
        host.Scene.Root.Add("Camera").Add(new Camera());
        using var surface = SKSurface.Create(new SKImageInfo(600, 600));
        surface.Canvas.Clear(SKColors.White);
        light = Picture.From(surface.Snapshot());
        lamps = [.. new[] { -3, 3 }.Select(x => host.Scene.Root.Add("Lamp", new(x, 0)).Add(new Sprite(light) { Tint = evening }))];
    }

    public void Dispose()
    {
        window.Dispose();
        light.Dispose();
        PictureShelf.Reset();
    }

    /// <summary>Shows some frames, and looks in each whether the lamps in sight have the colour of their light.</summary>
    void Show(float seconds)
    {
        for (var left = seconds; left > 0.001f; left -= host.FrameSeconds)
        {
            host.Step();
            Painter.DrawScreen(window.Canvas);
            using var image = window.Snapshot();
            using var pixels = image.PeekPixels();
            foreach (var lamp in lamps)
            {
                var place = Camera.Main!.ToScreen(lamp.Node.WorldPosition);
                if (place.X is < 0 or >= 1280) continue;
                Color wanted = lamp.Tint, seen = pixels.GetPixelColor((int)place.X, (int)place.Y);
                Assert.Equal((wanted.R, wanted.G, wanted.B), (seen.R, seen.G, seen.B), (one, other) =>
                    MathF.Abs(one.R - other.R) + MathF.Abs(one.G - other.G) + MathF.Abs(one.B - other.B) < 0.01f);
            }
        }
    }

    [Fact]
    public void Lamps_with_one_light_share_its_copy_until_the_last_has_left_the_screen_for_a_while()
    {
        Show(0.1f);
        Assert.Equal(1, TintedCopy.Count);
        lamps[0].Node.X = 40;
        Show(5); // long enough for a still layer, which shows the other lamp
        Assert.Equal(1, TintedCopy.Count);
        lamps[1].Node.X = 40;
        Show(2);
        lamps[1].Node.X = 3;
        Show(2);
        lamps[1].Node.X = 40;
        Show(2);
        Assert.Equal(1, TintedCopy.Count);
        Show(2);
        Assert.Equal(0, TintedCopy.Count);
        lamps[1].Node.X = 3;
        Show(0.1f);
        Assert.Equal(1, TintedCopy.Count);
    }

    [Fact]
    public void A_light_that_changes_all_the_time_needs_no_copy_and_leaves_none()
    {
        Show(0.1f);
        for (var share = 0f; share < 1; share += 0.02f)
        {
            foreach (var lamp in lamps) lamp.Tint = Color.Lerp(evening, night, share + 0.01f);
            Show(host.FrameSeconds);
            Assert.Equal(0, TintedCopy.Count);
        }
        Show(0.1f);
        Assert.Equal(1, TintedCopy.Count);
        foreach (var lamp in lamps) lamp.Tint = Color.White;
        Show(4);
        Assert.Equal(0, TintedCopy.Count);
    }

    [Fact]
    public void A_copy_that_is_still_being_made_goes_with_its_last_lamp()
    {
        host.WaitsForWorkers = false;
        Show(host.FrameSeconds * 2);
        lamps[0].Node.Destroy();
        host.Step();
        Assert.Equal(1, TintedCopy.Count);
        lamps[1].Node.Destroy();
        host.Step();
        Assert.Equal(0, TintedCopy.Count);
    }
}
