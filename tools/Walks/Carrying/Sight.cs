using SkiaSharp;

namespace Walks.Carrying;

/// <summary>Finds the visible part of a thing, by drawing the screen with it and without it.</summary>
static class Sight
{
    /// <summary>The screen is compared in squares of this many pixels.</summary>
    const int Grain = 8;

    /// <summary>The difference from which on a colour counts as changed, of 255 for each of its parts.</summary>
    const int Difference = 24;

    /// <summary>The visible places of a thing, in pixels of the screen from the lower left corner; empty if it can't be seen.</summary>
    public static Vector2[] Of(Renderer thing)
    {
        if (!thing.Enabled || !thing.WorldBounds.Overlaps(Camera.Main!.View)) return [];
        Draw().Dispose(); // the first drawing may still lack pictures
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

    /// <summary>The middle of the visible places, or the one nearest to it.</summary>
    public static Vector2? Middle(Vector2[] seen)
    {
        if (seen.Length == 0) return null;
        var middle = new Vector2(seen.Average(place => place.X), seen.Average(place => place.Y));
        return Nearest(seen, middle);
    }

    public static Vector2 Nearest(Vector2[] seen, Vector2 to) => seen.MinBy(place => Vector2.DistanceSquared(place, to));
}
