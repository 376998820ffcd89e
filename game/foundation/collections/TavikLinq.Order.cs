namespace Tavik.Helpers;

// Finds the smallest or largest key, and sorts by keys. An element's key is the number that `predicate` returns for it.
// `predicate` is called for every comparison: keep it cheap, and let it always return the same key for the same element.
public static partial class TavikLinq
{
    /// The smallest key; the largest float for an empty list.
    public static float MinCustom<T>(this List<T> me, Func<T, float> predicate)
    {
        float min = float.MaxValue;
        for (int i = 0; me is not null && i < me.Count; i++) min = float.Min(min, predicate(me[i]));
        return min;
    }

    /// The largest key; the lowest float for an empty list.
    public static float MaxCustom<T>(this List<T> me, Func<T, float> predicate)
    {
        float max = float.MinValue;
        for (int i = 0; me is not null && i < me.Count; i++) max = float.Max(max, predicate(me[i]));
        return max;
    }

    /// 0 for an empty sequence.
    public static int MinIndexCustom<T>(this IEnumerable<T> me, Func<T, float> predicate)
    {
        int index = 0, best = 0;
        float min = float.MaxValue;
        foreach (var element in me ?? [])
        {
            float key = predicate(element);
            if (key < min) (min, best) = (key, index);
            index++;
        }
        return best;
    }

    /// 0 for an empty sequence.
    public static int MaxIndexCustom<T>(this IEnumerable<T> me, Func<T, float> predicate)
    {
        int index = 0, best = 0;
        float max = float.MinValue;
        foreach (var element in me ?? [])
        {
            float key = predicate(element);
            if (key > max) (max, best) = (key, index);
            index++;
        }
        return best;
    }

    /// Sorts the list itself, smallest key first. Elements with equal keys may change their order.
    public static List<T> OrderByCustom<T>(this List<T> me, Func<T, float> predicate)
    {
        Sort(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(me), predicate);
        return me;
    }

    public static T[] OrderByCustom<T>(this T[] me, Func<T, float> predicate)
    {
        Sort(me, predicate);
        return me;
    }

    /// Sorts the list itself, largest key first.
    public static void OrderByDescendingCustom<T>(this List<T> me, Func<T, float> predicate) =>
        SortDescending(System.Runtime.InteropServices.CollectionsMarshal.AsSpan(me), predicate);

    public static void OrderByDescendingCustom<T>(this T[] me, Func<T, float> predicate) => SortDescending(me, predicate);
    public static void OrderByDescendingCustomRef<T>(this T[] me, Func<T, float> predicate) => SortDescending(me, predicate);

    static void Sort<T>(Span<T> all, Func<T, float> key)
    {
        for (int i = 0; i < all.Length - 1; i++)
        {
            int smallest = i;
            for (int j = i + 1; j < all.Length; j++)
                if (key(all[j]) < key(all[smallest])) smallest = j;
            (all[i], all[smallest]) = (all[smallest], all[i]);
        }
    }

    static void SortDescending<T>(Span<T> all, Func<T, float> key)
    {
        for (int i = all.Length - 1; i > 0; i--)
        {
            int smallest = i;
            for (int j = i - 1; j >= 0; j--)
                if (key(all[j]) < key(all[smallest])) smallest = j;
            (all[i], all[smallest]) = (all[smallest], all[i]);
        }
    }
}
