/// Keeps an effect with a character for as long as it shows. After that, the pool may lend the effect to another one.
public static class FxCompany
{
    /// Removes itself when the effect ends.
    public class PassingBoneFollower : BoneFollower
    {
        public override void OnDisabled() => Destroy(this);
    }

    public static void Keep(SceneObject effect, Transform with)
    {
        if (effect == null || with == null) return;
        var follower = effect.GetOrAdd<FollowPosition>();
        (follower.followThis, follower.moveThis, follower.destroyOnDisable) = (with, effect.Transform, true);
    }

    public static void KeepOnBone(SceneObject effect, CustomAnimator skeleton, string bone, bool turnsWithIt)
    {
        if (effect == null || skeleton == null) return;
        var follower = effect.Get<BoneFollower>().Is(out var own) ? own : effect.Add<PassingBoneFollower>();
        (follower.boneName, follower.followBoneRotation, follower.CustomAnimator) = (bone, turnsWithIt, skeleton);
    }
}
