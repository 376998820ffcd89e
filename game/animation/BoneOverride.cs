/// For the child of an object that follows a bone. The child turns with the bone, or points at an angle of its own, like an aimed weapon.
public class BoneOverride : Behaviour
{
    [NotStored] public float overrideAlpha;                     // 0 turns with the bone, 1 points at the angle
    [NotStored] public float angle;                             // degrees in the world, however the bone is turned

    public override void OnLateFrame() => Transform.Rotation = Quaternion.Lerp(Transform.Parent.Rotation, Angles.PlaneRotation(angle), overrideAlpha);
}
