/// A small map that keeps its pairs in the order of adding.
public class SerializableDictionary<Tkey, Tvalue>
{
    public List<Tkey> keys = new();
    public List<Tvalue> values = new();

    public IEnumerable<Tkey> Keys => keys;
    public IEnumerable<Tvalue> Values => values;

    /// Returns the length of the shorter list, in case the two differ.
    public int Count() => Math.Min(keys.Count, values.Count);

    public bool ContainsKey(Tkey key) => keys.Contains(key);

    public bool TryGetValue(Tkey key, out Tvalue value)
    {
        int at = keys.IndexOf(key);
        value = at < 0 ? default : values[at];
        return at >= 0;
    }

    public Tvalue this[Tkey key]
    {
        get
        {
            ArgumentNullException.ThrowIfNull(key);
            return TryGetValue(key, out var value) ? value : throw new KeyNotFoundException($"There is no \"{key}\"");
        }
        set
        {
            ArgumentNullException.ThrowIfNull(key);
            int at = keys.IndexOf(key);
            if (at >= 0) values[at] = value;
            else
            {
                keys.Add(key);
                values.Add(value);
            }
        }
    }

    public bool Remove(Tkey key)
    {
        int at = keys.IndexOf(key);
        if (at < 0) return false;
        keys.RemoveAt(at);
        values.RemoveAt(at);
        return true;
    }

    public void Clear()
    {
        keys.Clear();
        values.Clear();
    }
}

public class SerializableStringDictionary : SerializableDictionary<string, string>;
public class SerializableStringIntDictionary : SerializableDictionary<string, int>;
public class SerializableStringFloatDictionary : SerializableDictionary<string, float>;
