// later: following the bone.
public class BoneFollower : Behaviour
{
    public bool inFixedUpdate;                                  // in physics steps, not in frames

    /// Whose bone it follows.
    public CustomAnimator CustomAnimator { get; set; }
}
