/// The baked clips of one skeleton, as they travel in their own bundle.
public class AnimData : Asset
{
    public CustomAnimator.AllAnimatorData data = new();
}
