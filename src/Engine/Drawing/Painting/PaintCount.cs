using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Drawing.Painting;

/// <summary>
/// Counts how much of a painted surface can be seen and how much has another colour than at first. After a stroke, only the pixels that it
/// may have changed are counted again.
/// </summary>
sealed class PaintCount(SKBitmap memory, SKBitmap original)
{
    int all, visible, changed;
    bool isKnown;

    /// <summary>A picture whose visible pixels are the ones that count; null: those of the original.</summary>
    public SKBitmap? Shape { get; set { field = value; Forget(); } }

    /// <summary>The number of pixels that count.</summary>
    public int All => Know().all;

    public float Visible => Know().visible / MathF.Max(1, all);

    public float Changed => Know().changed / MathF.Max(1, all);

    /// <summary>Has everything counted anew, because pixels were changed without <see cref="Around"/>.</summary>
    public void Forget() => isKnown = false;

    /// <summary>Runs a change of pixels within an area, and updates the count for this area only.</summary>
    public void Around(SKRectI area, Action change)
    {
        if (isKnown) Add(area, -1);
        change();
        if (isKnown) Add(area, 1);
    }

    PaintCount Know()
    {
        if (isKnown) return this;
        (all, visible, changed, isKnown) = (0, 0, 0, true);
        Add(new(0, 0, memory.Width, memory.Height), 1);
        return this;
    }

    void Add(SKRectI area, int sign)
    {
        ReadOnlySpan<uint> now = Pixels(memory), before = Pixels(original), shape = Pixels(Shape ?? original);
        for (var y = area.Top; y < area.Bottom; y++)
        {
            var row = y * memory.Width;
            AddRow(now[(row + area.Left)..(row + area.Right)], before[(row + area.Left)..(row + area.Right)],
                shape[(row + area.Left)..(row + area.Right)], sign);
        }
    }

    /// <summary>
    /// Counts the pixels of a row. A pixel counts as visible from half its alpha on: that is the highest bit of its four bytes.
    /// </summary>
    void AddRow(ReadOnlySpan<uint> now, ReadOnlySpan<uint> before, ReadOnlySpan<uint> shape, int sign)
    {
        Vector<uint> inShape = default, seen = default, other = default;
        var wide = now.Length - now.Length % Vector<uint>.Count;
        ReadOnlySpan<Vector<uint>> nows = MemoryMarshal.Cast<uint, Vector<uint>>(now[..wide]);
        ReadOnlySpan<Vector<uint>> befores = MemoryMarshal.Cast<uint, Vector<uint>>(before[..wide]),
            shapes = MemoryMarshal.Cast<uint, Vector<uint>>(shape[..wide]);
        for (var i = 0; i < nows.Length; i++)
        {
            inShape += shapes[i] >>> 31;
            seen += (nows[i] & shapes[i]) >>> 31;
            other += Vector.AndNot(shapes[i], Vector.Equals(nows[i], befores[i])) >>> 31;
        }
        uint a = Vector.Sum(inShape), v = Vector.Sum(seen), c = Vector.Sum(other);
        for (var i = wide; i < now.Length; i++)
        {
            a += shape[i] >> 31;
            v += (now[i] & shape[i]) >> 31;
            if (now[i] != before[i]) c += shape[i] >> 31;
        }
        all += sign * (int)a;
        visible += sign * (int)v;
        changed += sign * (int)c;
    }

    static ReadOnlySpan<uint> Pixels(SKBitmap bitmap) => MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan());
}
