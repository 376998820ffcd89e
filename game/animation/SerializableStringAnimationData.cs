/// Baked clips by their names.
public class SerializableStringAnimationData : Dictionary<string, CustomAnimator.AnimationData>;
