/// Keeps an effect with a character until the effect ends. After that, the pool may lend the effect to another character.
public static class FxAttachment
{
    /// Removes itself when the effect ends.
    public class TemporaryBoneFollower : BoneFollower
    {
        public override void OnDisabled() => Destroy(this);
    }

    public static void Attach(SceneObject effect, Transform with)
    {
        if (effect == null || with == null) return;
        var follower = effect.GetOrAdd<FollowPosition>();
        (follower.followThis, follower.moveThis, follower.destroyOnDisable) = (with, effect.Transform, true);
    }

    public static void AttachToBone(SceneObject effect, CustomAnimator skeleton, string bone, bool turnsWithIt)
    {
        if (effect == null || skeleton == null) return;
        var follower = effect.Get<BoneFollower>().Is(out var own) ? own : effect.Add<TemporaryBoneFollower>();
        (follower.boneName, follower.followBoneRotation, follower.CustomAnimator) = (bone, turnsWithIt, skeleton);
    }
}
