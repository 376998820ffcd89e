namespace Tavik.Helpers;

/// Converts between single and half precision with tables, rounding towards zero. Halves are given as their 16 bits.
public static class HalfHelper
{
    [KeepOnReset] static readonly uint[] mantissaTable = new uint[2048], exponentTable = new uint[64];
    [KeepOnReset] static readonly ushort[] offsetTable = new ushort[64], baseTable = new ushort[512];
    [KeepOnReset] static readonly sbyte[] shiftTable = new sbyte[512];

    static HalfHelper()
    {
        for (uint i = 1; i < 1024; i++) mantissaTable[i] = Normalised(i);
        for (uint i = 0; i < 1024; i++) mantissaTable[1024 + i] = (112u << 23) + (i << 13);

        const uint sign = 1u << 31;
        for (uint i = 1; i < 31; i++) exponentTable[i] = i << 23;
        exponentTable[31] = 143u << 23;
        for (int i = 0; i < 32; i++) exponentTable[32 + i] = sign + exponentTable[i];

        Array.Fill(offsetTable, (ushort)1024);
        offsetTable[0] = offsetTable[32] = 0;

        for (int i = 0; i < 256; i++)
        {
            int e = i - 127;
            (int value, int shift) = e switch
            {
                < -24 => (0, 24),
                <= -15 => (0x0400 >> -e - 14, -e - 1),
                <= 15 => (e + 15 << 10, 13),
                _ => (0x7C00, e == 128 ? 13 : 24),
            };
            baseTable[i] = (ushort)value;
            baseTable[i + 256] = (ushort)(value | 0x8000);
            shiftTable[i] = shiftTable[i + 256] = (sbyte)shift;
        }
    }

    /// Returns the single-precision bits of a half that is too small to be stored as a normal number.
    static uint Normalised(uint mantissa)
    {
        uint exponent = 113, m = mantissa << 13;
        while ((m & 1 << 23) == 0)
        {
            m <<= 1;
            exponent--;
        }
        return m & ~(1u << 23) | exponent << 23;
    }

    public static ushort FloatToHalf(float single)
    {
        uint bits = BitConverter.SingleToUInt32Bits(single), j = bits >> 23;
        return (ushort)(baseTable[j] + ((bits & 0x7FFFFF) >> shiftTable[j]));
    }

    public static float HalfToSingle(ushort half)
    {
        int j = half >> 10;
        return BitConverter.UInt32BitsToSingle(mantissaTable[offsetTable[j] + (half & 0x3FF)] + exponentTable[j]);
    }

    public static ushort Negate(ushort half) => (ushort)(half ^ 0x8000);
    public static ushort Abs(ushort half) => (ushort)(half & 0x7FFF);
    public static bool IsNaN(ushort half) => Abs(half) > 0x7C00;
    public static bool IsInfinity(ushort half) => Abs(half) == 0x7C00;
    public static bool IsPositiveInfinity(ushort half) => half == 0x7C00;
    public static bool IsNegativeInfinity(ushort half) => half == 0xFC00;

    // A packed pair holds x in its low and y in its high 16 bits.
    public static uint Vector3ToHalfVector2(Vector3 v) => HalfVector2.ToHalf(FloatToHalf(v.X), FloatToHalf(v.Y));
    public static uint Vector2ToHalfVector2(Vector2 v) => HalfVector2.ToHalf(FloatToHalf(v.X), FloatToHalf(v.Y));
    public static float HalfVector2ToX(uint packed) => HalfToSingle((ushort)packed);
    public static float HalfVector2ToY(uint packed) => HalfToSingle((ushort)(packed >> 16));
    public static Vector3 HalfVector2ToVector3(uint packed) => new(HalfVector2ToX(packed), HalfVector2ToY(packed), 0);
    public static HalfVector2[] ToHalfVector2Array(Vector3[] me) => Array.ConvertAll(me, v => new HalfVector2(v));
    public static HalfVector2[] ToHalfVector2Array(Vector2[] me) => Array.ConvertAll(me, v => new HalfVector2(v));
}
