using SkiaSharp;

namespace Walks;

/// <summary>How a careful child rubs: where it sees something to rub, and a finger's width from its edges if there is room.</summary>
public sealed partial class Child
{
    /// <summary>A finger's width in units of the stage, and the distance of the points at which the child looks, in pixels.</summary>
    const float FingerWidth = 0.3f;
    const int Look = 8;

    /// <summary>The smallest difference of colours that the child sees, and the number of such points that it would overlook.</summary>
    const int Faint = 40, Overlooked = 3;

    /// <summary>
    /// Rubs until nothing is left to see, with which the game has to be content. Returns false if there is nothing to rub so carefully.
    /// </summary>
    /// <param name="tool">The tool that the child takes; null: whatever comes to its finger.</param>
    bool RubsCarefully(Node? tool)
    {
        if (Habit != Habit.Careful) return false;
        var rub = Find<RubProcessModel>(rub => rub.Percent < 1 && (tool ?? rub.Tool?.Node) == rub.Tool?.Node);
        if (rub == null) return false;
        while (rub is { IsLive: true, Percent.Value: < 1 })
        {
            var left = LeftToSee(rub);
            Expect(left.Count > Overlooked, $"nothing is left to rub, but the game waits for more than {rub.Percent.Value:P0}");
            Begin($"rubbing {left.Count} points");
            var rows = Inside(left).GroupBy(point => point.Y).OrderByDescending(row => row.Key);
            foreach (var row in rows.Where((_, i) => i % 3 == 0)) RubRow(rub, [.. row.OrderBy(point => point.X)]);
        }
        return true;
    }

    /// <summary>The points a finger's width from the edges of what is left, or as far from them as there is room.</summary>
    static HashSet<(int X, int Y)> Inside(HashSet<(int X, int Y)> left)
    {
        for (var margin = (int)(FingerWidth * Screen.Height / (2 * View.HalfView.Y) / Look); margin > 0; margin--)
        {
            var inside = left.Where(at => left.Contains((at.X - margin, at.Y)) && left.Contains((at.X + margin, at.Y))
                && left.Contains((at.X, at.Y - margin)) && left.Contains((at.X, at.Y + margin))).ToHashSet();
            if (inside.Count > 0) return inside;
        }
        return left;
    }

    /// <summary>Strokes along a row, and lifts the finger where there is nothing to rub, such as at the eyes.</summary>
    void RubRow(RubProcessModel rub, (int X, int Y)[] row)
    {
        Vector2 Finger((int X, int Y) at) =>
            View.ToScreen(View.ToWorld(Look * new Vector2(at.X, at.Y)) - (rub.Tool?.Grip ?? default));
        for (var i = 0; i < row.Length; i++)
        {
            if (i == 0 || row[i].X > row[i - 1].X + 1)
                host.Press(rub.Tool is { ComesToFinger: false } tool ? HeadlessHost.PlaceOf(tool.Node) : Finger(row[i]));
            host.Move(Finger(row[i]));
            if (i == row.Length - 1 || row[i + 1].X > row[i].X + 1) host.Release(Pointer.Position);
        }
    }

    /// <summary>The points of the screen at which it would look otherwise if all were rubbed.</summary>
    HashSet<(int X, int Y)> LeftToSee(RubProcessModel rub)
    {
        using var now = SKBitmap.FromImage(host.Picture());
        var kept = rub.Surfaces.Select(one => one.Surface.Pixels.ToArray()).ToArray();
        foreach (var one in rub.Surfaces)
            if (rub.Kind == RubKind.Clean) one.ClearAllTexture();
            else one.ColoredAllTexture();
        using var done = SKBitmap.FromImage(host.Picture());
        foreach (var (one, pixels) in rub.Surfaces.Zip(kept))
        {
            pixels.CopyTo(one.Surface.Pixels);
            one.Surface.Changed();
        }
        return [.. from y in Enumerable.Range(0, Screen.Height / Look) from x in Enumerable.Range(0, Screen.Width / Look)
                   let at = (x * Look, Screen.Height - 1 - y * Look)
                   where Difference(now.GetPixel(at.Item1, at.Item2), done.GetPixel(at.Item1, at.Item2)) > Faint
                   select (x, y)];
    }

    static int Difference(SKColor a, SKColor b) => Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue);
}
