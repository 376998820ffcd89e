namespace Tavik.Helpers;

/// Searches lists and arrays without allocating memory. A missing collection counts as empty.
public static partial class TavikLinq
{
    static bool IsNull<T>(T element) => !typeof(T).IsValueType && EngineObject.IsMissing(element);

    static bool AreEqual<T>(T a, T b) => EqualityComparer<T>.Default.Equals(a, b);

    /// A null element matches nothing, not even null.
    public static bool ContainsCustom<T>(this List<T> me, T toCompare)
    {
        if (me is null) return false;
        for (int i = 0; i < me.Count; i++)
            if (!IsNull(me[i]) && AreEqual(me[i], toCompare)) return true;
        return false;
    }

    public static bool ContainsCustom<T>(this T[] me, T toCompare)
    {
        if (me is null) return false;
        foreach (var element in me)
            if (!IsNull(element) && AreEqual(element, toCompare)) return true;
        return false;
    }

    public static bool ContainsCustomWithAlloc<T>(this IEnumerable<T> me, T toCompare)
    {
        if (me is null) return false;
        foreach (var element in me)
            if (!IsNull(element) && AreEqual(element, toCompare)) return true;
        return false;
    }

    public static bool AnyCustom<T>(this List<T> me) => me is { Count: > 0 };
    public static bool AnyCustom<T>(this T[] me) => me is { Length: > 0 };

    public static bool AnyCustom<T>(this List<T> me, Func<T, bool> predicate)
    {
        if (me is null) return false;
        for (int i = 0; i < me.Count; i++)
            if (predicate(me[i])) return true;
        return false;
    }

    public static bool AnyCustom<T>(this T[] me, Func<T, bool> predicate)
    {
        if (me is null) return false;
        foreach (var element in me)
            if (predicate(element)) return true;
        return false;
    }

    public static bool AnyCustom<T>(this IList<T> me, Func<T, bool> predicate)
    {
        if (me is null) return false;
        for (int i = 0; i < me.Count; i++)
            if (predicate(me[i])) return true;
        return false;
    }

    /// The first element that isn't null.
    public static T FirstCustom<T>(this List<T> me)
    {
        if (me is null) return default;
        for (int i = 0; i < me.Count; i++)
            if (!IsNull(me[i])) return me[i];
        return default;
    }

    public static T LastCustom<T>(this List<T> me) => me is { Count: > 0 } ? me[^1] : default;
    public static T LastCustom<T>(this T[] me) => me is { Length: > 0 } ? me[^1] : default;

    /// -1 when no element is equal.
    public static int IndexOfCustom<T>(this List<T> me, T toCompare) => me is null ? -1 : me.IndexOf(toCompare);
    public static int IndexOfCustom<T>(this T[] me, T toCompare) => me is null ? -1 : Array.IndexOf(me, toCompare);

    public static int IndexOfCustom<T>(this IEnumerable<T> me, T toCompare)
    {
        if (me is null) return -1;
        int index = 0;
        foreach (var element in me)
        {
            if (AreEqual(element, toCompare)) return index;
            index++;
        }
        return -1;
    }

    public static int IndexOfCustom(this List<Vector2> me, Vector2 toCompare)
    {
        if (me is null) return -1;
        for (int i = 0; i < me.Count; i++)
            if (Same(me[i], toCompare)) return i;
        return -1;
    }

    public static int CountCustom<T>(this IEnumerable<T> me)
    {
        int count = 0;
        if (me is not null)
            foreach (var _ in me) count++;
        return count;
    }

    public static int SumCustom(this IEnumerable<int> me)
    {
        int sum = 0;
        if (me is not null)
            foreach (int each in me) sum += each;
        return sum;
    }

    public static float SumCustom(this IEnumerable<float> me)
    {
        float sum = 0;
        if (me is not null)
            foreach (float each in me) sum += each;
        return sum;
    }

    /// Empties the target first; does nothing without one.
    public static void CopyToCustom<T>(this List<T> from, List<T> to)
    {
        if (to is null || ReferenceEquals(from, to)) return;
        to.Clear();
        if (from is not null) to.AddRange(from);
    }
}
