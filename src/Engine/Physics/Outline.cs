using System.Runtime.CompilerServices;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Common.PolygonManipulation;
using SkiaSharp;
using Vector2 = System.Numerics.Vector2;

namespace Engine.Physics;

/// <summary>Finds the outline of what is painted in a picture, once for each picture.</summary>
static class Outline
{
    /// <summary>
    /// The limits of the grid on which a picture is traced, in cells along its longer side, and the usual size of a cell.
    /// </summary>
    const int SmallestSide = 64, LargestSide = 160, PixelsPerCell = 4;
    const byte Painted = 100;

    [Kept("An outline is forgotten together with its picture.")]
    static readonly ConditionalWeakTable<Picture, Vector2[][]> known = [], knownPieces = [];

    /// <summary>The painted shape in convex pieces, in units around the picture's pivot. Holes are filled.</summary>
    public static Vector2[][] Of(Picture picture) =>
        knownPieces.GetValue(picture, traced => [.. Around(traced).SelectMany(PolygonCollider.Divide)]);

    /// <summary>The closed lines around everything that is painted, in the same units.</summary>
    public static Vector2[][] Around(Picture picture) => known.GetValue(picture, Trace);

    static Vector2[][] Trace(Picture picture)
    {
        var longerSide = MathF.Max(picture.Size.X, picture.Size.Y);
        var scale = Math.Clamp(longerSide / PixelsPerCell, SmallestSide, LargestSide) / longerSide;
        // An empty rim keeps the walk around the paint within the grid.
        int width = (int)MathF.Ceiling(picture.Size.X * scale) + 2, height = (int)MathF.Ceiling(picture.Size.Y * scale) + 2;
        var grid = Paint(picture, scale, width, height);
        var lines = new List<Vector2[]>();
        for (var y = 1; y < height; y++)
            for (var x = 1; x < width; x++)
            {
                if (!grid[x, y]) continue;
                var around = Simplify(WalkAround(grid, x, y));
                Clear(grid, x, y);
                if (around.Count < 3 || around.GetArea() < 4) continue;
                lines.Add([.. around.Select(ToUnits)]);
            }
        return [.. lines];

        Vector2 ToUnits(nkast.Aether.Physics2D.Common.Vector2 corner)
        {
            var pixel = new Vector2(corner.X - 1, corner.Y - 1) / scale - picture.Pivot;
            return new(pixel.X / 100, -pixel.Y / 100);
        }
    }

    static bool[,] Paint(Picture picture, float scale, int width, int height)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.DrawImage(picture.PixelsToKeep(scale), SKRect.Create(1, 1, picture.Size.X * scale, picture.Size.Y * scale), Sampling.Shrunk);
        var grid = new bool[width, height];
        var pixels = bitmap.GetPixelSpan(); // four bytes a pixel, the alpha last
        for (var y = 1; y < height - 1; y++)
            for (var x = 1; x < width - 1; x++) grid[x, y] = pixels[(y * width + x) * 4 + 3] >= Painted;
        while (CloseGaps(grid, width, height)) { }
        return grid;
    }

    /// <summary>Fills cells that meet only at a corner: the outline would touch itself there. Returns whether any were filled.</summary>
    static bool CloseGaps(bool[,] grid, int width, int height)
    {
        var hasChanged = false;
        for (var y = 1; y < height - 1; y++)
            for (var x = 1; x < width - 1; x++)
            {
                bool a = grid[x, y], b = grid[x + 1, y], c = grid[x, y + 1], d = grid[x + 1, y + 1];
                if (a != d || b != c || a == b) continue;
                grid[x, y] = grid[x + 1, y] = hasChanged = true;
            }
        return hasChanged;
    }

    /// <summary>
    /// Walks along the edges between painted and empty cells, with the paint on the right, and returns the corners. It starts at the upper
    /// left corner of a cell.
    /// </summary>
    static Vertices WalkAround(bool[,] grid, int startX, int startY)
    {
        var corners = new Vertices();
        int x = startX, y = startY, stepX = 1, stepY = 0;
        do
        {
            corners.Add(new(x, y));
            (x, y) = (x + stepX, y + stepY);
            if (IsPaintedAhead(onTheLeft: true)) (stepX, stepY) = (stepY, -stepX);
            else if (!IsPaintedAhead(onTheLeft: false)) (stepX, stepY) = (-stepY, stepX);
        }
        while (x != startX || y != startY);
        return corners;

        // Looks at one of the two cells that lie ahead of the corner.
        bool IsPaintedAhead(bool onTheLeft)
        {
            var side = onTheLeft ? -1 : 1;
            float centerX = x + (stepX - stepY * side) / 2f, centerY = y + (stepY + stepX * side) / 2f;
            return grid[(int)MathF.Floor(centerX), (int)MathF.Floor(centerY)];
        }
    }

    static Vertices Simplify(Vertices corners) => SimplifyTools.DouglasPeuckerSimplify(SimplifyTools.CollinearSimplify(corners, 0), 0.8f);

    static void Clear(bool[,] grid, int startX, int startY)
    {
        var open = new Stack<(int X, int Y)>([(startX, startY)]);
        grid[startX, startY] = false;
        while (open.TryPop(out var cell))
            for (var y = cell.Y - 1; y <= cell.Y + 1; y++)
                for (var x = cell.X - 1; x <= cell.X + 1; x++)
                {
                    if (!grid[x, y]) continue;
                    grid[x, y] = false;
                    open.Push((x, y));
                }
    }
}
