/// Keeps an object where another one is: an effect on a character, a prop on a platform.
public class FollowPosition : Behaviour, INeedTransform, PrefabPool.IPooled
{
    public Transform followThis;
    public Transform moveThis;                          // this object when left empty
    public bool isXLocked, isYLocked, isZLocked;        // the axis stays as it is
    public bool isFollowingInRelativePosition;          // keeps the distance that it has at the start
    public Vector3 offset;                              // subtracted from the followed position
    public Vector3 globalOffset;
    public bool followRotation;
    public bool destroyOnDisable;                       // removes this component, not the object

    public override void OnStart()
    {
        if (moveThis == null) moveThis = Transform;
        if (isFollowingInRelativePosition && followThis != null) offset = followThis.Position - moveThis.Position;
    }

    /// Follows the other object. Once that is switched off, this one goes back to its pool.
    public override void OnFrame()
    {
        if (followThis == null) return;
        if (followThis.Object.ActiveInHierarchy) Follow();
        else PrefabPool.Release(Object);
    }

    void Follow()
    {
        Vector3 now = moveThis.Position, to = followThis.Position - offset;
        moveThis.Position = globalOffset + new Vector3(isXLocked ? now.X : to.X, isYLocked ? now.Y : to.Y, isZLocked ? now.Z : to.Z);
        if (followRotation) moveThis.Rotation = followThis.Rotation;
    }

    public virtual void SetNeededTransform(Transform t) => followThis = t;

    public virtual void SetOffset(Vector3 offset)
    {
        globalOffset = offset;
        if (followThis != null && moveThis != null) Follow();
    }

    public virtual void OnInstantiate() { }
    public virtual void OnRelease() { }

    public override void OnDisabled()
    {
        if (destroyOnDisable) Destroy(this);
    }
}
