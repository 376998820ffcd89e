// later: following the bone.
public class BoneFollower : Behaviour
{
    /// Whose bone it follows.
    public CustomAnimator CustomAnimator { get; set; }
}
