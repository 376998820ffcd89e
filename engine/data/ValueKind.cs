using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Brondelix.Engine;

/// How the values of one type are copied, written to a bundle and read again.
internal abstract class ValueKind
{
    [KeepOnReset] static readonly ConcurrentDictionary<Type, ValueKind?> all = new();

    /// Returns null for types that are never copied or stored: delegates, handles, internals of the .NET library.
    public static ValueKind? Of(Type type) => all.TryGetValue(type, out var kind) ? kind : all.GetOrAdd(type, Choose);

    /// Whether reading and copying can fill the object that a field already holds, instead of putting a new object there.
    /// Read-only fields can be stored only if this is true.
    public virtual bool FillsInPlace => false;

    /// Whether a simple assignment is enough to copy a value.
    public virtual bool CopiesByAssignment => false;

    public abstract object? CopyBoxed(object? from, Copying copying);
    public abstract void WriteBoxed(object? value, DataWriter to);
    public abstract object? ReadBoxed(DataReader from);

    volatile bool isPrepared;

    /// Compiles ahead of time the code that reads and copies such values. Works on any thread.
    public void Prepare()
    {
        if (isPrepared) return;
        isPrepared = true;
        EarlyCompiler.Compile([GetType()]);
        PrepareInnerTypes();
    }

    protected virtual void PrepareInnerTypes() { }

    static ValueKind? Choose(Type type)
    {
        if (type == typeof(string)) return new TextKind();
        if (type.IsPointer || type.IsByRefLike || type == typeof(nint) || type == typeof(nuint) || type.ContainsGenericParameters) return null;
        if (typeof(Delegate).IsAssignableFrom(type) || type.IsDefined(typeof(NotStoredAttribute), true)) return null;
        if (type.IsValueType)
        {
            if (!HoldsReferences(type)) return Make(typeof(UnmanagedKind<>), type);
            return TypeTable.Of(type).HasOnlyWritableFields ? Make(typeof(StructKind<>), type) : null;
        }
        if (typeof(EngineObject).IsAssignableFrom(type)) return Make(typeof(LinkKind<>), type);
        if (type.IsArray)
            return type.IsSZArray && Of(type.GetElementType()!) is not null ? Make(typeof(ArrayKind<>), type.GetElementType()!) : null;
        if (type.IsInterface || type == typeof(object) || type == typeof(Enum) || type == typeof(ValueType)) return Make(typeof(AnyKind<>), type);
        return TypeTable.IsOurs(type) || TypeTable.Of(type).Items is not null ? Make(typeof(RecordKind<>), type) : null;
    }

    static ValueKind Make(Type generic, Type argument) => (ValueKind)Activator.CreateInstance(generic.MakeGenericType(argument))!;

    static bool HoldsReferences(Type type) =>
        (bool)typeof(RuntimeHelpers).GetMethod(nameof(RuntimeHelpers.IsReferenceOrContainsReferences))!.MakeGenericMethod(type).Invoke(null, null)!;
}

internal abstract class ValueKind<T> : ValueKind
{
    /// Copies `from`. Where possible, the copy is written into `existing`: the value that the constructor of the new object has made.
    public abstract T Copy(T from, T existing, Copying copying);
    public abstract void Write(T value, DataWriter to);
    public abstract T Read(T existing, DataReader from);

    public override object? CopyBoxed(object? from, Copying copying) => Copy((T)from!, default!, copying);
    public override void WriteBoxed(object? value, DataWriter to) => Write((T)value!, to);
    public override object? ReadBoxed(DataReader from) => Read(default!, from);
}

/// Numbers, flags, enumerations, vectors: all values without references.
internal sealed class UnmanagedKind<T> : ValueKind<T>
{
    public override bool CopiesByAssignment => true;
    public override T Copy(T from, T existing, Copying copying) => from;
    public override void Write(T value, DataWriter to) => to.Unmanaged(value);
    public override T Read(T existing, DataReader from) => from.Unmanaged<T>();
}

internal sealed class TextKind : ValueKind<string?>
{
    public override bool CopiesByAssignment => true;
    public override string? Copy(string? from, string? existing, Copying copying) => from;
    public override void Write(string? value, DataWriter to) => to.Text(value);
    public override string? Read(string? existing, DataReader from) => from.Text();
}

/// References to objects, components and assets.
internal sealed class LinkKind<T> : ValueKind<T?> where T : EngineObject
{
    public override T? Copy(T? from, T? existing, Copying copying) => ReferenceEquals(from, null) || ReferenceEquals(from.NewCopy, null) ? from : (T)from.NewCopy;
    public override void Write(T? value, DataWriter to) => to.Link(value);
    public override T? Read(T? existing, DataReader from) => (T?)from.Link();
}

internal sealed class ArrayKind<E> : ValueKind<E[]?>
{
    readonly ValueKind<E> element = (ValueKind<E>)Of(typeof(E))!;

    protected override void PrepareInnerTypes() => element.Prepare();

    public override E[]? Copy(E[]? from, E[]? existing, Copying copying)
    {
        if (from is null || from.Length == 0) return from;
        var to = new E[from.Length];
        if (element.CopiesByAssignment) from.CopyTo(to, 0);
        else for (int i = 0; i < from.Length; i++) to[i] = element.Copy(from[i], default!, copying);
        return to;
    }

    public override void Write(E[]? value, DataWriter to)
    {
        if (!to.Count(value?.Length)) return;
        if (element is UnmanagedKind<E>) to.UnmanagedValues<E>(value);
        else foreach (var each in value!) element.Write(each, to);
    }

    public override E[]? Read(E[]? existing, DataReader from)
    {
        int count = from.Count();
        if (count < 0) return null;
        if (element is UnmanagedKind<E>) return from.UnmanagedValues<E>(count);
        var to = new E[count];
        for (int i = 0; i < count; i++) to[i] = element.Read(default!, from);
        return to;
    }
}

/// Values that hold references: tuples and small structs. All their fields are copied and stored, even private ones.
internal sealed class StructKind<T> : ValueKind<T> where T : struct
{
    readonly TypeTable table = TypeTable.Of(typeof(T));

    protected override void PrepareInnerTypes() => table.Prepare();

    public override T Copy(T from, T existing, Copying copying)
    {
        object to = from;
        table.CopyMembers(from, to, copying);
        return (T)to;
    }

    public override void Write(T value, DataWriter to) => table.WriteMembers(value, to);

    public override T Read(T existing, DataReader from)
    {
        object to = default(T);
        table.ReadMembers(to, from);
        return (T)to;
    }
}

/// Plain records, state objects, lists, maps and sets. The value may be of a derived type.
internal sealed class RecordKind<T> : ValueKind<T?> where T : class
{
    readonly TypeTable declared = TypeTable.Of(typeof(T));

    public override bool FillsInPlace => true;

    // Prepares lists, maps and sets only. The types of plain records are in the bundle's list of types, and are prepared from there.
    protected override void PrepareInnerTypes()
    {
        if (declared.Items is not null) declared.Prepare();
    }

    public override T? Copy(T? from, T? existing, Copying copying) =>
        from is null ? null : (T)copying.CopyRecord(from, existing, from.GetType() == typeof(T) ? declared : TypeTable.Of(from.GetType()));

    public override void Write(T? value, DataWriter to) => to.Record(value);
    public override T? Read(T? existing, DataReader from) => (T?)from.Record(existing);
}

/// Fields that may hold anything: interfaces, `object`. The value's own type decides how it is copied and stored.
internal sealed class AnyKind<T> : ValueKind<T?> where T : class
{
    public override T? Copy(T? from, T? existing, Copying copying)
    {
        if (from is null) return null;
        return Of(from.GetType()) is { } kind ? (T?)kind.CopyBoxed(from, copying) : existing;
    }

    public override void Write(T? value, DataWriter to)
    {
        var kind = value is null ? null : Of(value.GetType());
        to.Type(kind is null ? null : value!.GetType());
        kind?.WriteBoxed(value, to);
    }

    public override T? Read(T? existing, DataReader from) =>
        from.Type() is { } type ? (T?)Of(type)!.ReadBoxed(from) : null;
}
