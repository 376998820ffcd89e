/// Plain objects that are used again and again instead of being made each frame.
public class ClassPool<T> where T : class, new()
{
    readonly List<T> available, used = new();

    public ClassPool(int initialSize)
    {
        available = new(initialSize);
        for (int i = 0; i < initialSize; i++) available.Add(new());
    }

    /// Always returns an object: if no free one is left, it makes a new one.
    public T GetNextAvailable()
    {
        if (available.Count == 0) available.Add(new());
        var next = available[0];
        available.RemoveAt(0);
        used.Add(next);
        return next;
    }

    public void PutBackAvailable(T toPutback)
    {
        if (!available.Contains(toPutback)) available.Add(toPutback);
        used.Remove(toPutback);
    }
}
