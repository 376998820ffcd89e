/// A hash map that templates and parameter assets can hold.
public class SerializedDictionary<TKey, TValue> : Dictionary<TKey, TValue>;

public class SerializableStringAnimationData : SerializedDictionary<string, CustomAnimator.AnimationData>;
public class SerializablestringCustomBoneFloat : SerializedDictionary<string, CustomAnimator.CustomBoneFloat>;
public class SerializablestringStringCustomEvent : SerializedDictionary<string, SoundEvent>;
public class SerializableStringFxGameObject : SerializedDictionary<string, FxGameObject>;
