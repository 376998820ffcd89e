/// Collections that hold baked animations.
public class SerializableIntAnimationData : SerializableDictionary<int, CustomAnimator.AnimationData>;
public class SerializableStringAnimationData : SerializedDictionary<string, CustomAnimator.AnimationData>;
public class SerializablestringCustomBoneFloat : SerializedDictionary<string, CustomAnimator.CustomBoneFloat>;
