using System.Collections;

/// A list that everybody can read, but only the owner of `members` can change. Looping over it allocates no memory.
public sealed class ReadOnlyView<T>(List<T> members) : IReadOnlyList<T>
{
    public int Count => members.Count;
    public T this[int index] => members[index];

    public int IndexOf(T one) => members.IndexOf(one);
    public int FindIndex(Predicate<T> test) => members.FindIndex(test);
    public bool Contains(T one) => members.Contains(one);
    public bool Exists(Predicate<T> test) => members.Exists(test);
    public bool TrueForAll(Predicate<T> test) => members.TrueForAll(test);
    public T Find(Predicate<T> test) => members.Find(test);
    public List<T> FindAll(Predicate<T> test) => members.FindAll(test);

    public List<T>.Enumerator GetEnumerator() => members.GetEnumerator();
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => members.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => members.GetEnumerator();
}
