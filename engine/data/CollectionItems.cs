/*
 * Picks a handler for a type through `Of`, which walks up the base types to a list, set or map and
 * builds the matching generic class for its arguments. The handler holds no data of the
 * collection; it goes through the items and leaves the work on a single one to the `ValueKind` of
 * its type. Copying and reading empty the target and refill it, so an existing collection object
 * keeps its identity. What `Write` puts out must be taken in by `Read` of the same class in the
 * same order: the count, then the items.
 */
using System.Runtime.InteropServices;

namespace Brondelix.Engine;

/// Copies, writes and reads the content of lists, sets and maps, and of types derived from them.
internal abstract class CollectionItems
{
    public abstract void Copy(object from, object to, Copying copying);
    public abstract void Write(object from, DataWriter to);
    public abstract void Read(object to, DataReader from);

    /// Compiles ahead of time the code that reads and copies these items.
    public void Prepare()
    {
        EarlyCompiler.Compile([GetType()]);
        PrepareInnerTypes();
    }

    protected abstract void PrepareInnerTypes();

    /// The element type of a list or set, or of a type derived from one; null for other types.
    public static Type? ElementTypeOf(Type type)
    {
        // A class derived from `List<int>` isn't generic itself, so the loop goes on to its base
        // and returns `int`.
        for (var at = type; at is not null; at = at.BaseType)
            if (at.IsGenericType && (at.GetGenericTypeDefinition() == typeof(List<>) || at.GetGenericTypeDefinition() == typeof(HashSet<>))) return at.GetGenericArguments()[0];
        return null;
    }

    /// Returns null if the type isn't a collection, or if its items are never stored.
    public static CollectionItems? Of(Type type)
    {
        for (var at = type; at is not null; at = at.BaseType)
        {
            if (!at.IsGenericType) continue;
            var generic = at.GetGenericTypeDefinition();
            var items = generic == typeof(List<>) ? typeof(ListItems<>)
                : generic == typeof(HashSet<>) ? typeof(SetItems<>)
                : generic == typeof(Dictionary<,>) ? typeof(MapItems<,>)
                : null;
            if (items is null) continue;
            var arguments = at.GetGenericArguments();
            // One argument without a `ValueKind` rules out the whole collection. The handlers rely
            // on this check, as their fields take the result of `ValueKind.Of` as non-null.
            if (!Array.TrueForAll(arguments, argument => ValueKind.Of(argument) is not null)) return null;
            return (CollectionItems)Activator.CreateInstance(items.MakeGenericType(arguments))!;
        }
        return null;
    }
}

internal sealed class ListItems<E> : CollectionItems
{
    readonly ValueKind<E> element = (ValueKind<E>)ValueKind.Of(typeof(E))!;

    protected override void PrepareInnerTypes() => element.Prepare();

    public override void Copy(object from, object to, Copying copying)
    {
        var (source, target) = ((List<E>)from, (List<E>)to);
        // The two must be different lists, or this would empty the source as well.
        target.Clear();
        if (source.Count == 0) return;
        if (element.CopiesByAssignment)
        {
            target.AddRange(source);
            return;
        }
        target.EnsureCapacity(source.Count);
        for (int i = 0; i < source.Count; i++) target.Add(element.Copy(source[i], default!, copying));
    }

    public override void Write(object from, DataWriter to)
    {
        var source = (List<E>)from;
        to.Count(source.Count);
        // Unmanaged elements go out as one block of memory. `Read` makes the same test on the
        // element kind, so the two must change together.
        if (element is UnmanagedKind<E>) to.UnmanagedValues<E>(CollectionsMarshal.AsSpan(source));
        else foreach (var each in source) element.Write(each, to);
    }

    public override void Read(object to, DataReader from)
    {
        var target = (List<E>)to;
        int count = from.Count();
        target.Clear();
        target.EnsureCapacity(count);
        if (element is UnmanagedKind<E>)
        {
            // The list must have its full count first: after `Clear` its span would be empty, no
            // bytes would be taken, and whatever is read next would start in the wrong place.
            CollectionsMarshal.SetCount(target, count);
            from.UnmanagedValues(CollectionsMarshal.AsSpan(target));
        }
        else for (int i = 0; i < count; i++) target.Add(element.Read(default!, from));
    }
}

internal sealed class SetItems<E> : CollectionItems
{
    readonly ValueKind<E> element = (ValueKind<E>)ValueKind.Of(typeof(E))!;

    protected override void PrepareInnerTypes() => element.Prepare();

    public override void Copy(object from, object to, Copying copying)
    {
        var target = (HashSet<E>)to;
        target.Clear();
        // Copies that the target's comparer finds equal end up as one item.
        foreach (var each in (HashSet<E>)from) target.Add(element.Copy(each, default!, copying));
    }

    public override void Write(object from, DataWriter to)
    {
        var source = (HashSet<E>)from;
        to.Count(source.Count);
        foreach (var each in source) element.Write(each, to);
    }

    public override void Read(object to, DataReader from)
    {
        var target = (HashSet<E>)to;
        target.Clear();
        for (int count = from.Count(); count > 0; count--) target.Add(element.Read(default!, from));
    }
}

internal sealed class MapItems<K, V> : CollectionItems where K : notnull
{
    readonly ValueKind<K> key = (ValueKind<K>)ValueKind.Of(typeof(K))!;
    readonly ValueKind<V> value = (ValueKind<V>)ValueKind.Of(typeof(V))!;

    protected override void PrepareInnerTypes()
    {
        key.Prepare();
        value.Prepare();
    }

    public override void Copy(object from, object to, Copying copying)
    {
        var target = (Dictionary<K, V>)to;
        target.Clear();
        // Assigning through the indexer lets a later pair replace an earlier one if their copied
        // keys are equal, where `Add` would throw.
        foreach (var (k, v) in (Dictionary<K, V>)from) target[key.Copy(k, default!, copying)] = value.Copy(v, default!, copying);
    }

    public override void Write(object from, DataWriter to)
    {
        var source = (Dictionary<K, V>)from;
        to.Count(source.Count);
        foreach (var (k, v) in source)
        {
            key.Write(k, to);
            value.Write(v, to);
        }
    }

    public override void Read(object to, DataReader from)
    {
        var target = (Dictionary<K, V>)to;
        target.Clear();
        for (int count = from.Count(); count > 0; count--)
        {
            // The key comes off before its value, as `Write` put them.
            var k = key.Read(default!, from);
            target[k] = value.Read(default!, from);
        }
    }
}
