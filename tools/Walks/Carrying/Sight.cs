using SkiaSharp;

namespace Walks.Carrying;

/// <summary>What shows of a thing on the screen: found by drawing the screen with it and without it.</summary>
static class Sight
{
    /// <summary>One small pixel stands for a square of so many of the screen.</summary>
    const int Grain = 8;

    /// <summary>So much a colour must differ, of 255 for each of its parts.</summary>
    const int Difference = 24;

    /// <summary>Places on the screen, in its pixels from the lower left corner. Empty if nothing of it is seen.</summary>
    public static Vector2[] Of(Renderer thing)
    {
        if (!thing.Enabled || !thing.WorldBounds.Overlaps(Camera.Main!.View)) return [];
        Draw().Dispose(); // what is drawn for the first time may not be ready yet
        using var with = Draw();
        thing.Enabled = false;
        using var without = Draw();
        thing.Enabled = true;
        return [.. Differences(with, without).Where(place => thing.WorldBounds.Contains(Camera.Main.ToWorld(place)))];
    }

    static SKBitmap Draw()
    {
        var small = new SKBitmap(new SKImageInfo(Screen.Width / Grain, Screen.Height / Grain, SKColorType.Rgba8888));
        using var picture = HeadlessHost.Record();
        using var canvas = new SKCanvas(small);
        canvas.Scale(1f / Grain);
        canvas.DrawPicture(picture);
        return small;
    }

    static IEnumerable<Vector2> Differences(SKBitmap one, SKBitmap other)
    {
        var (pixels, others) = (one.Pixels, other.Pixels);
        for (var i = 0; i < pixels.Length; i++)
        {
            var (a, b) = (pixels[i], others[i]);
            if (Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue) <= Difference) continue;
            yield return new((i % one.Width + 0.5f) * Grain, Screen.Height - (i / one.Width + 0.5f) * Grain);
        }
    }

    /// <summary>The middle of what shows, or the shown place that is nearest to it.</summary>
    public static Vector2? Middle(Vector2[] seen)
    {
        if (seen.Length == 0) return null;
        var middle = new Vector2(seen.Average(place => place.X), seen.Average(place => place.Y));
        return Nearest(seen, middle);
    }

    public static Vector2 Nearest(Vector2[] seen, Vector2 to) => seen.MinBy(place => Vector2.DistanceSquared(place, to));
}
