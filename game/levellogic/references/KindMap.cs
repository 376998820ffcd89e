/// What to do with a target, by its class. The first kind that was registered and fits decides.
public sealed class KindMap<TCallback> where TCallback : Delegate
{
    readonly List<(Type kind, TCallback callback)> entries = new();

    /// A kind that is there already keeps its place.
    public void Set(Type kind, TCallback callback)
    {
        if (IndexOf(kind) is var index and >= 0) entries[index] = (kind, callback);
        else entries.Add((kind, callback));
    }

    public bool Has(Type kind) => IndexOf(kind) >= 0;
    public void Clear() => entries.Clear();

    /// Null when no kind fits. A destroyed target still has its kind.
    public TCallback For(EngineObject target)
    {
        foreach (var (kind, callback) in entries)
            if (kind.IsInstanceOfType(target)) return callback;
        return null;
    }

    int IndexOf(Type kind)
    {
        for (int i = 0; i < entries.Count; i++)
            if (entries[i].kind == kind) return i;
        return -1;
    }
}
