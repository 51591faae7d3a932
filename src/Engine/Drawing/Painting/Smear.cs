using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine.Drawing.Painting;

/// <summary>A fingertip that takes wet paint along: colours that it carries mix with those that it meets.</summary>
sealed class Smear(SKBitmap memory)
{
    /// <summary>
    /// How much of the paint under the finger stays behind at each step, and how much new paint the finger picks up, of 256.
    /// </summary>
    const int Left = 130, Taken = 80;

    uint[] carried = [];

    /// <summary>How firmly each spot of the finger presses, of 256.</summary>
    short[] press = [];
    int size;
    Vector2 lastEnd = new(float.NaN);

    /// <summary>Smears the paint along a way. All values are in pixels of the bitmap.</summary>
    public void Draw(Vector2 from, Vector2 to, float radius)
    {
        var wide = Math.Max(3, (int)(radius * 2));
        if (wide != size || from != lastEnd)
        {
            if (wide != size) Make(wide);
            Rub(from, 0, 256);
        }
        lastEnd = to;
        var steps = (int)MathF.Ceiling(Vector2.Distance(from, to) / MathF.Max(1, radius / 3));
        for (var i = 1; i <= steps; i++) Rub(Vector2.Lerp(from, to, (float)i / steps), Left, Taken);
    }

    void Make(int wide)
    {
        (carried, press, size) = (new uint[wide * wide], new short[wide * wide], wide);
        for (var i = 0; i < press.Length; i++)
        {
            float x = 2f * (i % wide) / wide - 1, y = 2f * (i / wide) / wide - 1;
            press[i] = (short)(256 * Math.Clamp(2 * (1 - x * x - y * y), 0, 1));
        }
    }

    void Rub(Vector2 at, int leave, int take)
    {
        var now = MemoryMarshal.Cast<byte, uint>(memory.GetPixelSpan());
        int left = (int)at.X - size / 2, top = (int)at.Y - size / 2;
        int from = Math.Max(0, -left), to = Math.Min(size, memory.Width - left);
        if (from >= to) return;
        for (var y = Math.Max(0, -top); y < size && top + y < memory.Height; y++)
        {
            var start = (top + y) * memory.Width + left;
            var ground = now[(start + from)..(start + to)];
            var finger = carried.AsSpan(y * size + from, ground.Length);
            var pressed = press.AsSpan(y * size + from, ground.Length);
            for (var x = 0; x < ground.Length; x++)
            {
                if (pressed[x] == 0) continue;
                var (before, own) = (ground[x], finger[x]);
                var share = leave * pressed[x] >> 8;
                if (share > 0) ground[x] = Lay(own, before, share);
                finger[x] = Mix(own, before, take);
            }
        }
    }

    static uint Mix(uint a, uint b, int share) => Add(a, 256 - (uint)share, b, (uint)share);

    /// <summary>Lays paint over paint. Where the finger carries none, nothing is wiped away.</summary>
    static uint Lay(uint paint, uint ground, int share) => Add(ground, 256 - ((paint >> 24) * (uint)share + 254) / 255, paint, (uint)share);

    /// <summary>Adds two colours by weights of 256, two channels at a time.</summary>
    static uint Add(uint a, uint partOfA, uint b, uint partOfB)
    {
        const uint odd = 0x00FF00FF;
        return ((a & odd) * partOfA + (b & odd) * partOfB >> 8 & odd) | ((a >> 8 & odd) * partOfA + (b >> 8 & odd) * partOfB & ~odd);
    }
}
