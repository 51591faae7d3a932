using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Drawing.Painting;

/// <summary>
/// Memory for all pictures that are painted on. The system hands memory out when it is first touched, which takes longer than a frame for a
/// few large pictures. So a scene in which a child paints has a worker touch some ahead, and what one surface gives back serves the next.
/// </summary>
[Kept("what an ended run still holds is given back during the next one")]
public static class PaintStock
{
    const int Size = 24 << 20;

    static readonly Lock gate = new();
    static readonly List<(int From, int To)> free = [];
    static byte[]? stock;
    static Scene? user;

    /// <summary>Has memory prepared for the scene that is being built.</summary>
    public static void LayOut()
    {
        lock (gate) user = World.Building;
        if (PictureShelf.WorksAhead) Task.Run(Fetch);
    }

    static void Fetch()
    {
        lock (gate)
            if (stock != null) return;
        var fresh = GC.AllocateArray<byte>(Size, pinned: true);
        for (var i = 0; i < Size; i += Environment.SystemPageSize) fresh[i] = 0;
        lock (gate)
        {
            if (stock != null || user == null) return;
            stock = fresh;
            free.Add((0, Size));
        }
    }

    /// <summary>Hands out an empty bitmap.</summary>
    public static SKBitmap Take(SKImageInfo info)
    {
        var length = info.BytesSize;
        lock (gate)
        {
            var place = free.FindIndex(gap => gap.To - gap.From >= length);
            if (place < 0) return new(info, SKBitmapAllocFlags.ZeroPixels);
            var (from, to) = free[place];
            free[place] = (from + length, to);
            Array.Clear(stock!, from, length);
            var bitmap = new SKBitmap();
            bitmap.InstallPixels(info, Marshal.UnsafeAddrOfPinnedArrayElement(stock!, from), info.RowBytes,
                (_, _) => GiveBack(from, from + length));
            return bitmap;
        }
    }

    static void GiveBack(int from, int to)
    {
        lock (gate)
        {
            var next = free.FindIndex(gap => gap.From >= to);
            free.Insert(next < 0 ? free.Count : next, (from, to));
            for (var i = free.Count - 1; i > 0; i--)
            {
                if (free[i - 1].To != free[i].From) continue;
                free[i - 1] = (free[i - 1].From, free[i].To);
                free.RemoveAt(i);
            }
            FreeUnused();
        }
    }

    /// <param name="scene">The scene that has ended; null: the whole run of the game.</param>
    internal static void Close(Scene? scene = null)
    {
        lock (gate)
        {
            if (scene == null || user == scene) user = null;
            FreeUnused();
        }
    }

    static void FreeUnused()
    {
        if (user != null || free is not [(0, Size)]) return;
        stock = null;
        free.Clear();
    }
}
