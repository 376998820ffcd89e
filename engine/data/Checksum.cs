/*
 * Folds the data into a 64-bit sum eight bytes at a time, then the leftover bytes singly.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Brondelix.Engine;

/// Detects damaged or changed data. It doesn't protect against forgery.
internal static class Checksum
{
    const ulong Factor = 0x9E3779B97F4A7C15;

    public static ulong Of(ReadOnlySpan<byte> data, ulong start = 0)
    {
        // Including the length matters because a leftover byte 5 and a whole word 5 are mixed
        // identically.
        ulong sum = start ^ (ulong)data.Length;
        var words = MemoryMarshal.Cast<byte, ulong>(data);
        foreach (ulong word in words) sum = BitOperations.RotateLeft((sum ^ word) * Factor, 29);
        foreach (byte last in data[(words.Length * 8)..]) sum = BitOperations.RotateLeft((sum ^ last) * Factor, 29);
        return sum;
    }

    public static ulong Of(string text) => Of(MemoryMarshal.AsBytes(text.AsSpan()));
}
