namespace Brondelix.Engine;

/// Ties an object to a bone of a live skeleton: it follows the bone, or the bone follows it.
public class BoneObject : Behaviour
{
    public SkeletonRenderer? skeleton;                 // the nearest one above, when empty
    public string bone = "";
    public bool leads;                                 // the bone goes where the object is
    public bool turns = true, scales;

    public LiveBone? Bone
    {
        get
        {
            if (skeleton == null) skeleton = GetAbove<SkeletonRenderer>();
            return skeleton == null ? null : skeleton.Pose?.FindBone(bone);
        }
    }

    public override void OnAnimated()
    {
        if (!leads || Bone is not { } led) return;
        led.MoveTo(skeleton!.Transform.PointToLocal(Transform.Position).Flat());
        if (turns) led.Angle += Angles.Between(led.WorldAngle, Angles.OfDirection(skeleton.Transform.VectorToLocal(Transform.VectorToWorld(Vector3.UnitX)).Flat()));
    }

    public override void OnLateFrame()
    {
        if (leads || Bone is not { } followed) return;
        var at = followed.WorldPlace;
        var home = skeleton!.Transform;
        Transform.Position = home.PointToWorld(new(at, 0));
        if (turns) Transform.Rotation = home.Rotation * Angles.Flat(followed.WorldAngle);
        if (scales) Transform.LocalScale = new(followed.WorldScale, Transform.LocalScale.Z);
    }
}
