// A character's solid colliders, and those that follow its bones.
public partial class Custom2DController
{
    Collider[] physicColComp;
    BoneFollower[] colliderBoneFollowers;

    public Collider[] PhysicColComp => physicColComp ??= [];

    public RigidBody GetRigidBody2D() => RigidB2D;

    /// Returns the main collider of the character's body. The ground probe measures distances from it.
    public Collider GetPhysCol()
    {
        if (physicCircleCol != null) return physicCircleCol;
        var all = PhysicColComp;
        for (int i = all.Length - 1; i >= 0; i--)
            if (all[i] is BoxCollider) return all[i];
        return all.Length > 0 ? all[0] : null;
    }

    public void DisableAllPhysCol(bool enable) => EnableAllPhysCol(enable);

    public void EnableAllPhysCol(bool enable)
    {
        foreach (var collider in PhysicColComp) collider.Enabled = enable;
    }

    public void SetAllPhysColAsTrigger(bool enable)
    {
        foreach (var collider in PhysicColComp) collider.IsTrigger = enable;
    }

    /// Keeps a hero and the character that he leaves from pushing each other apart.
    public void IgnoreCollisionWith(Custom2DController other)
    {
        if (CharacterCollider is null || other.CharacterCollider is null) return;
        foreach (var own in CharacterCollider)
            foreach (var its in other.CharacterCollider) Physics.Ignore(own, its);
    }

    public void EnableCollidersBoneFollowers(bool enable)
    {
        if (colliderBoneFollowers is null) return;
        foreach (var follower in colliderBoneFollowers)
        {
            if (follower == null) continue;
            follower.Enabled = enable;
            if (!enable) follower.Transform.LocalPosition = Vector3.Zero;
        }
    }

    public void SetCollidersBoneFollowersToFixedUpdate(bool isFixed)
    {
        if (colliderBoneFollowers is null) return;
        foreach (var follower in colliderBoneFollowers)
            if (follower != null) follower.inFixedUpdate = isFixed;
    }
}
