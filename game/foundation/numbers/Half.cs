using System.Globalization;

namespace Tavik.Helpers;

/// A 16-bit number that rounds toward zero. It calculates in single precision.
public readonly struct Half : IComparable<Half>, IComparable, IEquatable<Half>, IFormattable
{
    readonly ushort value;

    Half(ushort bits) => value = bits;
    public Half(float single) => value = HalfHelper.FloatToHalf(single);

    public static readonly Half
        Epsilon = new((ushort)0x0001), MaxValue = new((ushort)0x7BFF), MinValue = new((ushort)0xFBFF),
        NaN = new((ushort)0xFE00), NegativeInfinity = new((ushort)0xFC00), PositiveInfinity = new((ushort)0x7C00);

    public static Half ToHalf(ushort bits) => new(bits);
    public static ushort GetBits(Half half) => half.value;
    public static byte[] GetBytes(Half half) => BitConverter.GetBytes(half.value);

    public static implicit operator float(Half half) => HalfHelper.HalfToSingle(half.value);
    public static explicit operator Half(float single) => new(single);

    public static explicit operator decimal(Half half) => (decimal)(float)half;
    public static explicit operator byte(Half half) => (byte)(float)half;
    public static explicit operator sbyte(Half half) => (sbyte)(float)half;
    public static explicit operator short(Half half) => (short)(float)half;
    public static explicit operator ushort(Half half) => (ushort)(float)half;
    public static explicit operator int(Half half) => (int)(float)half;
    public static explicit operator uint(Half half) => (uint)(float)half;
    public static explicit operator long(Half half) => (long)(float)half;
    public static explicit operator ulong(Half half) => (ulong)(float)half;
    public static explicit operator char(Half half) => (char)(float)half;
    public static explicit operator Half(double number) => new((float)number);
    public static explicit operator Half(decimal number) => new((float)number);
    public static implicit operator Half(byte number) => new((float)number);
    public static implicit operator Half(sbyte number) => new((float)number);
    public static implicit operator Half(short number) => new((float)number);
    public static implicit operator Half(ushort number) => new((float)number);
    public static implicit operator Half(int number) => new((float)number);
    public static implicit operator Half(uint number) => new((float)number);
    public static implicit operator Half(long number) => new((float)number);
    public static implicit operator Half(ulong number) => new((float)number);
    public static implicit operator Half(char number) => new((float)number);

    public static Half operator +(Half half) => half;
    public static Half operator -(Half half) => new(HalfHelper.Negate(half.value));
    public static Half operator ++(Half half) => new((float)half + 1);
    public static Half operator --(Half half) => new((float)half - 1);
    public static Half operator +(Half a, Half b) => new((float)a + (float)b);
    public static Half operator -(Half a, Half b) => new((float)a - (float)b);
    public static Half operator *(Half a, Half b) => new((float)a * (float)b);
    public static Half operator /(Half a, Half b) => new((float)a / (float)b);

    public static bool operator <(Half a, Half b) => (float)a < (float)b;
    public static bool operator >(Half a, Half b) => (float)a > (float)b;
    public static bool operator <=(Half a, Half b) => (float)a <= (float)b;
    public static bool operator >=(Half a, Half b) => (float)a >= (float)b;

    // Compares the bits, so 0 and -0 differ. `==` is false if either side is NaN. But `!=` is false too for two NaNs with the same bits.
    public static bool operator ==(Half a, Half b) => !IsNaN(a) && !IsNaN(b) && a.value == b.value;
    public static bool operator !=(Half a, Half b) => a.value != b.value;

    public static Half Abs(Half half) => new(HalfHelper.Abs(half.value));
    public static Half Max(Half a, Half b) => a < b ? b : a;
    public static Half Min(Half a, Half b) => a < b ? a : b;
    public static int Sign(Half half) => Math.Sign((double)half);
    public static bool IsNaN(Half half) => HalfHelper.IsNaN(half.value);
    public static bool IsInfinity(Half half) => HalfHelper.IsInfinity(half.value);
    public static bool IsPositiveInfinity(Half half) => HalfHelper.IsPositiveInfinity(half.value);
    public static bool IsNegativeInfinity(Half half) => HalfHelper.IsNegativeInfinity(half.value);

    public static Half Parse(string text) => new(float.Parse(text, CultureInfo.InvariantCulture));

    public static bool TryParse(string text, out Half result)
    {
        bool isNumber = float.TryParse(text, CultureInfo.InvariantCulture, out float single);
        result = new(single);
        return isNumber;
    }

    public int CompareTo(Half other) => ((float)this).CompareTo(other);
    public int CompareTo(object other) => other is null ? 1 : CompareTo((Half)other);
    public bool Equals(Half other) => this == other || IsNaN(this) && IsNaN(other);
    public override bool Equals(object other) => other is Half half && Equals(half);
    public override int GetHashCode() => IsNaN(this) ? NaN.value : value;
    public override string ToString() => ((float)this).ToString(CultureInfo.InvariantCulture);
    public string ToString(string format, IFormatProvider provider = null) => ((float)this).ToString(format, provider ?? CultureInfo.InvariantCulture);
}
