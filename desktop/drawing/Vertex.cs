using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Brondelix.Desktop;

/// A corner of a triangle as the graphics card reads it, 32 bytes.
[StructLayout(LayoutKind.Sequential)]
struct Vertex
{
    public Vector3 Place;
    public uint Normal;         // ten bits for each part
    public Vector2 Uv;
    public ulong Color;         // four half floats, multiplied by alpha

    /// Packs a colour as blending needs it: multiplied by its alpha.
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static ulong Pack(Vector4 color)
    {
        color *= new Vector4(color.W, color.W, color.W, 1);
        var bits = color.AsVector128().AsInt32();
        var sign = bits >> 16 & Vector128.Create(0x8000);
        var size = Vector128.Min(bits & Vector128.Create(int.MaxValue), Vector128.Create(0x477fe000));       // 65504 is the largest half float
        var half = Vector128.Max(size - Vector128.Create(0x38000000 - 0x1000) >> 13, Vector128<int>.Zero);   // moved to a half float's range of exponents, and rounded
        return Vector128.Narrow(half | sign, Vector128<int>.Zero).AsUInt64().ToScalar();
    }

    public static uint PackNormal(Vector3 normal)
    {
        return Part(normal.X) | Part(normal.Y) << 10 | Part(normal.Z) << 20;
        static uint Part(float value) => (uint)(int)(Math.Clamp(value, -1, 1) * 511) & 0x3ff;
    }
}
