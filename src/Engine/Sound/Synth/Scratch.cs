using System.Runtime.InteropServices;

namespace Engine.Sound.Synth;

/// <summary>
/// Memory for samples that are only needed while a sound is made. The system gets it back at once, while the garbage collector would keep
/// the fifty megabytes of a tune for minutes.
/// </summary>
sealed unsafe class Scratch : IDisposable
{
    /// <summary>Samples that may be used until their scratch memory is disposed.</summary>
    public readonly struct Sound(float* start, int length)
    {
        public int Length => length;

        public Span<float> Span => new(start, length);
    }

    readonly List<nint> blocks = [];

    /// <summary>Returns so many samples of silence.</summary>
    public Sound Take(int length)
    {
        var block = (float*)NativeMemory.AllocZeroed((nuint)length, sizeof(float));
        blocks.Add((nint)block);
        return new(block, length);
    }

    public void Dispose()
    {
        foreach (var block in blocks) NativeMemory.Free((void*)block);
        blocks.Clear();
    }
}
