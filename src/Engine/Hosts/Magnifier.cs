using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Engine.Hosts;

/// <summary>
/// Enlarges one picture after another onto a surface, smoothly. Only where a picture differs from the one before does this take time.
/// </summary>
sealed unsafe class Magnifier
{
    /// <summary>The side of the squares that are enlarged as a whole, in pixels of the surface.</summary>
    const int Side = 64;

    /// <summary>Shares of neighbouring pixels are counted in 128ths: such a share of a colour still fits into 16 bits.</summary>
    const int Bits = 7, Whole = 1 << Bits;

    SKSizeI from, to;

    /// <summary>For each column and row of the surface: the first of the two columns or rows that it mixes, and the second one's share.</summary>
    (int First, ushort Share)[] columns = [], rows = [];

    /// <summary>The shares of both columns, for each of the four parts of a pixel.</summary>
    Vector128<ushort>[] shares = [];

    /// <param name="before">The picture that the surface shows now; null if it shows none.</param>
    /// <param name="share">Runs a number of works, perhaps at the same time.</param>
    public void Enlarge(SKPixmap picture, SKPixmap? before, SKPixmap surface, Action<int, Action<int>> share)
    {
        if ((from, to) != (picture.Info.Size, surface.Info.Size))
        {
            (from, to) = (picture.Info.Size, surface.Info.Size);
            (columns, rows) = (Mix(from.Width, to.Width), Mix(from.Height, to.Height));
            shares = [.. columns.Select(column => Vector128.Create(
                Vector64.Create((ushort)(Whole - column.Share)), Vector64.Create(column.Share)))];
        }
        share((to.Height + Side - 1) / Side, band =>
        {
            var (top, bottom) = (band * Side, Math.Min((band + 1) * Side, to.Height));
            for (var left = 0; left < to.Width; left += Side)
            {
                var right = Math.Min(left + Side, to.Width);
                if (before == null || Differ(picture, before, left, top, right, bottom)) Fill(picture, surface, left, top, right, bottom);
            }
        });
    }

    static (int, ushort)[] Mix(int from, int to) => [.. Enumerable.Range(0, to).Select(i =>
    {
        var place = Math.Clamp((i + 0.5f) * from / to - 0.5f, 0, from - 1);
        var first = Math.Min((int)place, from - 2);
        return (first, (ushort)((place - first) * Whole));
    })];

    bool Differ(SKPixmap one, SKPixmap other, int left, int top, int right, int bottom)
    {
        var (start, length) = (columns[left].First, columns[right - 1].First + 2 - columns[left].First);
        for (var y = rows[top].First; y < rows[bottom - 1].First + 2; y++)
            if (!new Span<uint>(Row(one, y) + start, length).SequenceEqual(new(Row(other, y) + start, length))) return true;
        return false;
    }

    void Fill(SKPixmap picture, SKPixmap surface, int left, int top, int right, int bottom)
    {
        var start = columns[left].First;
        var length = columns[right - 1].First + 2 - start;
        var mixed = stackalloc ushort[4 * (length + 1)]; // a row of the picture, with 16 bits for each of a pixel's four parts
        ReadOnlySpan<(int First, ushort)> wide = columns.AsSpan(left..right);
        ReadOnlySpan<Vector128<ushort>> both = shares.AsSpan(left..right);
        for (var y = top; y < bottom; y++)
        {
            var (first, ofLower) = rows[y];
            uint* upper = Row(picture, first) + start, lower = Row(picture, first + 1) + start, target = Row(surface, y) + left;
            for (var i = 0; i < length; i += 2)
            {
                var x = Math.Min(i, length - 2);
                ((Load(upper + x) * (ushort)(Whole - ofLower) + Load(lower + x) * ofLower) >>> Bits).Store(mixed + 4 * x);
            }
            for (var i = 0; i < wide.Length; i++)
            {
                var pair = Vector128.Load(mixed + 4 * (wide[i].First - start)) * both[i];
                var sum = (pair + Vector128.Shuffle(pair.AsUInt64(), Vector128.Create(1ul, 0)).AsUInt16()) >>> Bits;
                target[i] = Vector128.Narrow(sum, sum).AsUInt32().ToScalar();
            }
        }
    }

    static Vector128<ushort> Load(uint* twoPixels) => Vector128.WidenLower(Vector128.CreateScalarUnsafe(*(ulong*)twoPixels).AsByte());

    static uint* Row(SKPixmap of, int y) => (uint*)(of.GetPixels() + y * of.RowBytes);
}
