namespace Tavik.Helpers;

// Changing lists and arrays.
public static partial class TavikUtility
{
    /// Drops null entries and destroyed objects.
    public static List<T> RemoveNull<T>(this List<T> me) where T : class
    {
        me.RemoveAll(static element => EngineObject.IsMissing(element));
        return me;
    }

    public static void RemoveNull<T>(ref List<T> me) where T : class => me = RemoveNull(me);

    /// For each element of the other list, removes one equal element from this list.
    public static void RemoveFrom<T>(this List<T> myList, List<T> removeThis)
    {
        if (ReferenceEquals(myList, removeThis)) myList.Clear();
        else foreach (var element in removeThis) myList.Remove(element);
    }

    public static void RemoveFrom<T>(this List<T> myList, IEnumerable<T> removeThis)
    {
        foreach (var element in removeThis) myList.Remove(element);
    }

    public static void RemoveFrom<T, U>(this Dictionary<T, U> myDict, List<T> keysToRemove)
    {
        foreach (var key in keysToRemove) myDict.Remove(key);
    }

    /// Shortens the array by one.
    public static void RemoveAt<T>(ref T[] arr, int index)
    {
        RemoveAt(arr, index);
        Array.Resize(ref arr, arr.Length - 1);
    }

    /// The array keeps its length, so its last element is then there twice.
    public static void RemoveAt<T>(T[] arr, int index) => Array.Copy(arr, index + 1, arr, index, arr.Length - index - 1);

    /// Cuts the list or fills it up with the element.
    public static void Resize<T>(this List<T> list, int size, T element = default)
    {
        if (size < list.Count) list.RemoveRange(size, list.Count - size);
        list.EnsureCapacity(size);
        while (list.Count < size) list.Add(element);
    }

    public static void ExchangeToValuesList<T>(this List<T> array, int index1, int index2) =>
        (array[index1], array[index2]) = (array[index2], array[index1]);

    public static void ExchangeTwoValuesArray(Array array, int index1, int index2)
    {
        var first = array.GetValue(index1);
        array.SetValue(array.GetValue(index2), index1);
        array.SetValue(first, index2);
    }

    public static void SortListRandom<T>(this List<T> arrayToSort)
    {
        for (int i = 0; i < arrayToSort.Count; i++) arrayToSort.ExchangeToValuesList(i, Dice.Shared.Int(0, arrayToSort.Count));
    }

    public static void SortArrayRandom(Array arrayToSort)
    {
        for (int i = 0; i < arrayToSort.Length; i++) ExchangeTwoValuesArray(arrayToSort, i, Dice.Shared.Int(0, arrayToSort.Length));
    }

    /// Returns an array with one place for each name of the enumeration `enumType`, or null if `enumType` isn't an enumeration.
    public static T[] CheckEnumKeyedArray<T>(T[] array, Type enumType)
    {
        if (!enumType.IsEnum) return null;
        int length = Enum.GetNames(enumType).Length;
        if (array is null) return new T[length];
        if (array.Length != length) Array.Resize(ref array, length);
        return array;
    }

    /// Puts a new record into each empty place.
    public static void FillEnumKeyedArray<T>(T[] array, Type enumType) where T : new()
    {
        if (array is null || !enumType.IsEnum) return;
        if (array.Length != Enum.GetNames(enumType).Length)
        {
            TavikDebug.DebugLog("Enum keyed array has the wrong length.");
            return;
        }
        for (int i = 0; i < array.Length; i++)
            if (EngineObject.IsMissing(array[i])) array[i] = new();
    }

    public static T[] CheckAndFillEnumKeyedArray<T>(T[] array, Type enumType) where T : new()
    {
        array = CheckEnumKeyedArray(array, enumType);
        FillEnumKeyedArray(array, enumType);
        return array;
    }

    /// Returns the value of the first key that is this type or one of its bases.
    public static TValue GetValueInTypeDict<TValue>(this Dictionary<Type, TValue> self, Type key)
    {
        foreach (var (type, value) in self)
            if (type.IsAssignableFrom(key)) return value;
        return default;
    }
}
