/// A hash map that templates and parameter assets can hold.
public class SerializedDictionary<TKey, TValue> : Dictionary<TKey, TValue>;

public class SerializablestringStringCustomEvent : SerializedDictionary<string, SoundEvent>;
