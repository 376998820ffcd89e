/// A hash map that can be stored: two lists carry its pairs meanwhile.
public class SerializedDictionary<TKey, TValue> : Dictionary<TKey, TValue>, IStoreHooks
{
    public List<TKey> keys = new();
    public List<TValue> values = new();

    public void BeforeStoring()
    {
        keys = [.. Keys];
        values = [.. Values];
    }

    /// Of repeated keys the first wins.
    public void AfterLoading()
    {
        Clear();
        if (keys is not null && values is not null)
        {
            if (keys.Count != values.Count)
                TavikDebug.DebugLogError("there are different keys and values after deserialization. Make sure that both key and value types are serializable.");
            else
                for (int i = 0; i < keys.Count; i++) TryAdd(keys[i], values[i]);
        }
        keys = null;
        values = null;
    }
}

public class SerializableStringAnimationData : SerializedDictionary<string, CustomAnimator.AnimationData>;
public class SerializablestringCustomBoneFloat : SerializedDictionary<string, CustomAnimator.CustomBoneFloat>;
public class SerializablestringStringCustomEvent : SerializedDictionary<string, SoundEvent>;
public class SerializableStringFxGameObject : SerializedDictionary<string, FxGameObject>;
