/*
 * Computes a hash in memory: Of pads the content to whole blocks, copies the start values and lets
 * Add mix in the blocks in order, each on top of the last result. The tables are worked out from
 * prime numbers when the type is first used, and only read afterwards.
 */
using System.Buffers.Binary;
using static System.Numerics.BitOperations;

namespace Ovra;

/// <summary>
/// The SHA-256 hash, which names files on the players' disks. .NET's own loads OpenSSL on Linux, and ends the program where there is none.
/// </summary>
static class Sha256
{
    const int BlockSize = 64, LengthSize = 8;

    /// <summary>
    /// The 64 primes from 2 to 311. Must stay above the two fields that read it, as static fields
    /// are set in the order of the text.
    /// </summary>
    static readonly int[] primes = [.. Enumerable.Range(2, 310).Where(number => Enumerable.Range(2, number - 2).All(i => number % i != 0))];
    static readonly uint[] start = [.. primes.Take(8).Select(prime => Fraction(Math.Sqrt(prime)))];
    static readonly uint[] rounds = [.. primes.Select(prime => Fraction(Math.Cbrt(prime)))];

    /// <summary>
    /// The first 32 bits after the point: the root of 2, 1.41421..., gives 0x6a09e667.
    /// </summary>
    static uint Fraction(double number) => (uint)(number % 1 * (1L << 32));

    /// <summary>Returns 64 hexadecimal digits.</summary>
    public static string Of(byte[] content)
    {
        // From 1 to 64 bytes, counting the 0x80: 3 bytes of content get 53; 56 get 64, and so a
        // second block.
        var padding = BlockSize - (content.Length + LengthSize) % BlockSize;
        byte[] text = [.. content, 0x80, .. new byte[padding - 1 + LengthSize]];
        BinaryPrimitives.WriteInt64BigEndian(text.AsSpan(^LengthSize..), content.Length * 8L);
        uint[] hash = [.. start];
        foreach (var block in text.Chunk(BlockSize)) Add(block, hash);
        return string.Concat(hash.Select(part => $"{part:x8}"));
    }

    static void Add(ReadOnlySpan<byte> block, uint[] hash)
    {
        var words = new uint[rounds.Length];
        var (a, b, c, d, e, f, g, h) = (hash[0], hash[1], hash[2], hash[3], hash[4], hash[5], hash[6], hash[7]);
        for (var i = 0; i < words.Length; i++)
        {
            // The sums must wrap at 32 bits, so a checked context would break them.
            words[i] = i < 16 ? BinaryPrimitives.ReadUInt32BigEndian(block[(4 * i)..]) : words[i - 16] + words[i - 7]
                + (RotateRight(words[i - 15], 7) ^ RotateRight(words[i - 15], 18) ^ words[i - 15] >> 3)
                + (RotateRight(words[i - 2], 17) ^ RotateRight(words[i - 2], 19) ^ words[i - 2] >> 10);
            var next = h + rounds[i] + words[i] + (RotateRight(e, 6) ^ RotateRight(e, 11) ^ RotateRight(e, 25)) + (e & f ^ ~e & g);
            (h, g, f, e, d, c, b, a) = (g, f, e, d + next, c, b, a,
                next + (RotateRight(a, 2) ^ RotateRight(a, 13) ^ RotateRight(a, 22)) + (a & b ^ a & c ^ b & c));
        }
        uint[] mixed = [a, b, c, d, e, f, g, h];
        for (var i = 0; i < hash.Length; i++) hash[i] += mixed[i];
    }
}
