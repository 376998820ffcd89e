// Where the character is: the position of its physics body, or of its transform if it has none.
public abstract partial class CustomBehavior
{
    public Transform transformLock => Transform;

    public Vector3 GetPosition() => RigidB2D != null ? RigidB2D.Position.WithZ(0) : Transform.Position;
    public Vector2 GetRigidPosition() => RigidB2D != null ? RigidB2D.Position : Transform.Position.Flat();
    public Vector3 GetTransformPosition() => this == null ? Vector3.Zero : Transform.Position;
    public Vector3 GetLocalTransformPosition() => Transform.LocalPosition;
    public Vector3 GetGraphicLocalPosition() => graphics.Transform.LocalPosition;
    public Vector3 GetGraphicsTransformPosition() => graphics.Transform.Position;

    public void SetPosition(Vector3 position)
    {
        if (RigidB2D != null) RigidB2D.Position = position.Flat();
        else SetTransformPosition(position);
    }

    public void SetTransformPosition(Vector3 position) => Transform.Position = position;

    public void SetGraphicLocalPosition(Vector3 position)
    {
        if (graphics != null) graphics.Transform.LocalPosition = position;
    }

    public Quaternion GetRotation() => RigidB2D != null ? Angles.PlaneRotation(RigidB2D.Angle) : Transform.Rotation;
    public float GetRigidBody2DRotation() => RigidB2D.Angle;
    public Quaternion GetTransformRotation() => Transform.Rotation;
    public Quaternion GetLocalRotation() => Transform.LocalRotation;
    public Quaternion GetGraphicLocalRotation() => graphics.Transform.LocalRotation;
    public float GetTransformRotationZ() => Transform.Angle;

    public void SetRotation(Quaternion rotation) => SetRotation(Angles.Of(rotation).Z);
    public void SetRotation(float angle) => RigidB2D.Angle = angle;

    public void SetGraphicRotation(Quaternion rotation)
    {
        if (graphics != null) graphics.Transform.Rotation = rotation;
    }

    public void SetGraphicLocalRotation(Quaternion rotation)
    {
        if (graphics != null) graphics.Transform.LocalRotation = rotation;
    }

    /// Scales all child objects of the character, because the character's own scale only says whether it faces left or right.
    public void SetLocalScale(Vector3 newScale, Vector3 lastScale)
    {
        var ratio = newScale / lastScale;
        foreach (var child in Transform) child.LocalScale *= TavikMath.SetSign(ratio, 1);
        OnScaleChange(ratio);
    }

    public void SetLocalScaleForce(Vector3 scale) => Transform.LocalScale = scale;

    public void FlipScale() => Transform.LocalScale *= new Vector3(-1, 1, 1);

    /// Returns a bone's data; all zeros without baked frames.
    public CustomAnimator.CustomBoneFloat GetBone(string bone) => customAnimator != null ? customAnimator.GetBoneData(bone) : default;

    public Vector3 GetBonePosition(string bone, float factor) => GetBonePosition(GetBone(bone), factor);
    public Vector3 GetBonePosition(CustomAnimator.CustomBoneFloat bone, float factor) =>
        graphics.Transform.PointToWorld(new Vector3(bone.x, bone.y, 0) * factor);
}
