using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Brondelix.Engine;

/// Writes the stored members of objects and records. The bundle holds each text and type once; here they are written as numbers.
internal sealed class DataWriter(NumberedSet<string> texts, NumberedSet<Type> types, Func<EngineObject, int> linkTo)
{
    readonly Dictionary<object, int> records = new(ReferenceEqualityComparer.Instance);
    byte[] data = new byte[256];
    int length;

    public ReadOnlySpan<byte> Written => data.AsSpan(0, length);

    Span<byte> Grow(int by)
    {
        if (length + by > data.Length) Array.Resize(ref data, Math.Max(data.Length * 2, length + by));
        length += by;
        return data.AsSpan(length - by, by);
    }

    public void Unmanaged<T>(T value) => Unsafe.WriteUnaligned(ref MemoryMarshal.GetReference(Grow(Unsafe.SizeOf<T>())), value);

    public void UnmanagedValues<T>(ReadOnlySpan<T> values)
    {
        int size = values.Length * Unsafe.SizeOf<T>();
        MemoryMarshal.CreateReadOnlySpan(ref Unsafe.As<T, byte>(ref MemoryMarshal.GetReference(values)), size).CopyTo(Grow(size));
    }

    /// Writes a whole number from 0 up; small ones take one byte.
    public void Number(int value)
    {
        uint rest = (uint)value;
        for (; rest >= 128; rest >>= 7) Grow(1)[0] = (byte)(rest | 128);
        Grow(1)[0] = (byte)rest;
    }

    /// Writes how many items follow. Returns false if there is no collection at all.
    public bool Count(int? count)
    {
        Number(count + 1 ?? 0);
        return count is not null;
    }

    public void Text(string? value) => Number(value is null ? 0 : texts.NumberOf(value) + 1);

    public void Type(Type? type) => Number(type is null ? 0 : types.NumberOf(type) + 1);

    public void Link(EngineObject? value) => Number(value == null ? 0 : linkTo(value));

    /// A record that several members share is written only once.
    public void Record(object? value)
    {
        if (value is null) Number(0);
        else if (records.TryGetValue(value, out int known))
        {
            Number(1);
            Number(known);
        }
        else
        {
            records.Add(value, records.Count);
            Number(types.NumberOf(value.GetType()) + 2);
            TypeTable.Of(value.GetType()).WriteMembers(value, this);
        }
    }
}

/// Numbers values in the order in which they first appear.
internal sealed class NumberedSet<T> where T : notnull
{
    readonly Dictionary<T, int> numbers = new();

    public List<T> All { get; } = new();

    public int NumberOf(T value)
    {
        if (numbers.TryGetValue(value, out int number)) return number;
        numbers.Add(value, number = All.Count);
        All.Add(value);
        return number;
    }
}
