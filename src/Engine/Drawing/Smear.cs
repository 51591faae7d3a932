using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Drawing;

/// <summary>A fingertip that takes wet paint along: colours that it carries mix with those that it meets.</summary>
sealed class Smear(SKBitmap memory)
{
    /// <summary>Of 256: how much of the paint under the finger stays behind at each step, and how much new paint it picks up.</summary>
    const int Left = 96, Taken = 60;

    uint[] carried = [];
    int size;
    Vector2 lastEnd = new(float.NaN);

    /// <summary>All values are in pixels of the bitmap.</summary>
    /// <param name="shape">Paint stays inside it.</param>
    public void Draw(Vector2 from, Vector2 to, float radius, SKBitmap? shape)
    {
        var wide = Math.Max(3, (int)(radius * 2));
        if (wide != size || from != lastEnd)
        {
            if (wide != size) (carried, size) = (new uint[wide * wide], wide);
            Rub(from, shape, 0, 256);
        }
        lastEnd = to;
        var steps = (int)MathF.Ceiling(Vector2.Distance(from, to) / MathF.Max(1, radius / 5));
        for (var i = 1; i <= steps; i++) Rub(Vector2.Lerp(from, to, (float)i / steps), shape, Left, Taken);
    }

    void Rub(Vector2 at, SKBitmap? shape, int leave, int take)
    {
        var now = MemoryMarshal.Cast<byte, uint>(memory.GetPixelSpan());
        var edge = shape == null ? default : MemoryMarshal.Cast<byte, uint>(shape.GetPixelSpan());
        int left = (int)at.X - size / 2, top = (int)at.Y - size / 2;
        for (var y = Math.Max(0, -top); y < size && top + y < memory.Height; y++)
            for (var x = Math.Max(0, -left); x < size && left + x < memory.Width; x++)
            {
                float dx = 2f * x / size - 1, dy = 2f * y / size - 1;
                var soft = 1 - (dx * dx + dy * dy);
                if (soft <= 0) continue;
                ref var own = ref carried[y * size + x];
                var i = (top + y) * memory.Width + left + x;
                var before = now[i];
                var inside = edge.IsEmpty ? 256 : (int)(edge[i] >> 24) + 1;
                if (inside > 1) now[i] = Lay(own, before, (int)(leave * MathF.Min(1, soft * 2)) * inside >> 8);
                own = Mix(own, before, take);
            }
    }

    static uint Mix(uint a, uint b, int share) => Add(a, 256 - (uint)share, b, (uint)share);

    /// <summary>Paint over paint: a clean spot of the finger wipes nothing away.</summary>
    static uint Lay(uint paint, uint ground, int share) => Add(ground, 256 - ((paint >> 24) * (uint)share + 254) / 255, paint, (uint)share);

    /// <summary>Two channels at a time; the weights are of 256.</summary>
    static uint Add(uint a, uint partOfA, uint b, uint partOfB)
    {
        const uint odd = 0x00FF00FF;
        return ((a & odd) * partOfA + (b & odd) * partOfB >> 8 & odd) | ((a >> 8 & odd) * partOfA + (b >> 8 & odd) * partOfB & ~odd);
    }
}
