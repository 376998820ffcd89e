using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Brondelix.Engine;

/// Reads what a `DataWriter` wrote.
internal sealed class DataReader(byte[] data, string[] texts, Type[] types, Func<int, EngineObject?> linked)
{
    const int MaxUncachedLength = 1000;         // only longer arrays are kept for sharing

    // Large arrays of sound samples and packed images. Tests load them over and over, so they share one copy, which nobody ever changes.
    [KeepOnReset] static readonly ConcurrentDictionary<(byte[] data, int at), Array> cache = new();

    readonly List<object> records = new();
    int at;

    /// Records whose `AfterLoading` must be called when everything has been read.
    public List<IStoreHooks> RecordsWithHooks { get; } = new();

    ReadOnlySpan<byte> ReadBytes(int count) => data.AsSpan((at += count) - count, count);

    public T Unmanaged<T>() => Unsafe.ReadUnaligned<T>(ref Unsafe.AsRef(in ReadBytes(Unsafe.SizeOf<T>())[0]));

    public T[] UnmanagedValues<T>(int count)
    {
        int begin = at;
        bool isKept = Bundle.CachesReads && count > MaxUncachedLength && (typeof(T) == typeof(byte) || typeof(T) == typeof(short));
        if (isKept && cache.TryGetValue((data, begin), out var known))
        {
            at += Buffer.ByteLength(known);
            return (T[])known;
        }
        var values = new T[count];
        UnmanagedValues(values.AsSpan());
        if (isKept) cache[(data, begin)] = values;
        return values;
    }

    public void UnmanagedValues<T>(Span<T> into)
    {
        int size = into.Length * Unsafe.SizeOf<T>();
        ReadBytes(size).CopyTo(MemoryMarshal.CreateSpan(ref Unsafe.As<T, byte>(ref MemoryMarshal.GetReference(into)), size));
    }

    public int Number()
    {
        uint value = 0;
        for (int shift = 0; ; shift += 7)
        {
            byte next = data[at++];
            value |= (uint)(next & 127) << shift;
            if (next < 128) return (int)value;
        }
    }

    /// How many items follow; -1 if there was no collection at all.
    public int Count() => Number() - 1;

    public string? Text() => Number() is > 0 and var number ? texts[number - 1] : null;

    public Type? Type() => Number() is > 0 and var number ? types[number - 1] : null;

    public EngineObject? Link() => Number() is > 0 and var number ? linked(number) : null;

    public object? Record(object? own)
    {
        int code = Number();
        if (code == 0) return null;
        if (code == 1) return records[Number()];
        var table = TypeTable.Of(types[code - 2]);
        var record = own is not null && own.GetType() == table.Type ? own : table.New();
        records.Add(record);
        table.ReadMembers(record, this);
        if (record is IStoreHooks hooks) RecordsWithHooks.Add(hooks);
        return record;
    }
}
