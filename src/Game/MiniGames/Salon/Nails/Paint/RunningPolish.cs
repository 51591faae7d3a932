namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>
/// Wet polish that runs together over the narrow gaps between strokes. It comes from the edges of each gap, in the colour that lies beside
/// it, and runs below glitter and patterns. Wider bare places stay as the child has left them.
/// </summary>
sealed class RunningPolish
{
    /// <summary>
    /// The shares of the nail that have to be covered, and covered with polish, before polish runs. Spray is full of tiny gaps, into which it
    /// would run, too.
    /// </summary>
    const float Covered = 0.9f, Polished = 0.8f;

    /// <summary>The width from which on a bare place stays, in units: gaps between strokes are narrower, the sponge's tracks wider.</summary>
    const float BareWidth = 1;

    const float Seconds = 0.35f;

    /// <summary>How much alpha a pixel lacks if the nail is to be seen through its paint.</summary>
    const int Thin = 8;

    readonly PaintSurface surface;

    /// <summary>The pixels of all gaps with the colours that they get, in the order in which the polish reaches them.</summary>
    readonly List<(int Pixel, uint Colour)> way = [];

    float time;
    int filled;

    /// <summary>The ways to the 8 pixels around one, first to the 4 that are nearest.</summary>
    readonly int[] ways;

    RunningPolish(PaintSurface surface)
    {
        this.surface = surface;
        var down = surface.Width;
        ways = [1, -1, down, -down, down + 1, down - 1, 1 - down, -1 - down];
    }

    /// <summary>Lets polish run on a nail that is nearly covered; null if there is no gap.</summary>
    /// <param name="polishes">The colours of all polish that may be on the nail.</param>
    public static RunningPolish? On(PaintingTexture paint, IEnumerable<Color> polishes)
    {
        if (paint.Surface.ShareVisible < Covered) return null;
        var running = new RunningPolish(paint.Surface);
        uint[] colours = [.. polishes.Select(PixelOf)];
        if (running.ShareOf(colours) < Polished) return null;
        var gaps = running.FindGaps(BareWidth / 2 * 100 * paint.Density);
        if (gaps.Count > 0) running.FindWay(gaps, colours);
        return running.way.Count > 0 ? running : null;
    }

    static uint PixelOf(Color colour)
    {
        static uint Byte(float share) => (uint)MathF.Round(share * 255);
        return Byte(colour.R) | Byte(colour.G) << 8 | Byte(colour.B) << 16 | 255u << 24;
    }

    /// <summary>Returns the share of the nail that has one of these colours.</summary>
    float ShareOf(uint[] colours)
    {
        var (nail, found) = (0, 0);
        var pixels = surface.Pixels;
        var shape = surface.ShapePixels;
        for (var i = 0; i < pixels.Length; i++)
        {
            if (shape[i] >> 24 == 0) continue;
            nail++;
            if (colours.Contains(pixels[i])) found++;
        }
        return (float)found / nail;
    }

    /// <returns>Whether the polish still runs.</returns>
    public bool Run(float seconds)
    {
        time += seconds;
        var until = (int)(way.Count * Math.Min(1, time / Seconds));
        var pixels = surface.Pixels;
        var shape = surface.ShapePixels;
        for (; filled < until; filled++)
        {
            var (pixel, colour) = way[filled];
            pixels[pixel] = Below(pixels[pixel], colour, shape[pixel] >> 24);
        }
        surface.Changed();
        return filled < way.Count;
    }

    public void Finish() => Run(Seconds);

    /// <summary>Adds a colour below the paint of a pixel, which then has the given alpha.</summary>
    static uint Below(uint paint, uint colour, uint alpha)
    {
        var (room, sum) = (alpha - Math.Min(alpha, paint >> 24), 0u);
        for (var shift = 0; shift < 32; shift += 8) sum |= ((paint >> shift & 255) + (colour >> shift & 255) * room / 255) << shift;
        return sum;
    }

    /// <summary>Returns the pixels of all bare places in which every point is nearer to the edge than half of the given width.</summary>
    HashSet<int> FindGaps(float halfWidth)
    {
        const int unknown = -1;
        var toEdge = new int[surface.Pixels.Length]; // the steps to the edge of a bare place; 0 where none is
        var bare = new List<int>();
        var pixels = surface.Pixels;
        var shape = surface.ShapePixels;
        for (var i = 0; i < toEdge.Length; i++)
            if ((shape[i] >> 24) >= (pixels[i] >> 24) + Thin)
            {
                toEdge[i] = unknown;
                bare.Add(i);
            }
        var edge = bare.FindAll(pixel => Array.Exists(ways, way => toEdge[pixel + way] == 0));
        foreach (var pixel in edge) toEdge[pixel] = 1;
        Spread(edge, (pixel, _, steps) =>
        {
            if (toEdge[pixel] != unknown) return false;
            toEdge[pixel] = steps + 1;
            return true;
        });
        var gaps = new HashSet<int>();
        foreach (var first in bare)
        {
            if (toEdge[first] == 0) continue;
            var (place, widest) = (new List<int>(), 0);
            Spread([first], (pixel, _, _) =>
            {
                if (toEdge[pixel] == 0) return false;
                place.Add(pixel);
                (widest, toEdge[pixel]) = (Math.Max(widest, toEdge[pixel]), 0);
                return true;
            });
            if (widest < halfWidth) gaps.UnionWith(place);
        }
        return gaps;
    }

    /// <summary>Lets each colour of polish spread from its edges, until all gaps are reached.</summary>
    void FindWay(HashSet<int> gaps, uint[] polishes)
    {
        const uint beyond = 1; // the nail's edge
        var colours = new uint[surface.Pixels.Length];
        var edges = new List<int>();
        var pixels = surface.Pixels;
        var shape = surface.ShapePixels;
        for (var i = 0; i < colours.Length; i++)
            if (shape[i] >> 24 == 0) colours[i] = beyond;
            else if (polishes.Contains(pixels[i]))
            {
                colours[i] = pixels[i];
                foreach (var near in ways.AsSpan(0, 4))
                    if (pixels[i + near] != pixels[i]) edges.Add(i);
            }
        Spread(edges, (pixel, from, _) =>
        {
            if (colours[pixel] != 0 || way.Count == gaps.Count) return false;
            colours[pixel] = colours[from];
            if (gaps.Contains(pixel)) way.Add((pixel, colours[pixel]));
            return true;
        });
    }

    /// <summary>
    /// Goes from pixel to pixel, nearly as far in all directions, for as long as new ones are reached. The nail keeps away from the edges of
    /// its picture, so there are always pixels around.
    /// </summary>
    /// <param name="reach">Takes a pixel, the one before it and the number of steps; returns whether the pixel is a new one.</param>
    void Spread(List<int> front, Func<int, int, int, bool> reach)
    {
        for (var steps = 1; front.Count > 0; steps++)
        {
            var next = new List<int>();
            foreach (var from in front)
                for (var i = 0; i < (steps % 2 == 0 ? 8 : 4); i++)
                    if (reach(from + ways[i], from, steps)) next.Add(from + ways[i]);
            front = next;
        }
    }
}
