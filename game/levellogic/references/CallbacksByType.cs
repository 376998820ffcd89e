/// Keeps a callback for each class of targets. A target gets the callback of the first registered class that fits it.
public sealed class CallbacksByType<TCallback> where TCallback : Delegate
{
    readonly List<(Type kind, TCallback callback)> entries = new();

    /// A kind that is already registered keeps its place in the order.
    public void Set(Type kind, TCallback callback)
    {
        if (IndexOf(kind) is var index and >= 0) entries[index] = (kind, callback);
        else entries.Add((kind, callback));
    }

    public bool Has(Type kind) => IndexOf(kind) >= 0;
    public void Clear() => entries.Clear();

    /// Null when no kind fits. Also works for a destroyed target.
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
